// How a fragment leaves what it found on the sheet that a camera draws.
#include common.glsl

#ifdef DIRECT
const float Sharp = 1.;     // the alpha of what is solid and never soft
#else
const float Sharp = 0.;
#endif
uniform vec3 focus;         // near and far end of what is sharp, strength of the blur outside
uniform vec2 veil;          // blur above and below the middle, and all around it

// What to leave for something that is to look as it is, such as pictures, words and marks inside a scene.
vec3 asToned(vec3 c) {
#ifdef DIRECT
    return develop(c);
#else
    return untone(c) / grade.x;
#endif
}

vec3 asColour(vec3 s) {
#ifdef DIRECT
    return s;
#else
    return asToned(undevelop(s));
#endif
}

// The effects of the camera: how much they blur, above and below a band or around a hole, and what light they leave.
vec2 veiled() {
    if (veil == vec2(0.)) return vec2(0., 1.);
    vec2 e = gl_FragCoord.xy / grade.zw - .5;
    float r = length(e * vec2(1., grade.w / grade.z)), hole = veil.y * smoothstep(.2, .3, r);
    return vec2(max(hole, veil.x * smoothstep(.08, .40, abs(e.y))), 1. - hole * (.8 - .35 * smoothstep(.5, .63, r)));
}

// What a surface leaves on the sheet: finished colours, or light with its softness for the lens.
// What is blended leaves the softness to the surface behind it.
vec4 leave(vec3 light, float alpha, bool blends) {
#ifdef DIRECT
    return vec4(develop(tone(light * grade.x)), alpha);
#else
    if (blends) return vec4(light, alpha);
    float d = 1. / gl_FragCoord.w;
    float soft = smoothstep(focus.y, focus.y * 2.2, d) * .30 + (1. - smoothstep(focus.x * .4, focus.x, d)) * .27;
    vec2 veils = veiled();
    return vec4(light * veils.y, max(clamp(soft * focus.z, 0., .5), veils.x));
#endif
}
