using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>A wind that blows only during a fight. While it fills the air with sand enemies do not see far: they shoot where the hero was.</summary>
public sealed class SandInTheAir : Component
{
    const float MostAlpha = 0.7f; // of the veil
    const float FadeTime = 0.6f; // seconds

    public static readonly Template Template = new("Desert/FlyingSand", it =>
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
    });

    Drift wind = null!;
    SpriteRenderer veil = null!;
    float density; // of the sand, from 0 to 1
    Room room => field ??= Object.GetAbove<Room>()!;

    protected override void Frame()
    {
        if (room.isLiveMonsters) wind.Activate();
        else wind.Deactivate();
        density = Math.Clamp(density + (wind.isBlowing ? Time.Delta : -Time.Delta) / FadeTime, 0, 1);
        veil.Colour = Colour.White with { A = MostAlpha * density };
    }
}
