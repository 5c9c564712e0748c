namespace LanternsBelow;

/// <summary>Builds the screen "MiniMap".</summary>
public sealed partial class MiniMap
{
    const float Head = 152; // height of the heading
    const float Foot = 96; // height of the key hints

    public static void BuildScreen(SceneObject it)
    {
        it.Add<ScreenFadeIn>();
        it.Add(new ScreenKeys { Back = Close, Map = Close });
        var map = new MiniMap();
        var paper = it.AddImage("Paper", null, Rect.Fill());
        paper.Colour = Tone.Ink;
        for (int x = 64; x < Canvas.Screen.Max.X; x += 64)
            paper.Object.AddLine(new() { AnchorMin = default, AnchorMax = new(0, 1), Pivot = default, Offset = new(x, 0), Size = new(4, 0) }, Tone.Lacquer);
        for (int y = 0; y < Canvas.Screen.Max.Y; y += 64)
            paper.Object.AddLine(Rect.Across(new(0, -y), new(0, 4)), Tone.Lacquer);
        paper.Object.Add(new MiniMapDrag { map = map });
        // between the heading and the hints
        map.viewport = paper.Object.AddElement("Viewport",
            new() { AnchorMin = default, AnchorMax = Vector2.One, Offset = new(0, (Foot - Head) / 2), Size = new(0, -Head - Foot) });
        map.viewport.Add<Viewport>();
        map.contents = map.viewport.AddElement("Contents", new());
        map.roomsContainer = map.contents.AddElement("Rooms", Rect.Fill());
        map.playerContainer = map.contents.AddElement("Player", Rect.Fill());
        map.labelContainer = map.contents.AddElement("Labels", Rect.Fill());
        map.selectionCursor = map.AddSign(Panels.Piece("aim"), map.contents, () => map.joystSelectedRoom?.room.center ?? default);
        map.selectionCursor.Active = false;
        map.mapTitle = it.AddTitle("", Rect.At(new(0, 1), new(80, -32), new(1760, Font.Title.Capitals)));
        map.found = it.AddWords("", Rect.At(new(0, 1), new(80, -108), new(1760, Font.Text.Capitals)), Tone.Second);
        map.seed = it.AddWords("", Rect.At(default, new(80, 36), new(600, Font.Text.Capitals)), Tone.Third);
        map.legend = MiniMapLegend.Build(it);
        it.Add(map);
    }
}
