using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>The sea gate of Innsmouth, the key that opens it, and the boat behind it.</summary>
public static class WayOut
{
    public const string Key = "Key Marked Out";

    static bool IsKey(ItemData? it) => it?.Id == Key;

    public static bool IsKeyLying(Room room) => room.pickableItemsContainer.AllBelow<InventoryItem>().Exists(it => IsKey(it.item?.data));
    public static bool IsKeyCarried(Inventory pockets) => pockets.allItems.Exists(it => it.isOccupied && IsKey(it.item!.data));

    /// <summary>Tells whether the hero can use the key: he carries it, or it lies here and his pockets are full.</summary>
    static bool HasKey(Room room)
    {
        var pockets = PlayerManager.instancePlayer!.inventory;
        return IsKeyCarried(pockets) || IsKeyLying(room) && pockets.bagItems.TrueForAll(it => !it.isFree);
    }

    public static readonly Template
        SeaGate = new("Innsmouth/SeaGate", it =>
        {
            it.Layer = Layers.Item;
            var shut = it.AddChild("Shut");
            shut.Layer = Layers.Item;
            Props.Standing("innsmouth", "sea_gate").Extend(shut);
            AddLamp(shut);
            shut.Add(new BarsTheWay { size = new(4, 0.3f) });
            var open = it.AddThing("Open", "innsmouth/sea_gate_open");
            AddLamp(open);
            open.Active = false;
            it.BeUsableWithin(new(3, 1.4f), outlined: shut.Get<SpriteRenderer>());
            it.ShowAfterFight();
            QuestItemWall wall = new() { activeState = shut, disableState = open };
            var notYet = Answer(Texts.NotYetOutToSea);
            var withKey = Talk(Texts.SeaGate, "", Texts.FortyKeysSayIn,
                Answer(Texts.TurnTheKey, Sound("effects/keys"), Sound("effects/gate_groan"), Do(wall.OnSuccessfulQuestEvent)), notYet);
            var without = Talk(Texts.SeaGate, "", Texts.FortyKeysSayIn, notYet);
            wall.gamePlayEvent = Do(() => (HasKey(it.GetAbove<Room>()!) ? withKey : without).Run(wall)); // the key is not used up
            it.Add(new QuestStatusHelper { questKey = "SeaGate", OnActivate = wall.Open });
            it.Add(wall);

            static void AddLamp(SceneObject gate) => gate.AddChild("Light", at: new(-1.55f, 1.9f))
                .Add(new Lamp { Colour = InnsmouthProps.kerosene, Radius = 5, Height = 1.2f, Flicker = 0.1f });
        }),

        /// <summary>The boat behind the sea gate, which takes the hero out of the zone.</summary>
        SailBoat = new("Innsmouth/SailBoat", it =>
        {
            it.Add(new SpriteRenderer { Sprite = Sheet.Load("world/innsmouth").Sprites["sail_boat"], SortingLayer = Sorting.Player });
            it.Add(new SpriteOrder { isStatic = false });
            it.AddChild("Light", new(1.3f, 0.7f)).Add(new Lamp { Colour = InnsmouthProps.kerosene, Radius = 4.5f, Height = 1.2f, Flicker = 0.1f });
            var boat = it.Add(new SailBoatController
            {
                seat = new(-1.25f, 0.3f), way = [new(1.5f, -0.6f), new(9.5f, -1.3f)], sounds = AudioClip.LoadTakes("effects/sail"),
            });
            var mooring = it.AddChild("Mooring", new(-2.5f, 0.3f)); // on the jetty
            mooring.BeUsableWithin(new(0.8f, 1.8f), outlined: it.Get<SpriteRenderer>());
            mooring.Asks(Talk(Texts.SmallSailingBoat, "", Texts.ThreeLettersAreLeft, Answer(Texts.CastOff, Do(boat.StartMoving)),
                Answer(Texts.NotYetOutToSea)));
        });
}

/// <summary>A small boat that takes the hero out to sea, and out of the zone.</summary>
public sealed class SailBoatController : Ride;
