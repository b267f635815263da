#include common.glsl

// How the surfaces of toys answer to light.
const int Paint = 0, Wood = 1, Metal = 2, Felt = 3, Rubber = 4, Glass = 5, Lawn = 6, Glow = 7;

// What a polished surface mirrors: sky, a dark line of trees, ground, and a big soft window of light.
vec3 mirrored(vec3 d, float rough) {
    float w = mix(.04, .7, rough);
    vec3 c = skyAt(d, rough), g = mix(groundCol * 2.6, groundCol * 1.2, 1. - smoothstep(-.5, 0., d.y));
    c = mix(c, c * vec3(.40, .45, .46), (1. - smoothstep(0., .16 + w * .6, d.y)) * (1. - rough) * .7);
    c = mix(g, c, smoothstep(-w, w, d.y));
    return c + sunCol * 1.1 * smoothstep(.90 - rough * .5, .97 + rough * .03, max(dot(d, sunDir), 0.)) * (1. - rough * .75);
}

// Where to look for the shadow on a surface: so far before it that none of the points of the map around the place, "reach" of them to
// each side, lies behind the surface itself. The steeper the light falls, the less that takes.
vec3 clearOfItself(vec3 p, vec3 n, float reach, float size) {
    float nl = dot(n, sunDir);
    return p + n * (size * (.4 + reach * sqrt(max(1. - nl * nl, 0.))));
}

// A round thing turns away from the sun softly: its own shadow, whose edge follows the points of the map, begins only where it is dark.
float turned(vec3 n) { return smoothstep(0., .3, dot(n, sunDir)); }

// The light that a surface sends to the eye: always, and on top of that where the sun reaches it. Glass also gets an opacity.
// "baked" is the light that arrives by detours, and how open to the sky the point is.
void shade(int surface, vec3 colour, float rough, vec3 n, vec3 v, vec4 baked, out vec3 always, out vec3 sunny, out float alpha) {
    bool isSoft = surface == Felt || surface == Lawn;
    float metal = surface == Metal ? .72 : 0., coat = surface == Felt ? .15 : surface == Lawn ? .1 : 1.;
    float fuzz = surface == Felt ? 1. : surface == Lawn ? .6 : 0., k = isSoft ? .9 : surface == Glass ? .05 : rough;
    float nl = dot(n, sunDir), lit = max(nl, 0.), nv = clamp(dot(n, v), .001, 1.), rim = 1. - nv;

    vec3 f0 = mix(vec3(.045), colour, metal), f = f0 + (max(vec3(1. - k), f0) - f0) * fourth(rim) * rim;
    vec3 h = normalize(v + sunDir);
    float a2 = fourth(max(k, .06)), nh = max(dot(n, h), 0.), d = nh * nh * (a2 - 1.) + 1.;
    vec3 spot = f * min(a2 / (d * d) * .25 / max(.25, max(dot(h, v), .1)), 24.) * sunCol;
    vec3 shine = f * mirrored(reflect(-v, n), k) * mix(baked.a, 1., surface == Glass || surface == Metal ? .4 : .12);

    alpha = 1.;
    if (surface == Glass) {                 // clear in the middle, dense at the rim
        float edge = pow(rim, 1.5);
        vec3 through = sunCol * (.30 + .6 * max(-nl, 0.));
        always = colour * (baked.rgb * 1.2 + through * .4) * mix(1., .55, edge);
        sunny = colour * through * .6 * mix(1., .55, edge);
        alpha = clamp(clamp(.16 + edge * .75, 0., 1.) + dot(shine + spot, vec3(.33)), 0., 1.);
        always += shine / max(alpha, .05);
        sunny += spot / max(alpha, .05);
        return;
    }
    if (surface == Glow) {
        always = colour * 2.6;
        sunny = vec3(0.);
        return;
    }
    float wrap = isSoft ? max((nl + .25) / 1.25, 0.) : lit;
    always = colour * (1. - metal) * (baked.rgb + sunCol * wrap * (isSoft ? .05 : 0.)) + coat * shine;
    sunny = colour * (1. - metal) * sunCol * wrap * (isSoft ? .95 : 1.) + coat * spot * lit;
    always += colour * fuzz * rim * rim * rim * baked.rgb * .9;         // felt glows at its rim
    sunny += colour * fuzz * rim * rim * rim * sunCol * .18;
}
