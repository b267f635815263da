#include corners.glsl

// Spreads a small picture over the sheet.
out vec4 o;
uniform sampler2D picture;

void main() {
    o = texture(picture, place());
#ifdef DIRECT                               // as dark around the scope as "veiled" makes light
    float r = length((place() - .5) * vec2(1., grade.w / grade.z));
    o.rgb *= mix(.48, .76, smoothstep(.5, .63, r));
#endif
}
