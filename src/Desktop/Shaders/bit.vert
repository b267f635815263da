// Particles, trails and marks: flat pieces, given by their corners.
uniform samplerBuffer bits;                 // of each piece: four corners with their opacity, then its colour
uniform int first;
uniform mat4 viewProjection;

out vec3 P;
out vec2 uv;
out vec4 C;

void main() {
    int piece = (first + gl_InstanceID) * 5, at = gl_VertexID;
    vec4 place = texelFetch(bits, piece + at);
    P = place.xyz;
    uv = vec2(at & 1, 1 - (at >> 1));
    C = texelFetch(bits, piece + 4) * vec4(1., 1., 1., place.w);
    gl_Position = viewProjection * vec4(P, 1.);
}
