using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>
/// A library with stone heads, a sign that asks for quiet, and a wall of books that opens when the missing book is put back. If the hero makes noise three
/// times, the librarian comes, an enemy.
/// </summary>
public static class IdolLibrary
{
    public const string BookWallKey = "BookWall"; // under which the zone saves that the missing book is back

    public static readonly Colour Voice = new(0.6f, 0.95f, 0.8f);

    public static readonly Template
        /// <summary>A sign that asks for quiet. The right answer to it is silence, for which the hero gets a gift.</summary>
        QuietSign = new("Rlyeh/QuietSign", it =>
        {
            it.BeUsable(Props.Solid("rlyeh", "quiet_sign", 0.5f));
            it.Add(new MiniQuestHelper { templateName = "QuietPlease" });
            var gift = it.AddGift(new(1.8f, -1.2f));
            var silence = Answer(Texts.Silence, gift, Do(() => FindNoise()?.Nod()), ChangeStats("Mind+5"), Line(Texts.FortyStoneHeadsNod));
            var hush = Do(() => FindNoise()?.Hush());
            it.Asks(Talk(Texts.Sign, "", Texts.QuietPlease, silence.Ends(), Answer(Texts.OfCourse, hush), Answer(Texts.ThousandPardons, hush)));

            LibraryNoise? FindNoise() => it.GetAbove<Room>()!.Object.GetBelow<LibraryNoise>();
        }),
        Noise = new("Rlyeh/Noise", it => it.Add<LibraryNoise>()),
        Librarian = StarSpawn.Template.DressedAs("Librarian").With(it =>
        {
            it.Speaks(Voice, [Texts.YourCardPlease], [Texts.ThatWillBeAFine], [Texts.IOnlyWantedTheLastChapter]);
            it.Get<UnitEnemy>()!.dieEvents = [Drop(money: 60)];
        }),

        /// <summary>A wall of books with a gap. When the hero puts the missing book back, it turns like a door, and he can use the chest behind it.</summary>
        BookWall = new("Rlyeh/BookWall", it =>
        {
            it.Layer = Layers.Item;
            var shut = it.AddChild("Shut"); // the wall while it is in the way
            shut.Layer = Layers.Item;
            Props.Standing("rlyeh", "book_wall").Extend(shut);
            shut.Add(new BarsTheWay { size = new(5, 0.5f) });
            var open = it.AddChild("Open", new(-2.2f, 0)); // the wall when it has turned, so that only its edge is seen
            Props.Standing("rlyeh", "book_wall").Extend(open);
            open.LocalScale = new(0.12f, 1);
            open.Active = false;
            it.BeUsableWithin(new(2.4f, 1.2f), outlined: shut.Get<SpriteRenderer>());
            var behind = it.AddChild("Shelf", new(1.4f, 2.1f));
            behind.Active = false;
            Chest.Rare.Instantiate(parent: behind);
            QuestItemWall wall = new() { activeState = shut, disableState = open };
            var request = Request(Texts.WallOfBooks, "rlyeh/book_wall", Texts.TenThousandBooksAndOneGap, Texts.PutItBack, NamedChair.Book);
            request.data.successfulEvents = [Sound("effects/shelf_fall"), Shake(), ChangeStats("Mind+10"),
                Later(1, Line((HeroType.Professor, Texts.LastBorrowedByATibbet), (HeroType.Ghoul, Texts.ThreeOfUsHadItOut))), Do(Turn)];
            wall.gamePlayEvent = request;
            it.Add(new QuestStatusHelper { questKey = BookWallKey, OnActivate = Turn });
            it.Add(wall);

            void Turn()
            {
                wall.Open();
                behind.Active = true;
            }
        });
}

/// <summary>
/// Hushes the hero when he shoots, strikes or breaks something, at most once a second, and calls the librarian the third time. The count begins anew when he
/// has left the room.
/// </summary>
public sealed class LibraryNoise : Component, ISavedThing
{
    const int MostNoises = 3;
    const float DeafTime = 1, NodTime = 0.5f; // seconds

    static readonly Vector2 librariansDesk = new(14, 6.2f); // in the room

    Room room = null!;
    StoneReader[] heads = [];
    int noises;
    double deafUntil;
    bool isLibrarianCalled;

    public string[] savedState
    {
        get => isLibrarianCalled && Object.GetAbove<Room>() is { isLiveMonsters: false } ? ["fined"] : [];
        set => isLibrarianCalled = value is ["fined"];
    }

    protected override void Wake() => room = Object.GetAbove<Room>()!;

    protected override void FirstFrame()
    {
        heads = [.. room.Things(RlyehProps.IdolOfCthulhu.Name).Select(it => it.Get<StoneReader>()!)];
        foreach (var it in room.Object.AllBelow<RoomProperty>()) it.OnDestroy += Hear;
    }

    protected override void Frame()
    {
        if (PlayerManager.instancePlayer is { } hero && Time.Now - hero.lastAttackTime < 0.1f) Hear();
    }

    void Hear()
    {
        if (Time.Now < deafUntil || isLibrarianCalled || room.isLiveMonsters) return;
        deafUntil = Time.Now + DeafTime;
        Hush();
        noises++;
        foreach (var it in heads) it.keepsLooking = noises > 1;
        if (noises < MostNoises) return;
        isLibrarianCalled = true;
        room.AddEnemy(IdolLibrary.Librarian, room.Position + librariansDesk).alwaysSeePlayer = true;
        CameraManager.Instance?.Shake(force: 1, time: 0.4f);
    }

    public void Hush()
    {
        SoundManager.PlayAt("effects/shush", Position);
        GameUIMessages.DisplayUnitText(Texts.Shh, IdolLibrary.Voice, heads[noises % heads.Length].Object);
    }

    /// <summary>Makes all heads nod, and the fourth one step aside, since it stands before the gift.</summary>
    public void Nod()
    {
        StartRoutine(Wait.During(NodTime, t =>
        {
            foreach (var it in heads) it.Object.LocalScale = new(1, 1 - 0.12f * MathF.Sin(t * MathF.PI));
        }));
        SoundManager.PlayAt("effects/hit_stone", Position);
        heads[3].Position += new Vector2(0.7f, 0);
        ZoneManager.instance?.AdjustNavMaps();
    }

    protected override void SwitchedOff()
    {
        noises = 0;
        foreach (var it in heads) it.keepsLooking = false;
    }
}

/// <summary>A stone head over a book. When the hero touches one, all in the room look up.</summary>
public sealed class StoneReader : Component
{
    const float GlanceTime = 2.2f; // seconds

    public bool keepsLooking; // as it does from the second noise on

    Lamp eyes = null!;
    double looksUntil;

    protected override void Wake() =>
        eyes = Object.AddChild("Eyes", new(0, 0.9f))
            .Add(new Lamp { Colour = new(0.45f, 1.5f, 1.1f), Radius = 2.6f, Height = 0.8f, HasShadows = false, Enabled = false });

    protected override void ContactBegan(Collider mine, Collider other)
    {
        if (Feet.Of(other) is not UnitPlayer) return;
        if (Time.Now > looksUntil) SoundManager.PlayAt("effects/hit_stone", Position, volume: 0.3f);
        foreach (var it in Object.GetAbove<Room>()!.Object.AllBelow<StoneReader>()) it.looksUntil = Time.Now + GlanceTime;
    }

    protected override void Frame() => eyes.Enabled = keepsLooking || Time.Now < looksUntil;
}
