#include leave.glsl

in vec2 q;
out vec4 o;
uniform vec3 ahead, right, up;              // what the corners of the picture look at

void main() {
    vec3 d = normalize(ahead + right * q.x + up * q.y);
    vec3 c = mix(skyAt(d, 0.), fogCol, exp(-max(d.y, 0.) * 14.) * .75);
#ifdef DIRECT
    o = vec4(develop(tone(c * grade.x)), 1.);
#else
    vec2 veils = veiled();
    o = vec4(c * veils.y, veils.x);
#endif
}
