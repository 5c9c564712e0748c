// Pictures lie on atlases. A pixel there is the number of its paint, and Palette has two texels for each: its colour, and how it takes light.
uniform sampler2D Pixels0;
uniform sampler2D Pixels1;
uniform sampler2D Pixels2;
uniform sampler2D Pixels3;
uniform sampler2D Palette;

// Where the paint of a pixel stands; the atlas is one of the four from 0 to 1, as it comes with the quad.
vec2 paint(vec2 uv, float atlas)
{
    float number = floor(atlas * 255.0 + 0.5);
    vec3 bits = number < 1.0 ? texture2D(Pixels0, uv).rgb : number < 2.0 ? texture2D(Pixels1, uv).rgb : number < 3.0 ? texture2D(Pixels2, uv).rgb : texture2D(Pixels3, uv).rgb;
    bits = floor(bits * vec3(31.0, 63.0, 31.0) + 0.5);
    float row = floor(bits.g / 8.0);
    return vec2((2.0 * (32.0 * (bits.g - 8.0 * row) + bits.b) + 0.5) / 512.0, (8.0 * bits.r + row + 0.5) / 256.0);
}

vec4 colourOf(vec2 paint) { return texture2D(Palette, paint); }

// Which way it looks, from -1 to 1, and how much it glows. Exactly 0 is straight ahead.
vec3 shapeOf(vec2 paint)
{
    vec3 shape = texture2D(Palette, paint + vec2(1.0 / 512.0, 0.0)).rgb;
    return vec3((floor(shape.rg * 255.0 + 0.5) - 128.0) / 120.0, shape.b);
}
