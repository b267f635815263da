// A thin shadow has holes in a pattern so fine that the edges of all shadows blur them.
flat in float thin;

const float Order[16] = float[](.03, .53, .16, .66, .78, .28, .91, .41, .22, .72, .09, .59, .97, .47, .84, .34);

void main() {
    ivec2 at = ivec2(gl_FragCoord.xy) & 3;
    if (Order[at.y * 4 + at.x] < thin) discard;
}
