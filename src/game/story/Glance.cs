namespace LanternsBelow;

/// <summary>Shows the player a thing in the room: if it is off the screen, the camera moves there and comes back, but not twice in a short time.</summary>
public sealed class Glance : CutScene
{
    const float SecondsBefore = 0.4f, SecondsThere = 1.4f, SecondsBetween = 20;
    const float Edge = 0.5f, Height = 1; // tiles of the thing that have to be in the picture already

    /// <summary>The words beside the thing when the hero tries to leave without having used it.</summary>
    public int words = Texts.ThisOpensTheDoors;

    double nextAt;

    protected override bool IsSkippable => true;

    public void Show()
    {
        if (Time.Now < nextAt || Camera.Main?.View is not { } view) return;
        if (new Bounds(view.Min + new Vector2(Edge), view.Max - new Vector2(Edge, Edge + Height)).Contains(Position)) return;
        nextAt = Time.Now + SecondsBetween;
        Show(Look());
    }

    IEnumerable<Wait> Look()
    {
        yield return Wait.Seconds(SecondsBefore); // time to read the words that come with it
        foreach (var it in LookAt(Object)) yield return it;
        yield return Wait.Seconds(SecondsThere);
        foreach (var it in LookAt(PlayerManager.instancePlayer!.Object)) yield return it;
    }
}
