namespace LanternsBelow;

/// <summary>The name of a gauge, shown beside it for some seconds when its value sinks for the first time with this hero.</summary>
public sealed class GaugeName : Component
{
    const float Seconds = 8;

    public Label words = null!;
    Aside gauge; // says to the tutorial which name was shown

    /// <summary>The x of the name's right end on the screen while it is shown, else 0.</summary>
    public float RightEnd => words.Enabled ? words.Rect.Area.Min.X + words.PreferredWidth : 0;

    public static GaugeName Build(SceneObject above, int text, Colour colour, Vector2 offset, Aside gauge)
    {
        var name = above.AddFloatingWords(Rect.At(new(0, 1), offset, default));
        name.SetWords(text);
        name.Colour = colour;
        name.Enabled = false;
        return name.Object.Add(new GaugeName { words = name, gauge = gauge });
    }

    public void ShowOnce()
    {
        if (!TutorialController.IsNew(gauge)) return;
        TutorialController.Remember((int)gauge);
        StartRoutine(Show());
    }

    IEnumerator<Wait> Show()
    {
        words.Enabled = true;
        yield return Wait.Seconds(Seconds);
        words.Enabled = false;
    }
}
