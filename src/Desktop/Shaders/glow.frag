// One colour that shines by itself: outlines.
in vec4 C;
out vec4 o;

void main() {
    o = leave(undevelop(C.rgb), C.a, false);
}
