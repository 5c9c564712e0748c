using static LanternsBelow.StoryThings;
using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>A trolley that the hero calls with a ticket, in the catacombs. If he beats the enemies in it, it takes him home with all that he carries.</summary>
public static class LastTrolley
{
    const string Ticket = "Return Half", Name = "Catacombs_LastTrolley";
    const float Width = 11, Length = 13; // tiles: the room, and the car with it
    const float LampGap = 4; // tiles between two lamps in the tunnel
    const int EdgeStrips = 12; // strips in which the car's light fades at its edges
    const float StripWidth = 0.125f; // tiles

    /// <summary>Calls the trolley. The ticket refers to this by its name, since the table of items knows no scenes.</summary>
    public static readonly Asset<GamePlayEvent> Call = new("Events/CallTheTrolley", () => Do(() =>
    {
        if (ZoneManager.instance is not { zoneConfig: { landscape: "Catacombs" } zone } || zone.Id == Name)
        {
            Line(Texts.NoTrolleyStopsHere).Run();
            return;
        }
        var way = PlayerManager.instancePlayer!.Object.AddChild("Trolley")
            .Add(new QuestTeleportInZone { zoneOut = Name, sound = AudioClip.LoadTakes("effects/passage")[0] });
        All(Sound("effects/trolley"), Line(Texts.ThatBellAgain), Shake(1.5f), Later(3, Do(() =>
        {
            if (PlayerManager.instancePlayer is not { isDead: false }) return;
            Take(Ticket).Run(); // the ticket is taken only when the ride begins
            way.Teleporting();
        }))).Run();
    }));

    public static readonly Asset<ZoneConfig> Zone = new("Zones/" + Name, () => new()
    {
        localizationZoneName = Texts.LastTrolley, landscape = "Catacombs", rooms = [RoomConfig.Load("secret/last_trolley")],
        songs = AudioClip.LoadTakes("music/explore_catacombs"), zonePossibleMonsters = [new("Fare dodgers", LurkerPick.Template, LurkerRifle.Template)],
    });

    /// <summary>The running trolley, placed at the lower left corner of its room.</summary>
    public static readonly Template Template = new("Catacombs/LastTrolley", it =>
    {
        AddTunnel(it);
        AddCar(it);
        AddDarkness(it);
        foreach (float y in (float[])[2, 6, 10])
            it.AddChild("Light", new(Width / 2, y)).Add(new Lamp { Colour = new(1.2f, 0.9f, 0.58f), Radius = 4.6f, Height = 1.8f, Flicker = 0.08f });
        AddConductor(it);
    });

    /// <summary>Adds the tunnel, which moves past the standing car.</summary>
    static void AddTunnel(SceneObject it)
    {
        var tunnel = it.AddChild("Tunnel");
        tunnel.Add(new TileMoveLoop { speed = 9, YposBorder = -LampGap });
        tunnel.AddChild("Track")
            .Add(new SpriteRenderer { Sprite = Picture("tunnel_track"), Tiled = new(Width, Length + LampGap), SortingLayer = Sorting.Floor, Order = 6 });
        for (float y = 0; y < Length + LampGap; y += LampGap)
            foreach (float x in (float[])[0.4f, Width - 0.4f])
                tunnel.AddChild("Lamp", new(x, y)).Add(new Lamp { Colour = new(0.5f, 1.2f, 0.9f), Radius = 4.5f, Height = 1.5f, HasShadows = false });
    }

    static void AddCar(SceneObject it)
    {
        it.AddChild("Windows", new(Width / 2, 0))
            .Add(new SpriteRenderer { Sprite = Picture("trolley_windows"), Colour = new(1.3f, 0.72f, 0.36f), SortingLayer = Sorting.Floor, Order = 7 });
        it.AddChild("Floor", new(Width / 2, 0))
            .Add(new SpriteRenderer { Sprite = Picture("trolley_floor") with { Pivot = new(106, 416) }, SortingLayer = Sorting.Floor, Order = 8 });
        it.AddChild("Front", new(Width / 2, Length - 1.44f))
            .Add(new SpriteRenderer { Sprite = Picture("trolley_front"), SortingLayer = Sorting.Walls, Order = 51 });
        foreach (var at in (Vector2[])[new(3.6f, 3.4f), new(7.4f, 3.4f), new(3.6f, 8.9f), new(7.4f, 8.9f)]) it.AddThing("Pole", "trolley_pole", at, default);
        foreach (float x in (float[])[1.2f, Width - 1.2f])
        {
            var side = it.AddChild("Side", new(x, Length / 2));
            side.Layer = Layers.Border;
            side.Add(new BoxCollider { Size = new(2.4f, Length) });
        }
    }

    /// <summary>Hides the room around the car, and lets the light fade at the car's edges.</summary>
    static void AddDarkness(SceneObject it)
    {
        const float Beyond = 6; // tiles
        AddDark(it, new(0, Length), new(Width, Beyond)); // above the car
        AddDark(it, new(0, -Beyond), new(Width, Beyond)); // below it
        AddDark(it, new(-Beyond, -Beyond), new(Beyond, Length + 2 * Beyond)); // on its left
        AddDark(it, new(Width, -Beyond), new(Beyond, Length + 2 * Beyond)); // on its right
        for (int i = 0; i < EdgeStrips; i++)
        {
            var colour = Colour.White with { A = 1 - (i + 0.5f) / EdgeStrips };
            AddDark(it, new(i * StripWidth, 0), new(StripWidth, Length), Sorting.Floor, 7).Colour = colour;
            AddDark(it, new(Width - (i + 1) * StripWidth, 0), new(StripWidth, Length), Sorting.Floor, 7).Colour = colour;
            AddDark(it, new(0, i * StripWidth), new(Width, StripWidth), Sorting.Floor, 7).Colour = colour;
        }
    }

    /// <summary>Adds the conductor. When he has the ticket, enemies get on; when they are beaten, the way home opens.</summary>
    static void AddConductor(SceneObject it)
    {
        var conductor = it.AddChild("Conductor", new(4, 8));
        conductor.AddPerson("conductor");
        var passengers = new SpawnEnemiesEvent
        {
            delaySpawnTime = 2.5f,
            enemies = [new(new(1, -2), LurkerPick.Template), new(new(2.5f, 1), LurkerPick.Template), new(new(1.5f, -5), LurkerRifle.Template),
                new(new(0.5f, 2), LurkerPick.Template)]
        };
        var music = Do(() => ZoneManager.instance!.StartBattleMusic());
        var exit = it.AddChild("Salthouse", new(Width / 2, 11.2f));
        PortalExit.HiddenHome.Extend(exit);
        var home = it.Add(new SpecialPortalController { portalExit = exit.Get<PortalExit>()! });
        conductor.Asks(Talk(Texts.HaroldFinchConductor, "conductor", Texts.ReturnHalfHeReads,
            Answer(Texts.HomePleaseConductor, Later(2, conductor.Says(Texts.FaresPlease), passengers, music, Later(4, Do(home.StartExitControl)),
                Later(20, conductor.Says(Texts.Salthouse)))).Ends()));
        conductor.Get<QuestStatusHelper>()!.OnActivate += home.StartExitControl; // a zone that was saved during the ride begins with the arrival
    }

    static SpriteRenderer AddDark(SceneObject it, Vector2 at, Vector2 size, int layer = Sorting.Walls, int order = 50) =>
        it.AddChild("Dark", at).Add(new SpriteRenderer { Sprite = Picture("darkness"), Tiled = size, SortingLayer = layer, Order = order });
}
