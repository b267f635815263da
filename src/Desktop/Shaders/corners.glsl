#include common.glsl

uniform vec2 corner;        // where the picture begins in its window

// Where a fragment lies in the picture, 0 to 1.
vec2 place() { return (gl_FragCoord.xy - corner) / grade.zw; }

// How much light the lens loses towards the corners.
float shaded(vec2 u) { return 1. - grade.y * smoothstep(.25, .85, length((u - .5) * vec2(1., .95))); }
