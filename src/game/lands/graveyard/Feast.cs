using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>
/// A feast in the snow, whose guests ask the hero who is missing at the table. After the right answer they fall asleep and the gate opens; a wrong one or a
/// blow starts a fight, after which he finds a ring that opens the gate.
/// </summary>
public static class Feast
{
    /// <summary>Ends the feast in all rooms: the guests fall asleep, the fires are ashes, and the gate opens.</summary>
    static readonly GamePlayEvent EndFeast = new SeterStatusCloneObjectEvent { isActivate = false, outRefTemplates = [new(FestivalFireController.Feast)] };

    public static readonly Template
        /// <summary>The long table, with a toastmaster who asks the hero who is missing.</summary>
        Festival = new("Graveyard/Festival", it =>
        {
            GraveyardProps.FeastTable.Instantiate(parent: it);
            var toastmaster = Seat(it, GraveyardEnemies.Caroller, -5.6f, 0.1f);
            Seat(it, GraveyardEnemies.CarolSinger, -3.4f, 1);
            Seat(it, GraveyardEnemies.Mourner, -1.1f, 0.95f);
            Seat(it, GraveyardEnemies.Caroller, 1.3f, 1.05f);
            Seat(it, GraveyardEnemies.CarolSinger, 3.6f, 0.95f);
            Seat(it, GraveyardEnemies.Mourner, 5.6f, 0.1f);

            // what the hero is asked
            FestivalRoomController feast = new() { speaker = toastmaster };
            var markSlept = it.MarkDone(restore: () => RestoreEnd(isFought: false), "FeastSlept");
            var markFought = it.MarkDone(restore: () => RestoreEnd(isFought: true), "FeastFought");
            var right = Answer(Texts.SleepWell, markSlept, EndFeast, Sound("effects/carol"), ChangeStats("Mind+10"), Save());
            var whoIsMissing = Talk(Texts.Toastmaster, "toastmaster", Texts.MissingHeCountsTheCups, Wrong(Texts.NobodyToDrinkTo), Wrong(Texts.Everybody),
                Answer(Texts.Absent, Talk(Texts.Toastmaster, "toastmaster", Texts.AbsentSaysTheWholeGreen, right)));
            feast.dialog = Talk(Texts.Toastmaster, "toastmaster", Texts.LateAndInAHat, Answer(Texts.AndWhoIsMissing, whoIsMissing));
            it.AddChild("Feast").Add(feast);

            // the fight
            var last = it.Add<LastToFall>();
            feast.OnAttack = () =>
            {
                last.Begin();
                it.GetAbove<Room>()!.CallEnemies(_ => true, 1.3f, PlayerManager.instancePlayer!.Position); // they turn to the hero before they attack
            };
            last.OnQuiet = placeOfLast =>
            {
                markFought.Run();
                ItemDroperHelper.DropItem(Item("Mourner's Ring"), it.GetAbove<Room>()!, placeOfLast);
            };

            // when the hero comes back to a saved feast where all sleep, he remarks on it once
            bool isRemarkDue = false;
            feast.OnAgain = () =>
            {
                if (isRemarkDue) Later(1.5f, Line(Texts.TheySleepWithTheirHatsOn)).Run();
                isRemarkDue = false;
            };

            void RestoreEnd(bool isFought)
            {
                feast.isActivate = true;
                isRemarkDue = !isFought;
                if (isFought) RemoveGuests(it);
                else EndFeast.Run();
            }

            AnswerItem Wrong(int name) => Answer(name, toastmaster.Says(Texts.ThenGiveUsYourName)).Word(FestivalRoomController.WrongAnswer); // all attack
        }),

        /// <summary>A great fire with a guest beside it. When the feast is over, there are ashes, and the guest sleeps.</summary>
        FestivalFire = new("Graveyard/FestivalFire", it =>
        {
            var fire = GraveyardProps.FestivalFire.Instantiate(parent: it);
            var ash = GraveyardProps.FestivalAsh.Instantiate(parent: it);
            AddGuest(it, GraveyardEnemies.CarolSinger, BesideFire, isMirrored: true, fire, ash);
        }),

        /// <summary>A guest on the lawn, who stands there as if beside such a fire.</summary>
        Singer = new("Graveyard/Singer", it => AddGuest(it, GraveyardEnemies.CarolSinger, BesideFire, isMirrored: true)),

        /// <summary>Two mourners on the lawn. When one guest there is struck, all attack together.</summary>
        Mourners = new("Graveyard/Mourners", it =>
        {
            Seat(it, GraveyardEnemies.Caroller, -3.4f, 0.5f);
            Seat(it, GraveyardEnemies.Mourner, 3.4f, 0.5f);
            HetterHelper together = new();
            var markFought = it.MarkDone(restore: () =>
            {
                together.isActivated = true;
                RemoveGuests(it);
                it.GetAbove<Room>()!.Object.GetBelow<Carol>(inactiveToo: true)?.Burn();
            }, "MournersFought");
            together.OnFallen = markFought.Run;
            it.Add(together);
        });

    /// <summary>The gate in the upper wall, which opens when the feast has ended well, or for the mourner's ring.</summary>
    public static readonly DoorLooks Gate = new("churchyard/iron", "Festival", it =>
    {
        var ring = Request(Texts.VestryDoor, "churchyard/iron_top", Texts.KnockerHasLostItsRing, Texts.HangItThere, "Mourner's Ring");
        ring.data.successfulEvents = [EndFeast];
        it.Add(new FestivalDoor { festivalTemplate = FestivalFire, gameEvent = ring, saveEvent = new() });
    });

    public static readonly Template[] Gates = Gate.All;

    public static readonly Asset<RoomStyle> Style = new("Styles/Feast", () => new() { topDoor = Gate.Top });

    static Vector2 BesideFire => new(1.35f, -0.5f);

    /// <summary>Adds a guest at a table or in a circle. He looks to its middle.</summary>
    static SceneObject Seat(SceneObject it, Template template, float x, float y) =>
        AddGuest(it.AddChild("Seat", new(x, y)), template, at: default, isMirrored: x > 0);

    /// <summary>Adds a guest who sings as long as the feast lasts, and sleeps in the same place when it is over.</summary>
    /// <param name="ash">what is seen in place of the fire when the feast is over</param>
    static SceneObject AddGuest(SceneObject it, Template template, Vector2 at, bool isMirrored, SceneObject? fire = null, SceneObject? ash = null)
    {
        var sleeper = it.AddChild("Sleeper", at);
        sleeper.Add(new SpriteRenderer { SortingLayer = Sorting.EnemyBodies, FlipX = isMirrored });
        sleeper.Add<SpriteOrder>();
        sleeper.Add(new Animator(new("creatures/" + template.Name.ToLowerInvariant())));
        var singer = it.AddEnemyNPC(template, at, isMirrored).Object;
        it.Add(new FestivalFireController { aliveCultist = singer, deadCultist = sleeper, fire1 = fire, fire2 = ash });
        return singer;
    }

    static void RemoveGuests(SceneObject it)
    {
        foreach (var guest in it.GetAbove<Room>()!.Object.AllBelow<FestivalFireController>(inactiveToo: true)) guest.Leave();
    }
}
