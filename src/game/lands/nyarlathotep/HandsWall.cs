using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>
/// A wall of hands in white gloves that bars the way. It rises and falls together with its copies in other rooms. If the hero is behind it when it rises, he is
/// moved to the other side, so that it does not lock him in.
/// </summary>
public sealed class HandsWall : Component, ICloneSceneObject, IInteractiveItem, ISavedThing
{
    public const string Key = "Hands"; // all copies of the zone share it
    const float FoldTime = 0.5f; // seconds
    const float FoldedHeight = 0.12f; // share of the full height, from which on another picture shows the hands folded
    const float OutsideDistance = 1.3f; // tiles before the wall, where the hero is put

    public static readonly Template
        Quiet = Make("QuietHands", (_, _) => { }), // cannot be talked to
        UnderTheBed = Make("HandsUnderTheBed", (_, wall) => wall.size = new(2, 0.3f)),
        Gate = Make("HandsWall", (it, wall) =>
        {
            wall.outline = it.Add<SpriteOutline>();
            it.Add(new RoomItem { isQuestObject = true });
            wall.question = Do(() => it.GetAbove<Room>()!.Object.GetBelow<GateOfHands>()?.Ask());
            it.Add<OnlyInPeace>();
        });

    public DialogEvent? dialog;
    public GamePlayEvent? question; // run instead of the dialog, where that depends on something
    public SpriteOutline? outline;
    public Action OnEnableHands = () => { }, OnDisableHands = () => { };
    public string sourceTemplateHash = Key;
    public bool isNotActive; // the wall is down
    public Vector2 size = new(4, 0.4f); // how wide and deep it stands in the way, in tiles

    SpriteRenderer gloves = null!, folded = null!;
    BoxCollider? obstacle; // made when the hero first enters the room
    bool isEntered => obstacle != null;

    public string getTemplateHash => sourceTemplateHash;
    public bool isActivate => isNotActive || dialog == null && question == null; // true: cannot be used

    public string[] savedState
    {
        get => [isNotActive ? "down" : "up"];
        set => isNotActive = value is ["down"];
    }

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

    public void Use(UnitPlayer player) => PlayDialogue();

    public void PlayDialogue()
    {
        if (isNotActive) return;
        dialog?.Run(this);
        question?.Run(this);
    }

    // these events change all copies of the zone
    public static GamePlayEvent Lower() => new SeterStatusCloneObjectEvent { isActivate = false, outRefTemplates = [new(Key)] };
    public static GamePlayEvent Raise() => new SeterStatusCloneObjectEvent { isActivate = true, outRefTemplates = [new(Key)] };

    public void Activate() => SetActiveWall();
    public void Deactivate() => SetDisableWall();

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

    void Move()
    {
        ChangeOtherRooms();
        if (!isEntered || !IsRunning) return; // in other rooms the hands have moved when the hero comes in
        SoundManager.PlayAt("effects/applause", Position, volume: 0.8f);
        StopRoutines();
        StartRoutine(RiseOrFold());
    }

    /// <summary>Changes the copies in rooms that the hero has not entered yet.</summary>
    void ChangeOtherRooms()
    {
        foreach (var other in ZoneManager.instance!.roomCatalog)
            foreach (var it in other.Object.AllBelow<HandsWall>(inactiveToo: true))
                if (!it.isEntered) it.isNotActive = isNotActive;
    }

    IEnumerator<Wait> RiseOrFold()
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

    float finalHeight => isNotActive ? FoldedHeight : 1;

    /// <param name="height">share of the full height</param>
    void Show(float height)
    {
        float scale = Object.LocalScale.X; // of this copy
        folded.Enabled = height <= FoldedHeight;
        gloves.Enabled = !folded.Enabled;
        Object.LocalScale = new(scale, scale * (folded.Enabled ? 1 : height));
        obstacle!.Enabled = height > 0.5f;
    }
}
