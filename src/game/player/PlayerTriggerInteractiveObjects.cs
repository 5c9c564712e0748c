using LanternsBelow.GamePlayEvents;

namespace LanternsBelow;

/// <summary>Selects the one thing in reach that the hero can use now, outlines it, and uses it when the player presses the key.</summary>
public sealed class PlayerTriggerInteractiveObjects : Component
{
    /// <summary>How far he reaches. He bends further for what lies on the floor: else a thing beside a chest could not be taken.</summary>
    const float Reach = 0.9f, FloorReach = 1.1f;

    /// <summary>A thing is under the hero's feet if it is at most so many tiles away.</summary>
    const float UnderfootDistance = 0.4f;

    static readonly string[] boneTrashItem = ["BoneArm", "BoneFoot", "BoneHand", "BoneHipbone", "BoneLeg", "BoneRibCage", "BoneSkull", "BoneSpine"];

    public static IInteractiveItem? currentSelectItem { get; private set; }

    /// <summary>Whether the selected thing can be used. Not in the first moment in a room, when it is still a thing of the last room.</summary>
    public static bool isCanUseItem =>
        currentSelectItem is { isActivate: false, isReady: true } item and not Component { Object.IsActiveInScene: false } && IsItsTime(item)
        && !LoadingScreen.IsBarelyGone;

    static readonly Vector2 middle = new(0, 0.2f);
    static readonly Collider[] around = new Collider[64];

    readonly List<IInteractiveItem> actionItems = [];
    UnitPlayer player = null!;
    Collider floor = null!;
    bool isMarked;

    public static void AddTo(SceneObject hero)
    {
        var reach = hero.AddChild("Reach", at: middle);
        reach.Tag = "Trigger";
        reach.Add(new CircleCollider { Radius = Reach, IsTrigger = true });
        reach.Add(new PlayerTriggerInteractiveObjects { floor = reach.Add(new CircleCollider { Radius = FloorReach, IsTrigger = true }) });
    }

    /// <summary>
    /// Tells whether a thing of the room is in reach at this place. It is selected before an item on the floor, which could be overlooked there.
    /// </summary>
    public static bool IsTakenUp(Vector2 place) => OfferedAt(place).Any(it => it is not PickableObject);

    /// <summary>Finds all things that the hero can use from this place.</summary>
    public static IEnumerable<IInteractiveItem> OfferedAt(Vector2 place)
    {
        int count = Physics.OverlapCircle(place + middle, Reach, Layer.All, around);
        return around[..count].Select(Offer).OfType<IInteractiveItem>();
    }

    protected override void Wake()
    {
        player = Object.GetAbove<UnitPlayer>()!;
        player.OnUpdate += Use;
        currentSelectItem = null;
    }

    protected override void ContactBegan(Collider mine, Collider other) => ContactStayed(mine, other);

    protected override void ContactStayed(Collider mine, Collider other)
    {
        if (Offer(other) is { } item && (mine == floor) == item is PickableObject && !actionItems.Contains(item) && IsItsTime(item)) actionItems.Add(item);
    }

    static bool IsItsTime(IInteractiveItem item) => (item as Component)?.Get<OnlyWhile>() is not { isNow: false };

    /// <summary>Finds the usable thing to which a collider belongs. Triggers that only notice the hero from afar do not count.</summary>
    static IInteractiveItem? Offer(Collider touched) =>
        touched.Object.Get<CollisionEventTrigger>() == null && touched.Object.Get<CollisionInputKeyViewTrigger>() == null
        && touched.Object.Get<BossEntrance>() == null
        && touched.Object.GetAbove<IInteractiveItem>() is { isActivate: false } item ? item : null;

    /// <summary>Selects one of the things that were touched in the last physics step.</summary>
    protected override void PhysicsStep()
    {
        IInteractiveItem? best = null;
        // at a closed door, the door is offered and not a remark about the wall
        bool isAtDoor = actionItems.Exists(it => it is Door { state: DoorState.Closed } and not StoneDoor { firstOpened: false });
        foreach (var item in actionItems)
            if (item is not Component { IsDestroyed: true } && !(isAtDoor && item is Component it && it.Get<LineSpot>() != null)
                && (best == null || IsBetter(item, best)))
                best = item;
        actionItems.Clear();
        if (best == currentSelectItem) return;
        Mark(false);
        currentSelectItem = best;
    }

    /// <summary>Outlines the selected thing, but not in dialogs and scenes, and not for a dead hero.</summary>
    protected override void Frame() => Mark(!player.isDead && GamePlayStateManager.Inst is null or { getInputState: InputCharacterState.Enable });

    void Mark(bool isMarked)
    {
        if (isMarked == this.isMarked) return;
        this.isMarked = isMarked;
        if (currentSelectItem is not Component { IsDestroyed: true }) currentSelectItem?.ShowOutline(isMarked);
    }

    /// <summary>
    /// Tells whether one thing is chosen before another. What he stands on and has room for comes first, so that nothing is ever out of reach. Then what
    /// belongs to the room before what lies on the floor, money and findings before things, and bones and trinkets last. Then the nearest.
    /// </summary>
    bool IsBetter(IInteractiveItem item, IInteractiveItem than)
    {
        int rank = Rank(item), other = Rank(than);
        return rank != other ? rank < other : rank != 1 && Vector2.Distance(item.position, Position) < Vector2.Distance(than.position, Position);
    }

    int Rank(IInteractiveItem item) => item switch
    {
        PickableObject it when Vector2.Distance(it.Position, player.Position) < UnderfootDistance
            && (it is not InventoryItem || player.inventory.bagItems.Exists(slot => slot.isFree)) => -1,
        not PickableObject => 0,
        Money or Intelligence => 1,
        InventoryItem { item.data: SellableItemData } => 3,
        InventoryItem { item.data: SpecialItemData bone } when boneTrashItem.Contains(bone.Id) => 3,
        _ => 2,
    };

    void Use()
    {
        if (player.input.isUse && !player.isDead && isCanUseItem) currentSelectItem!.Use(player);
    }
}
