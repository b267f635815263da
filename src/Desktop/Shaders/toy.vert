#ifdef QUICK
#include light.glsl
#include season.glsl
#endif

// Every model: each vertex belongs to one moving part, whose place is looked up.
layout(location = 0) in vec3 position;
layout(location = 1) in vec3 normal;
layout(location = 2) in vec2 grain;
layout(location = 3) in vec4 colour;        // and roughness
layout(location = 4) in uvec4 marks;        // surface, part, tint, sway in millimetres
layout(location = 5) in vec4 light;

uniform samplerBuffer things;               // poses (three rows a part) and looks
uniform isamplerBuffer order;               // for each thing of this draw: where its pose and its look begin
uniform int first;
uniform mat4 viewProjection;
uniform vec4 wind;                          // direction and strength, time

out vec3 P, N;
out vec4 C, L;                              // colour and opacity; baked light and openness to the sky
out vec2 uv;
flat out float kindOf;                      // surface, and roughness behind the point
flat out float outside;                     // how much it takes of the season
#ifdef SHADOW
flat out float thin;                        // how much light comes through
#endif
#ifdef QUICK
uniform mat4 toShadow;
uniform vec2 texel;
uniform float isClose;                      // 1 through a scope, where the grain of felt has to be fine and faint
out vec4 shadeColour;                       // finished colours, in the shade with their opacity, and in the sun
out vec3 sunColour, inShadow, grainAt;      // places in the shadow map, and in the texture of grains with the stripes of the lawn
flat out vec3 grainy;                       // how strong each kind of grain is
#endif
#ifdef BARE
out vec4 sewn;                              // a place in its own part, and whether it has no colour yet
#endif
#ifdef SPOT
uniform vec3 across, upward;                // of the picture
out vec2 spot;                              // -1 to 1 over the whole model, as it is seen
#endif

vec3 linear(vec3 c) { return c * (c * (c * .3053 + .6822) + .0125); }

invariant gl_Position;                      // what keeps a thing's room fits to the thing

void main() {
    ivec4 kind = ivec4(marks);
    ivec2 at = texelFetch(order, first + gl_InstanceID).rg;
    int part = at.x + kind.y * 3;
    vec4 a = texelFetch(things, part), b = texelFetch(things, part + 1), c = texelFetch(things, part + 2), q = vec4(position, 1.);
    P = vec3(dot(a, q), dot(b, q), dot(c, q));
    if (kind.w > 0) {
        float t = wind.w * 2.1 + P.x * .11 + P.z * .07;
        P += wind.xyz * float(kind.w) * .005 * (.35 + .45 * sin(t) + .20 * sin(t * 2.7 + P.y * .3));
    }
#ifdef SHADOW
    thin = texelFetch(things, at.y + 2).w;
#else
    // See Things.AddLook for what the four texels of a look are.
    vec4 paint = texelFetch(things, at.y), tint = texelFetch(things, at.y + 1), look = texelFetch(things, at.y + 2);
    N = vec3(dot(a.xyz, normal), dot(b.xyz, normal), dot(c.xyz, normal));
#ifdef PLAIN
    C = tint;                               // whatever the model is painted with
#else
    C = vec4(linear(kind.z > 0 && paint.a > 0. ? paint.rgb : colour.rgb) * tint.rgb, tint.a);
#endif
    C.rgb = mix(C.rgb, vec3(dot(C.rgb, vec3(.3, .59, .11))), look.y) * look.x;
    L = light * texelFetch(things, at.y + 3);
    uv = grain;
    outside = look.z;
#ifdef BARE
    outside = 0.;
    // Colour rises from the feet of a figure, whose first part is its hips, to the tips of the longest ears, with a bright edge.
    vec4 hips = texelFetch(things, at.x + 1);
    float painted = mix(-4.2, 7.6, look.z) - (P.y - hips.w) / length(hips.xyz);
    C.rgb = painted < 0. ? tint.rgb : linear(colour.rgb);
    sewn = vec4(position, painted < 0. ? 1. : 0.);
    if (painted < 0.) kind.x = 3;           // felt
    C.rgb += vec3(1., .62, .18) * 1.6 * smoothstep(.9, 0., abs(painted));
#endif
    kindOf = float(kind.x) + colour.a * .99;
#ifdef QUICK
    vec3 n = normalize(N), always, sunny;
    float alpha, rough = colour.a;
    if (outside > 0.) dress(kind.x, C.rgb, rough, n, P, L.a, .5);
    shade(kind.x, C.rgb, rough, n, normalize(eye - P), L, always, sunny, alpha);
    if (kind.x != Glass) sunny *= turned(n);
    shadeColour = vec4(develop(tone(foggy(always + sunny * inShade.rgb, P, outside > 0. ? fog.y : fog.z) * grade.x)), alpha * C.a);
    sunColour = develop(tone(foggy(always + sunny, P, outside > 0. ? fog.y : fog.z) * grade.x));
    inShadow = (toShadow * vec4(clearOfItself(P, n, 2.4, texel.y), 1.)).xyz * .5 + .5;
    if (any(greaterThan(abs(inShadow - .5), vec3(.498)))) inShadow.z = 0.;      // beyond the map the sun always shines
    vec2 ground = vec2(P.x, -P.z) * .2;
    grainAt = kind.x == Lawn ? vec3(ground * .9, (ground.x * .8 + ground.y * .28) * .33) : vec3(grain * (kind.x == Felt ? mix(3., 14. * colour.a, isClose) : 1.2), .25);
    grainy = kind.x == Wood ? vec3(.1, .55, 0.) : kind.x == Lawn ? vec3(.1, 0., .22) : kind.x == Felt ? vec3(.001, 0., .10 - .07 * isClose) : vec3(0.);
    grainy *= 1. - smoothstep(80., 250., length(P - eye));
#endif
#ifdef SPOT
    spot = vec2(dot(P - paint.xyz, across), dot(P - paint.xyz, upward)) / paint.w;      // paint is its middle and its radius here
#endif
#ifdef SWELL
    P += normalize(N) * look.z;             // the amount
#endif
#endif
    gl_Position = viewProjection * vec4(P, 1.);
}
