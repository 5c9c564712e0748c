namespace LanternsBelow;

/// <summary>The pictures of spells, teleports and burning ground.</summary>
public static class SpellEffects
{
    static readonly Colour Violet = new(0.9f, 0.55f, 1.5f);

    public static readonly Template
        EnemyTeleport = Shining<EnemyTeleport>("EnemyTeleport", new(0.4f, 1.4f, 1.1f)), WitchTeleport = Shining<WitchTeleportEffect>("WitchTeleport", Violet),
        Smoke = new("Effects/Smoke", it =>
        {
            it.Add(new Particles
            {
                Sprites = Sheet.Load("world/visuals").Clips["Smoke"].Frames[0][2..6], Burst = 26, IsLooping = false, Lifetime = (0.6f, 1.5f),
                Speed = (0.3f, 1.7f), Drag = 2, Spin = (-40, 40),
                Area = new(0.9f, 0.9f), Scale = (1.2f, 2.2f), EndScale = 1.6f, Colour = new(1.5f, 1.5f, 1.7f, 0.9f),
                EndColour = new(1, 1, 1.2f, 0), Glow = 0.25f, SortingLayer = Sorting.Effects,
            });
            it.Add(new DisableObject { timeToDisable = 1.6f });
        }),
        WitchSpell = new("Effects/WitchSpell", it =>
        {
            SpriteRenderer Add(string clip)
            {
                var part = it.AddChild(clip);
                part.Add(new Animator(new("world/visuals", clip)));
                return part.Add(new SpriteRenderer { SortingLayer = Sorting.Effects });
            }
            it.Add(new WitchSpellEffect { magicExplSprite = Add("MagicExplosion"), magicSphereSprite = Add("MagicSphere") });
            it.Add(new Lamp { Colour = Violet, Radius = 5, HasShadows = false });
        }),
        TrackTile = new("Effects/WitchTrack", it =>
        {
            it.Add(new SpriteRenderer { SortingLayer = Sorting.Floor, Order = 20 });
            it.Add(new Animator(new("world/visuals", "TrackTile")));
            it.Add(new CircleCollider { Radius = 0.4f, IsTrigger = true });
            it.Add<WitchTeleportTrackTile>();
        }),
        FireArea = new("Effects/FireArea", it =>
        {
            // flames spread like the seeds of a sunflower: each is 137.5 degrees further round than the one before, and a little further out
            var flames = Enumerable.Range(0, 7).Select(i => AddFlame(it, AngleHelper.GetPos(default, i * 137.5f, 0.3f * MathF.Sqrt(i), 0.2f * MathF.Sqrt(i))));
            it.Add(new FireAreaVFX { sprites = [.. flames], amountDisabeRandomLights = 2 });
            it.AddChild("Light", at: new(0, 0.4f)).Add(new Lamp { Colour = new(1.6f, 0.9f, 0.35f), Radius = 4.5f, Flicker = 0.25f });
        });

    static SpriteRenderer AddFlame(SceneObject it, Vector2 at)
    {
        var flame = it.AddChild("Flame", at);
        var renderer = flame.Add(new SpriteRenderer { SortingLayer = Sorting.Player });
        flame.Add(new AnimationLoop { sprites = Sheet.Load("world/visuals").Clips["Flame"].Frames[0], timeDelay = 0.08f, isRandomStartIndex = true });
        flame.Add(new SpriteOrder { isStatic = false });
        return renderer;
    }

    static Template Shining<T>(string clip, Colour light) where T : Component, new() => new("Effects/" + clip, it =>
    {
        HitEffects.Show<T>(it, clip);
        var lamp = it.AddChild("Light", at: new(0, 0.8f));
        lamp.Add(new Lamp { Colour = light, Radius = 4, HasShadows = false });
        lamp.Add<DyingLight>();
    });
}
