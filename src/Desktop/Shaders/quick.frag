#include pyjamas.glsl

// Toys for slow machines: the light was computed at the vertices; only shadows, grain and stripes are found point by point.
in vec4 shadeColour;
in vec3 sunColour, inShadow, grainAt;
flat in vec3 grainy;
out vec4 o;

uniform sampler2D noiseMap;
uniform sampler2DShadow shadowMap;
uniform vec2 texel;                         // of the shadow map: in the map, in the world

// Four looks, each of which blends four points of the map: fewer would show them as teeth where the light falls steeply.
float sunlit() {
    vec3 x = vec3(.5, 1., 0.) * texel.x, y = vec3(-x.y, x.x, 0.);
    return (texture(shadowMap, inShadow + x) + texture(shadowMap, inShadow - x) + texture(shadowMap, inShadow + y) + texture(shadowMap, inShadow - y)) / 4.;
}

void main() {
    vec3 c = shadeColour.rgb, sun = sunColour - c;
    if (sun.r > .008) c += sun * sunlit();              // most of the time goes into looks at textures
    float stripe = clamp((abs(fract(grainAt.z) - .5) - .23) * 25., 0., 1.), grain = (stripe - .5) * .1;
    if (grainy.x > 0.) grain += dot(texture(noiseMap, grainAt.xy).rgb - .5, grainy);
#ifdef BARE
    c = mix(c, vec3(max(c.r, max(c.g, c.b)) * 1.04), dotted());
#endif
    o = vec4(c * (1. + grain), shadeColour.a);
}
