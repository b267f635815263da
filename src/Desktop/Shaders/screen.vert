// Pictures of a screen: corners in the space of a canvas.
layout(location = 0) in vec3 place;
layout(location = 1) in vec2 spot;          // in the texture, 0 to 1
layout(location = 2) in vec4 tint;          // premultiplied
layout(location = 3) in vec4 window;        // place in the mask, and half the mask's size
layout(location = 4) in vec2 more;          // radius of the mask's corners, and the number of the texture
uniform mat4 toPicture;
out vec2 uv, at;
out vec4 colour;
flat out vec4 cut;                          // half size, radius, texture

void main() {
    gl_Position = toPicture * vec4(place, 1.);
    uv = spot;
    colour = tint;
    at = window.xy;
    cut = vec4(window.zw, more);
}
