#include light.glsl

// What a season does to scenery. Each colour tells by its opacity how much there is of it.
uniform vec4 leaves, thaw, cover, windows, litter;
uniform float wet, motley;

// Small things on the ground, at most one in each square: leaves of one colour, or paper of all colours.
void strew(inout int surface, inout vec3 colour, vec2 at) {
    vec2 square = floor(at *= 1.1);
    float one = fract(sin(dot(square, vec2(12.99, 78.23))) * 43758.5), two = fract(one * 61.7), three = fract(one * 977.);
    vec2 q = fract(at) - .3 - .4 * vec2(one, two), way = vec2(sin(one * 40.), cos(one * 40.));
    if (three > litter.a || length(vec2(dot(q, way), 1.8 * dot(q, vec2(way.y, -way.x)))) > .18 + .1 * two) return;
    colour = mix(litter.rgb * (.6 + .8 * two), .62 + .26 * cos(6.28 * (two + vec3(0., .33, .67))), motley);
    surface = Felt;
}

// "open" is how much a point at p sees of the sky, "blotch" a soft pattern on the ground from 0 to 1.
void dress(inout int surface, inout vec3 colour, inout float rough, inout vec3 n, vec3 p, float open, float blotch) {
    const vec3 eyes = vec3(.3, .59, .11);
    const float steep = .94;
    float far = length(p - eye);
    open *= smoothstep(14., 22., far);                      // the player's counter has a roof
    bool isSoft = surface == Felt || surface == Lawn;
    if (isSoft) {
        float green = smoothstep(.1, .4, 1. - max(colour.r, colour.b) / max(colour.g, .001));
        vec3 turned = leaves.rgb;
        if (surface == Felt) turned *= 1. + vec3(.2, -.3, -.1) * sin(p.x * .2 + 2. * sin(p.z * .15));        // no two trees are the same
        colour = mix(colour, turned * dot(colour, eyes) / max(dot(leaves.rgb, eyes), .01), green * leaves.a);
    }
    bool isSnow = surface == Felt && far < 150. && colour.b >= colour.r && (colour.r > .68 || colour.r > .4 && colour.b > colour.r * 1.6);
    if (isSnow && thaw.a > 0.) colour *= n.y > steep && far > 14. ? thaw.rgb : vec3(.36, .24, .15);         // grass, or shingles and straw
    // Panes are as smooth as nothing else that stands upright, or shine and look straight along an axis.
    if (windows.a > 0. && abs(n.y) < .3 && (surface == Rubber && rough < .12 || surface == Glow && max(abs(n.x), abs(n.z)) > .9998)) {
        surface = Glow;
        colour = windows.rgb;
    }
    if (surface == Glow || surface == Glass) return;
    float up = smoothstep(.4, .8, n.y) * smoothstep(.1, .5, open);
    if (wet > 0.) {
        if (isSoft || surface == Wood) colour *= 1. - .25 * wet * open;
        rough *= 1. - .4 * wet * open;
        float level = smoothstep(.96, .985, n.y) * up;
        if (surface == Felt && level > .5) {
            surface = Rubber;
            rough = .4;
        }
        if (wet * level * .29 > blotch) {
            surface = Metal;
            colour = vec3(.42, .45, .48);
            rough = .03;
            n = vec3(0., 1., 0.);
        }
    }
    float lies = smoothstep(0., .15, cover.a * up * 1.15 - blotch);
    colour = mix(colour, cover.rgb, lies);
    if (lies > .5) surface = Felt;
#ifndef QUICK
    if (litter.a > 0. && n.y > .8 && far > 17.) strew(surface, colour, p.xz);
#endif
}
