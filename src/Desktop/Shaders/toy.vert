// Every model: each vertex belongs to one moving part, whose place is looked up.
layout(location = 0) in vec3 position;
layout(location = 1) in vec3 normal;
layout(location = 2) in vec2 grain;
layout(location = 3) in vec4 colour;        // and roughness
layout(location = 4) in ivec4 kind;         // surface, part, tint, sway in millimetres
layout(location = 5) in vec4 light;

uniform samplerBuffer things;               // poses (three rows a part) and looks (three texels)
uniform isamplerBuffer order;               // for each thing of this draw: where its pose and its look begin
uniform int first;
uniform mat4 viewProjection;
uniform vec4 wind;                          // direction and strength, time

out vec3 P, N;
out vec4 C, L;                              // colour and opacity; baked light and openness to the sky
out vec2 uv;
flat out float kindOf;                      // surface, and roughness behind the point
#ifdef SPOT
uniform vec3 across, upward;                // of the picture
out vec2 spot;                              // -1 to 1 over the whole model, as it is seen
#endif

vec3 linear(vec3 c) { return c * (c * (c * .3053 + .6822) + .0125); }

void main() {
    ivec2 at = texelFetch(order, first + gl_InstanceID).rg;
    int part = at.x + kind.y * 3;
    vec4 a = texelFetch(things, part), b = texelFetch(things, part + 1), c = texelFetch(things, part + 2), q = vec4(position, 1.);
    P = vec3(dot(a, q), dot(b, q), dot(c, q));
    if (kind.w > 0) {
        float t = wind.w * 2.1 + P.x * .11 + P.z * .07;
        P += wind.xyz * float(kind.w) * .005 * (.35 + .45 * sin(t) + .20 * sin(t * 2.7 + P.y * .3));
    }
#ifndef SHADOW
    // A look is three texels: paint, tint and opacity, then brightness, greyness, strength of the baked light, amount.
    vec4 paint = texelFetch(things, at.y), tint = texelFetch(things, at.y + 1), look = texelFetch(things, at.y + 2);
    N = vec3(dot(a.xyz, normal), dot(b.xyz, normal), dot(c.xyz, normal));
    C = vec4(linear(kind.z > 0 && paint.a > 0. ? paint.rgb : colour.rgb) * tint.rgb, tint.a);
    C.rgb = mix(C.rgb, vec3(dot(C.rgb, vec3(.3, .59, .11))), look.y) * look.x;
    L = light * vec4(look.zzz, 1.);
    uv = grain;
    kindOf = float(kind.x) + colour.a * .99;
#ifdef SPOT
    spot = vec2(dot(P - paint.xyz, across), dot(P - paint.xyz, upward)) / paint.w;      // paint is its middle and its radius here
#endif
#ifdef SWELL
    P += normalize(N) * look.w;             // the amount
#endif
#endif
    gl_Position = viewProjection * vec4(P, 1.);
}
