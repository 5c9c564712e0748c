namespace LanternsBelow;

/// <summary>The spells of the boss called Head of the Table, who serves them like the courses of a dinner.</summary>
public enum Course { Oysters, Sorbet, Forks }

/// <summary>A picture over the boss's head, which shows his next course.</summary>
public sealed class CourseSign : Component
{
    const float ShowTime = 1.1f; // seconds

    static readonly Template template = new("Effects/CourseSign", it =>
    {
        it.Add(new SpriteRenderer { SortingLayer = Sorting.Effects, Glow = 0.8f });
        it.Add(new Lamp { Radius = 3, Height = 1, HasShadows = false });
        it.Add<CourseSign>();
    });

    UnitEnemy boss = null!;
    float time;

    public static Colour Light(Course course) => course switch
    {
        Course.Oysters => new(1.3f, 0.9f, 1.1f),
        Course.Sorbet => new(0.5f, 1.1f, 1.7f),
        _ => new(1.8f, 0.5f, 0.7f),
    };

    public static void Show(UnitEnemy boss, Course course)
    {
        var sign = template.Instantiate<CourseSign>(boss.Position, parent: boss.room.Object);
        sign.boss = boss;
        sign.Get<SpriteRenderer>()!.Sprite = Sheet.Load("world/rlyeh").Sprites["dish_" + course.ToString().ToLowerInvariant()];
        sign.Get<SpriteRenderer>()!.Outline = Light(course);
        sign.Get<Lamp>()!.Colour = Light(course);
        sign.Object.DestroyAfter(ShowTime);
    }

    protected override void LateFrame()
    {
        time += Time.Delta;
        Object.LocalScale = new(Math.Min(1, 6 * time + 0.2f));
        if (boss.Exists()) Position = new(boss.Position.X, boss.spriteRenderer.Bounds.Max.Y + 0.5f);
    }
}
