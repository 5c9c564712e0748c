#version 120
// What glows lights the air around it: its colours, spread along one line and then, from that, across it.
uniform sampler2D Colours;
uniform sampler2D Shapes;
uniform vec4 Way;           // xy: to the next pixel; z: 1 if all of it glows already

varying vec2 uv;

void main()
{
    vec3 sum = vec3(0.0);
    for (float i = -11.0; i <= 11.0; i++)
    {
        vec2 at = uv + Way.xy * i;
        float glow = Way.z > 0.5 ? 1.0 : clamp(texture2D(Shapes, at).b * 2.0 - 1.0, 0.0, 1.0);
        sum += texture2D(Colours, at).rgb * glow * exp(i * i / -36.0);
    }
    gl_FragColor = vec4(sum / 10.6, 1.0);
}
