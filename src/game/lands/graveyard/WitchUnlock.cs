using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>
/// Prudence Wick, the Witch, on the altar, and the Night Hunter, a boss who guards her. He flies off when the hero comes, and is back when the hero steps under
/// his shadow. When he is dead she gets up, can be talked to, and joins the heroes.
/// </summary>
public sealed class WitchUnlock : CutScene, IInteractiveItem, IAnswerCallback
{
    const float MaxClipTime = 5, MaxFlightTime = 8; // seconds for which the scene waits for her to get up, and for him to be away

    public static readonly Template Template = new("Graveyard/WitchUnlock", it =>
    {
        it.Add(new SpriteRenderer { SortingLayer = Sorting.Player });
        it.Add(new SpriteOrder { isStatic = false, sortingOrderTweak = 30 });
        it.Add(new Animator(new("creatures/witchunlock")));
        it.BeUsableWithin(new(1, 1.6f), offset: new(0, 0.6f), isOnMap: false);
        var feet = it.AddChild("FeetCollider");
        feet.Layer = Layers.Item;
        feet.Add(new CircleCollider { Radius = 0.3f, Enabled = false });

        var free = Answer(Texts.YouAreFreeToGoMaam).Word("Unlock");
        // each time that the hero only stares, she says one of these and waits again
        int[] retorts = [Texts.IWasHangedInThisApron, Texts.DoNotGapeSir, Texts.YouHaveShotMyJailer, Texts.WhatYearIsIt, Texts.VeryUglyHat];
        var gape = Answer(Texts.Maam);
        gape.gameEvents = [Any([.. retorts.Select(retort => Talk(Texts.PrudenceWick, "witch", retort, free, gape))])];
        WitchUnlock witch = new()
        {
            dialog = Talk(Texts.PrudenceWick, "witch", Texts.TwoHundredAndThirtyFour, free, gape),
            unlockEvent = Joins(HeroType.Witch, Texts.PrudenceWickIsAwake), runPoint1 = new(0, -2.1f), runPoint2 = new(0, -10)
        };
        it.Add(witch);
        witch.Died = it.MarkDone(restore: witch.Await, "HunterDied");
        witch.Left = it.MarkDone(restore: () =>
        {
            it.Active = false;
            it.Parent!.Find(GallowsAltar.EmptyAltar.Name)?.Active = false; // it appears only in later runs
        }, "WitchLeft");
        it.Add(new CheckUnlockHero { heroType = HeroType.Witch, OnUnlock = () => it.Active = false });
    });

    public GamePlayEvent dialog = null!, unlockEvent = null!;
    public float speedRun = 3; // tiles a second

    /// <summary>Two places, seen from where she lies: the foot of the steps, and where she runs to.</summary>
    public Vector2 runPoint1, runPoint2;

    /// <summary>Run when the hunter has died, and when she has left, so that the zone remembers it.</summary>
    public GamePlayEvent Died = null!, Left = null!;

    Animator anim = null!;
    CircleCollider feetCollider = null!;
    WitchUnlockAltar altar = null!;
    WitchUnlockCollider steps = null!;
    WitchUnlockNightHunterReturnCollider shadow = null!;
    NightHunter? nightHunter;
    Vector2 bed; // where she lies
    bool isInit;
    bool isShowWitch; // the hunter's leaving has been shown
    bool isUnlocked; // the hunter is dead, and she gets up or waits at the steps
    bool hasRisen; // her clip of getting up has ended

    public bool isActivate => !isUnlocked; // true: cannot be used

    protected override void Wake()
    {
        anim = Get<Animator>()!;
        feetCollider = Object.Find("FeetCollider")!.Get<CircleCollider>()!;
        anim.Raised += SetAnimationEvent;
        anim.SetBool("Idle", true);
    }

    protected override void SwitchedOn() => GamePlayStateManager.WhenInitialized(CameraShowWitch);

    protected override void SwitchedOff()
    {
        GamePlayStateManager.OnGamePlayIsInitialize -= CameraShowWitch;
        base.SwitchedOff();
    }

    /// <summary>Starts the scene when the hero comes in, or goes on with it where he left.</summary>
    void CameraShowWitch()
    {
        Init();
        if (isUnlocked) StandAtTheSteps();
        else if (!isShowWitch) Show(CameraShowNightHunterLeaving(), then: ArmShadow);
        else if (nightHunter is { isWaiting: true }) ArmShadow(); // the hero left before the hunter came
    }

    void Init()
    {
        if (isInit) return;
        isInit = true;
        bed = Object.LocalPosition;
        var room = Object.GetAbove<Room>()!;
        var things = room.roomPropsContainer;
        altar = things.GetBelow<WitchUnlockAltar>()!;
        steps = things.GetBelow<WitchUnlockCollider>(inactiveToo: true)!;
        shadow = things.GetBelow<WitchUnlockNightHunterReturnCollider>()!;
        steps.Disable();
        nightHunter = room.enemiesContainer.GetBelow<NightHunter>();
        nightHunter?.OnDie += OnMonsterDied;
    }

    IEnumerable<Wait> CameraShowNightHunterLeaving()
    {
        ClearPlayerDebuff();
        yield return Wait.Seconds(2);
        foreach (var it in LookAt(altar.cameraMagnet)) yield return it;
        yield return Wait.Seconds(2);
        bool isAway = false;
        nightHunter?.FlyAway(() => isAway = true);
        yield return Wait.Seconds(1.5f);
        steps.Enable();
        for (float t = 0; !isAway && t < MaxFlightTime; t += Time.Delta) yield return Wait.Frame;
        yield return Wait.Seconds(2);
        foreach (var it in LookAt(PlayerManager.instancePlayer!.Object)) yield return it;
    }

    /// <summary>Frees the hero of all that would hurt him while he can only look.</summary>
    static void ClearPlayerDebuff() => PlayerManager.instancePlayer?.RemoveAllNegativeEffects();

    void ArmShadow()
    {
        isShowWitch = true;
        shadow.SetColliderCallback(OnPlayerWithinNightHunterReturnCollider);
    }

    void OnPlayerWithinNightHunterReturnCollider() => StartRoutine(ComeBack());

    IEnumerator<Wait> ComeBack()
    {
        yield return Wait.Seconds(2);
        if (nightHunter is not { isDead: false }) yield break;
        nightHunter.ReturnToRoom();
        nightHunter.ShowHealth();
        yield return Wait.Seconds(0.5f);
        Line(Texts.BehindAStoneHeCantShootMe).Run(this);
    }

    void OnMonsterDied()
    {
        nightHunter!.OnDie -= OnMonsterDied;
        Died.Run();
        Show(StandUp());
    }

    IEnumerable<Wait> StandUp()
    {
        ClearPlayerDebuff();
        yield return Wait.Seconds(2);
        ClearPlayerDebuff(); // a fire or a poison may have reached him meanwhile
        foreach (var it in LookAt(altar.cameraMagnet)) yield return it;
        isUnlocked = true;
        steps.Disable();
        Play("Up");
        for (float t = 0; !hasRisen && t < MaxClipTime; t += Time.Delta) yield return Wait.Frame;
        Play("RunDownstairs");
        foreach (var it in RunToPoint(bed + runPoint1)) yield return it;
        StandAtTheSteps();
        yield return Wait.Seconds(2);
    }

    public void SetAnimationEvent(string param) => hasRisen |= param == "UpEnd";

    void StandAtTheSteps()
    {
        Play("UpIdle");
        Object.LocalPosition = bed + runPoint1;
        Get<SpriteOrder>()!.sortingOrderTweak = 0;
        altar.EnableCollider();
        feetCollider.Enabled = true;
        this.MarkQuest(true);
    }

    /// <summary>Makes her wait at the steps if the hero left while she got up.</summary>
    protected override void Ended() => isUnlocked |= nightHunter is { isDead: true };

    /// <summary>Makes her wait at the steps, in a saved zone where the hunter is dead.</summary>
    public void Await() => isShowWitch = isUnlocked = true;

    public void Use(UnitPlayer player) => dialog.Run(this);

    public void Call(string message)
    {
        if (message != "Unlock") return;
        this.LoseMark();
        feetCollider.Enabled = false;
        Play("Run");
        Show(RunToPoint(bed + runPoint2), then: OnWitchRanAway);
    }

    void OnWitchRanAway()
    {
        Left.Run();
        Object.Active = false;
        Unlock();
    }

    public void Unlock() => unlockEvent.Run(this);

    IEnumerable<Wait> RunToPoint(Vector2 point)
    {
        Get<SpriteRenderer>()!.FlipX = point.X < Object.LocalPosition.X;
        while (Object.LocalPosition != point)
        {
            Object.LocalPosition = Object.LocalPosition.Towards(point, speedRun * Time.Delta);
            yield return Wait.Frame;
        }
    }

    void Play(string clip)
    {
        foreach (string other in (string[])["Idle", "Up", "RunDownstairs", "UpIdle", "Run"]) anim.SetBool(other, other == clip);
    }
}
