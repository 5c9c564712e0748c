namespace LanternsBelow;

/// <summary>He cannot be hurt, only woken; or given something else to dream. He turns over five times.</summary>
public sealed class Cthulhu : Component
{
    public const int Steps = 5;
    const float TossTime = 1.4f, TossAngle = 3.5f;

    public float secondsAlive = 300, destroyScrystalSecondsFine = 45;
    public DrawHealthBossHelper healthViewer = null!;
    public HeavyLids lids = null!;
    public AudioClip[] groan = AudioClip.LoadTakes("effects/shoggoth_roar");

    /// <summary>How often he has turned over. It only grows.</summary>
    public int currentStep { get; private set; }

    /// <summary>Seconds until he has turned once more.</summary>
    public float GetNextStep(float passed) => (currentStep + 1) * secondsAlive / Steps - passed;

    public void ShowNextAnim()
    {
        currentStep++;
        lids.open = currentStep / (float)Steps;
        SoundManager.PlayAt(groan, Position);
        CameraManager.Instance?.Shake(1, 1);
        StartRoutine(Toss());
    }

    /// <summary>Whatever it is, he likes it.</summary>
    public void Die()
    {
        lids.open = 0;
        healthViewer.BossDie();
    }

    IEnumerator<Wait> Toss()
    {
        for (float t = 0; t < 1; t += Time.Step / TossTime)
        {
            Object.LocalRotation = TossAngle * MathF.Sin(t * 2 * MathF.PI) * (1 - t);
            yield return Wait.Frame;
        }
        Object.LocalRotation = 0;
    }
}

/// <summary>Comes down when he turns, and lies there until he turns again.</summary>
public sealed class SleepersArm : Component
{
    const float Warning = 2.5f, DropTime = 0.22f, Height = 9;

    static readonly Vector2 Half = new(2.6f, 0.9f);
    static readonly EffectContainer[] blow = [EffectWords.Read("Physical 8"), EffectWords.Read("Push 400")];
    static readonly AudioClip[] sounds = AudioClip.LoadTakes("effects/arm_fall");

    /// <summary>What is seen of it, its shadow, and what stops feet and shots once it lies there.</summary>
    public SceneObject arm = null!, wall = null!;
    public SpriteRenderer shadow = null!;

    /// <summary>Its shadow lies there, and what casts it is on its way.</summary>
    public bool Threatens(Vector2 place) => shadow.Enabled && !wall.Active && Math.Abs(place.X - Position.X) < Half.X + 0.6f && Math.Abs(place.Y - Position.Y) < Half.Y + 0.6f;

    /// <param name="stays">seconds that it lies there, if he takes it away again</param>
    public void Fall(Vector2 place, float stays = float.PositiveInfinity)
    {
        Lift();
        Object.LocalPosition = place;
        StartRoutine(ComeDown(stays));
    }

    public void Lift()
    {
        StopRoutines();
        arm.Active = wall.Active = shadow.Enabled = false;
        ZoneManager.instance?.AdjustNavMaps();
    }

    IEnumerator<Wait> ComeDown(float stays)
    {
        (shadow.Enabled, shadow.Object.LocalPosition) = (true, default);
        yield return Wait.During(Warning, t => (shadow.Object.LocalScale, shadow.Colour) = (2 * Half / shadow.Sprite!.Bounds.Size * (0.5f + 0.5f * t), new(0, 0, 0, 0.3f + 0.45f * t)));
        arm.Active = true;
        yield return Wait.During(DropTime, t => arm.LocalPosition = new(0, Height * (1 - t * t)));
        (shadow.Object.LocalPosition, shadow.Object.LocalScale) = (new(0, 0.3f), shadow.Object.LocalScale * new Vector2(0.95f, 0.5f)); // it lies on it now
        SoundManager.PlayAt(sounds, Position);
        Blast.Show(Hazards.Dust, Position);
        CameraManager.Instance?.Shake(1, 0.4f);
        foreach (var unit in Feet.Within(new(Position - Half, Position + Half), Layers.Player | Layers.Enemy)) unit.SetEffects(blow, Position);
        wall.Active = true;
        ZoneManager.instance?.AdjustNavMaps();
        yield return Wait.Seconds(stays);
        Lift();
    }
}
