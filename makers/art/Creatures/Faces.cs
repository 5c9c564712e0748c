using Art.World;

namespace Art.Creatures;

/// Photographs of everybody who speaks, for dialogues, shops and notes; heroes also small, and at full height for their choice.
public static class Faces
{
    static readonly Creature[] heroes = [new Detective(), new Professor(), new Witch(), new Thief(), new Tull()];

    public static IEnumerable<Creature> Talkers => [.. heroes, Townsman.Pellam, Townsman.Ardenvell, Townsman.Oddy, Townsman.Ida, Townsman.Doughboy, Townsman.Tilly, Townsman.Boy, Townsman.Mother, Townsman.Archaeologist,
        Townsman.Priest, Townsman.Spirit, Townsman.Piper, Townsman.King, new Butler(), new Castro(), new Tillinghast(), new BlackPharaoh(), new Cassilda(), new Beelzebeth(), new Alchemist(), new LurkerRifle(), new CultistMelee(), Townsman.Mourner, Townsman.Conductor];

    public static List<(string, Sprite)> All =>
    [
        .. Talkers.AsParallel().AsOrdered().Select(it => ("face_" + it.Name.ToLowerInvariant(), Hud.Portrait(it))),
        .. Talkers.AsParallel().AsOrdered().Select(it => ("photo_" + it.Name.ToLowerInvariant(), Photograph(it))),
        .. heroes.Select(it => ("mini_" + it.Name.ToLowerInvariant(), Small(it))),
        .. heroes.Select(it => ("figure_" + it.Name.ToLowerInvariant(), Figure(it))),
    ];

    /// The same with its paper edge, as it lies on a note or stands beside what is said.
    static Sprite Photograph(Creature c)
    {
        var s = Interface.Kit.Paper(46, 46);
        for (int y = 4; y < 42; y++) for (int x = 4; x < 42; x++) s.Set(x, y, Palette.Felt.Soft(.36f - .007f * (int)(new Vector2(x - 19, y - 17).Length() / 4) * 4), 0); // the photographer's lamp on the wall
        s.Draw(Hud.Portrait(c), 23, 23);
        return s;
    }

    static Sprite Small(Creature c)
    {
        var face = Hud.Portrait(c);
        return face.Crop(7, 7, 24, 24);
    }

    static Sprite Figure(Creature c)
    {
        var m = new Model { Close = c is Tull };
        c.Build(m, Frame.World.Turn(yaw: PI + .3f), "idle", 0);
        var figure = new Renderer(22, 62 * c.Size) { Ground = -.03f }.Render(m, 190, 190, 95, 150).Trim();
        Interface.Portraits.Paint(figure, c.Name);
        return figure;
    }
}
