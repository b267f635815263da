#ifdef BARE
in vec4 sewn;                               // a place in its own part, and whether it has no colour yet

// White dots, as a printer's roll leaves them on the front of each part.
float dotted() {
    vec2 at = sewn.xy * 2.6;
    at.x += .5 * mod(floor(at.y), 2.);
    float soft = fwidth(sewn.y) * 2.6;
    return sewn.w * smoothstep(.21 + soft, .21 - soft, length(fract(at) - .5));
}
#endif
