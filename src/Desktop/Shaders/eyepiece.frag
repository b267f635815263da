#include leave.glsl

// Looking into a scope: the picture of a camera, darker and bluish at its rim, in a dark tube with a golden ring.
in vec2 spot;                               // -1 to 1 over the whole model
out vec4 o;
uniform sampler2D shown;

const float Glass = 1. / 1.25;              // share of the picture; the tube ends at 1.21 of it

void main() {
    float r = length(spot) / Glass, edge = fwidth(r);
    vec3 c = r < 1. + edge ? undevelop(texture(shown, spot / Glass * .5 + .5).rgb) : vec3(0.);
    if (r < .84) {                          // most of it is nothing but glass
        o = vec4(asToned(c), Sharp);
        return;
    }
    float a = atan(spot.y, spot.x);
    c *= 1. - .7 * smoothstep(.84, 1., r);
    c += vec3(.05, .09, .17) * smoothstep(.86, .97, r) * (1. - smoothstep(.95, 1., r)) * (.5 + .5 * sin(a + 2.4));
    vec3 tube = mix(vec3(.012, .018, .035), vec3(.05, .075, .14), pow(max(sin(a - .2), 0.), 3.) * smoothstep(1., 1.13, r));
    float ring = smoothstep(1.125, 1.135, r) * (1. - smoothstep(1.165, 1.175, r));
    tube = mix(tube, vec3(.75, .46, .12) * (.35 + .95 * pow(.5 + .5 * sin(a * 2. + 1.), 2.)), ring);
    tube *= 1. - .6 * (1. - smoothstep(1., 1.05, r));
    c = mix(c, tube, smoothstep(1. - edge, 1. + edge, r));
    if (r > 1.21) discard;
    o = vec4(asToned(c), Sharp);
}
