using Art.Creatures;

namespace Art.Interface;

/// <summary>The heroes' things and figures, to be put into the pictures of the morning after a lost night.</summary>
public sealed record Remains(Creature Hero, Action<Model, Frame> Wear)
{
    public static readonly Remains[] All =
    [
        new(new Detective(), Detective.PutHat), new(new Professor(), Professor.PutBattery), new(new Witch(), Witch.PutHat), new(new Thief(), Thief.LeaveCap),
        new(new Tull(), Tull.PutHat),
    ];

    public string Name => Hero.Name.ToLowerInvariant();

    /// <summary>Draws what he wore, lying somewhere. The pivot is the middle of its lower edge.</summary>
    /// <param name="roll">how far it has tipped over</param>
    public Sprite Worn(float scale, float roll = 0, float dark = 0)
    {
        var m = new Model();
        Wear(m, Frame.World.Turn(yaw: Hero is Professor ? -.4f : PI + .5f, roll: roll));
        m.GoOut(dark);
        var s = new Renderer(22, scale) { GroundShade = 0 }.Render(m, 120, 120, 60, 80).Trim();
        s.PivotX = s.W / 2;
        s.PivotY = s.H;
        return s;
    }

    /// <summary>Draws him, or whoever has taken his place.</summary>
    public Sprite Standing(Facing side, float scale) => Standing(Hero, side, scale);

    /// <param name="dark">how much the light is behind them</param>
    public static Sprite Standing(Creature who, Facing side, float scale, float dark = 0)
    {
        var m = new Model();
        who.Build(m, Frame.World.Turn(yaw: side == Facing.Up ? .35f : PI + .3f), "idle", 0); // what he has in his hand is before him
        m.GoOut(dark);
        return new Renderer(15, scale * who.Size) { Ground = -.03f }.Render(m, 128, 128, 64, 100).Trim();
    }

    /// <summary>Cuts him out of board, painted in one colour.</summary>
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
