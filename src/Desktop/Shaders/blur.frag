// A soft copy in one direction. With a cut it keeps only what is bright enough to glow.
out vec4 o;
uniform sampler2D picture;
uniform vec2 size, way;
uniform float cut;

void main() {
    vec2 u = gl_FragCoord.xy / size;
    vec3 s = vec3(0.);
    float w = 0.;
    for (int i = -4; i <= 4; i++) {
        float g = exp(-float(i * i) / 7.);
        vec3 c = min(texture(picture, u + way / size * float(i)).rgb, vec3(6.));
        if (cut > 0.) c *= smoothstep(.75, 1.9, max(c.r, max(c.g, c.b)));
        s += c * g;
        w += g;
    }
    o = vec4(s / w, 1.);
}
