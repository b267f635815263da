// One triangle that covers the whole picture, clockwise like all others.
out vec2 q;
void main() {
    q = vec2(gl_VertexID == 2 ? 3. : -1., gl_VertexID == 1 ? 3. : -1.);
    gl_Position = vec4(q, 1., 1.);
}
