namespace LanternsBelow;

/// <summary>The pump over Cthulhu. When all three wheels are turned, it drops a shoggoth on him, which wins the fight.</summary>
public sealed class ShogotMachine : Component
{
    const float ShakeTime = 2.2f, FallTime = 0.7f; // seconds
    const float ShakeWidth = 0.05f; // tiles
    const float ShakePace = 70; // radians a second

    public SceneObject shoggoth = null!;
    public Vector2 landing; // where the shoggoth lands, seen from the pump

    public void ActivateMachine()
    {
        SoundManager.PlayAt("effects/great_pump", Position);
        var place = Object.LocalPosition;
        StartRoutine(Wait.During(ShakeTime, t => Object.LocalPosition = place + new Vector2(ShakeWidth * MathF.Sin(ShakePace * ShakeTime * t), 0)),
            () => Object.LocalPosition = place);
    }

    public void DropShogot()
    {
        shoggoth.Active = true;
        var from = shoggoth.LocalPosition;
        StartRoutine(Wait.During(FallTime, t => shoggoth.LocalPosition = Vector2.Lerp(from, landing, t * t)), () =>
        {
            SoundManager.PlayAt("effects/slime_squelch", shoggoth.Position);
            CameraManager.Instance?.Shake(1, 0.4f);
        });
    }
}
