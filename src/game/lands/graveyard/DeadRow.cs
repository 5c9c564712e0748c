namespace LanternsBelow;

/// <summary>A row of graves. Two enemies rise beside the hero when he walks into it, once; the gravel between the rows is safe.</summary>
public sealed class DeadRow : Component, ISavedThing, ITrouble
{
    const float UndeadDistance = 2.2f; // tiles from the hero, to his left and right

    public static readonly Template Template = new("Graveyard/DeadRow", it =>
    {
        foreach (int side in (int[])[-1, 1]) it.Add(new BoxCollider { Size = new(7, 0.5f), Offset = new(side * 5.2f, -0.05f), IsTrigger = true });
        it.Add<DeadRow>();
    });

    static Template[] Undead => [Skeleton.Template, SlowZombie.Template];

    bool isAwake;

    public string[] savedState { get => isAwake ? ["awake"] : []; set => isAwake = value is ["awake"]; }

    protected override void Wake()
    {
        foreach (var it in Undead) it.Preload();
    }

    protected override void ContactBegan(Collider mine, Collider other)
    {
        if (isAwake || Feet.Of(other) is not UnitPlayer || Object.GetAbove<Room>() is not { } room) return;
        isAwake = true;
        SoundManager.PlayAt("effects/coffin_lid", Position);
        foreach (int side in (int[])[-1, 1])
        {
            Vector2 place = new(other.Object.Position.X + side * UndeadDistance, Position.Y - 0.3f);
            if (room.IsPointWithinRoom(place)) room.AddEnemy(Undead[Rng.Int(0, Undead.Length)], place).alwaysSeePlayer = true;
        }
    }
}
