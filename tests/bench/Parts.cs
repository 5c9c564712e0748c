using Engine.Desktop;
using LanternsBelow;
using LanternsBelow.ZoneGeneration;

/// <summary>Measures single parts of the engine and the game: things at rest, the interface, navigation, and the planning of zones.</summary>
static class Parts
{
    /// <summary>Measures a scene with one thing that moves, and the same with thousands of things at rest.</summary>
    public static void MeasureRest()
    {
        var sprite = Sheet.Load("world/pellam").Sprites.All.First();
        var walker = Place(it => it.Add(new CircleCollider { Radius = 0.3f }), new(1, 1)).Add(new Body { Velocity = new(0.5f, 0) });
        Place(it => it.Add<Camera>());
        using var window = new MainWindow("Bench");
        using var screen = window.Offscreen(480);
        double step = Measure.Each("a step of an empty scene", Walk);
        Measure.Each("its picture", () => window.DrawTo(screen));
        for (int i = 0; i < 10000; i++)
            Place(it => { it.Add(new SpriteRenderer { Sprite = sprite }); it.Add(new BoxCollider()); it.Add<ShadowCaster>(); }, new(i % 100 * 2, 20 + i / 100 * 2));
        Measure.Each("a step with 10000 things at rest", Walk, limit: step + 0.05);
        Measure.Each("its picture, all of them elsewhere", () => window.DrawTo(screen));

        void Walk()
        {
            if (walker.Position.X > 3) walker.Velocity = new(-1, 0);
            if (walker.Position.X < 1) walker.Velocity = new(1, 0);
            Step();
        }
    }

    /// <summary>Measures the layout of a list on the screen, in which one line moves.</summary>
    public static void MeasureLayout()
    {
        List<Label> labels = [];
        Place(it =>
        {
            it.Add<Canvas>();
            var column = it.AddChild("Column");
            column.Add(Rect.Fill());
            column.Add(new Column { Spacing = 2 });
            for (int i = 0; i < 30; i++)
            {
                var row = column.AddChild("Row");
                row.Add(new Rect { Size = new(400, 30) });
                row.Add<Image>();
                var text = row.AddChild("Text");
                text.Add(Rect.Fill());
                labels.Add(text.Add(new Label { Text = $"Line {i} of a list with some words" }));
            }
        });
        int frame = 0;
        Measure.Each("a step with 60 elements, one of which moves", () =>
        {
            frame++;
            labels[frame % 30].Rect.Offset = new(frame % 7, 0);
            foreach (var canvas in Canvas.All)
                foreach (var shown in canvas.Elements)
                {
                    _ = shown.Graphic.Rect.Place; // the layout is computed when somebody asks for it, here instead of the window
                    if (shown.Graphic is Label label) _ = label.LetterCount;
                }
            Scene.Step(Hands.Holding(new(100, frame % 270)));
        }, limit: 0.3);
    }

    /// <summary>Measures navigation: a map of obstacles, and units that look for their way on it.</summary>
    public static void MeasureNavigation()
    {
        List<Collider> obstacles = [];
        for (int i = 0; i < 60; i++)
            Place(it => obstacles.Add(it.Add(new BoxCollider { Size = new(Rng.Real(0.4f, 2.5f), Rng.Real(0.3f, 1.2f)) })), new(Rng.Real(1, 29), Rng.Real(1, 19)));
        var map = new NavMap();
        Vector2[] floor = [new(0, 0), new(30, 0), new(30, 20), new(0, 20)];
        Measure.Each("a map of a hall with 60 obstacles", () => map.Fit(floor, obstacles), warmUp: 20, times: 100);
        Vector2 Anywhere() => map.Pull(new(Rng.Real(0, 30), Rng.Real(0, 20)));
        NavAgent[] agents = [.. Enumerable.Range(0, 200).Select(_ => Place(it => it.Add(new NavAgent { Map = map, MaxSpeed = 3 }), Anywhere()).Get<NavAgent>()!)];
        int step = 0;
        Measure.Each("a step with 200 agents, each with two new goals a second", () =>
        {
            for (int i = step % 30; i < agents.Length; i += 30) agents[i].SetDestination(Anywhere());
            step++;
            Step();
        }, limit: 1);
    }

    /// <summary>Measures the planning of each zone, and of one that is larger than all of them.</summary>
    public static void MeasurePlanning()
    {
        ZoneConfig large = new() // 15 rooms on the way, 6 beside it, 2 secret ones, the first and the last
        {
            rooms = CatacombsZones.Detective.Value.rooms, pathRoomsRange = (15, 15), extraRoomsRange = (6, 6), secretRoomsRange = (2, 2), zeroLayerRooms = 3,
        };
        foreach (var zone in Assets.LoadAll<ZoneConfig>("Zones").Prepend(large))
        {
            int seed = 0;
            Measure.Each($"the plan of {(zone == large ? "25 rooms" : zone.Id)}", () => ZonePlanner.Plan(zone, seed++), limit: 20, warmUp: 20, times: 200);
        }
    }

    static void Step() => Scene.Step(default);
    static SceneObject Place(Action<SceneObject> build, Vector2 at = default) => new Template("Bench/It", build).Instantiate(at);
}
