namespace Art.World;

/// <summary>The inside of the last trolley, without its roof. The line that it runs lies in brass in its floor.</summary>
public static class TrolleyCar
{
    const int W = 212, H = 416, Wall = 46, FrontHeight = 104, Module = 46;

    static readonly Ramp Plush = Palette.Blood, Board = Palette.Wood;

    public static (string, Sprite)[] All() => [("trolley_floor", Floor()), ("trolley_front", Front()), ("trolley_windows", Windows()), ("trolley_pole", Pole())];

    /// <summary>Draws benches along the walls, doors in the middle, and worn linoleum.</summary>
    static Sprite Floor() => Surface.Paint(W, H, Surface.Flat, (x, y) =>
    {
        int side = Math.Min(x, W - 1 - x),
            end = H - 1 - y,
            part = (y - Wall + 4 * Module) % Module,
            middle = Math.Abs(y - 232);
        if (side < 2 || end < 2) return new(Palette.Night, .03f);
        if (end < 8) return new(Palette.Gold, end switch { 7 => .56f, 2 => .2f, _ => .34f }, Height: 1); // the open rear end
        if (middle < 26) // the doors, folded away
        {
            if (side < 11) return new(Palette.Gold, side == 10 ? .62f : y % 4 < 2 ? .24f : .38f, Height: 1);
            if (side < 26) return new(Palette.Steel, (side + y) % 5 == 0 || (side - y + 900) % 5 == 0 ? .40f : .25f, Height: .5f);
        }
        // window panes
        else if (side < 9) return part < 12 ? new(Board, side == 8 ? .60f : .36f, Height: 1) : new(Palette.Teal, side == 8 ? .70f : part is 13 or 14 ? .66f : .42f, 0, Glow: .35f);
        else if (side < 28)
        {
            int seat = (y + 6) % 32;
            if (side < 12) return new(Board, side == 11 ? .16f : .52f, Height: 1);
            if (side == 27) return new(Palette.Night, .02f);
            if (side > 24) return new(Board, side == 25 ? .58f : .30f, Height: 1);
            if (seat == 0) return new(Palette.Gold, .50f, Height: 1);
            float button = (side - 18) * (side - 18) + (seat - 16) * (seat - 16);
            return new(Plush, button < 2 ? .20f : seat == 1 || side == 12 ? .30f : seat == 31 ? .42f : .53f + (side < 16 ? .08f : 0) - (button < 9 ? .08f : 0), Height: 1);
        }
        else if (side < 32) return new(Palette.Night, .10f + .03f * (side - 28)); // below the benches
        return Line(x - W / 2f + .5f, y) is { Ramp: not null } line ? line : Linoleum(x, y);
    });

    static Texel Linoleum(int x, int y)
    {
        float worn = Surface.Noise(x, y, 21, 4) * .05f + (Abs(x - W / 2f) < 24 ? .03f : 0);
        bool isSeam = x % 16 == 2 || y % 16 == 0;
        return new(Palette.Night, isSeam ? .22f : ((x - 2) / 16 + y / 16) % 2 == 0 ? .30f + worn : .36f + worn, isSeam ? 0 : .3f);
    }

    /// <summary>Paints the trolley's line with its thirteen stops: small ones with a ring around, and the last one.</summary>
    static Texel Line(float u, int y)
    {
        const int First = 372, Last = 108, Apart = 24;
        if (y < Last + 14) // the lantern
        {
            float v = y - Last, glass = Abs(u) + Max(0, Abs(v) - 8) * 1.2f;
            if (v is > -26 and < -13 && Abs(Sqrt(u * u + (v + 14) * (v + 14)) - 8) < 1.2f) return new(Palette.Gold, .58f, Height: 1);
            if (Abs(v) < 14 && glass < 12) return Abs(v) > 11 || glass > 9.5f || Abs(u) < 1 ? new(Palette.Gold, .60f, 1) : new(Palette.Flame, .56f + .02f * (10 - Abs(v)), 0, .55f);
            float ray = Sqrt(u * u + v * v);
            return ray is > 19 and < 34 && (Atan2(v, u) / PI * 8 + 16.5f) % 1 is > .40f and < .60f && v < 6 ? new(Palette.Gold, .42f, Height: .5f) : default;
        }
        float shift = 14 * Sin((y - Last) / 42f);
        int stop = (y - Last + Apart / 2) / Apart;
        float dy = y - Last - stop * Apart, at = 14 * Sin(stop * Apart / 42f), d = Sqrt((u - at) * (u - at) + dy * dy);
        if (stop is > 0 and < 12 && d < 7) return d > 5 ? new(Palette.Gold, .56f, 1) : d > 3 ? new(Palette.Night, .14f) : new(stop == 11 ? Palette.Blood : Palette.Bone, .56f, 1);
        return y < First && Abs(u - shift) < 1.6f ? new(Palette.Gold, u < shift ? .54f : .40f, Height: 1) : default;
    }

    /// <summary>Draws the driver's end: three panes with the tunnel in them, which comes nearer, and a crank that turns by itself.</summary>
    static Sprite Front() => Surface.Paint(W, FrontHeight, Surface.Upright, (x, y) =>
    {
        float u = x - W / 2f + .5f, arch = 13 - Sqrt(Max(0, 1 - u * u / (W * W / 4f))) * 13;
        if (y < arch) return default;
        if (y < arch + 2 || x is 0 or W - 1) return new(Palette.Night, .02f);
        if (y < arch + 5) return new(Palette.Gold, .60f, Height: 1);
        if (y < 27) // where it goes: a lantern between two fish
        {
            if (Abs(u) > 58 || y < 15) return new(Palette.Blood, .36f, Height: .5f);
            if (Abs(u) > 56 || y is 15 or 26) return new(Palette.Gold, .62f, Height: 1);
            float fish = Abs(Abs(u) - 30), back = 3.4f * (1 - fish * fish / 170);
            if (Abs(u) < 4 && y is > 16 and < 25 || fish < 13 && Abs(y - 20.5f) < (fish > 9 && Abs(u) > 30 ? 3 : back)) return new(Palette.Flame, .78f, Height: 0, Glow: 1);
            return new(Palette.Night, .10f);
        }
        if (y < 70)
        {
            float pane = Abs(u) < 37 ? u : Abs(u) - 70, half = Abs(u) < 37 ? 34 : 29, corner = Max(0, Abs(pane) - half + 6) + Max(0, 37 - y);
            if (Abs(pane) > half || y is < 30 or > 66 || corner > 9) return new(Board, Abs(pane) < half + 2 && y is > 28 and < 69 ? .62f : .38f, Height: 1);
            // rails run together far away, where a light is
            float v = y - 44, far = Sqrt(u * u * .5f + v * v), ring = Sqrt(far) * 1.1f % 1;
            if (far < 3.4f) return new(Palette.Flame, .86f, Height: 0, Glow: 1);
            if (v > 2 && (Abs(Abs(u) - v * .9f) < .8f + v * .03f)) return new(Palette.Steel, .66f, Height: 0, Glow: .6f);
            if (v > 2 && Abs(u) < v * 1.3f && (int)(60 / v + 1) % 2 == 0) return new(Board, .22f, Height: 0, Glow: .3f);
            return new(Palette.Teal, (ring < .24f ? .40f : .20f) + Max(0, .3f - far * .012f), Height: 0, Glow: .45f);
        }
        if (y < 73) return new(Palette.Gold, y == 70 ? .66f : .42f, Height: 1);
        float crank = Oval(u - 22, y - 83, 11, 9), gauge = Oval(u + 24, y - 82, 8, 8);
        if (crank < 1) return crank > .72f || Abs(u - 22) < 1.4f || Abs(y - 83) < 1.2f ? new(Palette.Gold, .66f, Height: 1) : new(Palette.Night, .14f);
        if (gauge < 1) return gauge > .76f ? new(Palette.Gold, .62f, 1) : Abs((u + 24) - (82 - y) * .5f) < .8f && y < 83 ? new(Palette.Blood, .66f) : new(Palette.Bone, .64f);
        return y > FrontHeight - 4 ? new(Palette.Night, .06f)
            : new(Board, (x % 24) switch { 0 or 1 => .18f, 2 => .52f, _ => .34f + .04f * Surface.Noise(x * 4, y, 14, 3) }, x % 24 < 2 ? 0 : .6f);
    }).PivotAt(W / 2, FrontHeight);

    /// <summary>Draws the light of the windows on both sides, over the gravel that rushes by.</summary>
    static Sprite Windows()
    {
        const int Reach = 66;
        var s = new Sprite(W + 2 * Reach, H, W / 2 + Reach, H);
        for (int y = Wall; y < H - 8; y++)
            for (int x = 0; x < Reach; x++)
            {
                int part = (y - Wall + 4 * Module) % Module, spread = x / 8;
                if (Math.Abs(y - 232) < 28 || part < 10 - spread || part > Module + spread - 2) continue;
                uint strength = (uint)(70 - 13 * (x * 5 / Reach));
                foreach (int px in (int[])[Reach - 1 - x, Reach + W + x]) s.Set(px, y, 0xffffff | strength << 24, Sprite.PackLight(Vector3.UnitZ, glow: .5f));
            }
        return s;
    }

    /// <summary>Draws a pole of brass, and a strap that swings.</summary>
    static Sprite Pole() => Workshop.FadeUp(Prop(m =>
    {
        Material brass = new(Palette.Gold, Gloss: .4f, Lift: .04f), strap = new(Palette.Leather, Lift: .04f);
        m.Part().Cone(new(0, 0, 0), new(0, 0, .06f), .10f, .07f, brass).Part().Limb(new(0, 0, .05f), new(0, 0, 2.3f), .034f, .034f, brass)
            .Part().Ball(new(0, 0, 1.1f), .055f, brass);
        m.Part().Limb(new(0, 0, 2.1f), new(.30f, 0, 2.1f), .024f, .024f, brass).Part().Limb(new(.26f, 0, 2.1f), new(.30f, 0, 1.72f), .026f, .026f, strap)
            .Part(.01f).Tube([.. Enumerable.Range(0, 9).Select(i => new Vector3(.30f + .10f * Sin(i * PI / 4), 0, 1.62f + .10f * Cos(i * PI / 4)))], .022f, .022f, brass);
    }), rows: 10);
}
