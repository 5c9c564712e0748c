namespace LanternsBelow;

/// <summary>A portal out of the zone: a ring on the floor that opens when no enemy is left in the room. It takes the hero away when he steps in.</summary>
public sealed class PortalExit : ExitFromZone
{
    const float BlockTime = 3; // seconds for which the hero sees it shut before it may open
    const float OpeningTime = 0.8f; // seconds
    const int OpeningFrames = 5; // pictures of the ring while it opens: portal_0 to portal_4
    const int TurningFrames = 4; // those of the open ring, which turns: portal_4 to portal_7

    /// <summary>Portals to the hub, to the next chapter, and for a single room that is tried out.</summary>
    public static readonly Template Home = Make("Home", NextZoneType.Save), Onwards = Make("Onwards", NextZoneType.Random),
        Test = Make("Test", NextZoneType.Save, ExitType.ActivateOnStart);

    /// <summary>A way home that is hidden until it is opened.</summary>
    internal static readonly Template HiddenHome = Home.With(it => it.Get<PortalExit>()!.exitType = ExitType.NonVisibleOnStart);

    public ExitType exitType;
    public NextZoneType nextZoneType;
    public AudioClip[] sounds = AudioClip.LoadTakes("effects/teleport");

    SpriteRenderer ring = null!;
    Lamp light = null!;
    double blockedUntil; // see BlockTime
    bool isOpening, isOpen;
    bool isUsed; // whether it is taking the hero away

    static Template Make(string name, NextZoneType next, ExitType exitType = ExitType.VisibleOnStart) => new($"Exits/{name}", it =>
    {
        it.Add(new SpriteRenderer { Sprite = Sheet.Load("world/doors").Sprites["portal_0"], SortingLayer = Sorting.Floor, Order = 300 });
        it.AddChild("Light", new(0, 0.5f)).Add(new Lamp { Colour = new(0.4f, 1.5f, 1.1f), Radius = 5, Height = 0.7f });
        it.Add(new CircleCollider { Radius = 0.85f, IsTrigger = true });
        it.Add(new PortalExit { nextZoneType = next, exitType = exitType });
        it.Add<Glance>();
    });

    protected override void Wake()
    {
        ring = Get<SpriteRenderer>()!;
        light = Object.GetBelow<Lamp>(inactiveToo: true)!;
    }

    protected override void SwitchedOn()
    {
        light.Object.Active = isOpen;
        isUsed = false;
        if (isOpen) OnOpenComplete(); // the hero has left the room and come back, which ended the routine that turns the ring
        else if (isOpening) StartRoutine(Grow()); // Open was called while it was hidden
        else
            switch (exitType)
            {
                case ExitType.VisibleOnStart: blockedUntil = Time.Now + BlockTime; break;
                case ExitType.NonVisibleOnStart: Object.Active = false; break;
                case ExitType.ActivateOnStart: Open(); break;
            }
    }

    /// <summary>If the hero leaves the room while the portal opens, it is open when he comes back.</summary>
    protected override void SwitchedOff() => isOpen |= isOpening;

    public override void OpenWithBlockCheck()
    {
        if (Time.Now < blockedUntil || isOpening || isOpen) return;
        Open();
        Get<Glance>()!.Show();
    }

    public override void Open()
    {
        if (isOpening || isOpen) return;
        isOpening = true; // before the portal is switched on, which would hide it again otherwise
        if (Object.Active) StartRoutine(Grow());
        else Object.Active = true; // SwitchedOn then lets it grow
        if (exitType != ExitType.NonVisibleOnStart) return;
        Appear();
        Get<Glance>()!.Show();
    }

    IEnumerator<Wait> Grow()
    {
        for (int frame = 1; frame < OpeningFrames; frame++)
        {
            ring.Sprite = Sheet.Load("world/doors").Sprites["portal_" + frame];
            yield return Wait.Seconds(OpeningTime / OpeningFrames);
        }
        OnOpenComplete();
    }

    /// <summary>Lets the hero in from now on.</summary>
    public void OnOpenComplete()
    {
        isOpening = false;
        isOpen = true;
        light.Object.Active = true;
        StartRoutine(Turn());

        IEnumerator<Wait> Turn()
        {
            for (int frame = 0; ; frame++)
            {
                ring.Sprite = Sheet.Load("world/doors").Sprites["portal_" + (OpeningFrames - 1 + frame % TurningFrames)];
                yield return Wait.Seconds(0.12f);
            }
        }
    }

    protected override void ContactBegan(Collider mine, Collider other)
    {
        bool leadsOn = isOpen && !isUsed && !ZoneManager.isRoomTestScene;
        bool canLeave = GamePlayStateManager.IsHeroFree; // he may be leaving by another way, and still roll into the portal
        if (!leadsOn || !canLeave || !Feet.AreHeros(other)) return;
        if (PlayerManager.instancePlayer is { isDead: false } player) TakeAway(player);
    }

    protected override void ContactStayed(Collider mine, Collider other)
    {
        if (!isOpen && Feet.AreHeros(other)) StillShut.WantsToLeave();
    }

    void TakeAway(UnitPlayer player)
    {
        isUsed = true;
        GamePlayStateManager.Inst?.DisableInput();
        player.GetEffectManager().SetPause(true); // otherwise poison could still kill the hero
        SoundManager.PlayAt(sounds, Position);
        player.SetIdleState();
        var effect = TeleportAnimationHelper.Template.Instantiate<TeleportAnimationHelper>(player.Center, parent: player.Object);
        effect.animationTrigger = RemovePlayer;
        effect.animationEnd = StartLevelChange;
    }

    static void RemovePlayer() => PlayerManager.instancePlayer!.mainSprite.Enabled = false;
    void StartLevelChange() => UIFade.Behind(Colour.Black, () => GamePlayStateManager.Inst!.ZoneCompleted(nextZoneType));
}
