#version 120
// A finished picture in another size: each pixel is mixed from the four around it.
uniform sampler2D Colours;
uniform vec4 Size;  // xy: of the picture in pixels

varying vec2 uv;

void main()
{
    vec2 at = uv * Size.xy - 0.5, part = fract(at), step = 1.0 / Size.xy, first = (floor(at) + 0.5) * step;
    vec4 upper = mix(texture2D(Colours, first), texture2D(Colours, first + vec2(step.x, 0.0)), part.x);
    vec4 lower = mix(texture2D(Colours, first + vec2(0.0, step.y)), texture2D(Colours, first + step), part.x);
    gl_FragColor = mix(upper, lower, part.y);
}
