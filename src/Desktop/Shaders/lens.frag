// The last step of a picture: softness where it is out of focus, glow, exposure, colour.
out vec4 o;
uniform sampler2D picture, softMap, glowMap;

vec3 seen(vec2 u, vec3 soft, vec3 glow) {
    vec4 c = texture(picture, u);           // its alpha says how soft it is
    return tone((mix(c.rgb, soft, c.a) + glow) * grade.x);
}

void main() {
    vec2 u = (gl_FragCoord.xy - corner) / grade.zw;
    vec3 soft = texture(softMap, u).rgb, glow = texture(glowMap, u).rgb * .16;
#ifdef FINE
    // Drawn larger than shown: four samples, each developed by itself, so that bright edges stay smooth.
    vec2 q = .25 / grade.zw;
    vec3 s = (seen(u + q, soft, glow) + seen(u - q, soft, glow) + seen(u + vec2(q.x, -q.y), soft, glow) + seen(u + vec2(-q.x, q.y), soft, glow)) / 4.;
#else
    vec3 s = seen(u, soft, glow);
#endif
    o = vec4(develop(s), 1.);
}
