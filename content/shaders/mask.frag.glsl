#version 120
// Where masked things are seen.
#include pages.glsl

varying vec2 uv;
varying vec4 more;          // y: the page

void main()
{
    if (colourOf(paint(uv, more.y)).a < 0.5) discard;
    gl_FragColor = vec4(1.0);
}
