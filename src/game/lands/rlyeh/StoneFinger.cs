namespace LanternsBelow;

/// <summary>
/// One of five fingers of the stone hand in <see cref="TheHand"/>. Its shadow lies across the palm as a warning; then it falls on all units there, and is low
/// cover until it gets up again.
/// </summary>
public sealed class StoneFinger : Component
{
    const float FallTime = 0.16f, RiseTime = 0.4f; // seconds
    const float Length = 5, Width = 1; // tiles
    const float FootDistance = 0.3f, MiddleDistance = Length / 2 + FootDistance; // tiles from its place to the fallen finger's near end, and to its middle

    // "Stun 60~1" slows by 60 percent for a second
    static readonly EffectContainer[] blow = [EffectWords.Read("Physical 5.5"), EffectWords.Read("Stun 60~1")], toBoss = [EffectWords.Read("Physical 25")];

    SceneObject upright = null!, lying = null!; // the finger before and after it has fallen
    SpriteRenderer shadow = null!;
    Vector2 way; // in which it falls
    Vector2 size; // of the fallen finger
    float warningTime; // seconds from the warning until it falls; 0 without a warning
    float warnedPart; // the part of that time that is over, from 0 to 1
    bool isDown;

    /// <summary>The middle of the place where it falls.</summary>
    public Vector2 landing => Position + way * MiddleDistance;

    /// <param name="way">the direction in which it falls; only the thumb falls sideways</param>
    public static StoneFinger Add(SceneObject hand, Vector2 at, Vector2 way)
    {
        bool isThumb = way.X != 0;
        var pictures = Sheet.Load("world/rlyeh").Sprites;
        var it = hand.AddChild("StoneFinger", at);
        StoneFinger finger = new() { way = way, size = isThumb ? new(Length, Width) : new(Width, Length) };
        finger.upright = it.AddChild("Upright");
        RlyehProps.StoneFinger.Extend(finger.upright);
        finger.shadow = it.AddChild("Shadow", way * MiddleDistance).Add(new SpriteRenderer
        {
            Sprite = pictures[isThumb ? "thumb_shadow" : "finger_shadow"], SortingLayer = Sorting.Floor, Order = 100, Colour = Colour.Clear,
        });
        finger.lying = it.AddChild("Lying", way * MiddleDistance);
        finger.lying.Layer = Layers.Item;
        finger.lying.Add(new SpriteRenderer { Sprite = pictures[isThumb ? "stone_finger_down" : "stone_finger_folded"], SortingLayer = Sorting.Player });
        finger.lying.Add<SpriteOrder>();
        finger.lying.Add(new RoomItem { isLower = true });
        finger.lying.Add(new BoxCollider { Size = finger.size });
        finger.lying.Active = false;
        return it.Add(finger);
    }

    /// <summary>Hides the finger until <see cref="Grow"/>.</summary>
    public void Hide() => upright.Active = false;

    public void Grow()
    {
        upright.Active = true;
        Blast.Show(Blast.Dust, Position);
        SoundManager.PlayAt("effects/finger_fall", Position, volume: 0.6f);
        Stretch();
    }

    void Stretch() => StartRoutine(Wait.During(RiseTime, t => upright.LocalScale = new(1, 0.2f + 0.8f * t)));

    /// <summary>Ends <see cref="Grow"/> at once when the fight begins, since the player may have skipped it.</summary>
    public void FinishGrowing()
    {
        StopRoutines();
        upright.Active = true;
        upright.LocalScale = Vector2.One;
    }

    /// <summary>Shows that the finger falls in so many seconds; with 0 it no longer shows that.</summary>
    public void Warn(float seconds)
    {
        warnedPart = 0;
        warningTime = seconds;
    }

    protected override void Frame()
    {
        bool isWarning = warningTime > 0;
        if (isWarning) warnedPart += Time.Delta / warningTime;
        shadow.Colour = new(0.05f, 0, 0.03f, isWarning ? 0.2f + 0.65f * Math.Min(1, warnedPart) : 0);
        if (isWarning && upright.Active) upright.LocalPosition = PixelHelper.SnapToPixel(new(0.05f * warnedPart * MathF.Sin(40 * warnedPart), 0));
    }

    /// <param name="strikes">false when the whole hand strikes instead</param>
    public void Fall(bool strikes = true)
    {
        isDown = true;
        warningTime = 0;
        StopRoutines();
        StartRoutine(ComeDown(strikes));
    }

    IEnumerator<Wait> ComeDown(bool strikes)
    {
        upright.Active = false;
        lying.Active = true;
        yield return Wait.During(FallTime, t =>
        {
            // seen from above, a finger that comes down grows longer, while its foot stays where it is
            float length = Length * (0.25f + 0.75f * t * t), height = 1.6f * (1 - t);
            lying.LocalScale = way.X != 0 ? new(length / Length, 1) : new(1, length / Length);
            lying.LocalPosition = way * (length / 2 + FootDistance) + new Vector2(0, height);
        });
        Lie();
        SoundManager.PlayAt("effects/finger_fall", landing);
        CameraManager.Instance?.Shake(force: 1.4f, time: 0.3f);
        for (int i = -1; i < 2; i++) Blast.Show(Blast.Dust, landing + i * 0.4f * Length * way);
        ZoneManager.instance?.AdjustNavMaps();
        if (!strikes) yield break;
        foreach (var unit in Feet.Within(new(landing - size / 2, landing + size / 2), Layers.Player | Layers.Enemy))
            unit.SetEffects(unit is UnitEnemy { monsterRole: EnemyRole.BigBoss } ? toBoss : blow, this, landing);
    }

    void Lie()
    {
        lying.LocalScale = Vector2.One;
        lying.LocalPosition = way * MiddleDistance;
    }

    public void GetUp()
    {
        if (!isDown) return;
        isDown = false;
        StopRoutines();
        lying.Active = false;
        upright.Active = true;
        Stretch();
        ZoneManager.instance?.AdjustNavMaps();
    }

    protected override void SwitchedOff()
    {
        upright.LocalScale = Vector2.One;
        Lie();
    }
}
