#version 120
// Where masked things are seen.
#include atlases.glsl

varying vec2 uv;
varying vec4 more;          // y: the atlas

void main()
{
    if (colourOf(paint(uv, more.y)).a < 0.5) discard;
    gl_FragColor = vec4(1.0);
}
