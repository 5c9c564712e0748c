namespace LanternsBelow;

/// <summary>The small map in the corner of the battle screen, which is hidden during fights.</summary>
public sealed class MicroMap : Component
{
    public const float scale = 0.25f;

    const float Border = 8;

    SceneObject viewport = null!;
    bool isUp; // false while the large map is open or another screen is shown

    public static MicroMap? Instance => Scene.Find<MicroMap>();

    public bool isShowing => isUp && ZoneManager.instance is { actualRoom.isComplete: true };

    static MiniMap Map => MiniMap.instance!;

    /// <summary>Builds the small map on a canvas of its own, which <see cref="GameplayUIView"/> switches on and off.</summary>
    public static MicroMap Build(SceneObject screen)
    {
        var canvas = screen.AddCanvas("MicroMap", CanvasOrder.Hud).Object;
        var pane = canvas.AddPanel(Rect.At(Vector2.One, new(-24), new(296, 200)));
        pane.Add(new TouchPlace { anchor = Vector2.One, offset = new(-24, -128) }); // below the small buttons
        var inside = pane.AddElement("Viewport", Rect.Fill(new(-2 * Border)));
        inside.Add<Viewport>();
        return canvas.Add(new MicroMap { viewport = inside });
    }

    /// <summary>Called when the map is drawn for the first time. From then on, the small map appears again after each fight.</summary>
    public void Init() => ZoneManager.instance!.RoomComplete += Show;

    /// <summary>Takes the drawing back from the large map.</summary>
    public void Activate()
    {
        Map.MoveContents(viewport);
        Show();
    }

    public void Show()
    {
        if (Map.IsShowing) return;
        isUp = true;
        Map.OnPlayerChangeRoomEnd(); // shows where the hero is by now
    }

    public void Hide() => isUp = false;

    public void ShowHide(bool isShow)
    {
        if (isShow) Show();
        else Hide();
    }
}
