using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>
/// The place where the magistrate is fought, a master (a boss) who hangs from four ropes. Each rope that is cut lowers and silences him; they break most easily
/// while he reads. When he is dead the Man with the Book appears.
/// </summary>
public static class Gibbet
{
    const float HangHeight = 1.5f; // tiles
    const float LetDownTime = 1.8f; // seconds

    public static readonly Template
        /// <summary>The gibbet, from which the magistrate is let down a little at his entrance.</summary>
        Frame = new("GallowsHill/Gibbet", it =>
        {
            GallowsHillProps.GibbetFrame.Extend(it);
            BossMeeting.Add(it, LetDown, seconds: 2.6f);
        }),

        RopePost = new("GallowsHill/RopePost", it =>
        {
            GallowsHillProps.RopePost.Extend(it);
            it.AddHitBox(at: new(0, 0.5f), size: new(it.Get<BoxCollider>()!.Size.X, 1), Layers.Item);
            it.Add<RopePost>();
        }),
        Knitters = new("GallowsHill/Knitters", it =>
        {
            for (int i = 0; i < 4; i++)
            {
                float height = i % 2 == 0 ? 0.3f : 0.42f; // every second woman sits a little further back
                var woman = it.AddChild("Woman", new(-1.5f + i, height));
                woman.Add(new SpriteRenderer { SortingLayer = Sorting.Player, FlipX = i >= 2 });
                woman.Add(new Animator(new("creatures/goodwife")));
                woman.Add<SpriteOrder>();
            }
            foreach (float x in (float[])[-1, 1]) GallowsHillProps.SplitFence.Instantiate(new(x, -0.2f), parent: it);
            var needles = it.AddChild("Needles");
            needles.Add(new EnvironmentSoundPlayer { soundToPlay = [AudioClip.Load("backgrounds/knitting")], soundVolume = 1, type = AudioType.Environment });
            it.Add(new Knitters { needles = needles, remark = it.FirstTime("DroppedStitch", it.Says(Texts.IveDroppedAStitch)) });
        }),

        /// <summary>The Man with the Book, who asks the Witch to sign it after the fight. She never does, and all answers open the way home.</summary>
        ManWithBook = new("GallowsHill/ManWithBook", it =>
        {
            var man = it.AddChild("Man");
            man.Add(new SpriteRenderer { SortingLayer = Sorting.Player, FlipX = true });
            man.Add<SpriteOrder>();
            man.Add(new Animator(new("creatures/nyarlathotepavatarboss")));
            man.BeUsableWithin(new(1.4f, 2), offset: new(0, 0.8f), isOnMap: false);
            man.Add(new Spirit { fadeInTime = 2 });
            man.Add<Glance>();
            man.Add<TurnsAPage>();
            man.Active = false; // until the fight is over
            it.Add(new BossWords { words = [Texts.YouAreAccusedOfBeingHere, Texts.CourtHasNoQuestions, Texts.Overruled], last = Texts.CaseDismissed });

            var bye = Answer(Texts.IllThinkAboutIt,
                Talk(Texts.ManWithABook, "manwithbook", Texts.ByAllMeans, Answer(Texts.OnlyForAMomentThen, Do(() => OpenWayHome(it))))).Ends();
            man.Asks(Talk(Texts.ManWithABook, "manwithbook", Texts.ThatWasVeryWellDone,
                Answer(Texts.WhatDoesItSay, Talk(Texts.ManWithABook, "manwithbook", Texts.ItSaysYesInYourHand, bye)), bye));
            man.Get<QuestStatusHelper>()!.OnActivate += () => OpenWayHome(it);
            RoomQuietTrigger quiet = new() { delay = 3 };
            quiet.gamePlayEvents = [Do(() =>
            {
                if (man.Get<QuestCloseObject>()!.isOpen) return; // he has had his answer before
                man.Get<Spirit>()!.Appear();
                man.Get<Glance>()!.Show();
            })];
            it.Add(quiet);
        }),
        StoneBed = new("GallowsHill/StoneBed", it =>
        {
            GallowsHillProps.StoneBed.Extend(it);
            PortalExit.HiddenHome.Instantiate(new(0, -1.1f), parent: it);
        });

    static void LetDown(UnitEnemy judge)
    {
        SoundManager.PlayAt("effects/creak", judge.Position);
        judge.room.Object.GetBelow<BossWords>()!.SayNext();
        var high = judge.Position;
        judge.StartRoutine(Wait.During(LetDownTime, t => judge.Position = high - new Vector2(0, HangHeight * t * (2 - t))));
    }

    static void OpenWayHome(SceneObject it) => it.GetAbove<Room>()!.Object.GetBelow<PortalExit>(inactiveToo: true)?.Open();
}

/// <summary>Makes the Man with the Book turn a page when a shot goes through him.</summary>
public sealed class TurnsAPage : Component
{
    const float PauseTime = 0.8f; // seconds

    double nextAt;

    protected override void ContactBegan(Collider mine, Collider other)
    {
        if (Time.Now < nextAt || other.Object.GetAbove<Bullet>() == null) return;
        nextAt = Time.Now + PauseTime;
        SoundManager.PlayAt("effects/page_turn", Position);
        Get<Animator>()!.SetTrigger("Rage");
    }
}

/// <summary>A post that holds one of the magistrate's ropes. While he reads the rope is slack, and takes three times as much damage.</summary>
public sealed class RopePost : Unit, ISavedThing
{
    const float RopeStrength = 12; // damage that cuts the rope while it is slack
    const float TautFactor = 0.35f; // on the damage to a taut rope
    const float LoweredPerRope = 0.3f; // tiles
    const float DazedTime = 4; // seconds
    const int ResistPerRope = 12; // percent of damage that the magistrate resists for each rope

    static readonly Vector2 Knot = new(0, 1.2f), Collar = new(0, 1.3f);

    float strength = RopeStrength;
    Line rope = null!;
    Beelzebeth? magistrate;
    bool isCut;

    public string[] savedState { get => isCut ? ["cut"] : []; set => isCut = value is ["cut"]; }

    public override void SetDamage(Damage damage, Vector2 hitPoint)
    {
        if (isCut || magistrate is not { isDead: false } judge) return;
        strength -= damage.value * (judge.isReading ? 1 : TautFactor);
        Get<SpriteRenderer>()!.Flash = 1;
        if (strength > 0) return;
        isCut = true;
        SoundManager.PlayAt("effects/rope_cut", Position);
        judge.Position -= new Vector2(0, LoweredPerRope);
        judge.Daze(DazedTime);
        UpdateResistance(judge);
        Object.GetAbove<Room>()!.Object.GetBelow<BossWords>()?.Say(Texts.WhoDidThat);
    }

    protected override void Wake()
    {
        type = UnitType.Item;
        rope = Object.AddChild("Rope", Knot).Add(new Line { Width = 0.06f, SortingLayer = Sorting.Effects, Colour = new(0.72f, 0.58f, 0.4f) });
    }

    protected override void FirstFrame()
    {
        magistrate = Object.GetAbove<Room>()!.enemiesContainer.GetBelow<Beelzebeth>();
        if (magistrate is { isDead: false } judge) UpdateResistance(judge);
    }

    void UpdateResistance(Beelzebeth judge)
    {
        int ropes = Object.GetAbove<Room>()!.Object.AllBelow<RopePost>().Count(it => !it.isCut);
        judge.unitStatsManager.ModifyDamageResists(ResistPerRope * ropes);
    }

    /// <summary>Draws the rope from the post to his collar: slack while he reads, and gone when he is dead.</summary>
    protected override void LateFrame()
    {
        Get<SpriteRenderer>()!.Flash = Math.Max(0, Get<SpriteRenderer>()!.Flash - 5 * Time.Delta);
        rope.Points.Clear();
        if (isCut || magistrate is not { isDead: false } judge) return;
        var end = judge.Position + Collar - Position - Knot;
        float sag = judge.isReading ? 0.9f : 0.1f;
        for (int i = 0; i <= 8; i++) rope.Points.Add(end * i / 8 - new Vector2(0, sag * MathF.Sin(i / 8f * MathF.PI)));
    }
}

/// <summary>Women whose needles click while the magistrate aims, and stop when he is about to cast a spell.</summary>
public sealed class Knitters : Component
{
    public SceneObject needles = null!;

    /// <summary>Said by one of them, once, when they stop.</summary>
    public GamePlayEvent remark = null!;

    Beelzebeth? magistrate;

    protected override void FirstFrame() => magistrate = Object.GetAbove<Room>()!.enemiesContainer.GetBelow<Beelzebeth>();

    protected override void Frame()
    {
        bool isKnitting = magistrate is not { isDead: false, currentState: RandomCastState };
        if (isKnitting == needles.Active) return;
        needles.Active = isKnitting;
        foreach (var one in Object.AllBelow<Animator>()) one.SetBool("Talk", !isKnitting);
        if (!isKnitting) remark.Run();
    }
}
