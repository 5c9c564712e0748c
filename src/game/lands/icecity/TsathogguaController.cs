using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>
/// Tea with a toad who cannot be fought. Most answers lead to another dialog; before it the toad makes the next of his four gestures, and at the fourth he
/// eats the hero. Three polite answers lead to the way out; one slip is forgiven.
/// </summary>
public sealed class TsathogguaController : CutScene, IAnswerCallback
{
    const int MostGestures = 4;
    const float LastFadeTime = 1.5f, LeaveTime = 1.6f; // seconds
    const string Eaten = "ToadHasHadDinner"; // the flag of the profile

    // the words of answers: one that leads to another dialog has its place in `dialogs`
    const string Cup = "0", Family = "1", Stairs = "2", Apology = "3", Spoon = "4", Chat = "5";
    const string FadeWord = "Fade";

    public static readonly Template Template = new("IceCity/Tsathoggua", it =>
    {
        IceCityProps.ToadDais.Instantiate(parent: it);
        var host = it.AddChild("Host");
        host.Layer = Layers.Item;
        host.Add(new SpriteRenderer { SortingLayer = Sorting.Player, Glow = 0.25f });
        host.Add<SpriteOrder>();
        host.Add(new BoxCollider { Size = new(2.8f, 1), Offset = new(0, 0.1f) });
        host.Add(new ShadowCaster { Size = new(2.8f, 1), Offset = new(0, 0.1f) });
        var doll = it.AddChild("Doll", new(0, -3.2f));
        doll.Add(new SpriteRenderer { SortingLayer = Sorting.Player });
        doll.Add<SpriteOrder>();
        doll.Active = false;
        var toad = new TsathogguaController
        {
            doll = doll, view = it.AddChild("View", new(0, -1)), animator = host.Add(new Animator(new("creatures/tsathoggua"))),
        };
        toad.animator.Raised += name => { if (name == "EndSpecialAnim") toad.EndSpecialAnim(); };
        toad.markFinished = it.MarkDone(restore: () => toad.isActivate = true, "TeaWithTheToad");
        toad.WriteDialogs();
        it.Add(toad);
        it.Add(new EnterToRoomEventTrigger { OnEnterRoom = toad.StartCatSacene, delay = 0.3f });
    });

    public GamePlayEvent startDialog = null!;
    public GamePlayEvent[] dialogs = [];
    public SceneObject doll = null!; // the hero as he sits there, seen from behind
    public SceneObject view = null!; // where the camera looks, so that the host is seen above the text
    public Animator animator = null!;

    /// <summary>Whether the tea has begun. It begins anew if it was broken off, but never when it has been finished.</summary>
    public bool isActivate;

    GamePlayEvent markFinished = null!;
    int stepBoss; // how many gestures the toad has made
    Action? specialEndAnim; // what follows the present gesture
    bool isOver, isEaten; // the hero has got up from the table, or has been eaten

    void WriteDialogs()
    {
        // an early goodbye ends the chapter as well, but costs some of the mind
        GamePlayEvent rudeness = ChangeStats("Mind-10"), goHome = Do(GoHome);
        AnswerItem leave = Answer(Texts.WeMustNotKeepYou, rudeness, goHome).Word(FadeWord);
        AnswerItem hungry = Answer(Texts.IsThereAnythingToEat).Word(Apology);
        AnswerItem polite = Answer(Texts.AndHowIsYourFamily).Word(Stairs);
        AnswerItem plenty = Answer(Texts.JustASmallPiece).Word(Spoon);
        AnswerItem thanks = Answer(Texts.ThankYouHowKindOfYou).Word(Cup);

        var cup = Dialog(Texts.AnotherCup, Answer(Texts.NoThankYou).Word(Family), plenty, leave);
        var family = Dialog(Texts.YouAreTheFirstToSayNo, polite, Answer(Texts.ItHasBeenAVeryLongWay).Word(Chat), leave);
        // the first answer, which a hurried player takes, does not end the chapter
        var stairs = Dialog(Texts.AsleepThankYouALadyAskedMe, Answer(Texts.SomethingWasLeftInTheOther, Do(Reward), Do(GoBack)),
            Answer(Texts.WeMustNotKeepYou, Do(Reward), goHome).Word(FadeWord));
        stairs.dialogProperty.heroOptions = [new(HeroType.Ghoul, Texts.AsleepThankYouAllOfThemACousin)];
        var apology = Dialog(Texts.BrownCoatSaidThatToo, Answer(Texts.ForgiveUsThankYouThatWasPlenty).Word(Family), hungry, leave);
        var spoon = Dialog(Texts.OfCourseHaveASpoon, Answer(Texts.OnSecondThoughtsNo).Word(Stairs), plenty, leave);
        var chat = Dialog(Texts.YouDoTalkWell, Answer(Texts.ForgiveUsAndYourFamily, stairs), Answer(Texts.WhereWereWe).Word(Chat));
        dialogs = [cup, family, stairs, apology, spoon, chat];

        // once the toad has eaten a hero, he says that they have met
        DialogEvent welcome = Dialog(Texts.DoComeInYouAreColdAndIAm, thanks, hungry), again = Dialog(Texts.WeHaveMet, thanks, hungry).OnBlack();
        startDialog = Do(() => (GameAchievemntsController.data.GetIntValue(Eaten) > 0 ? again : welcome).Run(this));

        static DialogEvent Dialog(int text, params AnswerItem[] answers) => Talk(Texts.TsathogguaAtHome, "tsathoggua", text, answers);
    }

    public void StartCatSacene()
    {
        if (isActivate) return;
        isActivate = true;
        Show(HaveTea());
    }

    /// <summary>Seats the hero in the dark, and starts the talk. It lasts until he has left the table or is dead.</summary>
    IEnumerable<Wait> HaveTea()
    {
        foreach (var it in InTheDark(ShowHeroDoll, 1)) yield return it;
        yield return Wait.Seconds(UIFade.TransitionTime);
        Line((HeroType.Ghoul, Texts.ButlerInHereSays)).Run(this);
        yield return Wait.Seconds(IsGhoul ? 3.5f : 2);
        startDialog.Run(this);
        while (!isOver && PlayerManager.instancePlayer is { isDead: false }) yield return Wait.Frame;
    }

    void ShowHeroDoll()
    {
        doll.Get<SpriteRenderer>()!.Sprite = Seated(PlayerManager.instancePlayer!);
        doll.Active = true;
        ShowHero(isSeen: false);
        PlayerManager.instancePlayer!.Position = doll.Position;
        PlayerManager.instancePlayer.SetIdleState(); // the hero may still be walking in through the door
        CameraManager.Instance!.FollowToObject(view, isUnlim: true, speed: 6, null, isHideUI: true);
    }

    static void ShowHero(bool isSeen)
    {
        if (PlayerManager.instancePlayer is not { } hero) return;
        hero.mainSprite.Enabled = isSeen;
        hero.shadow.Enabled = isSeen;
        if (hero is Professor) hero.Object.GetBelow<Shield>(inactiveToo: true)?.Object.Active = isSeen;
    }

    /// <summary>Cuts the legs off the picture of the hero from behind.</summary>
    static Sprite Seated(UnitPlayer hero)
    {
        const int Legs = 13;
        var standing = hero.anim.Animations.Sheet.Clips["Idle"].Frames[1][0];
        return standing with { Height = standing.Height - Legs, Pivot = standing.Pivot - new Vector2(0, Legs) };
    }

    public void Call(string message)
    {
        if (int.TryParse(message, out int dialogue)) PlayStepForDie(dialogue);
        else if (message == FadeWord) UIFade.Instance!.FadeIn(Colour.Black, null, LastFadeTime);
    }

    /// <summary>Makes the next gesture and then opens a dialog. After the last gesture the toad eats the hero instead.</summary>
    public void PlayStepForDie(int indexDialogue)
    {
        PlayAnimationStep();
        if (stepBoss < MostGestures)
        {
            specialEndAnim = () => After(2, () => dialogs[indexDialogue].Run(this));
            return;
        }
        CameraManager.Instance!.FollowToObject(Object, isUnlim: true, speed: 2, null, isHideUI: true);
        specialEndAnim = PlayerDie;
    }

    public void PlayAnimationStep()
    {
        animator.SetInt("State", stepBoss);
        stepBoss++;
    }

    /// <summary>Goes on after a gesture. The last picture of each calls this.</summary>
    public void EndSpecialAnim()
    {
        animator.SetInt("State", -1);
        var next = specialEndAnim;
        specialEndAnim = null;
        next?.Invoke();
    }

    public void PlayerDie()
    {
        isEaten = true;
        GameAchievemntsController.SetForGood(Eaten, 1);
        PlayerManager.instancePlayer!.HardDieWithReason(DeathReasons.Wounds);
    }

    static bool IsGhoul => HeroPropertyManager.GetCurrenStorytHero().heroType == HeroType.Ghoul;

    /// <summary>Gives the Ghoul an item that he was missing, and any other hero findings.</summary>
    static void Reward()
    {
        if (!IsGhoul)
        {
            Drop(findings: 60).Run();
            return;
        }
        Item("The Toad's Good Manners").isFound = true;
        GameAchievemntsController.data.SetIntValue("NewLegenderyInfo", 1);
        Remember("g2", "1").Run(); // one of the Ghoul's side stories is complete
    }

    /// <summary>Ends the chapter: the hero goes straight back to the hub.</summary>
    public static void FinishedDialogue() => GamePlayStateManager.Inst!.ZoneCompleted(NextZoneType.Save);

    void GoHome() => After(LeaveTime, FinishedDialogue);

    /// <summary>Ends the tea and puts the hero before the door again. From now on the toad sleeps.</summary>
    void GoBack()
    {
        isOver = true;
        markFinished.Run(this);
        PlayerManager.instancePlayer!.Position = Position + new Vector2(0, -5.6f);
    }

    /// <summary>Shows the hero again, and lets the tea start anew if it was broken off.</summary>
    protected override void Ended()
    {
        if (isEaten) return;
        doll.Active = false;
        ShowHero(isSeen: true);
        if (isOver) return;
        isActivate = false;
        stepBoss = 0;
        Get<EnterToRoomEventTrigger>()!.isStarted = false;
    }
}
