#include corners.glsl
#include edges.glsl

// The last step of a picture: softness where it is out of focus, glow, exposure, colour.
out vec4 o;
uniform sampler2D picture, softMap, wideMap, glowMap;
uniform vec2 shimmer;       // how much the air far behind trembles, and the time

// The alpha of a point says how soft it is.
vec3 seen(vec4 c, vec3 soft, vec3 wide, vec3 glow) {
    return tone((mix(mix(c.rgb, soft, min(c.a * 2., 1.)), wide, max(c.a * 2. - 1., 0.)) + glow) * grade.x);
}

void main() {
    vec2 u = place();
    if (shimmer.x > 0.) {                   // what lies far behind is a little soft; below the middle only weapons are
        vec2 wave = sin(vec2(u.y * 190. + u.x * 12., u.y * 130.) - shimmer.y * vec2(7., 5.));
        u += shimmer.x * texture(picture, u).a * smoothstep(.5, .6, u.y) * vec2(.010, .004) * wave;
    }
    vec3 soft = texture(softMap, u).rgb, wide = texture(wideMap, u).rgb, glow = texture(glowMap, u).rgb * .16;
#ifdef FINE
    // Drawn larger than shown: four samples, each developed by itself, so that bright edges stay smooth.
    vec2 q = .25 / grade.zw;
    vec3 s = (seen(texture(picture, u + q), soft, wide, glow) + seen(texture(picture, u - q), soft, wide, glow)
        + seen(texture(picture, u + vec2(q.x, -q.y)), soft, wide, glow) + seen(texture(picture, u + vec2(-q.x, q.y)), soft, wide, glow)) / 4.;
#else
    vec3 s = seen(smoothed(picture, u), soft, wide, glow);
#endif
    o = vec4(develop(s * shaded(u)), 1.);
}
