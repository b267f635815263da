#include leave.glsl

// Two flat tones.
in vec3 N;
in vec4 C;
out vec4 o;

void main() {
    o = leave(C.rgb * mix(.45, 1., step(.15, dot(normalize(N), sunDir))), C.a, C.a < .996);
}
