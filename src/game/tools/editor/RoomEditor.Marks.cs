/*
 * Draws the marks that show what a click or drag would meet, anew in each frame in which the room
 * is edited. Frame calls Draw after the input is read, so the marks follow the changes of that
 * frame. Draw runs the other methods between sketch.Begin and sketch.End. Floor and doors come
 * from config, the things from text, and the faults from the last Build.
 */
namespace LanternsBelow;

/// <summary>What is drawn over the room: floor, doors and faults, and what is chosen.</summary>
public sealed partial class RoomEditor
{
    void Draw()
    {
        sketch.Begin();
        bool isOverRoom = Pointer.Find<Graphic>() == null;
        if (isOverRoom) DrawTiles();
        DrawFloor();
        DrawThings();
        if (isOverRoom && drag == null && framed == null && FindThing(pointed) is { } under && !chosen.Contains(under))
            sketch.Frame(AreaOf(under), Colour.White with { A = 0.5f });
        DrawFaults();
        if (framed != null) sketch.Frame(DrawnFrame, Tone.Chosen);
        // AreaOf goes by the name and not by the list, so "things" will do for an enemy too. Snap
        // gives the spot that Place would use.
        if (inHand != null) sketch.Frame(AreaOf(new("things", inHand, Snap(pointed))), Tone.Lit);
        sketch.End();
    }

    /// <summary>Draws the lines between the tiles around the pointer.</summary>
    void DrawTiles()
    {
        // With the pointer at (3.4, 7.8) the middle is (3, 8): lines at x 1 to 5 and y 6 to 10,
        // each reaching half a tile further.
        var near = Vector2.Round(pointed);
        var quiet = Colour.White with { A = 0.14f };
        for (int i = -2; i <= 2; i++)
        {
            sketch.Line(near + new Vector2(i, -2.5f), near + new Vector2(i, 2.5f), quiet);
            sketch.Line(near + new Vector2(-2.5f, i), near + new Vector2(2.5f, i), quiet);
        }
    }

    void DrawFloor()
    {
        var floor = config.floorVerts;
        Colour brass = new(1, 0.75f, 0.3f, 0.35f);
        for (int i = 0; i < floor.Length; i++) sketch.Line(floor[i], floor[(i + 1) % floor.Length], brass);
        var usual = text["doors"] == "" ? Tone.Third : Tone.Lit; // brighter if the file names the doors
        for (int i = 0; i < config.doorAreas.Length; i++)
        {
            var ends = config.doorAreas[i].points;
            sketch.Line(ends[0].ToVector2(), ends[1].ToVector2(), chosenDoor == i ? Tone.Chosen : usual, width: 12);
        }
        foreach (var corner in floor) sketch.Sign("knob", corner);
    }

    /// <summary>Draws signs for things without a picture, and a frame around what is chosen.</summary>
    void DrawThings()
    {
        foreach (var it in text.Things)
        {
            // Enemies get their sign even if they have a picture. A name in "things" gets one if
            // it fits no template, or several.
            if (it.List == "enemies") sketch.Sign("map_enemy", it.Place);
            else if (it.List != "things") sketch.Sign(it.List == "player" ? "map_you" : "map_portal", it.Place);
            else if (TemplateOf(it.Name) == null) sketch.Sign("map_item", it.Place);
            if (chosen.Contains(it)) sketch.Frame(AreaOf(it), Tone.Chosen);
        }
    }

    void DrawFaults()
    {
        Colour red = new(1, 0.25f, 0.2f);
        foreach (var fault in wayFaults)
        {
            sketch.Frame(new(fault.Place - new Vector2(0.4f), fault.Place + new Vector2(0.4f)), red);
            if (!fault.IsBlocked) sketch.Line(fault.Place, fault.From, red);
        }
    }
}
