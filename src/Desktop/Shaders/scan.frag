#include leave.glsl

// A line of light that everything equally far from the eye has, with a trail behind it.
in vec3 P;
in vec4 C;
flat in float outside;      // the distance
out vec4 o;

void main() {
    gl_FragDepth = gl_FragCoord.z - 8. / 16777216.;         // before what still.frag has laid there
    float passed = outside - length(P - eye);
    if (passed < -1.) discard;
    float line = smoothstep(-1., 0., passed) * exp(-max(passed, 0.) * 1.2), trail = passed > 0. ? exp(-passed * .12) : 0.;
    o = leave(asToned(C.rgb), C.a * (line + trail * .35), true);
}
