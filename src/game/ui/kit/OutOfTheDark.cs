namespace LanternsBelow;

/// <summary>On the canvas of a screen: it comes out of the dark, in steps, and goes at once.</summary>
public sealed class OutOfTheDark : Component, IScreenShow
{
    const float Seconds = 0.15f, Steps = 4;

    Group group = null!;
    float light = 1;

    protected override void Wake() => group = Object.Add<Group>();

    public void StartShow() => light = 0;

    protected override void Frame()
    {
        if (group.Alpha == 1 && light == 1) return;
        light = Math.Min(1, light + Time.Step / Seconds);
        group.Alpha = MathF.Ceiling(light * Steps) / Steps;
    }
}
