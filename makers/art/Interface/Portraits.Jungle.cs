using static Art.Palette;

namespace Art.Interface;

/// <summary>Portraits of the parrot and the book, who talk to the hero in the jungle.</summary>
public static partial class Portraits
{
    static Sprite Parrot() => new Easel(Leaf, Gold, Night).Feathers().Done;

    /// <summary>Draws an open book with eyes.</summary>
    static Sprite Book() => new Easel(Leather, Bone, Moss).Pages().Done;

    sealed partial class Easel
    {
        public Easel Feathers()
        {
            Ball(skin, tone: 3, 19, 39, 14, 15).Ball(Teal, tone: 3, 7.5f, 38, 5.5f, 12).Ball(hair, tone: 4, 13, 5.6f, 2.6f, 4.6f).Ball(hair, tone: 3, 17, 4.6f, 2.6f, 4.6f)
                .Ball(hair, tone: 3, 18.5f, 16, 10.5f, 11);
            for (int i = 0; i < 7; i++) Dot(13 + i * 2, 29 + i % 2 * 3, skin[4]).Dot(12 + i * 2, 34 - i % 2 * 2, skin[2]);
            Ball(Bone, tone: 4, 21, 15.5f, 4.6f, 4.6f)
                .Form(iris, tone: 3, (x, y) => Square((x - 27) / 6.4f) + Square((y - 19) / 6.6f) < 1 && Square((x - 23.4f) / 4) + Square((y - 25) / 5) > 1 && x > 24,
                (x, y) => x > 29 && y < 18 ? 1 : 0);
            return Ball(Gold, tone: 4, 21, 15, 2.2f, 2.2f).Dot(21, 15, Ink).Dot(22, 15, Ink).Dot(21, 14, Ink).Dot(22, 14, Bone[5]);
        }

        public Easel Pages()
        {
            static float Top(float x) => 8 + 2.6f * Abs(Sin((x - Middle) / 17 * PI));
            Form(skin, tone: 2, (x, y) => x is > 1 and < 37 && y > Top(x) + 1 && y < Top(x) + 26, (x, _) => x < 19 ? .5f : 0);
            Form(hair, tone: 4, (x, y) => x is > 3 and < 35 && y > Top(x) - 2 && y < Top(x) + 22,
                (x, _) => Abs(x - Middle) switch { < 1 => -2.5f, < 3 => -1, < 5 => -.5f, _ => x > Middle ? -.5f : 0 }, hasLine: false);
            for (int line = 0; line < 7; line++)
                for (int x = 6; x < 34; x++)
                    if (Abs(x - Middle) > 3 && (x * 7 + line * 5) % 11 is not (0 or 4)) Dot(x, Top(x) + 1 + line * 2.8f, hair[2]);
            foreach (float x in (float[])[11, 28]) // eyes
                Ball(hair, tone: 5, x, 20, 5.4f, 3.6f).Ball(iris, tone: 3, x + 1, 20, 2.4f, 2.6f)
                    .Form(skin, tone: 1, (u, v) => Square((u - x) / 6) + Square((v - 20) / 4.4f) < 1 && v < 18.4f + .03f * Square(u - x))
                    .Dot(x + 1, 20, Ink).Dot(x + 1, 21, Ink);
            return Form(Blood, tone: 3, (x, y) => Abs(x - Middle - .5f) < 1.1f && y is > 28 and < 37);
        }
    }
}
