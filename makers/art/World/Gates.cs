namespace Art.World;

/// <summary>Parts that the doors of many lands share.</summary>
public static class Gates
{
    static readonly Material Dark = new(Palette.Night, Lift: -1);

    /// <summary>Adds a post on each side of a door.</summary>
    public static void Posts(Model m, Material stone, float width = .24f, float height = 2.04f, float lean = 0)
    {
        foreach (int side in (int[])[-1, 1]) m.Part(.02f).Limb(new(side * .9f, 0, 0), new(side * (.9f - lean), 0, height), width / 2 + .03f, width / 2, stone);
    }

    /// <summary>Adds a pillar of four blocks on each side of a door.</summary>
    public static void Blocks(Model m, Material stone, float height = 2.04f)
    {
        foreach (int side in (int[])[-1, 1])
            for (int i = 0; i < 4; i++) m.Part().Box(new(side * .91f, 0, (i + .5f) * height / 4), new(i % 2 == 0 ? .26f : .22f, .24f, height / 4 - .01f), stone, round: .03f);
    }

    /// <summary>Adds the dark behind an open door.</summary>
    public static void Behind(Model m, float height = 1.94f) => m.Part().Box(new(0, .14f, height / 2), new(1.62f, .02f, height), Dark, round: 0);

    /// <summary>Returns what stands around an open gate whose arch comes down lower than heads are: a hero who goes in disappears behind it.</summary>
    public static Sprite Around(Action<Model, bool> front)
    {
        var gate = Prop(m => front(m, true), size: 200, pitch: 14);
        uint dark = gate.Colour[(gate.PivotY - 30) * gate.W + gate.PivotX];
        for (int i = 0; i < gate.Colour.Length; i++)
            if (gate.Colour[i] == dark) gate.Colour[i] = 0;
        return gate;
    }

    /// <summary>Returns a place in the gap of a fence: so far along it, 0 to 1, and so high.</summary>
    public static Vector3 Across(bool isSide, float along, float height, float into = 0) =>
        isSide ? new(-.25f + into, .06f + 2.5f * along, height) : new(.08f + 1.84f * along, -.25f + into, height);
}
