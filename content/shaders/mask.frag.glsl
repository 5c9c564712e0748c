#version 120
// Where masked things are seen.
uniform sampler2D Colours0;

varying vec2 uv;

void main()
{
    if (texture2D(Colours0, uv).a < 0.5) discard;
    gl_FragColor = vec4(1.0);
}
