using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>
/// A library with stone heads, a sign that asks for quiet, and a wall of books that opens when the missing book is put back. If the hero makes noise three
/// times, the librarian comes, an enemy.
/// </summary>
public static class IdolLibrary
{
    public static readonly Colour Hushed = new(0.6f, 0.95f, 0.8f);

    public static readonly Template Librarian = StarSpawn.Template.DressedAs("Librarian").With(it =>
    {
        it.Speaks(Hushed, [Texts.YourCardPlease], [Texts.ThatWillBeAFine], [Texts.IOnlyWantedTheLastChapter]);
        it.Get<UnitEnemy>()!.dieEvents = [Drop(money: 60)];
    });

    public static readonly Template
        QuietSign = new("Rlyeh/QuietSign", it =>
        {
            it.BeUsable(Props.Solid("rlyeh", "quiet_sign", 0.5f));
            it.Add(new MiniQuestHelper { templateName = "QuietPlease" });
            var gift = it.AddGift(new(1.8f, -1.2f));
            it.Asks(Talk(Texts.Sign, "", Texts.QuietPlease,
                Answer(Texts.Silence, gift, Do(() => FindNoise()?.Nod()), ChangeStats("Mind+5"), Line(Texts.FortyStoneHeadsNod)).Ends(),
                Answer(Texts.OfCourse, Do(() => FindNoise()?.Hush())), Answer(Texts.ThousandPardons, Do(() => FindNoise()?.Hush()))));

            LibraryNoise? FindNoise() => it.GetAbove<Room>()!.Object.GetBelow<LibraryNoise>();
        }),
        Noise = new("Rlyeh/Noise", it => it.Add<LibraryNoise>()),
        BookWall = new("Rlyeh/BookWall", it =>
        {
            it.Layer = Layers.Item;
            var shut = it.AddChild("Shut"); // the wall while it is in the way
            shut.Layer = Layers.Item;
            Props.Standing("rlyeh", "book_wall").Extend(shut);
            shut.Add(new BarsTheWay { size = new(5, 0.5f) });
            var open = it.AddChild("Open", new(-2.2f, 0)); // the wall when it has turned like a door, so that only its edge is seen
            Props.Standing("rlyeh", "book_wall").Extend(open);
            open.LocalScale = new(0.12f, 1);
            open.Active = false;
            it.BeUsableWithin(new(2.4f, 1.2f), outlined: shut.Get<SpriteRenderer>());
            var shelf = it.AddChild("Shelf", new(1.4f, 2.1f)); // can be used only when the way is open
            shelf.Active = false;
            Chest.Rare.Instantiate(parent: shelf);
            QuestItemWall wall = new() { activeState = shut, disableState = open };
            var request = Request(Texts.WallOfBooks, "rlyeh/book_wall", Texts.TenThousandBooksAndOneGap, Texts.PutItBack, TideMark.Book);
            request.data.successfulEvents = [Sound("effects/shelf_fall"), Shake(), ChangeStats("Mind+10"),
                Later(1, Line((HeroType.Professor, Texts.LastBorrowedByATibbet), (HeroType.Ghoul, Texts.ThreeOfUsHadItOut))), Do(Clear)];
            wall.gamePlayEvent = request;
            it.Add(new QuestStatusHelper { questKey = "BookWall", OnActivate = Clear });
            it.Add(wall);

            void Clear()
            {
                wall.Open();
                shelf.Active = true;
            }
        });
}

/// <summary>A stone head over a book. When the hero touches one, all in the room look up.</summary>
public sealed class StoneReader : Component
{
    const float GlanceTime = 2.2f; // seconds

    public bool isRoused; // whether it goes on looking at the hero, as it does from the second noise on

    Lamp eyes = null!;
    double openUntil;

    protected override void Wake() =>
        eyes = Object.AddChild("Eyes", new(0, 0.9f))
            .Add(new Lamp { Colour = new(0.45f, 1.5f, 1.1f), Radius = 2.6f, Height = 0.8f, HasShadows = false, Enabled = false });

    protected override void ContactBegan(Collider mine, Collider other)
    {
        if (Feet.Of(other) is not UnitPlayer) return;
        if (Time.Now > openUntil) SoundManager.PlayAt("effects/hit_stone", Position, volume: 0.3f);
        foreach (var it in Object.GetAbove<Room>()!.Object.AllBelow<StoneReader>()) it.openUntil = Time.Now + GlanceTime;
    }

    protected override void Frame() => eyes.Enabled = isRoused || Time.Now < openUntil;
}

/// <summary>
/// Hushes the hero when he shoots, strikes or breaks something, at most once a second, and calls the librarian the third time. The count begins anew when he
/// has left the room.
/// </summary>
public sealed class LibraryNoise : Component, ISavedThing
{
    const int MostNoises = 3;
    const float DeafTime = 1, NodTime = 0.5f; // seconds

    SceneObject[] idols = [];
    StoneReader[] readers = [];
    Room room = null!;
    double heardUntil;
    int count;
    bool isCalled;

    public string[] savedState
    {
        get => isCalled && Object.GetAbove<Room>() is { isLiveMonsters: false } ? ["fined"] : [];
        set => isCalled = value is ["fined"];
    }

    protected override void Wake() => room = Object.GetAbove<Room>()!;

    protected override void FirstFrame()
    {
        idols = [.. room.Things(RlyehProps.IdolOfCthulhu.Name)];
        readers = [.. idols.Select(it => it.Get<StoneReader>()!)];
        foreach (var it in room.Object.AllBelow<RoomProperty>()) it.OnDestroy += Hear;
    }

    protected override void SwitchedOff()
    {
        count = 0;
        foreach (var it in readers) it.isRoused = false;
    }

    protected override void Frame()
    {
        if (PlayerManager.instancePlayer is { } hero && Time.Now - hero.lastAttackTime < 0.1f) Hear();
    }

    /// <summary>Makes all heads nod, and lets the hero pass to the gift.</summary>
    public void Nod()
    {
        StartRoutine(Wait.During(NodTime, t =>
        {
            foreach (var it in idols) it.LocalScale = new(1, 1 - 0.12f * MathF.Sin(t * MathF.PI));
        }));
        SoundManager.PlayAt("effects/hit_stone", Position);
        idols[3].Position += new Vector2(0.7f, 0); // the fourth head stands before the gift
        ZoneManager.instance?.AdjustNavMaps();
    }

    public void Hush()
    {
        SoundManager.PlayAt("effects/shush", Position);
        GameUIMessages.DisplayUnitText(Texts.Shh, IdolLibrary.Hushed, idols[count % idols.Length]);
    }

    void Hear()
    {
        if (Time.Now < heardUntil || isCalled || room.isLiveMonsters) return;
        heardUntil = Time.Now + DeafTime;
        Hush();
        count++;
        foreach (var it in readers) it.isRoused = count > 1;
        if (count < MostNoises) return;
        isCalled = true;
        room.AddEnemy(IdolLibrary.Librarian, room.Position + new Vector2(14, 6.2f)).alwaysSeePlayer = true;
        CameraManager.Instance?.Shake(force: 1, time: 0.4f);
    }
}
