using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>
/// A table laid for twelve, with seven drowned guests and five empty chairs that ask who sat there. When the hero gives the right name, that guest appears in
/// the chair. After a wrong name or a blow, the seven guests fight.
/// </summary>
public static class DrownedTable
{
    const int SeatsPerRow = 6;
    const float BackRow = 0.72f, FrontRow = -0.72f; // tiles above the table's middle

    /// <summary>The seats of the seven guests, see <see cref="Place"/>.</summary>
    static readonly int[] present = [0, 2, 3, 5, 6, 8, 11];

    /// <summary>The empty chairs: which seat, and the texts of what lies there, who it was and what he says. Nobody knows the last two names.</summary>
    static readonly (int Seat, int Question, int Name, int Says)[] empty =
    [
        (1, Texts.NapkinIsABoat, Texts.Lionel, Texts.PresentIsThereGravy),
        (4, Texts.OnTheSeatLiesAThickBlack, Texts.AuntDess, Texts.SpeakUpDear),
        (7, Texts.NineteenPeasRoundTheRim, Texts.MrTapley, Texts.TwentyIHadTwenty),
        (9, Texts.KnifeAndForkHaveChanged, 0, 0),
        (10, Texts.PlaceCardHasBeenEaten, 0, 0),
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
        EnemyNPC[] diners = [.. present.Select(seat => Sit(it, seat))];
        EnemySpot all = new() { enemies = diners };
        var fought = it.MarkDone(restore: () => Array.ForEach(diners, one => one.DisableNpc()), "DinersFought");
        all.OnFallen = fought.Run;
        it.Add(all);
        foreach (var chair in empty) Ask(it, chair, all);
    });

    /// <summary>How many of the missing guests the hero has named rightly.</summary>
    public static int Named
    {
        get
        {
            var quests = ZoneManager.instance!.roomCatalog.SelectMany(room => room.Object.AllBelow<QuestStatusHelper>(inactiveToo: true));
            HashSet<string> done = [.. quests.Where(it => it.isActivate).Select(it => it.questKey)];
            return empty.Count(chair => chair.Name > 0 && done.Contains(Key(chair.Seat)));
        }
    }

    static string Key(int seat) => $"Seat{seat}";

    static bool IsBehind(int seat) => seat < SeatsPerRow;

    /// <summary>Returns the place of a seat: 0 to 5 are behind the table, from left to right, and 6 to 11 before it.</summary>
    static Vector2 Place(int seat) => new(-4.75f + seat % SeatsPerRow * 1.9f, IsBehind(seat) ? BackRow : FrontRow);

    static SceneObject Figure(SceneObject table, int seat)
    {
        var one = table.AddChild("Diner", Place(seat));
        one.Add(new SpriteRenderer { Sprite = Sheet.Load("world/rlyeh").Sprites[$"diner_{seat}"], SortingLayer = Sorting.Player });
        one.Add(new SpriteOrder { sortingOrderTweak = IsBehind(seat) ? 12 : 0 }); // in front of his chair, which is part of the table's picture
        return one;
    }

    static EnemyNPC Sit(SceneObject table, int seat)
    {
        var one = Figure(table, seat);
        one.Layer = Layers.Enemy;
        one.Add(new CircleCollider { Radius = 0.3f });
        var body = one.AddHitBox();
        if (!IsBehind(seat)) body.Object.LocalPosition -= new Vector2(0, 0.6f); // otherwise the table would stop shots at him
        return one.Add(new EnemyNPC { enemy = Guest });
    }

    static void Ask(SceneObject table, (int Seat, int Question, int Name, int Says) chair, EnemySpot all)
    {
        var guest = Figure(table, chair.Seat);
        guest.Add(new Spirit { fadeInTime = 1.2f });
        guest.Active = false;
        var spot = table.AddChild("EmptyChair" + chair.Seat, Place(chair.Seat) + new Vector2(0, IsBehind(chair.Seat) ? 0.5f : -0.5f));
        spot.BeUsableWithin(new(1.5f, 1.3f), outlined: table.Get<SpriteRenderer>());
        var seated = spot.MarkDone(restore: () => guest.Active = true, Key(chair.Seat));
        GamePlayEvent[] right = [seated, Do(() => guest.Get<Spirit>()!.Appear()), Sound("effects/vanish"), guest.Says(chair.Says), Do(() => Finish(table))];
        GamePlayEvent[] wrong = [spot.Says(Texts.ThatIsNotTheName), Do(all.AttackPlayer)];
        AnswerItem Name(int text) => text == chair.Name ? Answer(text, right).Ends() : Answer(text, wrong);
        var question = Talk(Texts.WhoSatHere, "", chair.Question, Name(Texts.Lionel), Name(Texts.AuntDess), Name(Texts.MrTapley), Answer(Texts.PardonUs));
        spot.Add<OnlyInPeace>();
        spot.Asks(question);
    }

    /// <summary>Gives the hero the seating plan, a testimony, when he has named all guests whose names are known.</summary>
    static void Finish(SceneObject table)
    {
        if (Named < empty.Count(it => it.Name > 0)) return;
        Register("Seating Plan of the Drowned", HeroType.Ghoul, sideStory: 3, after: 5).Run();
        Later(3, Sound("effects/spoon"), Line(Texts.StewardGivesUsHisSeating)).RunAt(table);
    }
}
