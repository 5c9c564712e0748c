namespace LanternsBelow;

/// <summary>Tints all sprites of an object for a while, then restores their colours.</summary>
public sealed class SpriteHelper : Component
{
    SpriteRenderer[] spriteRenderers = [];
    Colour[] spriteColors = []; // their own
    Colour setColor; // the tint that was set last
    bool showsColor; // whether they are tinted now
    Routine? tint;

    public static SpriteHelper? AttachTo(SceneObject? sceneObject) => sceneObject?.Get<SpriteHelper>() ?? sceneObject?.Add<SpriteHelper>();

    /// <summary>Tints all sprites for a while. The same colour again changes nothing; another one replaces it.</summary>
    public void SetColor(Colour color, float time)
    {
        if (!Object.IsActiveInScene || showsColor && color == setColor) return;
        tint?.Stop();
        tint = StartRoutine(Tint());

        IEnumerator<Wait> Tint()
        {
            setColor = color;
            SetColor(color);
            yield return Wait.Seconds(time);
            RestoreColor();
        }
    }

    public void SetColor(Colour color)
    {
        foreach (var renderer in spriteRenderers) renderer.Colour = color;
        showsColor = true;
    }

    public void RestoreColor()
    {
        if (!showsColor) return;
        showsColor = false;
        for (int i = 0; i < spriteRenderers.Length; i++) spriteRenderers[i].Colour = spriteColors[i];
    }

    public void RememberColors() => spriteColors = [.. spriteRenderers.Select(it => it.Colour)];

    protected override void Wake()
    {
        spriteRenderers = [.. Object.AllBelow<SpriteRenderer>(inactiveToo: true)];
        RememberColors();
    }

    protected override void SwitchedOff() => RestoreColor();
}
