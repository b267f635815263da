// Lays a kept picture of what never moves under a new one, together with how deep everything is. Where it is right, the depth is a
// little less, so that nothing is shaded there again.
out vec4 o;
uniform sampler2D picture, depths, room, moving;
uniform mat4 toShadow;
uniform vec2 size;

const float Step = 1. / 16777216.;          // of the depths

void main() {
    ivec2 at = ivec2(gl_FragCoord.xy);
    float now = texelFetch(room, at, 0).r;
    vec4 ground = toShadow * vec4(vec3(gl_FragCoord.xy / size, now) * 2. - 1., 1.);
    vec2 shade = ground.xy / ground.w;
    bool moves = max(abs(shade.x), abs(shade.y)) < 1. && texture(moving, shade * .5 + .5).r > 0.;
    bool isSame = now < 1. && !moves && abs(now - texelFetch(depths, at, 0).r) < 1.5 * Step;
    gl_FragDepth = isSame ? now - 4. * Step : min(now + Step, 1.);
    o = isSame ? texelFetch(picture, at, 0) : vec4(0.);
}
