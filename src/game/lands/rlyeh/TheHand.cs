using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>
/// The last room of the Professor's last chapter, where the master called Sleeper's Hand is fought on a stone hand as large as the room. With each breath of
/// the <see cref="Pulse"/> a finger comes down. After the fifth the hand glows, and with the next breath it closes. That hurts the master as well.
/// </summary>
public sealed class TheHand : Component
{
    const float ComingTime = 1.9f, FingerInterval = 0.22f, EntranceTime = 4.4f; // seconds
    const float DoorDistance = 13.5f; // tiles
    const float NarrowWidth = 0.42f; // the part of its width that the hand has in the door

    static readonly Vector2 palmAt = new(0, 2.38f); // where the picture of the palm lies
    static readonly Vector2 middle = new(0, 0.75f), reach = new(5.5f, 4.3f); // the oval that the closing hand hits: its middle, half its width and height
    static readonly Vector2 atTheDoor = new(0, 7.2f), onThePalm = new(0, 2.6f); // where the master is at the beginning and at the end of his entrance
    static readonly Colour closing = new(1.9f, 0.55f, 0.8f), opened = new(1.5f, 1.15f, 0.65f);
    // "Stun 60~1" slows by 60 percent for a second
    static readonly EffectContainer[] fist = [EffectWords.Read("Physical 6"), EffectWords.Read("Stun 60~1")], toMaster = [EffectWords.Read("Physical 40")];

    public static readonly Template Template = new("Rlyeh/Hand", it =>
    {
        TheHand hand = new();
        hand.palm = it.AddChild("StonePalm", palmAt);
        RlyehProps.StonePalm.Extend(hand.palm);
        hand.glow = it.AddChild("Glow", middle + new Vector2(0, 1.4f))
            .Add(new Lamp { Colour = closing, Radius = 9, Height = 2, HasShadows = false, Enabled = false });
        hand.edge = it.AddRing(width: 0.08f, Sorting.Floor);
        hand.edge.Order = 110;
        hand.edge.Object.LocalPosition = middle;
        hand.edge.Object.LocalScale = reach;
        hand.edge.Colour = Colour.Clear;
        hand.fingers =
        [
            StoneFinger.Add(it, new(-6.1f, 0), Vector2.UnitX), StoneFinger.Add(it, new(-3.9f, -2.9f), Vector2.UnitY),
            StoneFinger.Add(it, new(-1.4f, -3.7f), Vector2.UnitY),
            StoneFinger.Add(it, new(1.5f, -3.7f), Vector2.UnitY), StoneFinger.Add(it, new(4, -2.8f), Vector2.UnitY),
        ];
        it.Add(hand);
        MasterEntrance.Add(it, master => hand.StartRoutine(hand.ComeIn(master)), EntranceTime).OnAttack = _ => hand.Begin();
    });

    readonly List<StoneFinger> coming = []; // the fingers that come down with the next breath
    SceneObject palm = null!;
    Lamp glow = null!;
    Line edge = null!;
    StoneFinger[] fingers = [];
    UnitEnemy? master;
    Pulse? pulse;
    Room room = null!;
    int nextFinger; // the first that was not announced yet; after the last one the hand glows
    int phase; // from 0 to 2; in the last one two fingers come down at once
    bool isFighting;
    bool isGlowing; // whether the hand closes with the next breath
    bool isCountingTold, isClosingTold; // what the hero has already said

    protected override void FirstFrame()
    {
        room = Object.GetAbove<Room>()!;
        pulse = Pulse.Of(this);
        master = room.enemiesContainer.GetBelow<CthulhuAvatar>();
        if (master is not { isDead: false }) return;
        master.Get<MasterPhases>()!.OnPhase += it => phase = it;
        master.OnDie += Open;
        pulse?.OnBeat += Strike;
        palm.Active = false;
        master.SetAlpha(0);
        master.Position = Position + atTheDoor;
        foreach (var it in fingers) it.Hide();
    }

    /// <summary>Shows how the hand comes in at the door and opens, then its fingers, thumb first, and then the master on it.</summary>
    IEnumerator<Wait> ComeIn(UnitEnemy enemy)
    {
        SoundManager.PlayAt("effects/gate_groan", Position + new Vector2(0, 8));
        CameraManager.Instance?.Shake(force: 1, time: ComingTime);
        palm.Active = true;
        yield return Wait.During(ComingTime, t =>
        {
            float eased = AnimHelper.EaseOutQuad(t);
            palm.LocalPosition = PixelHelper.SnapToPixel(palmAt + new Vector2(0, DoorDistance * (1 - eased)));
            palm.LocalScale = new(NarrowWidth + (1 - NarrowWidth) * eased * eased, 1);
            enemy.Position = Position + Vector2.Lerp(atTheDoor, onThePalm, eased); // the camera follows him
            if (ShowDice.Percent(20)) Blast.Show(Blast.Dust, palm.Position + new Vector2(ShowDice.Real(-4, 4) * palm.LocalScale.X, -6));
        });
        Lie();
        SoundManager.PlayAt("effects/arm_fall", Position);
        CameraManager.Instance?.Shake(force: 2, time: 0.5f);
        CameraManager.Instance?.FollowToObject(Object, isUnlim: false, speed: 2, null, isHideUI: true);
        foreach (var it in fingers)
        {
            it.Grow();
            yield return Wait.Seconds(FingerInterval);
        }
        enemy.anim.SetTrigger("Rage");
        enemy.sfx?.PlaySound(Sounds.SoundClipType.Special);
        yield return Wait.During(0.5f, t => enemy.SetAlpha(t));
    }

    void Lie()
    {
        palm.Active = true;
        palm.LocalPosition = palmAt;
        palm.LocalScale = Vector2.One;
    }

    void Begin()
    {
        StopRoutines();
        Lie();
        foreach (var it in fingers) it.Stand();
        bool wasSkipped = master!.spriteRenderer.Colour.A < 1; // he appears at the end of his entrance
        if (wasSkipped) master.Position = Position + onThePalm;
        master.SetAlpha(1);
        isFighting = true;
        Line(Texts.HeHasNeverSeen).Run(this);
        ZoneManager.instance?.AdjustNavMaps();
        Announce();
    }

    /// <summary>Called on each breath. Brings down the fingers that were announced, and announces the next, or closes the hand.</summary>
    void Strike()
    {
        if (!isFighting) return;
        foreach (var it in fingers) it.Straighten();
        if (isGlowing)
        {
            Close();
            return; // nothing is announced, so the next breath only opens the hand
        }
        foreach (var it in coming) it.Fold();
        bool isThird = coming.Contains(fingers[2]); // by now the player can see that they come in a row
        if (isThird && !isCountingTold)
        {
            isCountingTold = true;
            Later(0.6f, Line(Texts.HeCountsOnHisFingers)).Run(this);
        }
        coming.Clear();
        Announce();
    }

    void Announce()
    {
        if (nextFinger == fingers.Length)
        {
            isGlowing = true;
            SoundManager.PlayAt("effects/creak", Position);
            return;
        }
        int amount = Math.Min(phase == 2 ? 2 : 1, fingers.Length - nextFinger);
        coming.AddRange(fingers[nextFinger..(nextFinger + amount)]);
        nextFinger += amount;
        // a running clockwork duck draws the nearest finger to itself
        if (room.Object.AllBelow<ClockworkDuck>().Find(it => it.isRunning) is { } duck)
            coming[0] = fingers.MinBy(it => Vector2.Distance(it.landing, duck.Position))!;
        foreach (var it in coming) it.Warn(pulse!.period);
    }

    void Close()
    {
        isGlowing = false;
        nextFinger = 0;
        foreach (var it in fingers) it.Fold(strikes: false);
        var centre = Position + middle;
        foreach (var unit in Feet.Within(new(centre - reach, centre + reach), Layers.Player | Layers.Enemy))
        {
            bool isInTheHand = ((unit.Position - centre) / reach).Length() < 1; // the hand is oval
            if (isInTheHand) unit.SetEffects(unit == master ? toMaster : fist, this, centre);
        }
        if (isClosingTold) return;
        isClosingTold = true;
        Later(0.8f, Line(Texts.SoThatIsTheSound)).Run(this);
    }

    protected override void Frame()
    {
        if (!isFighting) return;
        glow.Enabled = isGlowing;
        float heat = isGlowing ? 0.6f + 0.4f * MathF.Sin((float)Time.Now * 9) : 0;
        glow.Intensity = heat;
        edge.Colour = closing with { A = heat };
        palm.Get<SpriteRenderer>()!.Colour = Colour.Mix(Colour.White, closing, 0.45f * heat);
    }

    void Open()
    {
        isFighting = isGlowing = false;
        coming.Clear();
        edge.Colour = Colour.Clear;
        palm.Get<SpriteRenderer>()!.Colour = Colour.White;
        foreach (var it in fingers)
        {
            it.Warn(0);
            it.Straighten();
        }
        glow.Colour = opened;
        glow.Intensity = 1;
        glow.Enabled = true;
    }
}
