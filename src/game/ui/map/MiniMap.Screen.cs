namespace LanternsBelow;

public sealed partial class MiniMap
{
    /// <summary>Builds the screen "MiniMap": a sheet of squared paper at night.</summary>
    public static void BuildScreen(SceneObject it)
    {
        it.Add<OutOfTheDark>();
        it.Add(new ScreenKeys { Back = Close, Map = Close });
        var map = new MiniMap();
        var paper = it.AddImage("Paper", null, Rect.Fill());
        paper.Colour = Tone.Ink;
        for (int x = 64; x < Canvas.Screen.Max.X; x += 64)
            paper.Object.AddLine(new() { AnchorMin = default, AnchorMax = new(0, 1), Pivot = default, Offset = new(x, 0), Size = new(4, 0) }, Tone.Lacquer);
        for (int y = 0; y < Canvas.Screen.Max.Y; y += 64)
            paper.Object.AddLine(Rect.Across(new(0, -y), new(0, 4)), Tone.Lacquer);
        paper.Object.Add(new MiniMapDrag { map = map });
        // the hints stay readable
        map.viewport = paper.Object.AddElement("Viewport", new() { AnchorMin = default, AnchorMax = Vector2.One, Offset = new(0, 48), Size = new(0, -96) });
        map.viewport.Add<Viewport>();
        map.contents = map.viewport.AddElement("Contents", new());
        map.roomsContainer = map.contents.AddElement("Rooms", Rect.Fill());
        map.playerContainer = map.contents.AddElement("Player", Rect.Fill());
        map.labelContainer = map.contents.AddElement("Labels", Rect.Fill());
        map.selectionCursor = map.AddSign(Panels.Piece("aim"), map.contents, () => map.joystSelectedRoom?.room.center ?? default);
        map.selectionCursor.Active = false;
        // the map goes under it
        var head = it.AddWell(
            new() { AnchorMin = new(0, 1), AnchorMax = new(0, 1), Pivot = new(0, 1), Offset = new(56, -32), FitsWidth = true, FitsHeight = true });
        head.Get<Image>()!.TakesPointer = false;
        head.Add(new Column { Padding = 24 });
        map.mapTitle = head.AddWords("", new() { Pivot = new(0, 1), Size = new(0, 72), FitsWidth = true }, font: Font.Title);
        map.purpose = head.AddWords("", new() { Pivot = new(0, 1), Size = new(1040, 0), FitsHeight = true });
        map.found = head.AddWords("", new() { Pivot = new(0, 1), FitsWidth = true, FitsHeight = true }, Tone.Second);
        map.seed = it.AddWords("", Rect.At(default, new(80, 36), new(600, Font.Text.Capitals)), Tone.Third);
        map.legend = MiniMapLegend.Build(it);
        it.Add(map);
    }
}
