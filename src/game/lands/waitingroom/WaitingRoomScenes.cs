using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>Things at the dentist's: a door with a brass plate, the Thief's brother Danny in a machine, and the dentist himself.</summary>
public static class WaitingRoomScenes
{
    const string Danny = "Danny"; // the name under which the machine is saved; its parts add theirs

    public static readonly Template
        Door = new("Props/LaboratoryDoor", it =>
        {
            it.Add(new SpriteRenderer { Sprite = Picture("surgery_door"), SortingLayer = Sorting.Walls, Order = 5 });
            it.Add<Furniture>();
            it.BeUsableWithin(new(1.6f, 1.6f));
            var inside = it.AddChild("Portal", at: new(0, 0.5f));
            inside.AddChild("Light").Add(new Lamp { Colour = new(0.5f, 1.3f, 1.1f), Radius = 4.5f, Height = 0.8f, Flicker = 0.2f });
            inside.Active = false;
            LaboratoryDoor door = new()
            {
                openedDoor = Picture("surgery_door_open"), portal = inside, zone = "Annex_WaitingRoom",
                gameEvent = Talk(Texts.BrassPlate, "", Texts.DentalSurgeon, Answer(Texts.IHaveAnAppointment).Word("Finish"), Answer(Texts.AnotherTimeDoctor)),
            };
            inside.Add(new BoxCollider { Size = new(1, 1.2f), Offset = new(0, -0.5f), IsTrigger = true });
            inside.Add(new CollisionEventTrigger { gamePlayEvents = [Do(door.PlayerEnterInTeleport)] });
            it.Add(new QuestStatusHelper { questKey = "DentistsDoor", OnActivate = door.Activate });
            it.Add(door);
        }),

        /// <summary>The way back to the catacombs, whose rooms have changed meanwhile.</summary>
        WayOut = new("Surgery/WayOut", it =>
        {
            DoorZoneExit.Template.Extend(it);
            it.Get<DoorZoneExit>()!.zoneOut = "Catacombs_Thief";
        }),

        Machine = new("Surgery/BigBrainDevice", it =>
        {
            BeDevice(it, "brain_machine", new(2.3f, 0.8f));
            BigBrainDeviceMain machine = new()
            {
                activated = Picture("brain_machine_on"),
                leftPart = Part(it, "ear", new(-2.4f, -0.2f), Texts.BracketForAnEar, Texts.GreenRoundTheEdges, Texts.HangItUp, "Copper Ear"),
                rightPart = Part(it, "tongue", new(2.4f, -0.2f), Texts.ClampForATongue, Texts.ColdAndShapedForOneWord, Texts.ClampItIn, "Glass Tongue"),
                startEvent = Talk(Texts.CylinderThatHums, "", Texts.SomebodyInThereIsTrying, Answer(Texts.WhoIsInThere).Word(BigBrainDeviceMain.mainSuccess),
                    Answer(Texts.LeaveItHumming)),
                activeWithoutPartsEvent = Talk(Texts.CylinderThatHums, "", Texts.ItHasStoppedToListen, Answer(Texts.LeaveItHumming)),
            };
            var markHeard = it.MarkDone(restore: () => machine.Call(BigBrainDeviceMain.disableMachine), Danny);
            machine.activeAllEvent = Talk(Texts.CylinderThatHums, "", Texts.DotIsItMorning,
                Answer(Texts.GoodNightDanny, markHeard, Register("A Voice in a Cylinder", HeroType.Thief, sideStory: 2))
                    .Word(BigBrainDeviceMain.disableMachine));
            it.Add(machine);
        }),

        Doctor = new("Surgery/MiGoInDisguise", it =>
        {
            BeDevice(it, "doctor", new(1, 0.8f));
            it.Add(new MiGoInDisguise
            {
                emptyChair = Picture("dentists_chair"), migoBossTemplate = MigoBoss.Template, migoBossSpawnPos = new(0, 1.4f),
                gameEvent = Talk(Texts.Dentist, "dentist", Texts.TenOclockYouArePunctualDoSit, Answer(Texts.IdRatherStandDoctor).Word("Finish")),
            });
        });

    public static readonly Template[] Others =
    [
        .. LineSpot.Each("Surgery", "page_turn", ("Magazines", Texts.AllFromNextYear), ("AppointmentBook", Texts.TenOclockASmudgeWhereTheName)),
        .. LineSpot.Each("Surgery", "touch_metal", ("FarListener", Texts.ForSomebodyWhoLivesFarAway)),
        .. LineSpot.Each("Surgery", "touch_glass", ("SayingAh", Texts.SayingAhForYears), ("XRay", Texts.OneRibTooMany)),
        .. LineSpot.Each("Surgery", ("FirstTooth", Texts.EverybodyHasToStartSomewhere)),
        StoryThings.Gift("Surgery/CopperCase", Chest.Common, money: 0, [], "Copper Ear"),
        StoryThings.Gift("Surgery/GlassCase", Chest.Common, money: 0, [], "Glass Tongue"),
    ];

    static Sprite Picture(string name) => Sheet.Load("world/surgery").Sprites[name];

    static void BeDevice(SceneObject it, string picture, Vector2 size)
    {
        it.Add(new SpriteRenderer { Sprite = Picture(picture), SortingLayer = Sorting.Player });
        it.Add<SpriteOrder>();
        it.Add<SpriteOutline>();
        it.Add(new RoomItem { isQuestObject = true });
        it.Layer = Layers.Item;
        it.Add(new BoxCollider { Size = size, Offset = new(0, size.Y / 2 - 0.3f) });
        it.AddChild("Light", at: new(0, 1)).Add(new Lamp { Colour = new(0.35f, 1.1f, 0.95f), Radius = 4, Height = 1, Flicker = 0.1f });
    }

    /// <summary>Adds a place for one of the two missing parts.</summary>
    static BigBrainDevicePart Part(SceneObject machine, string kind, Vector2 at, int title, int description, int fitIt, string wanted)
    {
        var it = machine.AddChild(kind, at);
        BeDevice(it, kind + "_stand", new(0.5f, 0.4f));
        var request = Request(title, "frame", description, fitIt, wanted);
        request.data.roomItemIco = Picture(kind + "_stand");
        BigBrainDevicePart part = new() { activated = Picture(kind + "_stand_on"), startEvent = request };
        it.Add(new QuestStatusHelper { questKey = Danny + kind, OnActivate = part.Fit });
        return it.Add(part);
    }
}
