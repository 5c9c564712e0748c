namespace LanternsBelow;

/// <summary>Harmless things that react when the hero comes near.</summary>
public static class LivingProps
{
    static Sheet.Table<Sprite> Pictures => Sheet.Load("world/traps").Sprites;

    public static readonly Template
        ColdCandles = new("Props/ColdCandles", it =>
        {
            it.Layer = Layers.Item;
            AddStanding(it, Pictures["candles_out"]);
            it.Add<Furniture>();
            it.Add(new BoxCollider { Size = new(0.4f, 0.4f), Offset = new(0, 0.1f) });
            var fire = it.AddChild("Fire");
            AddStanding(fire, Sheet.Load("world/mansion").Sprites["candles"]);
            fire.AddFlames("mansion", "candles");
            fire.Get<SpriteOrder>()!.sortingOrderTweak = 1;
            fire.AddChild("Light", at: new(0, 1.25f))
                .Add(new Lamp { Colour = Props.candleLight, Radius = 5.3f, Height = 1.7f, Intensity = 1.25f, Flicker = 0.12f });
            fire.Active = false;
            var near = it.AddChild("Near");
            near.Add(new CircleCollider { Radius = 2.2f, IsTrigger = true });
            near.Add(new FireTrigger { fire = fire, sounds = AudioClip.LoadTakes("effects/candle") });
        }),
        Crow = new("Props/Crow", it =>
        {
            AddStanding(it, null);
            it.Get<SpriteOrder>()!.isStatic = false;
            it.Add(new Animator(new("creatures/crow")));
            it.Add<Crow>();
        }),
        Maggots = new("Props/Maggots", it =>
        {
            it.Add(new SpriteRenderer { Sprite = Pictures["maggots_0"], SortingLayer = Sorting.Floor, Order = 20 });
            it.Add(new AnimationLoop { sprites = [.. Enumerable.Range(1, 5).Select(i => Pictures[$"maggots_{i}"])], timeDelay = 0.12f });
            it.Add<Furniture>();
            it.Add<Maggots>();
        });

    static void AddStanding(SceneObject it, Sprite? picture)
    {
        it.Add(new SpriteRenderer { Sprite = picture, SortingLayer = Sorting.Player });
        it.Add<SpriteOrder>();
    }
}
