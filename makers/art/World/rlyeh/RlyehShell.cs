namespace Art.World;

/// <summary>A giant shell with furnished rooms in it.</summary>
static class RlyehShell
{
    const int W = 168, H = 134, X = 104, Y = 54;
    const float Mouth = 2.96f, Home = 2.50f, Begins = .4f; // turns at which the shell ends, its last room begins, and it begins itself

    /// <summary>Returns how far from the eye the shell is after so many turns: each is three times as wide as the one before it.</summary>
    static float Reach(float turns) => 3.5f * Exp(1.1f * turns);

    /// <summary>Draws the shell cut open, with lit rooms, and an armchair in the last one.</summary>
    public static Sprite LetShell()
    {
        var s = Surface.Paint(W, H, Surface.Upright, (x, y) =>
        {
            float dx = x - X, dy = y - Y, far = Sqrt(dx * dx + dy * dy), turns = (Atan2(dy, dx) / Tau + 1.52f) % 1;
            while (turns < Mouth && Reach(turns) < far) turns++;
            if (turns > Mouth && turns < Mouth + 1 && far < Reach(turns - 1) + 1.2f || turns > Mouth - .004f && turns < Mouth) return new(Palette.Night, .02f); // the outline
            if (turns > Mouth || turns < Begins) return default;
            float inner = Reach(turns - 1), across = (far - inner) / (Reach(turns) - inner), thick = (2.4f + turns) / (Reach(turns) - inner); // 0 at the turn within, 1 outside
            if (across > 1 - thick)
                return new(turns > 1.9f && (turns * 19 + across * 2) % 1 < .42f ? Palette.Ochre : Palette.Pale, across > 1 - thick * .3f ? .50f : .76f, Height: 2, Glow: .15f);
            if (turns > Home) // the last room: its carpet, skirting board and wallpaper
            {
                if (across > .90f) return new(Palette.Blood, (turns * 70) % 1 < .3f ? .46f : .36f, Height: 0, Glow: .5f);
                if (across > .80f) return new(Palette.Wood, .44f, Height: 1, Glow: .5f);
                return new(Palette.Gold, .26f + .14f * Max(0, 1 - Oval(x - 92, y - 104, 50, 40)) + (turns * 46 % 1 < .4f ? .06f : 0), Height: 0, Glow: .5f);
            }
            float room = (turns + .06f * Sin(across * PI)) * 10, along = room % 1;
            if (along < .14f) return new(Palette.Pale, .78f, Height: 2, Glow: .15f);
            if ((int)room % 3 == 1 && turns > 1.3f && Oval(across - .5f, along - .56f, .2f, .22f) < 1) return new(Palette.Gold, .88f, Height: 0, 1); // lit windows
            return new(((int)room % 4) switch { 0 => Palette.Teal, 1 => Palette.Violet, 2 => Palette.Blood, _ => Palette.Midnight },
                .42f + .16f * (1 - Abs(across - .5f) * 2) - .08f * along, Height: 0, Glow: .45f);
        });
        s.PivotAt(X, H - 6);
        Material plush = new(Palette.Teal, Gloss: .1f, Glow: .45f, Lift: .10f),
            oak = new(Palette.Wood, Gloss: .2f, Glow: .4f, Lift: .10f),
            page = new(Palette.Bone, Glow: .4f, Lift: .1f);
        s.Draw(Prop(m => // a lamp, a shelf, an armchair
        {
            m.Part(.04f).Box(new(0, 0, .30f), new(.80f, .6f, .30f), plush, round: .08f).Box(new(0, .24f, .72f), new(.76f, .18f, .9f), plush, round: .10f)
                .Part(.03f).Limb(new(-.42f, -.2f, .56f), new(-.42f, .2f, .56f), .11f, .11f, plush).Part(.03f).Limb(new(.42f, -.2f, .56f), new(.42f, .2f, .56f), .11f, .11f, plush);
            m.Part().Limb(new(.86f, .2f, 0), new(.86f, .2f, 1.34f), .03f, .03f, oak)
                .Part().Cone(new(.86f, .2f, 1.2f), new(.86f, .2f, 1.54f), .27f, .13f, new Material(Palette.Flame, Glow: 1, Lift: .22f));
            m.Part().Box(new(-.92f, .3f, .46f), new(.50f, .24f, .84f), oak, round: .02f);
            for (int i = 0; i < 6; i++)
                m.Part().Box(new(-1.07f + .15f * (i % 3), .16f, .30f + .36f * (i / 3)), new(.11f, .06f, .25f),
                    new Material((i % 4) switch { 0 => Palette.Blood, 1 => Palette.Gold, 2 => Palette.Frost, _ => Palette.Bone }, Glow: .4f), round: .01f);
            m.Part().Box(new(.06f, -.36f, .62f), new(.26f, .04f, .2f), page, round: 0);
        }, scale: .86f), X - 12, H - 13);
        return s.Trim();
    }
}
