namespace LanternsBelow;

/// <summary>A set of effects, one of which is chosen by chance, and their tint.</summary>
public sealed class VFXContainer
{
    public Colour color = Colour.White;
    public Template[] vfx = [];

    public Template? random => vfx.Length > 0 ? vfx[ShowDice.Int(0, vfx.Length)] : null;
}

/// <summary>The splashes, particles and stains of hits, by the material that is hit.</summary>
public static class HitEffects
{
    public static readonly Template[]
        Splashes = [.. Enumerable.Range(1, 3).Select(i => new Template($"Effects/Splash{i}", it => Show<HitSplash>(it, $"Splash{i}")))],
        Stains = [.. Enumerable.Range(1, 6).Select(i => new Template($"Effects/Stain{i}", it =>
            it.Add(new SpriteRenderer { Sprite = Sheet.Load("world/bits").Sprites[$"stain{i}"], SortingLayer = Sorting.Floor, Order = 10 })))];

    public static readonly Template
        Drops = Burst("Drops", 12, new(0.8f, 0.12f, 0.2f), new(0.3f, 0.05f, 0.12f), glow: 0),
        Splinters = Burst("Splinters", 10, new(0.6f, 0.42f, 0.28f), new(0.3f, 0.18f, 0.15f), glow: 0),
        Ooze = Burst("Ooze", 80, new(0.55f, 0.95f, 0.9f), new(0.1f, 0.24f, 0.3f), glow: 0.5f),
        Leaves = Burst("Leaves", 30, new(0.3f, 0.62f, 0.34f), new(0.12f, 0.3f, 0.2f), glow: 0),
        Sparks = Burst("Sparks", 12, new(1, 0.85f, 0.4f), new(0.8f, 0.2f, 0.1f, 0), glow: 1);

    static readonly Colour Red = new(0.68f, 0.13f, 0.19f), Dark = new(0.42f, 0.07f, 0.14f, 0.9f), Green = new(0.55f, 0.72f, 0.3f),
        DarkGreen = new(0.26f, 0.38f, 0.18f, 0.9f), Bone = new(0.78f, 0.72f, 0.6f, 0.9f);
    static readonly Colour Earth = new(0.62f, 0.57f, 0.52f, 0.7f), Snow = new(1, 1, 1, 0.95f), Water = new(0.7f, 0.88f, 0.95f, 0.9f);

    static readonly Template Scuff = Feet("Scuff", 10, Earth), SnowCloud = Feet("SnowCloud", 28, Snow), SnowPuff = Feet("SnowPuff", 7, Snow),
        Splash = Feet("Splash", 24, Water, isWet: true), Sprinkle = Feet("StepSplash", 7, Water, isWet: true);

    /// <summary>The dust, snow or water of a roll.</summary>
    public static Template OfRoll(FloorType floor) => floor switch { FloorType.Water => Splash, FloorType.Snow => SnowCloud, _ => Scuff };

    /// <summary>The snow or water of a step; null on other floors.</summary>
    public static Template? OfStep(FloorType floor) => floor switch { FloorType.Water => Sprinkle, FloorType.Snow => SnowPuff, _ => null };

    public static VFXContainer Blood => field ??= new() { color = Red, vfx = Splashes };
    public static VFXContainer BloodStains => field ??= new() { color = Dark, vfx = Stains };
    public static VFXContainer Dust => field ??= new() { color = Bone, vfx = Splashes };
    public static VFXContainer Slime => field ??= new() { color = Green, vfx = Splashes };
    public static VFXContainer SlimeStains => field ??= new() { color = DarkGreen, vfx = Stains };

    /// <summary>Shows an animation once, in front of everything.</summary>
    internal static void Show<T>(SceneObject it, string clip) where T : Component, new()
    {
        it.Add(new SpriteRenderer { SortingLayer = Sorting.Effects });
        it.Add(new Animator(new("world/visuals", clip)));
        it.Add<T>();
    }

    /// <summary>Makes the particles of steps and rolls. Dust spreads on the ground, water flies up and falls.</summary>
    static Template Feet(string name, int count, Colour colour, bool isWet = false) => new("Effects/" + name, it =>
    {
        it.Add(new Particles
        {
            Burst = count, IsLooping = false, Lifetime = (0.2f, 0.5f), Speed = isWet ? (1, 3) : (0.4f, 1.6f), Spread = isWet ? 60 : 180,
            Area = new(0.5f, 0.15f), Pull = new(0, isWet ? -9 : 0), Drag = isWet ? 0 : 0.9f, Scale = (1, 3), EndScale = isWet ? 0.6f : 1.8f,
            Colour = colour, EndColour = colour with { A = 0 }, SortingLayer = Sorting.Effects,
        });
        it.Add(new DisableObject { timeToDisable = 1 });
    });

    /// <summary>Makes particles that fall, and return to the pool after three seconds.</summary>
    static Template Burst(string name, int count, Colour colour, Colour end, float glow) => new("Effects/" + name, it =>
    {
        it.Add(new Particles
        {
            Burst = count, IsLooping = false, Lifetime = (0.25f, 0.6f), Speed = (1.2f, 4.2f), Spread = 80, Pull = new(0, -9),
            Scale = (1.4f, 3), EndScale = 0.5f, Colour = colour, EndColour = end, Glow = glow, SortingLayer = Sorting.Effects,
        });
        it.Add(new DisableObject { timeToDisable = Config.enemyHitParticlesTime });
    });
}
