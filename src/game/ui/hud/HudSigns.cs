namespace LanternsBelow;

/// <summary>The hero is too tired for what was asked of him. His vial blinks, and now and then it is heard and said, since whoever holds a key asks in each frame.</summary>
public static class LowEnergyMessage
{
    const float TIME_WAIT = 2;

    static double lastTimeSend;

    public static event Action OnTired = () => { };

    public static void Send(HeroType hero)
    {
        OnTired();
        if (Time.Now < lastTimeSend + TIME_WAIT) return;
        lastTimeSend = Time.Now;
        UISoundsManager.Instance?.PlayRefusal();
        GameUIMessages.DisplayText(Localization.LocalizationInterface.GetNotEnoughEnergy(hero), Colour.White);
    }
}

/// <summary>A small lamp blinks: the story has been written down.</summary>
public sealed class UIAutoSaveEffect : Component
{
    public Image ico = null!;
    public float effectTime = 3, length = 1;

    double currentTime;

    public static void Build(SceneObject above)
    {
        var sign = above.AddPiece("saved", Vector2.One, new(-28, -240));
        sign.Object.Add(new TouchPlace { anchor = Vector2.One, offset = new(-28, -344) }); // below the small map, where that is
        sign.Object.Add(new UIAutoSaveEffect { ico = sign });
    }

    public void PlaySaveEffect() => StartRoutine(Blink());

    protected override void SwitchedOn() => ico.Tint = Colour.Clear;
    protected override void FirstFrame() => ZoneManager.OnAutoSaveProgressZone += PlaySaveEffect;
    protected override void Destroyed() => ZoneManager.OnAutoSaveProgressZone -= PlaySaveEffect;

    IEnumerator<Wait> Blink()
    {
        yield return Wait.RealSeconds(0.5f);
        currentTime = Time.Now;
        while (Time.Now < currentTime + effectTime)
        {
            float phase = (float)(Time.Now - currentTime) % (2 * length);
            ico.Tint = new(1, 1, 1, length - MathF.Abs(phase - length));
            yield return Wait.Frame;
        }
        ico.Tint = Colour.Clear;
    }
}
