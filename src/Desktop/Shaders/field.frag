#include leave.glsl

// Something of light around a thing: a force field that streams, or a hologram of lines.
in vec3 P, N;
in vec4 C;
in vec2 uv;
out vec4 o;
uniform vec4 wind;
uniform sampler2D noiseMap;

void main() {
    float rim = pow(1. - abs(dot(normalize(N), normalize(eye - P))), 2.);
#ifdef LINES
    rim = smoothstep(.12, .4, rim);         // a clear outline
    float pattern = 1. + .5 * smoothstep(-.3, .3, sin(P.y * 40. - wind.w * 5.));
#else
    float one = texture(noiseMap, uv * .6 + vec2(0., wind.w * .11)).r, two = texture(noiseMap, uv * .9 - vec2(wind.w * .07, 0.)).r;
    float pattern = smoothstep(.42, .62, one * two * 2.);
#endif
    o = leave(C.rgb * (1. + rim * 1.6), C.a * clamp(rim + pattern * .45, 0., 1.), true);
}
