#include leave.glsl

in vec3 P;
in vec2 uv;
in vec4 C;
out vec4 o;
uniform sampler2D picture;                  // premultiplied
uniform int glows;                          // adds its light and covers nothing

void main() {
    vec4 c = texture(picture, uv);
    if (c.a < .004) discard;
    o = vec4(asColour(c.rgb / c.a * C.rgb) * (1. + float(glows)), c.a * C.a);
}
