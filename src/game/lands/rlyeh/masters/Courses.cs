namespace LanternsBelow;

/// <summary>The spells of the master called Head of the Table, who serves them like the courses of a dinner.</summary>
public enum Course { Oysters, Sorbet, Forks }

/// <summary>A picture over the master's head, which shows his next course.</summary>
public sealed class CourseSign : Component
{
    const float ShowTime = 1.1f; // seconds

    static readonly Template template = new("Effects/CourseSign", it =>
    {
        it.Add(new SpriteRenderer { SortingLayer = Sorting.Effects, Glow = 0.8f });
        it.Add(new Lamp { Radius = 3, Height = 1, HasShadows = false });
        it.Add<CourseSign>();
    });

    UnitEnemy host = null!;
    float time;

    public static Colour Light(Course course) => course switch
    {
        Course.Oysters => new(1.3f, 0.9f, 1.1f),
        Course.Sorbet => new(0.5f, 1.1f, 1.7f),
        _ => new(1.8f, 0.5f, 0.7f),
    };

    public static void Show(UnitEnemy host, Course course)
    {
        string dish = course switch { Course.Oysters => "dish_oysters", Course.Sorbet => "dish_sorbet", _ => "dish_forks" };
        var sign = template.Instantiate<CourseSign>(host.Position, parent: host.room.Object);
        sign.host = host;
        sign.Get<SpriteRenderer>()!.Sprite = Sheet.Load("world/rlyeh").Sprites[dish];
        sign.Get<SpriteRenderer>()!.Outline = Light(course);
        sign.Get<Lamp>()!.Colour = Light(course);
        sign.Object.DestroyAfter(ShowTime);
    }

    protected override void LateFrame()
    {
        time += Time.Delta;
        Object.LocalScale = new(Math.Min(1, 6 * time + 0.2f));
        if (host.Exists()) Position = new(host.Position.X, host.spriteRenderer.Bounds.Max.Y + 0.5f);
    }
}

/// <summary>An oyster that flies to the hero, lies beside him for a moment, and lets out a slug, an enemy, if he does not break it first.</summary>
public sealed class Oyster : Component
{
    const float FlightTime = 0.7f; // seconds
    const float ShutTime = 1.6f; // seconds
    const float SideDistance = 1.6f; // tiles from the hero
    const float Height = 2.4f; // tiles
    const int MostSlugs = 3; // in the room

    static readonly Template template = new("Effects/Oyster", it =>
    {
        it.Layer = Layers.Item;
        it.Add(new SpriteRenderer { Sprite = Sheet.Load("world/rlyeh").Sprites["dish_oysters"], SortingLayer = Sorting.Player });
        it.Add(new SpriteOrder { isStatic = false });
        it.Add(new BoxCollider { Size = new(0.6f, 0.4f), IsTrigger = true });
        it.Add<Oyster>();
        Struck.Add(it, _ => it.Get<Oyster>()!.Crack());
    });

    UnitEnemy host = null!;
    Vector2 from, to;
    float time;

    public static void Throw(UnitEnemy host, Vector2 from)
    {
        var hero = PlayerManager.instancePlayer!.Position;
        int slugs = host.room.enemyList.Count(it => it is Slug { isDead: false });
        foreach (int side in (int[])[-1, 1])
        {
            if (slugs >= MostSlugs) return;
            slugs++;
            var place = hero + new Vector2(side * SideDistance, 0);
            var oyster = template.Instantiate<Oyster>(from, parent: host.room.Object);
            oyster.host = host;
            oyster.from = from;
            oyster.to = host.room.IsPointWithinRoom(place) ? place : hero;
        }
    }

    protected override void Frame()
    {
        time += Time.Delta;
        float part = Math.Min(1, time / FlightTime);
        Position = Vector2.Lerp(from, to, part) + new Vector2(0, Height * AnimHelper.Arc(part));
        if (time > FlightTime + ShutTime / 2) Object.LocalRotation = 6 * MathF.Sin(30 * time); // it shakes before it opens
        if (time < FlightTime + ShutTime) return;
        if (host is { isDead: false }) host.SpawnInRoom(Slug.Template, Position);
        Object.Destroy();
    }

    void Crack()
    {
        if (time < FlightTime) return;
        SoundManager.PlayAt("effects/hit_stone", Position);
        Blast.Show(HitEffects.Splinters, Position);
        Object.Destroy();
    }

    protected override void SwitchedOff() => Object.Destroy();
}
