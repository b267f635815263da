#include corners.glsl
#include edges.glsl

// Lays a finished sheet over the picture. One that was drawn larger than shown is averaged.
out vec4 o;
uniform sampler2D picture;

void main() {
    vec2 u = place();
#ifdef FINE
    vec2 q = .25 / grade.zw;
    o = (texture(picture, u + q) + texture(picture, u - q) + texture(picture, u + vec2(q.x, -q.y)) + texture(picture, u + vec2(-q.x, q.y))) / 4.;
#else
    o = smoothed(picture, u);
#endif
    float dark = 1. - shaded(u);
    o.rgb *= 1. - dark * (.4545 + dark * (.124 + dark * .064));       // as good as pow(1. - dark, 1. / 2.2), and far quicker
}
