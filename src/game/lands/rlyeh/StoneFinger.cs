namespace LanternsBelow;

/// <summary>
/// One of five fingers of the stone hand in <see cref="TheHand"/>. Its shadow lies across the palm as a warning; then it falls on all units there, and is low
/// cover until it gets up again.
/// </summary>
public sealed class StoneFinger : Component
{
    const float FoldTime = 0.16f, RiseTime = 0.4f; // seconds
    const float Length = 5, Width = 1; // tiles
    const float FootDistance = 0.3f; // tiles from its place to the end of the fallen finger
    const float MiddleDistance = Length / 2 + FootDistance;

    // "Stun 60~1" slows by 60 percent for a second
    static readonly EffectContainer[] blow = [EffectWords.Read("Physical 5.5"), EffectWords.Read("Stun 60~1")], toMaster = [EffectWords.Read("Physical 25")];

    SceneObject upright = null!, lying = null!;
    SpriteRenderer shadow = null!;
    Vector2 way, size;
    float warnedPart, warningTime; // from 0 to 1, and seconds

    public bool isDown { get; private set; }

    /// <summary>The middle of the place where it falls.</summary>
    public Vector2 landing => Position + way * MiddleDistance;

    /// <param name="way">the direction in which it falls; only the thumb falls sideways</param>
    public static StoneFinger Add(SceneObject hand, Vector2 at, Vector2 way)
    {
        bool isThumb = way.X != 0;
        var it = hand.AddChild("StoneFinger", at);
        StoneFinger finger = new() { way = way, size = isThumb ? new(Length, Width) : new(Width, Length) };
        finger.upright = it.AddChild("Upright");
        RlyehProps.StoneFinger.Extend(finger.upright);
        var middle = way * MiddleDistance;
        finger.shadow = it.AddChild("Shadow", middle).Add(new SpriteRenderer
        {
            Sprite = Sheet.Load("world/rlyeh").Sprites[isThumb ? "thumb_shadow" : "finger_shadow"], SortingLayer = Sorting.Floor,
            Order = 100, Colour = Colour.Clear,
        });
        finger.lying = it.AddChild("Lying", middle);
        finger.lying.Layer = Layers.Item;
        finger.lying.Add(new SpriteRenderer
        {
            Sprite = Sheet.Load("world/rlyeh").Sprites[isThumb ? "stone_finger_down" : "stone_finger_folded"], SortingLayer = Sorting.Player,
        });
        finger.lying.Add<SpriteOrder>();
        finger.lying.Add(new RoomItem { isLower = true });
        finger.lying.Add(new BoxCollider { Size = finger.size });
        finger.lying.Active = false;
        return it.Add(finger);
    }

    public void Warn(float seconds)
    {
        warnedPart = 0;
        warningTime = seconds;
    }

    /// <param name="strikes">false when the whole hand strikes instead</param>
    public void Fold(bool strikes = true)
    {
        isDown = true;
        warningTime = 0;
        StopRoutines();
        StartRoutine(Come(strikes));
    }

    public void Straighten()
    {
        if (!isDown) return;
        isDown = false;
        StopRoutines();
        lying.Active = false;
        upright.Active = true;
        Stretch();
        ZoneManager.instance?.AdjustNavMaps();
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

    /// <summary>Puts it upright at once when the fight begins, since the player may have skipped <see cref="Grow"/>.</summary>
    public void Stand()
    {
        StopRoutines();
        upright.Active = true;
        upright.LocalScale = Vector2.One;
    }

    protected override void Frame()
    {
        if (warningTime > 0) warnedPart += Time.Delta / warningTime;
        shadow.Colour = new(0.05f, 0, 0.03f, warningTime > 0 ? 0.2f + 0.65f * Math.Min(1, warnedPart) : 0);
        // it trembles as a warning
        if (upright.Active && warningTime > 0) upright.LocalPosition = PixelHelper.SnapToPixel(new(0.05f * warnedPart * MathF.Sin(40 * warnedPart), 0));
    }

    IEnumerator<Wait> Come(bool strikes)
    {
        upright.Active = false;
        lying.Active = true;
        yield return Wait.During(FoldTime, t =>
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
            unit.SetEffects(unit is UnitEnemy { monsterRole: EnemyRole.BigBoss } ? toMaster : blow, this, landing);
    }

    void Lie()
    {
        lying.LocalScale = Vector2.One;
        lying.LocalPosition = way * MiddleDistance;
    }

    void Stretch() => StartRoutine(Wait.During(RiseTime, t => upright.LocalScale = new(1, 0.2f + 0.8f * t)));

    protected override void SwitchedOff()
    {
        upright.LocalScale = Vector2.One;
        Lie();
    }
}
