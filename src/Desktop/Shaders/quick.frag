// Toys for slow machines: the light was computed at the vertices; only shadows, grain and stripes are found point by point.
in vec4 shadeColour;
in vec3 sunColour, inShadow, grainAt;
flat in vec3 grainy;
out vec4 o;

uniform sampler2D noiseMap;
uniform sampler2DShadow shadowMap;
uniform vec2 texel;                         // of the shadow map: in the map, in the world

// One look would show the points of the map as steps. A high sun draws them out upwards, so the first two lie that way; where they agree,
// two more would say the same.
float sunlit() {
    vec3 x = vec3(.6, 1.3, 0.) * texel.x, y = vec3(-x.y, x.x, 0.);
    float t = texture(shadowMap, inShadow + x) + texture(shadowMap, inShadow - x);
    if (t == 0. || t == 2.) return t / 2.;
    return (t + texture(shadowMap, inShadow + y) + texture(shadowMap, inShadow - y)) / 4.;
}

void main() {
    vec3 c = shadeColour.rgb, sun = sunColour - c;
    if (sun.r > .008) c += sun * sunlit();              // most of the time goes into looks at textures
    float stripe = clamp((abs(fract(grainAt.z) - .5) - .23) * 25., 0., 1.), grain = (stripe - .5) * .1;
    if (grainy.x > 0.) grain += dot(texture(noiseMap, grainAt.xy).rgb - .5, grainy);
    o = vec4(c * (1. + grain), shadeColour.a);
}
