namespace LanternsBelow;

/// <summary>A sheet that says what each sign on the map means.</summary>
public sealed class MiniMapLegend : Component
{
    /// <summary>The names of the signs' pictures, and the numbers of the texts beside them.</summary>
    static readonly (string Sign, int Text)[] items =
    [
        ("you", 930), ("enemy", 931), ("boss", 932), ("chest", 933), ("shop", 934), ("quest", 935), ("way", 936), ("portal", 937),
        ("findings", 938), ("item", 939), ("shelf", 940), ("altar", 941), ("secret", 942),
    ];

    public static MiniMapLegend Build(SceneObject screen)
    {
        var sheet = screen.AddPaper(new() { Offset = new(0, -24), Size = new(344, 0), FitsWidth = true, FitsHeight = true });
        sheet.Add(new Column { Padding = new(40, 32, 40, 28) });
        foreach (var (sign, text) in items)
        {
            var row = sheet.AddElement(sign, new() { Size = new(0, 56), FitsWidth = true });
            row.Add(new Row { Spacing = 20, Align = new(0, 0.5f) });
            var ground = row.AddImage("Ground", null, new() { Size = new(52, 44) });
            ground.Colour = Tone.Lacquer;
            ground.Object.AddPiece("map_" + sign, new(0.5f), default);
            row.AddCaption(text, Tone.Written);
        }
        sheet.Active = false;
        return sheet.Add<MiniMapLegend>();
    }

    public void Show() => Object.Active = true;
    public void Hide() => Object.Active = false;
}
