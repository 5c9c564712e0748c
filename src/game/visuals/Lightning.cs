namespace LanternsBelow;

/// <summary>Lightning at random intervals, some of it with thunder.</summary>
public abstract class Thunderstorm : Component
{
    public float minTimeBetweenStrikes = 6, maxTimeBetweenStrikes = 20; // seconds
    public AudioClip[] thunder = AudioClip.LoadTakes("effects/thunder");
    public int thunderProbability = 30; // in percent

    protected float currentTime; // seconds since the last strike
    protected float nextStrikeTime = -1; // the value of that at which the next one comes; below 0 until it is drawn

    protected abstract void Strike();

    protected override void Frame()
    {
        if (nextStrikeTime < 0) DrawNextTime();
        currentTime += Time.Delta;
        if (currentTime < nextStrikeTime) return;
        Strike();
        currentTime = 0;
        DrawNextTime();
    }

    protected void Thunder() =>
        SoundManager.Instance?.GetFreeAudioSource()?.SetType(AudioType.Environment).SetClip(thunder).SetPosition(Camera.Main?.Position ?? default).Play();

    void DrawNextTime() => nextStrikeTime = ShowDice.Real(minTimeBetweenStrikes, maxTimeBetweenStrikes);
}

/// <summary>Lightning outdoors: the ambient light flashes, and the thunder follows a second later.</summary>
public sealed class Lightning : Thunderstorm
{
    public float strikeTime = 0.3f;
    Colour? startColor; // the ambient light without the flash; other code may change it during one
    Colour shown;

    protected override void Strike() => StartRoutine(Flash());

    protected override void SwitchedOff() => End();

    IEnumerator<Wait> Flash()
    {
        yield return Wait.During(strikeTime / 2, part => Shine(part / 2)); // to half of the light, then suddenly to all of it, and out
        if (ShowDice.Percent(thunderProbability)) After(1, Thunder);
        yield return Wait.During(strikeTime / 2, part => Shine(1 - part / 2));
        End();
    }

    void Shine(float white)
    {
        if (startColor == null || Lamp.Ambient != shown) startColor = Lamp.Ambient;
        Lamp.Ambient = shown = Colour.Mix(startColor.Value, Colour.White, white);
    }

    void End()
    {
        if (startColor != null) Shine(0);
        startColor = null;
    }
}

/// <summary>Lightning indoors, seen through the windows.</summary>
public sealed class InteriorLightning : Thunderstorm
{
    public void Lightning()
    {
        var windows = Scene.All<WindowLightningHelper>(inactiveToo: true);
        if (windows.Count == 0) return;
        foreach (var window in windows)
            if (window.IsRunning) window.LightningStrike();
        if (ShowDice.Percent(thunderProbability)) Thunder();
    }

    protected override void Strike() => Lightning();
}

/// <summary>A window that shines for a moment when lightning strikes outside.</summary>
public sealed class WindowLightningHelper : Component
{
    public SpriteRenderer pane = null!;
    public SceneObject flashLight = null!;

    public void LightningStrike() => StartRoutine(Flash());

    protected override void Wake() => flashLight.Active = false;
    protected override void SwitchedOff() => Shine(false);

    /// <summary>Shines twice, as lightning does.</summary>
    IEnumerator<Wait> Flash()
    {
        Shine(true);
        yield return Wait.Seconds(0.07f);
        Shine(false);
        yield return Wait.Seconds(0.05f);
        Shine(true);
        yield return Wait.Seconds(0.15f);
        Shine(false);
    }

    void Shine(bool isOn)
    {
        flashLight.Active = isOn;
        pane.Flash = isOn ? 0.3f : 0;
        pane.Glow = isOn ? 0.8f : 0;
    }
}
