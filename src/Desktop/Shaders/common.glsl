// Light, sky and fog of a place. The same few colours make the sky, the reflections and the fog: that is why everything
// belongs together. Light is linear; five units are a metre.
uniform vec3 eye, sunDir, sunCol, zenith, horizon, groundCol, fogCol;
uniform vec2 fog;           // density per unit, distance at which it starts
uniform vec4 grade;         // exposure, vignette, and the size of the picture
uniform vec2 corner;        // where the picture begins in its window
uniform vec3 focus;         // near and far end of what is sharp, strength of the blur outside
uniform vec2 veil;          // blur above and below the middle, and all around it

vec3 skyAt(vec3 d, float soft) {
    vec3 c = mix(horizon, zenith, pow(clamp(d.y, 0., 1.), .5 + soft * .3));
    float s = max(dot(d, sunDir), 0.);
    return c + sunCol * (pow(s, 6.) * .05 + pow(s, 40.) * .07);
}

vec3 foggy(vec3 c, vec3 p) {
    vec3 v = p - eye;
    float d = length(v);
    float f = (1. - exp(-max(d - fog.y, 0.) * fog.x)) * mix(1., .35, smoothstep(25., 110., p.y));
    return mix(c, fogCol + sunCol * .10 * pow(max(dot(v / d, sunDir), 0.), 4.), f);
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

// From light to the screen's colours: a little more contrast and warmth, dark corners.
vec3 develop(vec3 s) {
    vec2 e = (gl_FragCoord.xy - corner) / grade.zw - .5;
    s *= 1. - grade.y * smoothstep(.25, .85, length(e * vec2(1., .95)));
    s = pow(max(s, 0.), vec3(1. / 2.2));
    float l = dot(s, vec3(.3, .59, .11));
    s = mix(vec3(l), s, 1.10);
    s = mix(s, s * s * (3. - 2. * s), .18);
    return s + vec3(.012, .004, -.010) * (l - .4) + vec3(-.004, .0, .012) * (1. - l);
}

// The way back: the light that will look like a finished colour. For pictures, words and marks inside a scene.
vec3 undevelop(vec3 s) {
#ifdef DIRECT
    return s;
#else
    s -= .18 * (s * s * (3. - 2. * s) - s);
    float l = dot(s, vec3(.3, .59, .11));
    s = pow(clamp(mix(vec3(l), s, 1. / 1.10), 0., .99), vec3(2.2));
    float np = max(s.r, max(s.g, s.b));
    if (np > .72) s *= (.44 + .0784 / (1. - np)) / np;
    float x = min(s.r, min(s.g, s.b));
    return (s + (x < .04 ? sqrt(x / 6.25) - x : .04)) / grade.x;
#endif
}

// What the effects of the camera blur.
float veiled() {
    vec2 e = gl_FragCoord.xy / grade.zw - .5;
    return clamp(max(veil.x * smoothstep(.08, .40, abs(e.y)), veil.y * smoothstep(.22, .30, length(e * vec2(1., grade.w / grade.z)))), 0., 1.);
}

// What a surface leaves on the sheet: finished colours, or light with its softness for the lens.
// What is blended leaves the softness to the surface behind it.
vec4 leave(vec3 light, float alpha, bool blends) {
#ifdef DIRECT
    return vec4(develop(tone(light * grade.x)), alpha);
#else
    if (blends) return vec4(light, alpha);
    float d = 1. / gl_FragCoord.w;
    float soft = smoothstep(focus.y, focus.y * 2.2, d) * .30 + smoothstep(focus.x, focus.x * .4, d) * .27;
    return vec4(light, max(clamp(soft * focus.z, 0., .5), veiled()));
#endif
}
