namespace Art.World;

/// <summary>Draws the entrance hall of the mansion: its front door, and a broken staircase.</summary>
static class EntranceHall
{
    static readonly Material Oak = new(Palette.Wood, Lift: .02f), Deep = new(Palette.Wood, Lift: -.04f), Panel = new(Palette.Wood, Lift: .06f),
        Rail = new(Palette.Leather, Gloss: .3f, Lift: -.04f), Brass = new(Palette.Gold, Gloss: .3f), Carpet = new(Palette.Blood, Lift: -.1f), Dark = new(Palette.Night, Lift: -1);

    public static IEnumerable<(string, Sprite)> All() => [("front_door", FrontDoor()), ("doormat", Doormat()), ("staircase", Staircase()), ("chandelier", Chandelier())];

    /// <summary>Draws a green door between two pilasters, with a fanlight, and a bar with a lock on it.</summary>
    static Sprite FrontDoor()
    {
        const int W = 84, H = 71, Glass = 26;
        return Surface.Paint(W, H, Surface.Upright, (x, y) =>
        {
            float u = Abs(x - (W - 1) / 2f);
            if (x < 0 || x >= W || y < 0 || y >= H) return default;
            // the beam above
            if (y < 7) return new(Palette.Wood, y switch { 0 => .70f, 3 or 6 => .20f, _ => .50f }, y < 3 ? 2 : 1);
            if (u > 33)
            {
                // the pilasters
                bool isBlock = y < 11 || y > H - 9;
                if (u > 40 && !isBlock) return default;
                return new(Palette.Wood, u is > 33 and < 34 || y is 10 or H - 9 ? .18f : isBlock ? .52f : (int)u % 3 == 0 ? .30f : .48f, isBlock ? 1.5f : 1);
            }
            if (y < Glass)
            {
                // the fanlight
                float dx = (x - (W - 1) / 2f) / 30,
                    dy = (Glass - y) / 17f,
                    d = Sqrt(dx * dx + dy * dy),
                    ray = (Atan2(dy, dx) / PI * 7 + 7) % 1;
                if (d > 1.08f) return new(Palette.Wood, .34f, Height: .5f);
                if (d > .98f || d < .24f || Abs(d - .58f) < .035f || Min(ray, 1 - ray) * d < .06f) return new(Palette.Wood, d > .98f ? .58f : .22f, Height: 1);
                return new(Palette.Steel, .50f + .16f * d + (Surface.Hash(x / 3, y / 4, 2) > .8f ? .08f : 0), Height: 0, Glow: .55f);
            }
            if (y < Glass + 3) return new(Palette.Wood, y == Glass ? .62f : .36f, Height: 1.5f);
            if (Lock(x, y) is { Ramp: not null } iron) return iron;
            int lx = (int)u, ly = y - Glass - 3;
            if (lx < 1) return new(Palette.Night, .04f);
            if (ly > 37) return new(Palette.Gold, ly == 38 ? .46f : .32f, Height: .6f);
            // panels
            bool isPanel = lx is > 5 and < 28 && ly is > 3 and < 17 or > 21 and < 35 && lx is > 5 and < 28;
            bool isGroove = isPanel && (lx is 6 or 27 || ly is 4 or 16 or 22 or 34);
            return new(Palette.Teal, isGroove ? .12f : isPanel ? .34f : .27f, isGroove ? 0 : isPanel && lx is > 8 and < 25 ? 1.6f : 1);
        }).PivotAt(W / 2, H);

        // the lock, its shackle, and the bar
        static Texel Lock(int x, int y) => (x, y) switch
        {
            ( >= 37 and <= 46, >= 47 and <= 55) => x is 41 or 42 && y is > 49 and < 54 ? new(Palette.Night, .02f)
                : new(Palette.Gold, y == 47 ? .80f : x == 46 || y == 55 ? .34f : .58f, Height: 2),
            ( >= 38 and <= 45, >= 43 and <= 46) when x is 38 or 39 or 44 or 45 || y == 43 => new(Palette.Steel, .62f, Height: 2),
            ( >= 12 and <= 71, >= 45 and <= 48) => new(Palette.Steel, y switch { 45 => .56f, 48 => .18f, _ => x is 16 or 67 ? .62f : .36f }, Height: 1.5f),
            _ => default,
        };
    }

    static Sprite Doormat() => Surface.Paint(64, 24, Surface.Flat, (x, y) =>
    {
        int edge = Math.Min(Math.Min(x, 63 - x), Math.Min(y, 23 - y));
        if (edge < 0 || edge == 0 && Surface.Hash(x, y, 2) > .5f) return default;
        float far = Sqrt((x - 32f) * (x - 32f) / 340 + (y - 12f) * (y - 12f) / 50);
        return edge is 2 or 3 ? new(Palette.Blood, .26f, Height: .5f) : new(Palette.Khaki, (far < 1 ? .22f : .30f) + .05f * Surface.Hash(x, y / 2, 6), Height: .5f);
    }).Centred();

    /// <summary>Draws stairs along the wall and up into the dark, broken in their middle.</summary>
    static Sprite Staircase() => Prop(m =>
    {
        const int Steps = 9;
        const float Run = .38f, Rise = .245f, Left = -1.7f;
        for (int i = 0; i < Steps; i++)
        {
            float x = Left + (i + .5f) * Run, top = (i + 1) * Rise;
            bool isGone = i is 4 or 5;
            float height = isGone ? .42f + .1f * (i - 4) : top;
            m.Part().Box(new(x, .06f, height / 2), new(Run, .78f, height), isGone ? Dark : Deep, round: 0);
            if (isGone) continue;
            m.Part().Box(new(x - .02f, 0, top - .03f), new(Run + .05f, .94f, .06f), Oak, .01f).Part().Box(new(x - .02f, 0, top + .005f), new(Run + .06f, .5f, .03f), Carpet, 0);
            m.Part().Box(new(x, -.36f, top / 2 - .06f), new(Run - .07f, .03f, Max(.06f, top - .30f)), Panel, round: .01f);
            for (int k = -1; k < 2; k += 2) m.Part().Limb(new(x + k * .09f, -.42f, top), new(x + k * .09f, -.42f, top + .48f + k * .06f), .02f, .02f, Oak);
        }
        m.Part().Limb(new(Left + .1f, -.42f, .80f), new(Left + 3.9f * Run, -.42f, .80f + 3.4f * Rise), .05f, .05f, Rail)
            .Part().Limb(new(Left + 6.1f * Run, -.42f, .62f + 6.4f * Rise), new(Left + 9 * Run, -.42f, .62f + 9.2f * Rise), .05f, .05f, Rail);
        m.Part().Box(new(Left - .02f, -.42f, .46f), new(.17f, .17f, .92f), Oak, round: .02f).Part().Box(new(Left - .02f, -.42f, .94f), new(.24f, .24f, .07f), Rail, round: .01f)
            .Part().Ball(new(Left - .02f, -.42f, 1.08f), .11f, Brass);
        // broken ends of the railing
        foreach (var (x, y, z, lean) in ((float, float, float, float)[])[(-.08f, -.2f, .55f, .5f), (.3f, -.34f, .3f, -.35f), (.14f, -.5f, .05f, .12f)])
            m.Part().Limb(new(x - .3f, y, z - lean * .3f), new(x + .3f, y - .06f, z + lean * .3f), .045f, .045f, Oak);
    }, size: 256);

    /// <summary>Draws two rings of burning candles on a chain, seen a little from below.</summary>
    static Sprite Chandelier() => Workshop.FadeUp(Prop(m =>
    {
        m.Part().Limb(new(0, 0, .5f), new(0, 0, 1.5f), .02f, .02f, new Material(Palette.Gold, Lift: -.3f))
            .Part(.02f).Ball(new(0, 0, .1f), .10f, Brass).Limb(new(0, 0, .1f), new(0, 0, .56f), .05f, .03f, Brass);
        for (int i = 0; i < 8; i++)
        {
            float a = i * PI / 4 + .2f, b = a + PI / 4;
            Vector3 at = new(Cos(a) * .68f, Sin(a) * .5f, .22f), next = new(Cos(b) * .68f, Sin(b) * .5f, .22f);
            m.Part().Limb(at, next, .035f, .035f, Brass).Part().Limb(new(0, 0, .12f), at, .02f, .02f, new Material(Palette.Gold, Lift: -.2f));
            m.Part().Limb(at, at + new Vector3(0, 0, .20f), .045f, .04f, new Material(Palette.Bone, Lift: .05f)).Flame(at + new Vector3(0, 0, .22f), size: .8f);
        }
    }, size: 128, pitch: 24), rows: 26);
}
