namespace LanternsBelow;

/// <summary>A message to the player, which rises while it fades in and out. The more messages there are, the faster they rise.</summary>
public sealed class BubbleScreen : SpeechPlate
{
    public float speedMove = 14; // how far it rises in a second
    public float fadeOut = 0.08f; // the part of its way after which the message is opaque
    public float fadeIn = 0.8f; // the part of its way after which it begins to vanish

    const float cofSpeed = 30; // how much further it rises in a second for each message that was there before it
    const float Width = 1000; // of the longest line before it breaks
    const float LeastWidth = 400; // the same where touch controls leave little room

    public Bounds Area => plate.Area;

    /// <summary>The height of the message's upper edge. That of the screen has 0, and all below it less.</summary>
    public float Top => plate.Offset.Y;
    public float Bottom => Top - plate.Height;

    public static BubbleScreen Build(SceneObject above) => Build<BubbleScreen>(above, Rect.At(new(0.5f, 1), default, default));

    /// <param name="startPos">where it appears, counted from the middle of the upper edge of the screen</param>
    /// <param name="diablePosition">where it vanishes, counted in the same way</param>
    public void ShowText(string text, Colour color, Vector2 startPos, Vector2 diablePosition)
    {
        float top = Canvas.Screen.Max.Y + diablePosition.Y, middle = Canvas.Screen.Size.X / 2;
        var (left, right) = FreeScreen.Sides(0, top); // there is less room on touch screens, where the weapon is at the top
        Write(text, color, Math.Clamp(right - left - 2 * Padding, LeastWidth, Width));
        (left, right) = FreeScreen.Sides(plate.Size.X, top);
        float x = Math.Clamp(middle + startPos.X, left, right) - middle;
        group.Alpha = 0;
        plate.Offset = startPos with { X = x };
        StopRoutines();
        StartRoutine(ShowFadeAndUnfade(diablePosition with { X = x }));
    }

    IEnumerator<Wait> ShowFadeAndUnfade(Vector2 target)
    {
        float distance = target.Y - plate.Offset.Y;
        float part = 0; // of the way that is behind it
        while (part < 1)
        {
            float appeared = part / fadeOut, left = (1 - part) / (1 - fadeIn);
            group.Alpha = Math.Clamp(Math.Min(appeared, left), 0, 1);
            MoveToTarget(target);
            yield return Wait.Frame;
            part = 1 - (target.Y - plate.Offset.Y) / distance;
        }
        Object.Active = false;
    }

    void MoveToTarget(Vector2 target)
    {
        float speed = speedMove + cofSpeed * UIGameMessages.activeBubbleAmount;
        plate.Offset = plate.Offset.Towards(target, speed * Time.Step);
    }
}
