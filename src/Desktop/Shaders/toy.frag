// What every toy is made of. GRADE is the quality: 0 is for slow machines.
in vec3 P, N;
in vec4 C, L;
in vec2 uv;
flat in float kindOf;
out vec4 o;

uniform sampler2D noiseMap;                 // R soft blotches, G fibres along x, B fine grit
uniform sampler2DShadow shadowMap;
uniform mat4 toShadow;
uniform vec2 texel;                         // of the shadow map: in the map, in the world

const int Paint = 0, Wood = 1, Metal = 2, Felt = 3, Rubber = 4, Glass = 5, Lawn = 6, Glow = 7;

float sunlit(vec3 n) {
    vec3 s = (toShadow * vec4(P + n * texel.y * 1.3, 1.)).xyz * .5 + .5;
    if (any(greaterThan(abs(s - .5), vec3(.498)))) return 1.;
#if GRADE == 0
    return texture(shadowMap, s);
#else
    const int taps = GRADE == 1 ? 4 : 8;
    float a = fract(52.9829189 * fract(dot(gl_FragCoord.xy, vec2(.06711056, .00583715)))) * 6.2832, t = 0.;
    for (int i = 0; i < taps; i++) {
        float r = sqrt((float(i) + .5) / float(taps)) * 2.2 * texel.x, b = a + float(i) * 2.39996;
        t += texture(shadowMap, vec3(s.xy + r * vec2(cos(b), sin(b)), s.z));
    }
    return t / float(taps);
#endif
}

vec3 reflected(vec3 d, float r) {           // sky, a dark line of trees, ground, and a big soft window of light
    float w = mix(.04, .7, r);
    vec3 c = skyAt(d, r), g = mix(groundCol * 2.6, groundCol * 1.2, smoothstep(0., -.5, d.y));
    c = mix(c, c * vec3(.40, .45, .46), smoothstep(.16 + w * .6, .0, d.y) * (1. - r) * .7);
    c = mix(g, c, smoothstep(-w, w, d.y));
    return c + sunCol * 1.1 * smoothstep(.90 - r * .5, .97 + r * .03, max(dot(d, sunDir), 0.)) * (1. - r * .75);
}

vec3 bump(vec3 n, float h, float k) {       // relief of k metres from any height value, without tangents
#if GRADE == 0
    return n;
#else
    vec3 dx = dFdx(P), dy = dFdy(P), a = cross(dy, n), b = cross(n, dx);
    float det = dot(dx, a);
    vec3 g = abs(det) * n - k * 5. * sign(det) * (dFdx(h) * a + dFdy(h) * b);
    float l = length(g);
    return l > 1e-12 ? g / l : n;
#endif
}

void main() {
    vec3 n = normalize(N), v = normalize(eye - P), alb = C.rgb;
    int surface = int(kindOf);
    float k = fract(kindOf), metal = 0., coat = 1., fuzz = 0., alpha = 1.;
    if (!gl_FrontFacing) n = -n;

    vec3 big = texture(noiseMap, uv * .45).rgb;
    if (surface == Paint) {                 // lacquered wood: the grain shows through as relief
        float mid = texture(noiseMap, uv * vec2(1.1, 1.6)).g;
        alb *= .93 + .14 * big.r;
        n = bump(n, mid, .0016);
        k += (big.g - .5) * .12;
    } else if (surface == Wood) {
        float g = texture(noiseMap, uv * vec2(1.1, 1.6)).g * .7 + texture(noiseMap, uv * vec2(3., 5.)).g * .3;
        alb *= mix(vec3(.50, .42, .36), vec3(1.22, 1.18, 1.12), smoothstep(.2, .8, g));
        n = bump(n, g, .0022);
        k += .1 * (1. - g);
    } else if (surface == Metal) {
        metal = .72;
        k += (big.r - .45) * .16 + (texture(noiseMap, uv * 5.).b - .5) * .05;
        alb *= .9 + .2 * big.r;
    } else if (surface == Felt) {
        float f = texture(noiseMap, uv * 14. * k).b;
        alb *= .88 + .24 * (f * .6 + big.r * .4);
        n = bump(n, f, .00028 / max(k, .25));
        coat = .15;
        fuzz = 1.;
        k = .9;
    } else if (surface == Lawn) {           // mown in stripes; the grit fades with distance
        vec2 at = vec2(P.x, -P.z) * .2;
        float stripe = smoothstep(.46, .54, abs(fract((at.x * .8 + at.y * .28) * .33) - .5) * 2.);
        float a = texture(noiseMap, at * .9).b, b = texture(noiseMap, at * .09).r;
        alb *= (.84 + .22 * stripe) * (.72 + .36 * a + .25 * b);
        n = bump(n, a, .03 * clamp(1.4 - length(P - eye) * .014, 0., 1.));
        coat = .1;
        fuzz = .6;
        k = .9;
    } else if (surface == Rubber) alb *= .96 + .08 * big.r;
    else if (surface == Glass) k = .05;

    float nl0 = dot(n, sunDir), nl = max(nl0, 0.), nv = clamp(dot(n, v), .001, 1.), sh = sunlit(n);
    vec3 light = L.rgb;
    vec3 f0 = mix(vec3(.045), alb, metal);
    vec3 F = f0 + (max(vec3(1. - k), f0) - f0) * pow(1. - nv, 5.);
    vec3 hv = normalize(v + sunDir);
    float a2 = pow(max(k, .06), 4.), nh = max(dot(n, hv), 0.), dd = nh * nh * (a2 - 1.) + 1.;
    float spec = min(a2 / (dd * dd) * .25 / max(.25, max(dot(hv, v), .1)), 24.);
    vec3 shine = F * reflected(reflect(-v, n), k) * mix(L.a, 1., surface == Glass || surface == Metal ? .4 : .12);

    vec3 c;
    if (surface == Glass) {                 // clear in the middle, dense at the rim
        float edge = pow(1. - nv, 1.5);
        vec3 through = alb * (light * 1.2 + sunCol * (.30 + .6 * max(-nl0, 0.)) * mix(sh, 1., .4)) * mix(1., .55, edge);
        vec3 gleam = shine + F * spec * sunCol * sh;
        alpha = clamp(clamp(.16 + edge * .75, 0., 1.) + dot(gleam, vec3(.33)), 0., 1.);
        c = through + gleam / max(alpha, .05);
    } else if (surface == Glow) c = alb * 2.6;
    else {
        float wrap = fuzz > 0. ? max((nl0 + .25) / 1.25, 0.) * mix(sh, 1., .05) : nl * sh;
        c = alb * (1. - metal) * (light + sunCol * wrap);
        c += alb * fuzz * pow(1. - nv, 3.) * (light * .9 + sunCol * sh * .18);          // felt glows at its rim
        c += coat * (shine + F * spec * sunCol * nl * sh);
    }
    o = leave(foggy(c, P), alpha * C.a, surface == Glass || C.a < .996);
}
