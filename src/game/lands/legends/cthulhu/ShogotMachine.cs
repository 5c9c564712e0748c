namespace LanternsBelow;

/// <summary>
/// The great pump, which hangs over him like a chandelier and drops a shoggoth into his dream. It must not be started while anybody is up.
/// </summary>
public sealed class ShogotMachine : Component
{
    const float FallTime = 0.7f, Shudder = 0.05f;

    static readonly AudioClip[] start = AudioClip.LoadTakes("effects/great_pump"), splash = AudioClip.LoadTakes("effects/slime_squelch");

    /// <summary>The shoggoth that has been in the pipe all the time, and where it lands.</summary>
    public SceneObject shoggoth = null!;
    public Vector2 landing;

    public void ActivateMachine()
    {
        SoundManager.PlayAt(start, Position);
        StartRoutine(Shake());

        IEnumerator<Wait> Shake()
        {
            var place = Object.LocalPosition;
            for (double end = Time.RealNow + 2.2; Time.RealNow < end;)
            {
                Object.LocalPosition = place + new Vector2(Shudder * MathF.Sin((float)(Time.RealNow % 10) * 70), 0);
                yield return Wait.Frame;
            }
            Object.LocalPosition = place;
        }
    }

    public void DropShogot()
    {
        shoggoth.Active = true;
        StartRoutine(Drop());

        IEnumerator<Wait> Drop()
        {
            var from = shoggoth.LocalPosition;
            for (float t = 0; t < 1; t += Time.Step / FallTime)
            {
                shoggoth.LocalPosition = Vector2.Lerp(from, landing, t * t);
                yield return Wait.Frame;
            }
            shoggoth.LocalPosition = landing;
            SoundManager.PlayAt(splash, shoggoth.Position);
            CameraManager.Instance?.Shake(1, 0.4f);
        }
    }
}
