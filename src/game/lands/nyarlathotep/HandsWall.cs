using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>
/// A wall of hands in white gloves that bars the way. It rises and falls together with its copies in other rooms. If the hero is behind it when it rises, he is
/// moved to the other side, so that it does not lock him in.
/// </summary>
public sealed class HandsWall : Component, ICloneSceneObject, IInteractiveItem, ISavedThing
{
    /// <summary>The key that all copies of the zone share.</summary>
    public const string Key = "Hands";
    const float FoldTime = 0.5f, FoldedHeight = 0.12f, OutsideDistance = 1.3f;

    public DialogEvent? dialog;

    /// <summary>Run instead of the dialog, where the question depends on something.</summary>
    public GamePlayEvent? question;
    public SpriteOutline? outline;
    public Action OnEnableHands = () => { }, OnDisableHands = () => { };
    public bool isNotActive; // the wall is down
    public string sourceTemplateHash = Key;

    /// <summary>How wide and deep it stands in the way.</summary>
    public Vector2 size = new(4, 0.4f);

    float finalHeight => isNotActive ? FoldedHeight : 1;

    SpriteRenderer gloves = null!, folded = null!;
    BoxCollider? obstacle; // made when the hero first enters the room
    bool isEntered => obstacle != null;

    static Template Make(string name, Action<SceneObject, HandsWall> more) => new("Nyarlathotep/" + name, it =>
    {
        NyarlathotepProps.WallOfHands.Extend(it);
        it.Layer = Layers.Item;
        HandsWall wall = new()
        {
            gloves = it.Get<SpriteRenderer>()!,
            folded = it.AddChild("Folded")
                .Add(new SpriteRenderer { Sprite = Sheet.Load("world/nyarlathotep").Sprites["hands_folded"], SortingLayer = Sorting.Floor, Order = 60 }),
        };
        more(it, wall);
        it.Add(wall);
    });

    public static readonly Template
        /// <summary>A wall that cannot be talked to.</summary>
        Quiet = Make("QuietHands", (_, _) => { }),

        /// <summary>A narrower wall, for the space under a child's bed.</summary>
        UnderTheBed = Make("HandsUnderTheBed", (it, wall) => wall.size = new(2, 0.3f)),

        Gate = Make("HandsWall", (it, wall) =>
        {
            wall.outline = it.Add<SpriteOutline>();
            it.Add(new RoomItem { isQuestObject = true });
            wall.question = Do(() => it.GetAbove<Room>()!.Object.GetBelow<GateOfHands>()?.Ask());
            it.Add<OnlyInPeace>();
        });

    public string getTemplateHash => sourceTemplateHash;
    public bool isActivate => isNotActive || dialog == null && question == null; // true: cannot be used

    public string[] savedState
    {
        get => [isNotActive ? "down" : "up"];
        set => isNotActive = value is ["down"];
    }

    public static GamePlayEvent Lower() => new SeterStatusCloneObjectEvent { isActivate = false, outRefTemplates = [new(Key)] };
    public static GamePlayEvent Raise() => new SeterStatusCloneObjectEvent { isActivate = true, outRefTemplates = [new(Key)] };

    public void Activate() => SetActiveWall();
    public void Deactivate() => SetDisableWall();

    /// <summary>Changes the copies in rooms that the hero has not entered yet.</summary>
    void ChangeOtherRooms()
    {
        foreach (var other in ZoneManager.instance!.roomCatalog)
            foreach (var it in other.Object.AllBelow<HandsWall>(inactiveToo: true))
                if (!it.isEntered) it.isNotActive = isNotActive;
    }

    public void SetActiveWall()
    {
        isNotActive = false;
        OnEnableHands();
        Move();
    }

    public void SetDisableWall()
    {
        isNotActive = true;
        outline?.SetActive(false);
        OnDisableHands();
        Move();
    }

    public void Use(UnitPlayer player) => PlayDialogue();

    public void PlayDialogue()
    {
        if (isNotActive) return;
        dialog?.Run(this);
        question?.Run(this);
    }

    protected override void FirstFrame()
    {
        obstacle = Object.Add(new BoxCollider { Size = size / Object.LocalScale, Offset = new(0, size.Y / 2 / Object.LocalScale.Y) });
        isNotActive = !ZoneManager.instance!.objectsStatus.GetStatus(this, isActive: !isNotActive);
        if (isNotActive) OnDisableHands();
        else OnEnableHands();
        Show(finalHeight);
        ZoneManager.instance.AdjustNavMaps();
    }

    protected override void SwitchedOn()
    {
        if (isEntered) Show(finalHeight); // the hands may have folded in another room meanwhile
    }

    void Move()
    {
        ChangeOtherRooms();
        if (!isEntered || !IsRunning) return; // in other rooms the hands have moved when the hero comes in
        SoundManager.PlayAt("effects/applause", Position, volume: 0.8f);
        StopRoutines();
        StartRoutine(Fold());
    }

    IEnumerator<Wait> Fold()
    {
        if (!isNotActive) MoveHeroOut();
        float from = isNotActive ? 1 : FoldedHeight, to = finalHeight;
        yield return Wait.During(FoldTime, t => Show(from + (to - from) * t));
        ZoneManager.instance?.AdjustNavMaps();
    }

    /// <summary>Puts the hero on the side where the middle of the room is.</summary>
    void MoveHeroOut()
    {
        if (PlayerManager.instancePlayer is not { } hero || MathF.Abs(hero.Position.X - Position.X) > size.X) return;
        float front = MathF.Sign(Object.GetAbove<Room>()!.middle.Y - Position.Y); // 1 if the middle of the room is above the wall, -1 if it is below
        bool isOutside = (hero.Position.Y - Position.Y) * front >= size.Y / 2 + 0.3f;
        if (!isOutside) hero.Position = new(hero.Position.X, Position.Y + front * OutsideDistance);
    }

    void Show(float height)
    {
        float scale = Object.LocalScale.X; // of this copy
        folded.Enabled = height <= FoldedHeight;
        gloves.Enabled = !folded.Enabled;
        Object.LocalScale = new(scale, scale * (folded.Enabled ? 1 : height));
        obstacle!.Enabled = height > 0.5f;
    }
}

/// <summary>The dialog at a wall of hands. The hero lowers the wall by shaking a hand, which costs mind, or by winning another fight.</summary>
public sealed class GateOfHands : Component
{
    const int MindAsked = 10;

    static readonly Vector2[] encore = [new(-3.4f, 0), new(-1.7f, 0.4f), new(0, 0.7f), new(1.7f, 0.4f), new(3.4f, 0)];

    public static readonly Template Template = new("Nyarlathotep/GateOfHands", it =>
    {
        var last = it.Add<LastToFall>();
        var inTheirLaps = Line(Texts.TheyLieInTheirLaps);
        last.OnQuiet = _ => All(HandsWall.Lower(), Later(0.6f, inTheirLaps)).RunAt(it);
        AnswerItem shake = Answer(Texts.ShakeIt, ChangeStats("Mind-10"), Line(Texts.WarmDryHand), HandsWall.Lower(), Later(1.6f, inTheirLaps));
        AnswerItem bow = Answer(Texts.TakeABow, Do(() => it.Get<GateOfHands>()!.Encore(last)));
        AnswerItem notYet = Answer(Texts.NotYetTheBow);
        it.Add(new GateOfHands
        {
            offers = Talk(Texts.WallOfHands, "", Texts.TheyHaveClappedAllEvening, shake, bow, notYet),
            offersTheBow = Talk(Texts.WallOfHands, "", Texts.TheyHaveClappedAllEvening, bow, notYet)
        });
    });

    /// <summary>The question, and another one for a hero who has too little mind left to shake hands.</summary>
    public GamePlayEvent offers = null!, offersTheBow = null!;

    public void Ask() => (PlayerManager.instancePlayer!.playerStatsManager.mind.Value > MindAsked ? offers : offersTheBow).Run(this);

    /// <summary>Starts another fight, on the hero's side of the wall. It falls when that is won.</summary>
    void Encore(LastToFall last)
    {
        var room = Object.GetAbove<Room>()!;
        float wall = room.roomPropsContainer.GetBelow<HandsWall>()!.Position.Y, side = MathF.Sign(PlayerManager.instancePlayer!.Position.Y - wall);
        GameUIMessages.DisplayVFXText(Texts.Encore, new(1, 0.95f, 0.85f), new(Position.X, wall + 2));
        SoundManager.PlayAt("effects/applause", Position);
        foreach (var place in encore) room.AddRandomEnemy(MonsterSpawnPoint.Any, new(Position.X + place.X, wall + side * (3 + place.Y)));
        ZoneManager.instance!.StartBattleMusic();
        last.Begin();
    }
}
