using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>
/// The desk of the Man with the Book, a boss. Twice he asks the hero, who can only be the Witch here, to sign his book; then they fight. Whenever he has pulled
/// her near, the desk writes a letter of her name. When he is dead the book lies open, and closing it opens the way home.
/// </summary>
public sealed class BookDesk : Component
{
    const float HealthSignedFor = 60; // the boss has less if the Witch says that she signed
    const float MindPerLetter = 5;
    const float ComplaintPause = 3; // seconds
    const string Name = "WICK"; // the Witch's name

    static readonly Vector2 DeskSize = new(1.9f, 1.4f);
    static readonly Colour ink = new(0.9f, 0.5f, 1.1f), voice = new(0.95f, 0.86f, 0.7f);

    public static readonly Template Template = new("Desert/BookDesk", it =>
    {
        DesertProps.FieldDesk.Extend(it);
        var man = it.AddChild("TheMan", new(0, 0.45f));
        man.AddStandingSprite();
        man.Add(new Animator(new("creatures/nyarlathotepavatarboss"))).SetBool("Idle", true);
        man.Layer = Layers.Enemy;
        man.AddHitBox(size: 1.2f);

        BookDesk desk = new() { man = man, exit = it.AddChild("Way", new(0, 5.6f)) };
        PortalExit.HiddenHome.Extend(desk.exit);
        man.Add(new Struck { OnStruck = _ => desk.Complain() });

        var later = Answer(Texts.IAmStillThinking);
        desk.firstQuestion = Talk(Texts.ManWithTheBookHimself, "manwithbook", Texts.MistressWick, Answer(Texts.No, Do(desk.TurnPage)), later);
        desk.secondQuestion = Talk(Texts.ManWithTheBookHimself, "manwithbook", Texts.IMustAskTwice,
            Answer(Texts.NoAndPutYourHatOn, Do(() => desk.Fight(Texts.AsYouWishMaam))),
            Answer(Texts.LendMeThePen, ChangeStats("Mind-10"), Line(Texts.ISignedForTheMagistrate), Do(() => desk.Fight(lessHealth: HealthSignedFor))), later);
        it.Add(desk);
        var asking = it.AddChild("Question");
        asking.BeUsableWithin(DeskSize, outlined: it.Get<SpriteRenderer>());
        desk.asking = asking.Add(new RoomObjectTrigger { isReusable = true, gamePlayEvents = [Do(desk.Ask)] });

        desk.markWon = it.MarkDone(restore: desk.ShowOpenBook, "BookLeft");
        desk.book = it.AddChild("Book");
        desk.book.BeUsableWithin(DeskSize, outlined: it.Get<SpriteRenderer>());
        var close = Answer(Texts.CloseTheBookAndGo, Sound("effects/page_turn"), Do(() => desk.exit.Get<PortalExit>()!.Open())).Ends();
        desk.book.Add(new QuestCloseObject { closeEvent = Talk(Texts.BookLeftOpen, "", Texts.UnderYourEmptyLineAChild, close) });
        desk.book.Active = false;
    });

    enum Stage { FirstQuestion, SecondQuestion, Fight, Over }

    GamePlayEvent firstQuestion = null!, secondQuestion = null!, markWon = null!;
    SceneObject man = null!, book = null!, exit = null!;
    RoomObjectTrigger asking = null!;
    Room room => field ??= Object.GetAbove<Room>()!;
    NyarlathotepAvatarBoss? boss; // the man, once he fights
    double nextComplaintAt;
    int letters; // of her name that are written
    Stage stage;

    /// <summary>Removes the boss that the plan of the room brings: he comes only after her second answer.</summary>
    protected override void SwitchedOn()
    {
        foreach (var it in room.enemiesContainer.AllBelow<NyarlathotepAvatarBoss>(inactiveToo: true))
            if (it != boss) it.Object.Destroy();
    }

    void Ask() => (stage == Stage.FirstQuestion ? firstQuestion : secondQuestion).Run(this);

    void TurnPage()
    {
        stage = Stage.SecondQuestion;
        SoundManager.PlayAt("effects/page_turn", Position);
    }

    void Complain()
    {
        if (Time.Now < nextComplaintAt) return;
        nextComplaintAt = Time.Now + ComplaintPause;
        Say(Texts.ThatWasNotAnAnswer, man);
    }

    static void Say(int text, SceneObject speaker) => GameUIMessages.DisplayUnitText(text, voice, speaker);

    /// <param name="text">what the boss says; 0 for nothing</param>
    void Fight(int text = 0, float lessHealth = 0)
    {
        if (stage >= Stage.Fight) return;
        stage = Stage.Fight;
        asking.Open(); // the desk cannot be used any more
        man.Active = false;
        boss = (NyarlathotepAvatarBoss)room.AddEnemy(NyarlathotepAvatarBoss.Template, man.Position);
        boss.unitStatsManager.AddStatValue(UnitStat.Health, -lessHealth);
        boss.alwaysSeePlayer = true;
        boss.Get<DrawHealthUI>()?.Show();
        boss.embrace.OnHeroPulled += WriteLetter;
        boss.Get<BossPhases>()!.OnPhase += Darken;
        boss.OnDie += End;
        if (text > 0) Say(text, boss.Object);
        ZoneManager.instance!.AdjustNavMaps();
    }

    /// <summary>Writes the next letter of the Witch's name, which costs her some of her mind.</summary>
    void WriteLetter()
    {
        if (letters == Name.Length) return;
        GameUIMessages.DisplayVFXText(Name[letters].ToString(), ink, Position + new Vector2(0, 1.4f));
        if (letters == 0 && boss is { isDead: false }) Say(Texts.OnlyTheFirstLetterHurts, boss.Object);
        letters++;
        SoundManager.PlayAt("effects/typewriter", Position);
        ChangeStats($"Mind-{MindPerLetter}").Run(this);
    }

    void Darken(int phase)
    {
        Lamp.Ambient = Colour.Mix(room.AmbientLight, new(0.1f, 0.09f, 0.2f), phase / 2.4f);
        if (boss is { isDead: false }) Say(Texts.ComeToThePage, boss.Object);
    }

    void End()
    {
        Say(Texts.ThenIShallAskYourDaughter, boss!.Object);
        Lamp.Ambient = room.AmbientLight;
        markWon.Run(this);
        ShowOpenBook();
    }

    void ShowOpenBook()
    {
        stage = Stage.Over;
        man.Active = false;
        Get<SpriteRenderer>()!.Sprite = StoryThings.Picture("desert/field_desk_book");
        asking.Open();
        book.Active = true;
    }

    protected override void SwitchedOff()
    {
        if (stage == Stage.Fight) Lamp.Ambient = room.AmbientLight;
    }
}
