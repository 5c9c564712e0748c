using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>Dangers of the first fights in the desert: sand out of which enemies rise, wind that blinds, and needles in the floor.</summary>
public static class SandFights
{
    public static readonly Template
        SoundingSand = new("Desert/SoundingSand", it => it.Add<SoundingSand>()),

        /// <summary>Gusts of sand during which enemies do not see far: they shoot where the hero was.</summary>
        FlyingSand = new("Desert/FlyingSand", it =>
        {
            it.Add(new BoxCollider { Size = new(30, 14), IsTrigger = true });
            var streaks = it.AddChild("Sand").Add(new Particles
            {
                Sprites = [StoryThings.Picture("desert/flying_sand")], Rate = 130, Lifetime = (1.2f, 2), Speed = (9, 14), Direction = -4, Spread = 4,
                Area = new(34, 13), Colour = new(1, 1, 1, 0.75f), EndColour = new(1, 1, 1, 0.1f), SortingLayer = Sorting.Effects,
            });
            var veil = it.AddChild("Veil", new(-17, -8)).Add(new SpriteRenderer
            {
                Sprite = StoryThings.Picture("desert/sand_air"), Tiled = new(34, 18), Colour = Colour.Clear, Glow = 0.6f,
                SortingLayer = Sorting.Effects, Order = -1,
            });
            var wind = it.Add(new Drift
            {
                flow = new(0.3f, 0), every = 11, lasts = 2.2f, first = 4, sight = 14, particles = streaks, sounds = AudioClip.LoadTakes("effects/gust"),
            });
            it.Add(new SandInTheAir { wind = wind, veil = veil });
            it.EnteredOnce(Later(5, Line(Texts.WindKeepsHours)));
        }),

        WalkingLight = new("Desert/WalkingLight", it =>
        {
            DesertProps.SunShaft.Extend(it);
            it.Add<WalkingLight>();
            it.MetOnce(3, Line(Texts.LightHasMoved));
        });
}

/// <summary>A patch of sunlight that moves to and fro. Needle traps in it do not work.</summary>
public sealed class WalkingLight : Component
{
    const float WalkLength = 3.2f, WalkTime = 9;

    static readonly Vector2 half = new(1.75f, 1);

    NeedleTrap[] needles = [];
    Vector2 middle;
    float time;

    protected override void FirstFrame()
    {
        middle = Object.LocalPosition;
        needles = [.. Object.GetAbove<Room>()!.Object.AllBelow<NeedleTrap>()];
    }

    protected override void Frame()
    {
        time += Time.Delta;
        Object.LocalPosition = middle + new Vector2(-WalkLength * MathF.Sin(time / WalkTime * MathF.Tau), 0);
        foreach (var trap in needles)
        {
            bool isLit = ((trap.Position - Position) / half).LengthSquared() < 1;
            if (isLit) trap.Deactivate();
            else trap.Activate();
        }
    }
}
