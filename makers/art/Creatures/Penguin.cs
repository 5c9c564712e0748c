namespace Art.Creatures;

/// <summary>The penguin: nearly as wide as he is tall. He waddles with still arms. One of them wears a hat.</summary>
public sealed class Penguin(bool hasHat) : Creature
{
    public static readonly Cast[] Cast =
    [
        new("penguin", ClipNotes: "Move~(Step) Idle~", new Penguin(hasHat: true)),
        new("pedestrian", ClipNotes: "Move~(Step) Idle~", new Penguin(hasHat: false)),
    ];

    static readonly Material Coat = new(Palette.Night, Gloss: .2f, Lift: -.08f), Shirt = new(Palette.Pale, Lift: .1f), Collar = new(Palette.Gold, Lift: .1f),
        Feet = new(Palette.Gold, Lift: .04f),
        Felt = new(Palette.Leather, Lift: .1f), Band = new(Palette.Blood, Lift: .06f);

    public override float Size => .9f;

    public override void Build(Model m, Frame root, string clip, float t)
    {
        var act = Act.Of(clip, t);
        float sway = Sin(act.Phase) * act.Stride, nod = Sin(act.Phase) * (1 - act.Stride);
        foreach (int s in (int[])[-1, 1])
        {
            float up = .07f * Max(0, s * sway), on = .05f + .11f * s * Cos(act.Phase) * act.Stride;
            m.Part().At(root).Blob(new(s * .12f, on + .05f, .03f + up), new(.09f, .14f, .035f), Feet);
        }
        Frame body = root.Move(.03f * -sway, 0, .05f + .02f * Abs(sway)).Turn(pitch: .05f, yaw: .10f * sway, roll: -.13f * sway);
        m.Part(.07f).At(body).Blob(new(0, 0, .36f), new(.25f, .23f, .35f), Coat).Blob(new(0, -.20f, .10f), new(.09f, .12f, .05f), Coat)
            .Part(.03f).Blob(new(0, .09f, .33f), new(.19f, .17f, .29f), Shirt);
        foreach (int s in (int[])[-1, 1])
            m.Part().Limb(new(s * .22f, .01f, .54f), new(s * (.33f + .04f * Abs(sway)), -.04f, .24f), .065f, .025f, Coat);
        Frame head = body.Move(0, .03f, .76f).Turn(pitch: .10f * nod);
        m.Part(.03f).At(head).Ball(default, .165f, Coat).Part(.01f).Blob(new(0, .03f, -.13f), new(.13f, .13f, .05f), Collar)
            .Part().Limb(new(0, .14f, -.01f), new(0, .29f, -.04f), .045f, .015f, Feet);
        foreach (int s in (int[])[-1, 1]) m.Mark(new(s * .11f, .12f, .04f), Palette.Pale[5], 1, 1);
        if (!hasHat) return;
        m.Part().At(head.Turn(roll: .1f)).Cone(new(0, 0, .08f), new(0, 0, .11f), .27f, .26f, Felt).Part(.02f).Cone(new(0, 0, .11f), new(0, 0, .27f), .17f, .14f, Felt)
            .Part().Cone(new(0, 0, .11f), new(0, 0, .16f), .178f, .175f, Band);
    }
}
