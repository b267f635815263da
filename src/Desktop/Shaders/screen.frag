// All pictures are premultiplied; a mask cuts them with soft edges. Most draws have one texture and no mask.
#include leave.glsl
in vec2 uv, at;
in vec4 colour;
flat in vec4 cut;
out vec4 o;
uniform sampler2D page0, page1, page2, page3;

void main() {
#ifdef FULL
    int page = int(cut.w + .5);
    vec4 c = page == 0 ? texture(page0, uv) : page == 1 ? texture(page1, uv) : page == 2 ? texture(page2, uv) : texture(page3, uv);
    vec2 q = abs(at) - cut.xy + cut.z;
    float outside = length(max(q, 0.)) + min(max(q.x, q.y), 0.) - cut.z;
    o = c * colour * clamp(.5 - outside / max(fwidth(outside), 1e-4), 0., 1.);
#else
    o = texture(page0, uv) * colour;
#endif
#ifndef DIRECT
    if (o.a <= 0.) discard;
    vec3 s = o.rgb / o.a;
    o.rgb = asColour(s * min(1., .92 / max(s.r, max(s.g, s.b)))) * o.a;     // pure white would glow
#endif
}
