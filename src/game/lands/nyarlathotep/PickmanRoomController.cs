using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>
/// The cave of Mr. Pickman, a ghoul who paints. When the hero enters, Pickman runs in and sits down on an altar, and the wall of hands before his easel falls.
/// If the hero talks to him, Pickman offers to paint him. If the hero hits him, he fights, and the wall rises again before an unfinished picture.
/// </summary>
public sealed class PickmanRoomController : CutScene
{
    const float EntranceDelay = 1.5f, SitDownTime = 2; // seconds

    public Animator pickman = null!; // Pickman while he runs in
    public EnemyNPC pickmanDoll = null!; // Pickman on the altar: he can be talked to, and gets up as an enemy when he is hit

    /// <summary>Pickman's way, seen from the altar: from a rock into one mouth of the cave, out of another, and to his seat.</summary>
    public Vector2 rockAnchor = new(6.4f, -2.9f), caveAnchor = new(-0.8f, 4.5f), startPosition = new(-5, 4.3f), endPosition = new(0, 0.15f);
    public float cameraSpeed = 1.4f, speedMovePickman = 4.6f;
    public GamePlayEvent pickmanDialog = null!;
    public GamePlayEvent handsOff = HandsWall.Lower(), handsOn = HandsWall.Raise();

    SceneObject rock = null!, unfinished = null!;
    GamePlayEvent rememberTalk = null!, rememberFight = null!;
    bool hasSat; // he has run in, so at the next visit he sits there at once
    bool hasRisen; // he has got up to fight
    bool isPainted; // the hero has got the picture

    static readonly Template risen = new("Nyarlathotep/PickmanRisen", it =>
    {
        WildGhoul.Template.Extend(it);
        it.Get<UnitEnemy>()!.enemyBaseStats = new(health: 60, movementSpeed: 3.3f, sight: 14);
        it.Get<SpriteRenderer>()!.Colour = new(0.75f, 1, 1.05f);
        it.Speaks(new(0.75f, 0.95f, 0.95f), onSight: [Texts.IHadJustGotTheLight], inBattle: [Texts.IHadJustGotTheLight], dying: [Texts.DontLeanOnMe]);
    });

    public static readonly Template Template = new("Nyarlathotep/PickmansLastModel", it =>
    {
        PickmanRoomController scene = new();
        var runner = it.AddChild("Pickman", scene.rockAnchor);
        runner.AddStandingSprite();
        scene.pickman = runner.Add(new Animator(new("creatures/pickman")));
        runner.Active = false;

        var doll = it.AddChild("Doll", scene.endPosition);
        doll.AddPerson("pickman", isTarget: true).SetBool("Doll", true);
        doll.Get<RoomItem>()!.isQuestObject = true;
        doll.Get<SpriteRenderer>()!.Colour = new(1, 0.94f, 0.86f);
        scene.pickmanDoll = doll.Add(new EnemyNPC { enemy = risen });

        // the hero gets the same picture whether Pickman finishes it, or it is found unfinished after his death
        void RememberPicture() => scene.isPainted = true;
        GamePlayEvent picture = All(it.MarkDone(restore: RememberPicture, "PickmanPainted"), Do(RememberPicture), Sound("effects/page_turn"),
            Register("Pickman's Last Model", HeroType.Ghoul, sideStory: 4));
        var paint = Answer(Texts.PaintMeAsIWas,
            Talk(Texts.MrPickman, "pickman", Texts.ItTakesHimAsLongAsAnApple, Answer(Texts.ItIsAVeryGoodCollar, picture).Ends()));
        var later = Answer(Texts.AnotherTimeMrPickman);
        var talk = Talk(Texts.MrPickman, "pickman", Texts.MrTullDontGetUp, paint,
            Answer(Texts.HowWas, Talk(Texts.MrPickman, "pickman", Texts.ThinnerAndYouReadOut, paint, later)), later);
        doll.Asks(talk);
        scene.pickmanDialog = Do(() => talk.Run(doll.Get<QuestCloseObject>()));

        var left = it.AddChild("Unfinished", new(5, 6.1f));
        left.BeUsableWithin(new(1.2f, 1.6f));
        left.Asks(Talk(Texts.UnfinishedPortrait, "", Texts.ManInACleanCollar, Answer(Texts.TakeItAlongUnfinished, picture).Ends()));
        left.Active = false;
        scene.unfinished = left;

        scene.rememberTalk = it.MarkDone(restore: () => scene.hasSat = true, "PickmanTalked");
        scene.rememberFight = it.MarkDone(restore: () => scene.hasSat = scene.hasRisen = true, "PickmanFought");
        it.Add(scene);
        it.Add(new EnterToRoomEventTrigger { delay = 0.1f, OnEnterRoom = scene.StartPickmanOutRock });
    });

    protected override void Wake() => risen.Preload();

    protected override void FirstFrame()
    {
        rock = Object.AddChild("Rock", rockAnchor);
        pickmanDoll.Object.Active = hasSat && !hasRisen;
        unfinished.Active = hasRisen && !isPainted;
        pickmanDoll.OnSpawnEnemy += EnableHandsWall;
    }

    public void StartPickmanOutRock()
    {
        if (!hasSat) Show(RunToAltar(), PlayDialog);
    }

    IEnumerable<Wait> RunToAltar()
    {
        yield return Wait.Seconds(EntranceDelay);
        foreach (var wait in LookAt(rock, cameraSpeed)) yield return wait;
        pickman.Object.Active = true;
        CameraManager.Instance!.FollowToObject(pickman.Object, isUnlim: false, speed: 4, callback: null, isHideUI: true);
        foreach (var wait in RunTo(caveAnchor)) yield return wait;
        pickman.Object.LocalPosition = startPosition;
        CameraManager.Instance.FollowPlayer();
        foreach (var wait in RunTo(endPosition)) yield return wait;
        yield return Wait.Seconds(SitDownTime);
    }

    IEnumerable<Wait> RunTo(Vector2 target)
    {
        var runner = pickman.Object;
        pickman.SetBool("Run", true);
        runner.Get<SpriteRenderer>()!.FlipX = target.X < runner.LocalPosition.X;
        while (runner.LocalPosition != target)
        {
            // in game time, so that he stands while the game is paused: one who runs on behind the pause would be taken for a defect
            runner.LocalPosition = runner.LocalPosition.Towards(target, speedMovePickman * Time.Delta);
            yield return Wait.Frame;
        }
        pickman.SetBool("Run", false);
    }

    /// <summary>Removes the running Pickman. If the hero has left the room too early, he runs in again at the next visit.</summary>
    protected override void Ended()
    {
        pickman.Object.Active = false;
        pickman.Object.LocalPosition = rockAnchor;
        Get<EnterToRoomEventTrigger>()!.isStarted = false;
    }

    void PlayDialog()
    {
        pickmanDoll.Object.Active = hasSat = true;
        rememberTalk.Run(this);
        ZoneManager.instance!.AdjustNavMaps();
        handsOff.Run(this);
        pickmanDialog.Run(this);
    }

    /// <summary>Shows the unfinished picture behind the wall of hands when Pickman gets up to fight.</summary>
    void EnableHandsWall()
    {
        pickmanDoll.OnSpawnEnemy -= EnableHandsWall;
        hasRisen = true;
        rememberFight.Run(this);
        handsOn.Run(this);
        if (!isPainted) unfinished.Active = true;
    }
}
