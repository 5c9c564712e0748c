using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>
/// Fourteen guests at tea, and five spoons that the hero can steal. Every seven seconds all guests look into their cups for a while; a theft at that time, or
/// in smoke, is not noticed. The second time that they notice one, they stand up: five fight, and nine leave.
/// </summary>
public sealed class SpoonTea : Component
{
    const int Seats = 7; // on each side of the table
    const int Spoons = 5, Fighters = 5;
    const float SeatWidth = 1.125f, FarSide = 1.5f, TableHeight = 0.875f; // tiles; the last two up the picture from the near guests
    const float DrinkInterval = 7, DrinkTime = 3, StareTime = 2.5f; // seconds

    static readonly Vector2[] corners = [new(-9.2f, -1), new(9.2f, -1), new(-5.4f, 5), new(5.4f, 5)]; // of the room, seen from the table

    public static readonly Template
        Guest = NewCultistMelee.Template.DressedAs("HotelGuest"), Lady = NewCultistMelee.Template.DressedAs("HotelLady"),
        Template = new("Innsmouth/SpoonTea", it =>
        {
            SpoonTea tea = new();
            var table = it.AddChild("Table", new(0, TableHeight));
            table.Layer = Layers.Item;
            table.Add(new SpriteRenderer { Sprite = Pictures["tea_table"], SortingLayer = Sorting.Player });
            table.Add<SpriteOrder>();
            table.AddFlames("innsmouth", "tea_table");
            table.Add(new BoxCollider { Size = new(8, 0.8f), Offset = new(0, 0.05f) });
            table.Add(new RoomItem());
            foreach (float x in (float[])[-2.4f, 0, 2.4f])
                table.AddChild("Light", new(x, 1.2f)).Add(new Lamp { Colour = Props.candleLight, Radius = 4.6f, Height = 1.7f, Flicker = 0.1f });
            for (int i = 0; i < 2 * Seats; i++) tea.guests[i] = AddGuest(it, i % Seats, isFar: i < Seats);
            tea.LaySpoon(it, "Spoon1", seat: 0, isFar: false); // saves know the spoons by their names
            tea.LaySpoon(it, "Spoon4", seat: 2, isFar: true);
            tea.LaySpoon(it, "Spoon7", seat: 3, isFar: false);
            tea.LaySpoon(it, "Spoon10", seat: 5, isFar: true);
            tea.LaySpoon(it, "Spoon13", seat: 6, isFar: false);
            var fought = it.MarkDone(restore: tea.RemoveGuests, "GuestsUp");
            it.Add(new LastToFall { OnQuiet = _ => fought.Run(tea) });
            it.Add(tea);
        });

    readonly EnemyNPC[] guests = new EnemyNPC[2 * Seats];
    float time; // seconds since they last put down their cups
    bool isDrinking, areGuestsUp;
    bool hasNoticed; // one theft

    public int spoonsTaken { get; private set; }

    static Sheet.Table<Sprite> Pictures => Sheet.Load("world/innsmouth").Sprites;

    static EnemyNPC AddGuest(SceneObject it, int seat, bool isFar)
    {
        string look = $"tea_{(isFar ? "far" : "near")}{seat}"; // also his name, see Show
        var guest = it.AddChild(look, new((seat - 3) * SeatWidth, isFar ? FarSide : 0));
        guest.Layer = Layers.Enemy;
        guest.AddStandingSprite().Sprite = Pictures[look];
        guest.Get<SpriteRenderer>()!.ShowsThrough = 0; // guests are not outlined through the table that hides them
        guest.Add(new CircleCollider { Radius = 0.26f });
        guest.AddHitBox();
        guest.Add(new RoomItem());
        return guest.Add(new EnemyNPC { enemy = seat % 3 == 2 ? Lady : Guest });
    }

    /// <summary>Lays a spoon on the table before a guest. It can only be reached from that side of the table.</summary>
    void LaySpoon(SceneObject it, string name, int seat, bool isFar)
    {
        int height = isFar ? 27 : 22; // pixels by which the spoon is drawn above its object, to lie on the table
        var silver = Pictures["tea_spoon"];
        var spoon = it.AddChild(name, new(-3.2f + seat * SeatWidth, TableHeight - 0.01f));
        spoon.Add(new SpriteRenderer { Sprite = silver with { Pivot = silver.Pivot + new Vector2(0, height) }, SortingLayer = Sorting.Player });
        spoon.Add<SpriteOrder>();
        spoon.Add(new SpriteOutline { color = new(0.8f, 1, 1) });
        spoon.Add(new RoomItem { isQuestObject = true });
        spoon.Add(new BoxCollider { Size = new(0.6f, 1), Offset = new(0, isFar ? 0.75f : -0.75f), IsTrigger = true });
        spoon.UsedOnce(Do(() => Take(spoon))).OnOpen = () => // called before Take, and in a resumed zone
        {
            spoonsTaken++;
            spoon.Active = false;
        };
    }

    protected override void FirstFrame()
    {
        foreach (var it in guests) it.OnSpawnEnemy += () => StandUp(it);
    }

    protected override void Frame()
    {
        if (areGuestsUp) return;
        time = (time + Time.Delta) % DrinkInterval;
        bool isTimeToDrink = time >= DrinkInterval - DrinkTime;
        if (isTimeToDrink == isDrinking) return;
        isDrinking = isTimeToDrink;
        SoundManager.PlayAt("effects/spoon", Position, volume: 0.7f);
        foreach (var it in guests) ShowSitting(it);
    }

    void ShowSitting(EnemyNPC guest) => Show(guest, isDrinking ? "_cup" : "");

    static void Show(EnemyNPC guest, string pose) => guest.Get<SpriteRenderer>()!.Sprite = Pictures[guest.Object.Name + pose];

    void Take(SceneObject spoon)
    {
        SoundManager.PlayAt("effects/spoon", spoon.Position);
        bool isSeen = !areGuestsUp && !isDrinking && PlayerManager.instancePlayer is { isInvisible: false };
        bool willStandUp = isSeen && hasNoticed;
        int remark = Texts.OneItHasAName + spoonsTaken - 1; // one of five texts, the first for the first spoon
        if (!willStandUp) Line(remark).Run(this); // the guests' own words would cover it
        if (isSeen) NoticeTheft(spoon.Position);
        if (spoonsTaken < Spoons) return;
        Register("Hotel Silver", HeroType.Thief, sideStory: 1, after: areGuestsUp ? 2.5f : 4.5f).Run(this);
        if (!areGuestsUp) All(Drop(findings: 40), Later(2.5f, Line(Texts.TheyRaiseTheirCupsToMe))).Run(this);
    }

    /// <summary>Lets the nearest guest turn his head at the first theft that is noticed, and all of them stand up at the second.</summary>
    void NoticeTheft(Vector2 place)
    {
        if (hasNoticed)
        {
            StandUp(struck: null);
            return;
        }
        hasNoticed = true;
        var nearest = guests.MinBy(it => Vector2.Distance(it.Position, place))!;
        Show(nearest, "_turned");
        nearest.Get<SpriteRenderer>()!.FlipX = place.X > nearest.Position.X;
        After(StareTime, () =>
        {
            nearest.Get<SpriteRenderer>()!.FlipX = false;
            if (!areGuestsUp) ShowSitting(nearest);
        });
        Later(1.2f, Line(Texts.SomebodyHasMissedTheSpoons)).Run(this);
    }

    /// <param name="struck">a guest whom the hero has hit, and who fights already</param>
    void StandUp(EnemyNPC? struck)
    {
        if (areGuestsUp) return;
        areGuestsUp = true;
        var hero = PlayerManager.instancePlayer!.Position;
        EnemyNPC[] seated = [.. guests.Where(it => it != struck).OrderBy(it => Vector2.Distance(it.Position, hero))];
        int fighting = struck == null ? Fighters : Fighters - 1;
        foreach (var it in seated[..fighting]) it.SpawnEnemy();
        foreach (var it in seated[fighting..]) WalkOut(it);
        Get<LastToFall>()!.Begin();
        Later(0.4f, Object.Says(Texts.WeHaveBeenRobbed)).Run(this);
        Later(2.6f, Line(Texts.ReportedNineteenYears)).Run(this);
        Later(4.5f, Object.Says(Texts.IShallSpeakToTheManager)).Run(this);
    }

    /// <summary>Puts a walking figure in the place of a guest, which leaves by the nearest corner.</summary>
    void WalkOut(EnemyNPC guest)
    {
        var leaving = new SceneObject("Leaving");
        leaving.SetParent(Object);
        leaving.Position = guest.Position;
        var walker = Bystander.AddTo(leaving, guest.enemy!.Name.ToLowerInvariant());
        walker.pace = 2.2f;
        walker.WalkTo(Position + corners.MinBy(it => Vector2.Distance(Position + it, guest.Position)), leaving.Destroy);
        guest.DisableNpc();
    }

    void RemoveGuests()
    {
        areGuestsUp = true;
        foreach (var it in guests) it.DisableNpc();
    }
}
