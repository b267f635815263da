// Light, sky and fog of a place. The same few colours make the sky, the reflections and the fog: that is why everything
// belongs together. Light is linear; five units are a metre.
uniform vec3 eye, sunDir, sunCol, zenith, horizon, groundCol, fogCol;
uniform vec4 fog;           // density per unit; distances at which it starts, on scenery and on all else; share of it high up
uniform vec4 inShade;       // light that shadows let through, how soft their edges are
uniform vec4 grade;         // exposure, vignette, and the size of the picture

float fourth(float x) { return x * x * x * x; }           // pow takes several times as long

vec3 skyAt(vec3 d, float soft) {
    vec3 c = mix(horizon, zenith, pow(clamp(d.y, 0., 1.), .5 + soft * .3));
    float s = max(dot(d, sunDir), 0.), s4 = fourth(s), s8 = s4 * s4;
    return c + sunCol * (s4 * s * s * .05 + fourth(s8) * s8 * .07);
}

vec3 foggy(vec3 c, vec3 p, float from) {
    vec3 v = p - eye;
    float d = length(v);
    float f = (1. - exp(-max(d - from, 0.) * fog.x)) * mix(1., fog.w, smoothstep(25., 110., p.y));
    return mix(c, fogCol + sunCol * .10 * fourth(max(dot(v / d, sunDir), 0.)), f);
}

// A neutral curve: keeps the colours of paint and rolls off only the brightest part.
vec3 tone(vec3 c) {
    float x = min(c.r, min(c.g, c.b));
    c -= x < .08 ? x - 6.25 * x * x : .04;
    float p = max(c.r, max(c.g, c.b));
    if (p < .72) return c;
    float np = 1. - .0784 / (p - .44);
    return mix(c * np / p, vec3(np), 1. - 1. / (.12 * (p - np) + 1.));
}

// From light to the screen's colours: a little more contrast and warmth.
vec3 develop(vec3 light) {
    vec3 s = pow(max(light, 0.), vec3(1. / 2.2));
    float l = dot(s, vec3(.3, .59, .11));
    s = mix(vec3(l), s, 1.10);
    s = mix(s, s * s * (3. - 2. * s), .18);
    return s + vec3(.012, .004, -.010) * (l - .4) + vec3(-.004, .0, .012) * (1. - l);
}

// The way back from each of the two.
vec3 untone(vec3 c) {
    float np = max(c.r, max(c.g, c.b));
    if (np > .72) c *= (.44 + .0784 / (1. - min(np, .985))) / np;
    float x = min(c.r, min(c.g, c.b));
    return c + (x < .04 ? sqrt(max(x, 0.) / 6.25) - x : .04);
}

vec3 undevelop(vec3 s) {
    s -= .18 * (s * s * (3. - 2. * s) - s);
    float l = dot(s, vec3(.3, .59, .11));
    return pow(max(mix(vec3(l), s, 1. / 1.10), 0.), vec3(2.2));
}
