// A point of a picture, mixed with its neighbours along the edge that runs through it: that takes the stairs out of edges.
vec4 smoothed(sampler2D picture, vec2 u) {
    ivec2 size = textureSize(picture, 0), at = clamp(ivec2(u * vec2(size)), ivec2(1), size - 2);
    vec2 d = 1. / vec2(size);
    vec4 c = texture(picture, u);
    vec4 near = vec4(dot(texelFetch(picture, at + ivec2(1, 0), 0).rgb, vec3(1.)), dot(texelFetch(picture, at - ivec2(1, 0), 0).rgb, vec3(1.)),
        dot(texelFetch(picture, at + ivec2(0, 1), 0).rgb, vec3(1.)), dot(texelFetch(picture, at - ivec2(0, 1), 0).rgb, vec3(1.)));
    near /= near + 1.5;                     // bright light counts no more than the eye sees
    vec2 slope = vec2(near.x - near.y, near.z - near.w);
    float steep = length(slope);
    if (steep < .04) return c;
    vec2 along = vec2(-slope.y, slope.x) / steep * d;
    vec4 sides = texture(picture, u + along * .9) + texture(picture, u - along * .9);
    return mix(c, (c + sides) / 3., smoothstep(.04, .14, steep));
}
