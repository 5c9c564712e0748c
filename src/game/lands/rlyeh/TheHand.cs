using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>
/// The last room of the Professor's last chapter, where the boss called Sleeper's Hand is fought on a stone hand as large as the room. With each breath of the
/// <see cref="Pulse"/> a finger falls. After the fifth the hand glows, and with the next breath it closes. That hurts the boss as well.
/// </summary>
public sealed class TheHand : Component
{
    // the entrance
    const float ComingTime = 1.9f, FingerInterval = 0.22f, EntranceTime = 4.4f; // seconds; the last one is all of it
    const float DoorDistance = 13.5f; // tiles from the door to where the hand lies
    const float NarrowWidth = 0.42f; // the part of its width that the hand has in the door

    // tiles from the middle of the room
    static readonly Vector2 palmAt = new(0, 2.38f);
    static readonly Vector2 bossInTheDoor = new(0, 7.2f), bossOnThePalm = new(0, 2.6f); // at the beginning and at the end of his entrance
    static readonly Vector2 gripAt = new(0, 0.75f); // the middle of the oval that the closing hand hits
    static readonly Vector2 halfGrip = new(5.5f, 4.3f); // half the width and height of that oval

    static readonly Colour closing = new(1.9f, 0.55f, 0.8f), opened = new(1.5f, 1.15f, 0.65f);

    // "Stun 60~1" slows by 60 percent for a second
    static readonly EffectContainer[] blow = [EffectWords.Read("Physical 6"), EffectWords.Read("Stun 60~1")], toBoss = [EffectWords.Read("Physical 40")];

    public static readonly Template Template = new("Rlyeh/Hand", it =>
    {
        TheHand hand = new();
        hand.palm = it.AddChild("StonePalm", palmAt);
        RlyehProps.StonePalm.Extend(hand.palm);
        hand.glow = it.AddChild("Glow", gripAt + new Vector2(0, 1.4f))
            .Add(new Lamp { Colour = closing, Radius = 9, Height = 2, HasShadows = false, Enabled = false });
        hand.edge = it.AddRing(width: 0.08f, Sorting.Floor);
        hand.edge.Order = 110;
        hand.edge.Object.LocalPosition = gripAt;
        hand.edge.Object.LocalScale = halfGrip;
        hand.edge.Colour = Colour.Clear;
        hand.fingers =
        [
            StoneFinger.Add(it, new(-6.1f, 0), Vector2.UnitX), // the thumb
            StoneFinger.Add(it, new(-3.9f, -2.9f), Vector2.UnitY), StoneFinger.Add(it, new(-1.4f, -3.7f), Vector2.UnitY),
            StoneFinger.Add(it, new(1.5f, -3.7f), Vector2.UnitY), StoneFinger.Add(it, new(4, -2.8f), Vector2.UnitY),
        ];
        it.Add(hand);
        BossMeeting.Add(it, boss => hand.StartRoutine(hand.ComeIn(boss)), EntranceTime).OnAttack = _ => hand.BeginFight();
    });

    SceneObject palm = null!;
    StoneFinger[] fingers = [];
    Lamp glow = null!;
    Line edge = null!; // of the oval that the closing hand hits
    UnitEnemy? boss;
    Pulse? pulse;

    readonly List<StoneFinger> announced = []; // the fingers that fall with the next breath
    int nextFinger; // the first that was not announced yet; after the last one the hand glows
    int phase; // from 0 to 2; in the last one two fingers fall at once
    bool isFighting;
    bool isGlowing; // whether the hand closes with the next breath
    bool areFingersExplained, isClosingExplained;

    protected override void FirstFrame()
    {
        boss = Object.GetAbove<Room>()!.enemiesContainer.GetBelow<CthulhuAvatar>();
        if (boss is not { isDead: false }) return;
        boss.Get<BossPhases>()!.OnPhase += it => phase = it;
        boss.OnDie += Open;
        pulse = Pulse.Of(this);
        pulse?.OnBreath += Move;
        palm.Active = false;
        boss.SetAlpha(0);
        boss.Position = Position + bossInTheDoor;
        foreach (var it in fingers) it.Hide();
    }

    /// <summary>Shows how the hand comes in at the door and lies down, then its fingers, thumb first, and then the boss on it.</summary>
    IEnumerator<Wait> ComeIn(UnitEnemy boss)
    {
        SoundManager.PlayAt("effects/gate_groan", Position + new Vector2(0, 8));
        CameraManager.Instance?.Shake(force: 1, time: ComingTime);
        palm.Active = true;
        yield return Wait.During(ComingTime, t =>
        {
            float eased = AnimHelper.EaseOutQuad(t);
            palm.LocalPosition = PixelHelper.SnapToPixel(palmAt + new Vector2(0, DoorDistance * (1 - eased)));
            palm.LocalScale = new(NarrowWidth + (1 - NarrowWidth) * eased * eased, 1);
            boss.Position = Position + Vector2.Lerp(bossInTheDoor, bossOnThePalm, eased); // the camera follows him, though he is not seen yet
            if (ShowDice.Percent(20)) Blast.Show(Blast.Dust, palm.Position + new Vector2(ShowDice.Real(-4, 4) * palm.LocalScale.X, -6));
        });
        LayPalm();
        SoundManager.PlayAt("effects/arm_fall", Position);
        CameraManager.Instance?.Shake(force: 2, time: 0.5f);
        CameraManager.Instance?.FollowToObject(Object, isUnlim: false, speed: 2, null, isHideUI: true);
        foreach (var it in fingers)
        {
            it.Grow();
            yield return Wait.Seconds(FingerInterval);
        }
        boss.anim.SetTrigger("Rage");
        boss.sfx?.PlaySound(Sounds.SoundClipType.Special);
        yield return Wait.During(0.5f, t => boss.SetAlpha(t));
    }

    void LayPalm()
    {
        palm.Active = true;
        palm.LocalPosition = palmAt;
        palm.LocalScale = Vector2.One;
    }

    /// <summary>Begins the fight, and first ends the entrance, which the player may have skipped.</summary>
    void BeginFight()
    {
        StopRoutines();
        LayPalm();
        foreach (var it in fingers) it.FinishGrowing();
        bool wasSkipped = boss!.spriteRenderer.Colour.A < 1; // he appears at the end of his entrance
        if (wasSkipped) boss.Position = Position + bossOnThePalm;
        boss.SetAlpha(1);
        isFighting = true;
        Line(Texts.HeHasNeverSeen).Run(this);
        ZoneManager.instance?.AdjustNavMaps();
        AnnounceNext();
    }

    /// <summary>Announces which fingers fall with the next breath, or that the hand closes.</summary>
    void AnnounceNext()
    {
        if (nextFinger == fingers.Length)
        {
            isGlowing = true;
            SoundManager.PlayAt("effects/creak", Position);
            return;
        }
        int amount = Math.Min(phase == 2 ? 2 : 1, fingers.Length - nextFinger);
        announced.AddRange(fingers[nextFinger..(nextFinger + amount)]);
        nextFinger += amount;
        // a running clockwork duck draws the nearest finger to itself
        if (boss!.room.Object.AllBelow<ClockworkDuck>().Find(it => it.isRunning) is { } duck)
            announced[0] = fingers.MinBy(it => Vector2.Distance(it.landing, duck.Position))!;
        foreach (var it in announced) it.Warn(pulse!.period);
    }

    /// <summary>Called with each breath. The fingers that lie there get up, and the announced ones fall, or the hand closes.</summary>
    void Move()
    {
        if (!isFighting) return;
        foreach (var it in fingers) it.GetUp();
        if (isGlowing)
        {
            Close();
            return; // nothing is announced, so the next breath only opens the hand
        }
        foreach (var it in announced) it.Fall();
        bool hasThirdFallen = announced.Contains(fingers[2]); // by now the player can see that they fall in a row
        if (hasThirdFallen && !areFingersExplained)
        {
            areFingersExplained = true;
            Later(0.6f, Line(Texts.HeCountsOnHisFingers)).Run(this);
        }
        announced.Clear();
        AnnounceNext();
    }

    void Close()
    {
        isGlowing = false;
        nextFinger = 0;
        foreach (var it in fingers) it.Fall(strikes: false);
        var middle = Position + gripAt;
        foreach (var unit in Feet.Within(new(middle - halfGrip, middle + halfGrip), Layers.Player | Layers.Enemy))
        {
            bool isInOval = ((unit.Position - middle) / halfGrip).Length() < 1;
            if (isInOval) unit.SetEffects(unit == boss ? toBoss : blow, this, middle);
        }
        if (isClosingExplained) return;
        isClosingExplained = true;
        Later(0.8f, Line(Texts.SoThatIsTheSound)).Run(this);
    }

    protected override void Frame()
    {
        if (!isFighting) return;
        float heat = isGlowing ? 0.6f + 0.4f * MathF.Sin((float)Time.Now * 9) : 0;
        glow.Enabled = isGlowing;
        glow.Intensity = heat;
        edge.Colour = closing with { A = heat };
        palm.Get<SpriteRenderer>()!.Colour = Colour.Mix(Colour.White, closing, 0.45f * heat);
    }

    void Open()
    {
        isFighting = isGlowing = false;
        announced.Clear();
        foreach (var it in fingers)
        {
            it.Warn(0);
            it.GetUp();
        }
        edge.Colour = Colour.Clear;
        palm.Get<SpriteRenderer>()!.Colour = Colour.White;
        glow.Colour = opened;
        glow.Intensity = 1;
        glow.Enabled = true;
    }
}
