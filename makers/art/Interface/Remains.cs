using Art.Creatures;

namespace Art.Interface;

/// <summary>Draws a hero, or what he wore, for the pictures of <see cref="Afterwards"/>.</summary>
/// <param name="Wear">builds the thing that is left of him, mostly his hat</param>
public sealed record Remains(Creature Hero, Action<Model, Frame> Wear)
{
    public static readonly Remains[] All =
    [
        new(new Detective(), Detective.PutHat), new(new Professor(), Professor.PutBattery), new(new Witch(), Witch.PutHat), new(new Thief(), Thief.LeaveCap),
        new(new Tull(), Tull.PutHat),
    ];

    public string Name => Hero.Name.ToLowerInvariant();

    /// <summary>Draws what the hero wore, lying on the ground. The pivot is the middle of its lower edge.</summary>
    /// <param name="roll">how far the thing has tipped over</param>
    public Sprite Worn(float scale, float roll = 0, float dark = 0)
    {
        var m = new Model();
        Wear(m, Frame.World.Turn(yaw: Hero is Professor ? -.4f : PI + .5f, roll: roll));
        m.Darken(dark);
        var s = new Renderer(22, scale) { GroundShade = 0 }.Render(m, 120, 120, 60, 80).Trim();
        return s.PivotAt(s.W / 2, s.H);
    }

    /// <summary>Draws the hero.</summary>
    public Sprite Standing(Facing side, float scale) => Standing(Hero, side, scale);

    /// <summary>Draws a standing figure.</summary>
    /// <param name="dark">how dark it is, from 0 to 1, since the light comes from behind</param>
    public static Sprite Standing(Creature who, Facing side, float scale, float dark = 0)
    {
        var m = new Model();
        who.Build(m, Frame.World.Turn(yaw: side == Facing.Up ? .35f : PI + .3f), "idle", 0); // turned a little, so that the thing in his hand is seen
        m.Darken(dark);
        return new Renderer(15, scale * who.Size) { Ground = -.03f }.Render(m, 128, 128, 64, 100).Trim();
    }

    /// <summary>Turns a figure into one that is cut out of board and painted in one colour.</summary>
    public static Sprite Board(Sprite s)
    {
        var board = new Sprite(s.W, s.H, s.PivotX, s.PivotY);
        for (int y = 0; y < s.H; y++)
            for (int x = 0; x < s.W; x++)
                if (s.Solid(x, y))
                    board.Set(x, y, !s.Solid(x - 1, y) || !s.Solid(x + 1, y) || !s.Solid(x, y - 1) ? Palette.Bone[2]
                        : Palette.Dusk[(s.Colour[y * s.W + x] >> 8 & 255) > 80 ? 2 : 1], 0);
        return board;
    }
}
