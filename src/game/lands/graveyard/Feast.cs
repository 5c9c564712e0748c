using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>
/// A feast in the snow, whose guests ask the hero who is missing at the table. After the right answer they fall asleep and the gate opens; a wrong one or a
/// blow starts a fight, which leaves a ring that opens the gate.
/// </summary>
public static class Feast
{
    /// <summary>Ends the feast in all rooms: the guests fall asleep, the fire is ashes, and the gate opens.</summary>
    static readonly GamePlayEvent EndFeast = new SeterStatusCloneObjectEvent { isActivate = false, outRefTemplates = [new(FestivalFireController.Feast)] };

    public static readonly Template
        /// <summary>The great fire with a guest beside it. When the feast is over, there are ashes, and the guest sleeps.</summary>
        FestivalFire = new("Graveyard/FestivalFire", it =>
        {
            var fire = GraveyardProps.FestivalFire.Instantiate(parent: it);
            var ash = GraveyardProps.FestivalAsh.Instantiate(parent: it);
            AddGuest(it, GraveyardEnemies.CarolSinger, new(1.35f, -0.5f), isMirrored: true, fire, ash);
        }),

        /// <summary>One of the guests who stand around the great fire.</summary>
        Singer = new("Graveyard/Singer", it => AddGuest(it, GraveyardEnemies.CarolSinger, new(1.35f, -0.5f), isMirrored: true)),

        /// <summary>The long table, with a toastmaster who asks the hero who is missing.</summary>
        Festival = new("Graveyard/Festival", it =>
        {
            GraveyardProps.FeastTable.Instantiate(parent: it);
            var toastmaster = Seat(it, GraveyardEnemies.Caroller, -5.6f, 0.1f);
            foreach (var (who, x, y) in ((Template, float, float)[])
                [(GraveyardEnemies.CarolSinger, -3.4f, 1), (GraveyardEnemies.Mourner, -1.1f, 0.95f), (GraveyardEnemies.Caroller, 1.3f, 1.05f),
                    (GraveyardEnemies.CarolSinger, 3.6f, 0.95f), (GraveyardEnemies.Mourner, 5.6f, 0.1f)])
                Seat(it, who, x, y);

            FestivalRoomController feast = new() { speaker = toastmaster };
            var markSlept = it.MarkDone(restore: () => ShowEnded(isFought: false), "FeastSlept");
            var markFought = it.MarkDone(restore: () => ShowEnded(isFought: true), "FeastFought");
            var right = Answer(Texts.SleepWell, markSlept, EndFeast, Sound("effects/carol"), ChangeStats("Mind+10"), Save());
            var whom = Talk(Texts.Toastmaster, "toastmaster", Texts.MissingHeCountsTheCups, Wrong(Texts.NobodyToDrinkTo), Wrong(Texts.Everybody),
                Answer(Texts.Absent, Talk(Texts.Toastmaster, "toastmaster", Texts.AbsentSaysTheWholeGreen, right)));
            feast.dialog = Talk(Texts.Toastmaster, "toastmaster", Texts.LateAndInAHat, Answer(Texts.AndWhoIsMissing, whom));
            it.AddChild("Feast").Add(feast);

            var last = it.Add<LastToFall>();
            feast.OnAttack = () =>
            {
                last.Begin();
                it.GetAbove<Room>()!.CallEnemies(_ => true, 1.3f, PlayerManager.instancePlayer!.Position); // they turn to the hero before they attack
            };
            last.OnQuiet = at =>
            {
                markFought.Run();
                ItemDroperHelper.DropItem(Item("Mourner's Ring"), it.GetAbove<Room>()!, at);
            };

            bool isRemarkDue = false; // about the sleeping guests, when the hero next comes in
            feast.OnAgain = () =>
            {
                if (isRemarkDue) Later(1.5f, Line(Texts.TheySleepWithTheirHatsOn)).Run();
                isRemarkDue = false;
            };

            void ShowEnded(bool isFought)
            {
                isRemarkDue = !isFought;
                feast.isActivate = true;
                if (isFought) RemoveGuests(it);
                else EndFeast.Run();
            }

            AnswerItem Wrong(int name) => Answer(name, toastmaster.Says(Texts.ThenGiveUsYourName)).Word(FestivalRoomController.WrongAnswer); // all attack
        }),

        /// <summary>Two mourners who attack together when one of them is struck.</summary>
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

    static void RemoveGuests(SceneObject it)
    {
        foreach (var one in it.GetAbove<Room>()!.Object.AllBelow<FestivalFireController>(inactiveToo: true)) one.Leave();
    }

    static SceneObject Seat(SceneObject it, Template template, float x, float y) =>
        AddGuest(it.AddChild("Seat", new(x, y)), template, default, isMirrored: x > 0);

    /// <summary>Adds a guest who sings as long as the feast lasts, and sleeps in the same place when it is over.</summary>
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
}

/// <summary>The song of the guests on the lawn, which lacks a line. The right line is rewarded; any other is sung from then on.</summary>
public sealed class Carol : Component, ISavedThing
{
    const float LineTime = 4.5f;

    static readonly Colour Song = new(1, 0.86f, 0.62f);

    int chosenLine; // a number in Texts, or 0 while the song lacks its last line
    int nextLine;
    float untilNextLine = 2; // seconds

    public string[] savedState
    {
        get => [chosenLine.ToString()];
        set => chosenLine = value is [var text] && int.TryParse(text, out int number) ? number : 0;
    }

    /// <summary>Lets the guests sing the song in turn, line by line, except in a fight.</summary>
    protected override void Frame()
    {
        untilNextLine -= Time.Delta;
        if (untilNextLine > 0 || Object.GetAbove<Room>() is not { isLiveMonsters: false } room) return;
        untilNextLine = LineTime;
        var singers = room.Object.AllBelow<EnemyNPC>();
        if (singers.Count == 0) return;
        int[] song = [Texts.WeLaidAPlaceWeLitTheFire, Texts.WeSangAsHighAsWeCouldGo];
        if (chosenLine > 0) song = [.. song, chosenLine];
        int now = nextLine % (song.Length + 1);
        nextLine++;
        if (now == song.Length) return; // a pause after the last line
        GameUIMessages.DisplayUnitText(song[now], Song, singers[nextLine % singers.Count].Object);
        if (now == 0) SoundManager.PlayAt("effects/carol", Position, volume: 0.5f);
    }

    public static readonly Template SongSheet = new("Graveyard/SongSheet", it =>
    {
        it.BeUsable(GraveyardProps.Lectern);
        it.Add(new MiniQuestHelper { templateName = "MissingVerse" });
        var carol = it.Add<Carol>();
        AnswerItem Sing(int line) => Answer(line, Do(() => carol.chosenLine = line), Line(Texts.TheyAreSingingThatOneNow)).Ends();
        it.Asks(Talk(Texts.SongSheet, "", Texts.WeLaidAPlaceWeLitTheFireWeSang,
            Answer(Texts.ForSomebodyWeUsedToKnow, Sound("effects/carol"), ChangeStats("Mind+10"), Line(Texts.TheyBowOneOfThemHasBegun)).Ends(),
            Sing(Texts.AndThenHadSecondsInTheSnow),
            Sing(Texts.ForNobody)));
    });

    /// <summary>Burns the song sheet as soon as one of the singers becomes an enemy.</summary>
    protected override void FirstFrame()
    {
        foreach (var singer in Object.GetAbove<Room>()!.Object.AllBelow<EnemyNPC>()) singer.OnSpawnEnemy += Burn;
    }

    public void Burn()
    {
        Get<QuestCloseObject>()!.SetOpentStatus();
        Get<SpriteRenderer>()!.Colour = new(0.35f, 0.3f, 0.3f);
    }
}
