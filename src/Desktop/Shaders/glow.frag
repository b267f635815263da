#include leave.glsl

// One colour that shines by itself: outlines.
in vec4 C;
out vec4 o;

void main() {
    o = vec4(asToned(C.rgb), C.a < .996 ? C.a : Sharp);
}
