namespace LanternsBelow;

/// <summary>Selects the one thing in reach that the hero can use now, outlines it, and uses it when the player presses the key.</summary>
public sealed class PlayerTriggerInteractiveObjects : Component
{
    const float Reach = 0.9f; // tiles at which the hero can use a thing of the room
    const float FloorReach = 1.1f; // tiles at which the hero can take an item from the floor: further, since the item may lie beside a chest
    const float UnderfootDistance = 0.4f; // a thing is under the hero's feet if it is at most so many tiles away

    static readonly string[] boneTrashItem = ["BoneArm", "BoneFoot", "BoneHand", "BoneHipbone", "BoneLeg", "BoneRibCage", "BoneSkull", "BoneSpine"];

    /// <summary>What is selected first if several things are in reach.</summary>
    enum Rank { Underfoot, OfRoom, Money, Item, Trinket }

    public static IInteractiveItem? currentSelectItem { get; private set; }

    /// <summary>Whether the selected thing can be used. Not in the first moment in a room, when it is still a thing of the last room.</summary>
    public static bool isCanUseItem
    {
        get
        {
            if (LoadingScreen.IsBarelyGone || currentSelectItem is not { isActivate: false, isReady: true } item) return false;
            return item is Component { Object.IsActiveInScene: true } && IsUsableNow(item);
        }
    }

    /// <summary>The middle of the reach, relative to the hero's feet.</summary>
    static readonly Vector2 middle = new(0, 0.2f);
    static readonly Collider[] touched = new Collider[64];

    readonly List<IInteractiveItem> actionItems = []; // the usable things that the reach has touched in this physics step
    UnitPlayer player = null!;
    Collider floorReach = null!; // the larger reach, for items on the floor
    bool isOutlined; // whether the selected thing is

    public static void AddTo(SceneObject hero)
    {
        var reach = hero.AddChild("Reach", at: middle);
        reach.Tag = "Trigger";
        reach.Add(new CircleCollider { Radius = Reach, IsTrigger = true });
        reach.Add(new PlayerTriggerInteractiveObjects { floorReach = reach.Add(new CircleCollider { Radius = FloorReach, IsTrigger = true }) });
    }

    /// <summary>Tells whether a thing of the room is in reach here: the hero would use it instead of taking an item that lies on the floor.</summary>
    public static bool IsRoomThingUsableAt(Vector2 place) => FindUsableAt(place).Any(it => it is not PickableObject);

    public static IEnumerable<IInteractiveItem> FindUsableAt(Vector2 place)
    {
        int count = Physics.OverlapCircle(place + middle, Reach, Layer.All, touched);
        return touched[..count].Select(FindUsable).OfType<IInteractiveItem>();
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
        if (FindUsable(other) is not { } item || actionItems.Contains(item)) return;
        bool isInReach = item is PickableObject ? mine == floorReach : mine != floorReach;
        if (isInReach && IsUsableNow(item)) actionItems.Add(item);
    }

    /// <summary>Some things can be used only at certain times, for which they have an <see cref="OnlyWhile"/>.</summary>
    static bool IsUsableNow(IInteractiveItem item) => ((Component)item).Get<OnlyWhile>() is null or { isNow: true };

    /// <summary>Finds the usable thing to which a collider belongs. Triggers that only notice the hero from afar do not count.</summary>
    static IInteractiveItem? FindUsable(Collider touched)
    {
        var part = touched.Object;
        bool onlyNotices = part.Get<CollisionEventTrigger>() != null || part.Get<CollisionInputKeyViewTrigger>() != null || part.Get<BossEntrance>() != null;
        if (onlyNotices) return null;
        return part.GetAbove<IInteractiveItem>() is { isActivate: false } item ? item : null;
    }

    /// <summary>Selects one of the things that were touched in the last physics step.</summary>
    protected override void PhysicsStep()
    {
        IInteractiveItem? best = null;
        // beside a closed door, remarks about the wall are not offered; beside a stone door that still waits for something, they are
        bool isAtDoor = actionItems.Exists(it => it is Door { state: DoorState.Closed } and not StoneDoor { firstOpened: false });
        foreach (var item in actionItems)
        {
            var component = (Component)item;
            if (component.IsDestroyed) continue;
            bool isRemark = component.Get<LineSpot>() != null;
            if (isAtDoor && isRemark) continue;
            if (best == null || IsBetter(item, best)) best = item;
        }
        actionItems.Clear();
        if (best == currentSelectItem) return;
        SetOutline(false);
        currentSelectItem = best;
    }

    /// <summary>Outlines the selected thing, but not in dialogs and scenes, and not for a dead hero.</summary>
    protected override void Frame()
    {
        bool isPlayerInControl = GamePlayStateManager.Inst is null or { getInputState: InputCharacterState.Enable };
        SetOutline(isPlayerInControl && !player.isDead);
    }

    void SetOutline(bool isOutlined)
    {
        if (isOutlined == this.isOutlined) return;
        this.isOutlined = isOutlined;
        if (currentSelectItem is not Component { IsDestroyed: true }) currentSelectItem?.ShowOutline(isOutlined);
    }

    /// <summary>Tells whether one thing is selected before another: by its rank, then by its distance.</summary>
    bool IsBetter(IInteractiveItem item, IInteractiveItem other)
    {
        Rank rank = RankOf(item), otherRank = RankOf(other);
        if (rank != otherRank) return rank < otherRank;
        if (rank == Rank.Money) return false; // money and findings go in the order of contact
        return Vector2.Distance(item.position, Position) < Vector2.Distance(other.position, Position);
    }

    Rank RankOf(IInteractiveItem item) => item switch
    {
        PickableObject it when IsUnderfoot(it) && IsTakable(it) => Rank.Underfoot, // so that the player can select each item of a heap
        not PickableObject => Rank.OfRoom,
        Money or Intelligence => Rank.Money,
        InventoryItem { item.data: SellableItemData } => Rank.Trinket,
        InventoryItem { item.data: SpecialItemData bone } when boneTrashItem.Contains(bone.Id) => Rank.Trinket,
        _ => Rank.Item,
    };

    bool IsUnderfoot(PickableObject item) => Vector2.Distance(item.Position, player.Position) < UnderfootDistance;
    bool IsTakable(PickableObject item) => item is not InventoryItem || player.inventory.bagItems.Exists(it => it.isFree);

    void Use()
    {
        if (player.input.isUse && !player.isDead && isCanUseItem) currentSelectItem!.Use(player);
    }
}
