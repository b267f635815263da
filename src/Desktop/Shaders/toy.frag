#include leave.glsl
#include light.glsl
#include season.glsl
#include pyjamas.glsl

// What every toy is made of, point by point.
in vec3 P, N;
in vec4 C, L;
in vec2 uv;
flat in float kindOf, outside;
out vec4 o;

uniform sampler2D noiseMap;                 // R soft blotches, G fibres along x, B fine grit
uniform sampler2DShadow shadowMap;
uniform mat4 toShadow;
uniform vec2 texel;                         // of the shadow map: in the map, in the world

// Around a point in a spiral, one golden angle after the other.
const vec2 Spiral[8] = vec2[](vec2(1., 0.), vec2(-.7374, .6755), vec2(.0874, -.9962), vec2(.6084, .7936),
    vec2(-.9847, -.1742), vec2(.8437, -.5367), vec2(-.2596, .9657), vec2(-.4609, -.8874));

// The outer half of the places around a point comes first: where all of it agrees, the rest would say the same.
float sunlit(vec3 n) {
    const int Taps = GRADE == 1 ? 4 : 8;
    vec3 s = (toShadow * vec4(clearOfItself(P, n, 1. + 2.2 * inShade.a, texel.y), 1.)).xyz * .5 + .5;
    if (any(greaterThan(abs(s - .5), vec3(.498)))) return 1.;
    float a = fract(52.9829189 * fract(dot(gl_FragCoord.xy, vec2(.06711056, .00583715)))) * 6.2832, t = 0.;
    vec2 x = vec2(cos(a), sin(a)) * 2.2 * inShade.a * texel.x, y = vec2(-x.y, x.x);
    for (int i = Taps - 1; i >= 0; i--) {
        vec2 q = Spiral[i] * sqrt((float(i) + .5) / float(Taps));
        t += texture(shadowMap, vec3(s.xy + x * q.x + y * q.y, s.z));
        if (i == Taps / 2 && (t == 0. || t == float(Taps / 2))) return t * 2. / float(Taps);
    }
    return t / float(Taps);
}

// Relief of k metres from any height value, without tangents.
vec3 bump(vec3 n, float h, float k) {
    vec3 dx = dFdx(P), dy = dFdy(P), a = cross(dy, n), b = cross(n, dx);
    float det = dot(dx, a);
    vec3 g = abs(det) * n - k * 5. * sign(det) * (dFdx(h) * a + dFdy(h) * b);
    float l = length(g);
    return l > 1e-12 ? g / l : n;
}

void main() {
    int surface = int(kindOf);
    float rough = fract(kindOf);
    vec3 n = normalize(N), v = normalize(eye - P), colour = C.rgb;
    if (!gl_FrontFacing) n = -n;
#ifdef BARE
    colour = mix(colour, vec3(1., .98, .93), dotted());
#endif

    vec2 ground = vec2(P.x, -P.z) * .2;
    if (outside > 0.) dress(surface, colour, rough, n, P, L.a, texture(noiseMap, ground * .14).r);

    // Three looks at the texture serve all surfaces; each takes them at its own scale.
    vec2 scale = surface == Metal ? vec2(5.) : surface == Felt ? vec2(14. * rough) : vec2(1.1, 1.6);
    vec3 big = texture(noiseMap, surface == Lawn ? ground * .09 : uv * .45).rgb;
    vec3 fine = texture(noiseMap, surface == Lawn ? ground * .9 : uv * scale).rgb;
    float relief = 0., height = 0.;
    if (surface == Paint) {                 // lacquered wood: the grain shows through as relief
        colour *= .93 + .14 * big.r;
        rough += (big.g - .5) * .12;
        height = fine.g;
        relief = .0016;
    } else if (surface == Wood) {
        height = fine.g * .7 + texture(noiseMap, uv * vec2(3., 5.)).g * .3;
        colour *= mix(vec3(.50, .42, .36), vec3(1.22, 1.18, 1.12), smoothstep(.2, .8, height));
        rough += .1 * (1. - height);
        relief = .0022;
    } else if (surface == Metal) {
        colour *= .9 + .2 * big.r;
        rough += (big.r - .45) * .16 + (fine.b - .5) * .05;
    } else if (surface == Felt) {
        colour *= .88 + .24 * (fine.b * .6 + big.r * .4);
        height = fine.b;
        relief = .00028 / max(rough, .25);
    } else if (surface == Lawn) {           // mown in stripes; the grit fades with distance
        float stripe = smoothstep(.46, .54, abs(fract((ground.x * .8 + ground.y * .28) * .33) - .5) * 2.);
        colour *= (.84 + .22 * stripe) * (.72 + .36 * fine.b + .25 * big.r);
        height = fine.b;
        relief = .03 * clamp(1.4 - length(P - eye) * .014, 0., 1.);
    } else if (surface == Rubber) colour *= .96 + .08 * big.r;
    vec3 even = n;
    if (relief > 0.) n = bump(n, height, relief);

    vec3 always, sunny;
    float alpha;
    shade(surface, colour, rough, n, v, L, always, sunny, alpha);
    if (surface != Glass) sunny *= turned(even);
    if (dot(sunny, vec3(1.)) > .002) sunny *= mix(inShade.rgb, vec3(1.), sunlit(even));   // most of what turns away from the sun needs no look at shadows
    o = leave(foggy(always + sunny, P, outside > 0. ? fog.y : fog.z), alpha * C.a, surface == Glass || C.a < .996);
}
