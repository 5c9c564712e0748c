using LanternsBelow.GamePlayEvents;
using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>
/// Mr. Pickman runs out from behind a rock, through his cave, and sits down on the altar as his own model. Talked to, he paints; struck, he gets up, and the hands
/// close over the picture that he had begun.
/// </summary>
public sealed class PickmanRoomController : Component
{
    const float Entrance = 1.5f, SittingDown = 2, Arrived = 1e-5f;

    public Animator pickman = null!;

    /// <summary>Beside the altar: the rock, the mouth of the cave, the other one, and his seat.</summary>
    public Vector2 rockAnchor = new(6.4f, -2.9f), caveAnchor = new(-0.8f, 4.5f), startPosition = new(-5, 4.3f), endPosition = new(0, 0.15f);
    public float cameraSpeed = 1.4f, speedMovePickman = 4.6f;
    public GamePlayEvent pickmanDialog = null!;
    public EnemyNPC pickmanDoll = null!;
    public GamePlayEvent handsOff = HandsWall.Lower(), handsOn = HandsWall.Raise();

    SceneObject rock = null!;
    bool isRunning;

    /// <summary>He has a knife for the paint.</summary>
    static readonly Template risen = new("Nyarlathotep/PickmanRisen", it =>
    {
        WildGhoul.Template.Extend(it);
        it.Get<UnitEnemy>()!.enemyBaseStats = new(health: 60, movementSpeed: 3.3f, sight: 14);
        it.Get<SpriteRenderer>()!.Colour = new(0.75f, 1, 1.05f);
        it.Speaks(new(0.75f, 0.95f, 0.95f), onSight: [18510], inBattle: [18510], dying: [18511]);
    });

    public static readonly Template Template = new("Nyarlathotep/PickmansLastModel", it =>
    {
        PickmanRoomController room = new();
        var runner = it.AddChild("Pickman", room.rockAnchor);
        runner.AddStandingSprite();
        room.pickman = runner.Add(new Animator(new("creatures/pickman")));
        runner.Active = false;

        var doll = it.AddChild("Doll", room.endPosition);
        doll.AddPerson("pickman", isTarget: true).SetBool("Doll", true);
        doll.Get<RoomItem>()!.isQuestObject = true;
        doll.Get<SpriteRenderer>()!.Colour = new(1, 0.94f, 0.86f);
        room.pickmanDoll = doll.Add(new EnemyNPC { enemy = risen });

        // the picture: talked into it, or found when he is dead; it counts the same
        var painted = it.Once(() => room.Forget(), "PickmanPainted");
        GamePlayEvent picture = All(painted, Sound("effects/page_turn"), Register("Pickman's Last Model", "g4"));
        var paint = Answer(18502, Talk(18500, "pickman", 18508, Answer(18509, picture).Ends()));
        var talk = Talk(18500, "pickman", 18501, paint,
            Answer(18503, Talk(18500, "pickman", 18505, Answer(18506, Talk(18500, "pickman", 18508, Answer(18509, picture).Ends())), Answer(18507))), Answer(18504));
        doll.Asks(talk);
        room.pickmanDialog = Do(() => talk.Run(doll.Get<QuestCloseObject>()));

        var left = it.AddChild("Unfinished", new(5, 6.1f));
        left.Add(new BoxCollider { Size = new(1.2f, 1.6f), IsTrigger = true });
        left.Add<SpriteOutline>();
        left.Add(new RoomItem { isQuestObject = true });
        left.Asks(Talk(18512, "", 18513, Answer(18514, picture).Ends()));
        left.Active = false;
        room.unfinished = left;

        var talked = it.Once(room.Sit, "PickmanTalked");
        var fought = it.Once(room.Leave, "PickmanFought");
        (room.OnTalk, room.OnFight) = (talked.Run, fought.Run);
        it.Add(room);
        it.Add(new EnterToRoomEventTrigger { delay = 0.1f, OnEnterRoom = room.StartPickmanOutRock });
    });

    SceneObject unfinished = null!;
    Action<object?> OnTalk = _ => { }, OnFight = _ => { };
    bool hasSat, hasRisen, isPainted;

    protected override void Wake() => risen.Foresee();

    protected override void FirstFrame()
    {
        rock = Object.AddChild("Rock", rockAnchor);
        pickmanDoll.Object.Active = hasSat && !hasRisen;
        unfinished.Active = hasRisen && !isPainted;
        pickmanDoll.OnSpawnEnemy += EnableHandsWall;
    }

    void Sit() => hasSat = true;
    void Leave() => hasSat = hasRisen = true;

    void Forget()
    {
        isPainted = true;
        if (unfinished.Exists() && !unfinished.IsDestroyed) unfinished.Active = false;
    }

    public void StartPickmanOutRock()
    {
        if (hasSat) return;
        isRunning = true;
        GamePlayStateManager.Inst!.DisableInput();
        After(Entrance, () => CameraManager.Instance!.FollowToObject(rock, false, cameraSpeed, PickmanOutRock, isHideUI: true));
    }

    public void PickmanOutRock()
    {
        if (!isRunning || pickman.Object.Active) return;
        pickman.Object.Active = true;
        CameraManager.Instance!.FollowToObject(pickman.Object, false, 4, () => { }, isHideUI: true);
        StartRoutine(MoveToPoint(pickman.Object, caveAnchor, MoveToAltar));
    }

    public void MoveToAltar()
    {
        pickman.Object.LocalPosition = startPosition;
        StartRoutine(MoveToPoint(pickman.Object, endPosition, PlayDialog));
    }

    public void PlayDialog()
    {
        pickman.SetBool("Run", false);
        pickman.SetBool("Idle", true);
        After(SittingDown, () =>
        {
            EndRun();
            pickmanDoll.Object.Active = hasSat = true;
            OnTalk(this);
            ZoneManager.instance!.AdjustNavMaps();
            DisabledHandsWall();
            pickmanDialog.Run(this);
        });
    }

    /// <summary>He has got up. The picture stands behind them as far as he had come.</summary>
    public void EnableHandsWall()
    {
        pickmanDoll.OnSpawnEnemy -= EnableHandsWall;
        hasRisen = true;
        OnFight(this);
        if (isPainted) return;
        handsOn.Run(this);
        unfinished.Active = true;
    }

    public void DisabledHandsWall() => handsOff.Run(this);

    IEnumerator<Wait> MoveToPoint(SceneObject it, Vector2 target, Action callback)
    {
        pickman.SetBool("Run", true);
        it.Get<SpriteRenderer>()!.FlipX = target.X < it.LocalPosition.X;
        while (Vector2.DistanceSquared(it.LocalPosition, target) > Arrived)
        {
            var way = target - it.LocalPosition;
            float step = speedMovePickman * Time.Step;
            it.LocalPosition = way.Length() <= step ? target : it.LocalPosition + way.Normalized() * step;
            yield return Wait.Frame;
        }
        callback();
    }

    /// <summary>Nobody else gives the hero his hands back before.</summary>
    protected override void Frame()
    {
        if (isRunning && GamePlayStateManager.Inst is { getInputState: InputCharacterState.Enable } game) game.DisableInput();
    }

    void EndRun()
    {
        if (!isRunning) return;
        isRunning = pickman.Object.Active = false;
        CameraManager.Instance?.FollowPlayer();
        GamePlayStateManager.Inst?.EnableInput();
    }

    /// <summary>Whoever is taken away meanwhile sees him run again.</summary>
    protected override void SwitchedOff()
    {
        if (!isRunning) return;
        EndRun();
        pickman.Object.LocalPosition = rockAnchor;
        Get<EnterToRoomEventTrigger>()!.isStarted = false;
    }
}
