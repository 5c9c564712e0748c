namespace LanternsBelow;

/// <summary>
/// An oyster that the boss called Head of the Table throws beside the hero. It lies there for a moment, and lets out a slug, an enemy, if he does not break it.
/// </summary>
public sealed class Oyster : Component
{
    const float FlightTime = 0.7f, ShutTime = 1.6f; // seconds
    const float SideDistance = 1.6f; // tiles from the hero
    const float FlightHeight = 2.4f; // tiles
    const int MostSlugs = 3; // in the room

    static readonly Template template = new("Effects/Oyster", it =>
    {
        it.Layer = Layers.Item;
        it.Add(new SpriteRenderer { Sprite = Sheet.Load("world/rlyeh").Sprites["dish_oysters"], SortingLayer = Sorting.Player });
        it.Add(new SpriteOrder { isStatic = false });
        it.Add(new BoxCollider { Size = new(0.6f, 0.4f), IsTrigger = true });
        it.Add<Oyster>();
        Struck.Add(it, _ => it.Get<Oyster>()!.Break());
    });

    UnitEnemy boss = null!;
    Vector2 from, to;
    float time;

    /// <summary>Throws an oyster to each side of the hero, but not for more slugs than the room may have.</summary>
    public static void ThrowPair(UnitEnemy boss, Vector2 from)
    {
        var hero = PlayerManager.instancePlayer!.Position;
        int slugs = boss.room.enemyList.Count(it => it is Slug { isDead: false });
        foreach (int side in (int[])[-1, 1])
        {
            if (slugs >= MostSlugs) return;
            slugs++;
            var place = hero + new Vector2(side * SideDistance, 0);
            var oyster = template.Instantiate<Oyster>(from, parent: boss.room.Object);
            oyster.boss = boss;
            oyster.from = from;
            oyster.to = boss.room.IsPointWithinRoom(place) ? place : hero;
        }
    }

    protected override void Frame()
    {
        time += Time.Delta;
        float part = Math.Min(1, time / FlightTime);
        Position = Vector2.Lerp(from, to, part) + new Vector2(0, FlightHeight * AnimHelper.Arc(part));
        if (time > FlightTime + ShutTime / 2) Object.LocalRotation = 6 * MathF.Sin(30 * time); // it shakes before it opens
        if (time < FlightTime + ShutTime) return;
        if (boss is { isDead: false }) boss.SpawnInRoom(Slug.Template, Position);
        Object.Destroy();
    }

    void Break()
    {
        bool isFlying = time < FlightTime;
        if (isFlying) return;
        SoundManager.PlayAt("effects/hit_stone", Position);
        Blast.Show(HitEffects.Splinters, Position);
        Object.Destroy();
    }

    protected override void SwitchedOff() => Object.Destroy();
}
