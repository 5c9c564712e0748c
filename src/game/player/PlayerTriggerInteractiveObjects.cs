namespace LanternsBelow;

/// <summary>The hero's reach: marks the nearest thing that can be used, and uses it when the player says so.</summary>
public sealed class PlayerTriggerInteractiveObjects : Component
{
    const float Reach = 0.9f;

    public static IInteractiveItem? currentSelectItem { get; private set; }
    public static bool isCanUseItem => currentSelectItem is { isActivate: false };

    readonly List<IInteractiveItem> actionItems = [];
    UnitPlayer player = null!;

    public static void AddTo(SceneObject hero)
    {
        var reach = hero.AddChild("Reach", at: new(0, 0.2f));
        reach.Tag = "Trigger";
        reach.Add(new CircleCollider { Radius = Reach, IsTrigger = true });
        reach.Add<PlayerTriggerInteractiveObjects>();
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
        if (other.Object.GetAbove<IInteractiveItem>() is { isActivate: false } item && !actionItems.Contains(item)) actionItems.Add(item);
    }

    /// <summary>Chooses among those that were touched in the last step.</summary>
    protected override void PhysicsStep()
    {
        IInteractiveItem? nearest = null;
        foreach (var item in actionItems)
            if (item is not Component { IsDestroyed: true } && (nearest == null || Vector2.Distance(item.position, Position) < Vector2.Distance(nearest.position, Position))) nearest = item;
        actionItems.Clear();
        if (nearest == currentSelectItem) return;
        if (currentSelectItem is not Component { IsDestroyed: true }) currentSelectItem?.ShowOutline(false);
        currentSelectItem = nearest;
        nearest?.ShowOutline(true);
    }

    void Use()
    {
        if (player.input.isUse && !player.isDead && isCanUseItem) currentSelectItem!.Use(player);
    }
}
