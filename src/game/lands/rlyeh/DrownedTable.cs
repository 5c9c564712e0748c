using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>
/// A table laid for twelve, with seven drowned guests and five empty chairs that ask who sat there. When the hero gives the right name, that guest appears in
/// the chair. After a wrong name or a blow, the seven guests fight. Seats 0 to 5 are behind the table, from left to right, and 6 to 11 before it.
/// </summary>
public static class DrownedTable
{
    /// <summary>An empty chair: the texts of what lies there, who it was, and what he says when he appears. Nobody knows the last two names.</summary>
    sealed record EmptyChair(int Seat, int Question, int Name = 0, int Says = 0)
    {
        public bool HasName => Name > 0;
        public string Key => $"Seat{Seat}"; // under which the zone saves that the guest was named
    }

    const int SeatsPerRow = 6;
    const float BackRow = 0.72f, FrontRow = -0.72f; // tiles above the table's middle

    static readonly int[] takenSeats = [0, 2, 3, 5, 6, 8, 11];

    static readonly EmptyChair[] emptyChairs =
    [
        new(1, Texts.NapkinIsABoat, Texts.Lionel, Texts.PresentIsThereGravy), new(4, Texts.OnTheSeatLiesAThickBlack, Texts.AuntDess, Texts.SpeakUpDear),
        new(7, Texts.NineteenPeasRoundTheRim, Texts.MrTapley, Texts.TwentyIHadTwenty),
        new(9, Texts.KnifeAndForkHaveChanged), new(10, Texts.PlaceCardHasBeenEaten),
    ];

    static readonly Colour drowned = new(0.62f, 1.05f, 0.95f);

    public static readonly Template Guest = NewCultistMelee.Template.DressedAs("DrownedGuest", "dinnerguest").With(it =>
    {
        it.Get<SpriteRenderer>()!.Colour = drowned;
        it.Speaks(drowned, [], [], []);
    });

    public static readonly Template Template = new("Rlyeh/DrownedTable", it =>
    {
        RlyehProps.DrownedTable.Extend(it);
        EnemyNPC[] guests = [.. takenSeats.Select(seat => AddGuest(it, seat))];
        EnemySpot all = new() { enemies = guests };
        var fought = it.MarkDone(restore: () => Array.ForEach(guests, one => one.DisableNpc()), "DinersFought");
        all.OnFallen = fought.Run;
        it.Add(all);
        foreach (var chair in emptyChairs) AddChair(it, chair, all);
    });

    /// <summary>How many of the missing guests the hero has named rightly.</summary>
    public static int Named
    {
        get
        {
            var things = ZoneManager.instance!.roomCatalog.SelectMany(room => room.Object.AllBelow<QuestStatusHelper>(inactiveToo: true));
            HashSet<string> done = [.. things.Where(it => it.isActivate).Select(it => it.questKey)];
            return emptyChairs.Count(it => it.HasName && done.Contains(it.Key));
        }
    }

    static bool IsBehind(int seat) => seat < SeatsPerRow;

    static Vector2 PlaceOf(int seat) => new(-4.75f + seat % SeatsPerRow * 1.9f, IsBehind(seat) ? BackRow : FrontRow);

    static SceneObject AddFigure(SceneObject table, int seat)
    {
        var figure = table.AddChild("Diner", PlaceOf(seat));
        figure.Add(new SpriteRenderer { Sprite = Sheet.Load("world/rlyeh").Sprites[$"diner_{seat}"], SortingLayer = Sorting.Player });
        figure.Add(new SpriteOrder { sortingOrderTweak = IsBehind(seat) ? 12 : 0 }); // in front of his chair, which is part of the table's picture
        return figure;
    }

    /// <summary>Adds a guest who fights when he is hit, or when the others do.</summary>
    static EnemyNPC AddGuest(SceneObject table, int seat)
    {
        var guest = AddFigure(table, seat);
        guest.Layer = Layers.Enemy;
        guest.Add(new CircleCollider { Radius = 0.3f });
        var body = guest.AddHitBox();
        if (!IsBehind(seat)) body.Object.LocalPosition -= new Vector2(0, 0.6f); // otherwise the table would stop shots at him
        return guest.Add(new EnemyNPC { enemy = Guest });
    }

    static void AddChair(SceneObject table, EmptyChair chair, EnemySpot guests)
    {
        var missing = AddFigure(table, chair.Seat);
        missing.Add(new Spirit { fadeInTime = 1.2f });
        missing.Active = false;
        var seat = table.AddChild("EmptyChair" + chair.Seat, PlaceOf(chair.Seat) + new Vector2(0, IsBehind(chair.Seat) ? 0.5f : -0.5f));
        seat.BeUsableWithin(new(1.5f, 1.3f), outlined: table.Get<SpriteRenderer>());
        var named = seat.MarkDone(restore: () => missing.Active = true, chair.Key);
        GamePlayEvent[] right =
            [named, Do(() => missing.Get<Spirit>()!.Appear()), Sound("effects/vanish"), missing.Says(chair.Says), Do(() => RewardAfterLast(table))];
        GamePlayEvent[] wrong = [seat.Says(Texts.ThatIsNotTheName), Do(guests.AttackPlayer)];
        seat.Add<OnlyInPeace>();
        seat.Asks(Talk(Texts.WhoSatHere, "", chair.Question, Name(Texts.Lionel), Name(Texts.AuntDess), Name(Texts.MrTapley), Answer(Texts.PardonUs)));

        AnswerItem Name(int text) => text == chair.Name ? Answer(text, right).Ends() : Answer(text, wrong);
    }

    /// <summary>Gives the hero the seating plan, a testimony, when he has named all guests whose names are known.</summary>
    static void RewardAfterLast(SceneObject table)
    {
        if (Named < emptyChairs.Count(it => it.HasName)) return;
        Register("Seating Plan of the Drowned", HeroType.Ghoul, sideStory: 3, after: 5).Run();
        Later(3, Sound("effects/spoon"), Line(Texts.StewardGivesUsHisSeating)).RunAt(table);
    }
}
