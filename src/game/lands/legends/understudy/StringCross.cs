namespace LanternsBelow;

/// <summary>The cross from which the strings hang. Two gloves hold it, give it a jerk, and let it go in the end.</summary>
public sealed class StringCross : Component
{
    const float JerkTime = 0.5f, FallTime = 2; // seconds
    const float Gravity = 9;

    public SceneObject cross = null!, hands = null!;

    /// <summary>Gives the cross a short pull at one end.</summary>
    public void Jerk()
    {
        StartRoutine(Up());

        IEnumerator<Wait> Up()
        {
            yield return Wait.During(JerkTime, t =>
            {
                cross.LocalRotation = 9 * MathF.Sin(t * 3 * MathF.PI) * (1 - t);
                cross.LocalPosition = new(0, 0.8f * MathF.Sin(t * MathF.PI));
                hands.LocalPosition = cross.LocalPosition;
            });
            cross.LocalRotation = 0;
            cross.LocalPosition = default;
            hands.LocalPosition = default;
        }
    }

    public void LetGo()
    {
        StopRoutines();
        StartRoutine(Fall());

        IEnumerator<Wait> Fall()
        {
            yield return Wait.During(FallTime, part =>
            {
                float t = FallTime * part;
                cross.LocalPosition = new(0, -Math.Min(Gravity, Gravity * t * t));
                cross.LocalRotation = 12 * t;
                hands.LocalPosition = new(0, 3 * t * t);
            });
            cross.Active = false;
        }
    }
}
