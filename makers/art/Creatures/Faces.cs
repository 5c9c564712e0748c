using Art.Interface;

namespace Art.Creatures;

/// <summary>Photographs of all who speak, for dialogs, shops and notes. Heroes are drawn at full height too, for the menu, and with each weapon.</summary>
public static class Faces
{
    public static readonly Sheet Sheet = new("people", () => All, folder: "");
    public static readonly Creature[] Heroes = [new Detective(), new Professor(), new Witch(), new Thief(), new Tull()];

    /// <summary>The heroes without their own weapons, to be drawn with each of the others.</summary>
    static readonly Creature[] freeHanded =
        [new Detective { IsEmptyHanded = true }, new Professor { IsEmptyHanded = true }, new Witch { IsEmptyHanded = true }, new Thief { IsEmptyHanded = true }, new Tull()];

    static List<(string, Sprite)> All =>
    [
        .. Portraits.All.Select(it => ("photo_" + it.Key.ToLowerInvariant(), Photograph(it.Value()))),
        .. Heroes.AsParallel().AsOrdered().Select(it => ("figure_" + it.Name.ToLowerInvariant(), Figure(it))),
        .. (from hero in freeHanded
            from row in Things.Catalogue.Rows
            where row[1].StartsWith("weapon") && row[3].Contains(hero.Name[0]) // the kind, and the first letters of the heroes who can use the thing
            select (hero, thing: row[0])).AsParallel().AsOrdered().Select(it => ($"figure_{it.hero.Name.ToLowerInvariant()} {it.thing}", Figure(it.hero, thing: it.thing))),
    ];

    /// <summary>Draws a face as a photograph with a paper edge.</summary>
    static Sprite Photograph(Sprite face)
    {
        var s = Kit.Paper(46, 46);
        // lamplight on the wall behind
        for (int y = 4; y < 42; y++) for (int x = 4; x < 42; x++) s.Set(x, y, Palette.Felt.Soft(.36f - .007f * (int)(new Vector2(x - 19, y - 17).Length() / 4) * 4), 0);
        s.Draw(face, 23, 23);
        return s;
    }

    /// <summary>Draws a hero at full height.</summary>
    /// <param name="scale">pixels for a tile</param>
    /// <param name="thing">the weapon in his hand, if it is not his own</param>
    public static Sprite Figure(Creature c, float scale = 62, string? thing = null)
    {
        var m = new Model { IsPainted = true };
        c.Build(m, Frame.World.Turn(yaw: PI + .3f), "idle", 0);
        if (thing != null) Things.Held.Put(m, thing);
        var figure = new Renderer(22, scale * c.Size) { Ground = -.03f }.Render(m, 190, 190, 95, 150).Trim();
        var (x, y) = figure.Anchors["head"];
        var whole = new Sprite(120, 160, 60, 140);
        whole.Draw(figure, 60, 140);
        whole.Draw(Portraits.Head(c.Name), 60 + x, 140 + y);
        return whole.Trim();
    }
}
