namespace LanternsBelow;

/// <summary>
/// Shub-Niggurath's night. The clock runs until dawn: each heart that is stopped gives time back, each dead priest and each broken altar costs time. When one
/// heart is left it cannot be hurt until the hero has served supper, played hide-and-seek and fought the visitors. The night is won when the last heart stops.
/// </summary>
public sealed partial class ShubNigurrathController : SleepersNight
{
    const float DawnTime = 420, BirdTime = 540; // seconds after which the sky grows light, and a blackbird sings
    const float CameraSpeed = 6;
    const float ShowEmotionDelay = 1; // seconds until Shub-Niggurath is shown laughing or crying
    const float ShowEmotionTime = 1.25f; // seconds for which the camera stays for each laugh or cry
    const float VisitInterval = 3.5f; // seconds between two groups of visitors
    const float HearingDistance = 4; // tiles from Shub-Niggurath within which visitors make noise
    const float NoiseCost = 3; // each second of noise costs so many more
    const float HugInterval = 6, HugTime = 1.2f; // seconds between two falls of the arm, and until it is lifted again

    /// <summary>The parts of the song, in their order.</summary>
    enum Song { Clearing, Wood, Fight, TwoHearts, LastHeart, Dawn, Lullaby }

    static readonly float[] skyTimes = [DawnTime, BirdTime]; // when the hero says how late it is

    static readonly Colour dawn = new(0.72f, 0.5f, 0.52f);

    public float totalTime = 600, killPriestTimeCost = 20, destrAltarTimeCost = 50, heartDestrAddsTime = 50; // seconds
    public int priestDieLaughChance = 30; // percent
    public int finalLaughTimes = 3;
    public ShubNiggurath shubNiggurath = null!;
    public DrawHealthBossHelper timeBar = null!;
    public WoodRoots roots = null!;
    public SceneObject snCamMagnet = null!;
    public MothersSupper supper = null!;
    public HideAndSeek game = null!;
    public SleepersArm arm = null!;

    readonly List<HeartYew> hearts = [];
    readonly List<SceneObject> steps = []; // places without snow, which lead to the hearts
    readonly List<Vector2> altars = [];
    int found; // trees with hearts that the hero has hit
    int linesSaid, visits;
    float nextBird, nextVisit = VisitInterval, nextHug = 1.5f;
    bool isShowingEmotion;

    /// <summary>The trees whose hearts beat.</summary>
    public IEnumerable<HeartYew> beating => hearts.Where(it => it.isBeating);

    /// <summary>The tree with the last heart, once the others are dead.</summary>
    HeartYew last => hearts.Find(it => !it.isStopped)!;

    static List<UnitEnemy> livingEnemies => Room.enemyList.FindAll(it => !it.isDead && Room.IsEnemy(it.monsterRole));

    /// <summary>Whether the last part of the night has begun, in which Shub-Niggurath has visitors.</summary>
    public bool isDrowsy { get; private set; }

    protected override SceneObject face => snCamMagnet;

    // from the last part of the night back to the first
    protected override int task =>
        supper.isLaid && beating.Any() ? Texts.OneHeartKnocksAgain
        : isDrowsy || game.isOver ? Texts.TheyStampAbout
        : game.next != null ? Texts.HerTurn
        : game.missing.Any() ? Texts.OneMoreGameThenBed
        : supper.isLaid && supper.bowls.Count == 0 ? Texts.NowTheyCountAndYou
        : supper.isLaid ? Texts.LastHeartHoldsItsBreath
        : Texts.SomewhereInThisWoodHearts;

    protected override void Begin()
    {
        clock = new() { limit = () => totalTime, bar = timeBar, least = 0, over = MissionFailed, ticked = ShowSky };
        foreach (var hollow in TheOldestWood.Hollows) AddHeartAndGift(hollow);
        steps[0].MetOnce(1.2f, Tale.Do(() => Remark(Texts.NoSnowHere)));
        foreach (var it in Object.AllBelow<ShubNiggurathPriestNPC>())
        {
            it.OnDie += OnPriestDies;
            it.Object.MetOnce(6, Tale.Do(() => Recall("The Alchemist's Last Bottle", Texts.LabelSpareThoseWhoPray)));
        }
        foreach (var it in Object.AllBelow<KeepersAltar>())
        {
            altars.Add(it.Position - Position);
            it.Get<RoomProperty>()!.OnDestroy += OnAltarDestroyed;
            it.Object.MetOnce(2.2f, Tale.Do(() => Remark(Texts.WarmMilkAndAPlateOfSnow)),
                Tale.Do(() => RecallLater(4, "Water from a Fallen Star", Texts.ItShowsHerAltarsWhole)));
        }
        supper.OnLifted = CallGuards;
        supper.OnSpilt = () => Remark(Texts.SpiltThereIsMore);
        supper.OnDrunk = Drink;
        game.OnFound = Found;
        game.OnStruck = _ => Remark(Texts.OneDoesNotStrikeChildren);
        game.OnLooked = LookElsewhere;
        game.OnRude = () => Remark(Texts.FoundAtOnce);
        game.OnOver = FindHer;
        arm.warning = 1.8f;
        arm.OnCaught = Crush;
        foreach (var kind in TheOldestWood.Keepers) kind.Preload();
        ZoneManager.instance!.AdjustNavMaps();
        Open(Pause(1.4f), LookAt(snCamMagnet), Until("Awake", () =>
        {
            shubNiggurath.OnFullyAwaken = () => Hear("Awake");
            shubNiggurath.Awaken();
        }), Pause(2.1f));
    }

    /// <summary>Adds a yew with a heart on the left or the right side of the wood, the way to it, and a gift on the other side.</summary>
    void AddHeartAndGift(TheOldestWood.Hollow hollow)
    {
        bool isRight = RandomHelper.Coin();
        var yew = TheOldestWood.HeartTree.Instantiate<HeartYew>(Position + TheOldestWood.Side(hollow.Tree, isRight), parent: Object);
        yew.OnStruck = it =>
        {
            found++;
            CallKeepers(it);
        };
        yew.OnOpen = CallKeepers;
        yew.OnStopped = HeartDies;
        hearts.Add(yew);
        if (!isRight) yew.Object.GetBelow<KeepersAltar>()!.Object.LocalPosition *= new Vector2(-1, 1); // otherwise the altar would stand on the path
        foreach (var at in hollow.Steps) steps.Add(TheOldestWood.BareSteps.Instantiate(Position + TheOldestWood.Side(at, isRight), parent: Object));
        var gift = hollow.Gift().Instantiate(Position + TheOldestWood.Side(hollow.Place, !isRight), parent: Object);
        game.elsewhere.Add((gift.Position, Texts.NotUnderTheSledge + game.elsewhere.Count)); // a text for each gift
    }

    protected override void StartFight()
    {
        base.StartFight();
        Tale.Line(Texts.SnowAndNobodyHasEverWalked).Run();
        RecallLater(5, "Parish Ledger, 1692", Texts.HerHeartsAreNotWhereSheIs);
    }

    /// <summary>Shows how late it is: after <see cref="DawnTime"/> the sky turns red, and after <see cref="BirdTime"/> a blackbird sings.</summary>
    void ShowSky(float passed)
    {
        Lamp.Ambient = Colour.Mix(Room.AmbientLight, dawn, Math.Clamp((passed - DawnTime) / (totalTime - DawnTime), 0, 1));
        if (linesSaid < skyTimes.Length && passed > skyTimes[linesSaid])
        {
            Tale.Line(Texts.SkyIsTheColour + linesSaid).Run(); // a text for each of the two times
            linesSaid++;
        }
        EnterMusic((int)ChooseSong(passed));
        if (passed < BirdTime) return;
        nextBird -= Time.Delta;
        if (nextBird > 0) return;
        nextBird = ShowDice.Real(2, 5);
        SoundManager.PlayAt("effects/blackbird", PlayerManager.instancePlayer!.Position + new Vector2(ShowDice.Real(-4, 4), ShowDice.Real(-4, 4)));
    }

    Song ChooseSong(float passed)
    {
        if (passed > BirdTime) return Song.Dawn;
        if (supper.isLaid && !beating.Any()) return Song.Lullaby;
        if (Room.isLiveMonsters) return Song.Fight;
        if (!TheOldestWood.Clearing.Contains(PlayerManager.instancePlayer!.Position - Position)) return Song.Wood;
        return beating.Count() switch { 3 => Song.Clearing, 2 => Song.TwoHearts, _ => Song.LastHeart };
    }

    /// <summary>
    /// Calls enemies to a tree: once when the tree is first hit, and once when its bark is broken. At the first tree that the hero finds they are four weak
    /// ones, then three, and at the last tree two strong ones.
    /// </summary>
    void CallKeepers(HeartYew yew)
    {
        var kind = TheOldestWood.Keepers[found - 1];
        int count = 5 - found;
        for (int i = 0; i < count; i++)
        {
            var way = new Vector2(i % 2 == 0 ? -1 : 1, -0.2f - 0.4f * i);
            CallEnemy(kind, yew.Position + 3.2f * way.Normalized());
        }
    }

    void HeartDies(HeartYew yew)
    {
        if (isOver) return;
        clock!.TurnBack(heartDestrAddsTime);
        RestoreMind();
        if (hearts.TrueForAll(it => it.isStopped)) MissionComplete();
        else ChangeWood();
    }

    protected override void HeroIsBack()
    {
        base.HeroIsBack();
        ChangeWood();
    }

    /// <summary>Changes the wood when a heart is dead: after the first, roots strike on the paths; after the second, the supper begins.</summary>
    void ChangeWood()
    {
        int heartsLeft = hearts.Count(it => !it.isStopped);
        if (heartsLeft == 1 && !supper.isLaid) LaySupper();
        if (heartsLeft != 2 || roots.isAwake) return;
        roots.Rouse();
        ShowShubNiggurathEmotion(shubNiggurath.Cry, Texts.SomethingUnderTheSnow);
        RecallLater(9, "A Page That Argues", Texts.VeryWellAHeartStoppedBuys);
    }

    void LaySupper()
    {
        steps.ForEach(it => it.Active = false);
        for (int i = 0; i < 2; i++) Atmosphere.Snowfall.Instantiate(parent: Object); // three times as dense as before
        last.isBeating = false;
        supper.Lay(altars.Select(it => it - new Vector2(0, 1)));
        KillAllEnemyInRoom();
        ClearFloor();
        ShowShubNiggurathEmotion(shubNiggurath.Cry, Texts.ItIsSnowing);
    }

    /// <summary>Calls two enemies to a bowl that the hero has lifted. One of them is stronger if the altar there is broken.</summary>
    void CallGuards(Vector2 bowl)
    {
        bool isWhole = Object.AllBelow<KeepersAltar>().Exists(it => Vector2.Distance(it.Position, bowl) < 2);
        Remark(isWhole ? Texts.FullBowlOfMilk : Texts.TheirTableIsBroken);
        foreach (int side in (int[])[-1, 1]) CallEnemy(isWhole || side > 0 ? Spider.Template : DarkYoung.Template, bowl + new Vector2(4 * side, -1));
    }

    void Drink()
    {
        if (isOver) return;
        RestoreMind();
        arm.Take(supper.lap.LocalPosition, TheOldestWood.Bowl);
        int bowlsLeft = supper.bowls.Count;
        if (bowlsLeft == 2) Lay("AidKit_Medium", supper.lap.LocalPosition + new Vector2(-1, -1.5f));
        if (bowlsLeft == 0) Lay("AidKit_Medium", supper.lap.LocalPosition + new Vector2(1, -1.5f));
        ClearFloor();
        if (bowlsLeft == 0) BeginGame();
        else Tale.Line(Texts.SpiltThereIsMore + altars.Count - bowlsLeft).Run(); // after SpiltThereIsMore comes a text for each bowl that she has drunk
    }

    static void CallEnemy(Template kind, Vector2 at, float sight = 16) =>
        Summon(kind, NavMapManager.Instance!.allObstaclesMap.Pull(at), sight);

    /// <summary>Calls one group of visitors after another. A visitor near Shub-Niggurath costs time. When all are dead, the last heart beats again.</summary>
    protected override void Frame()
    {
        if (!isDrowsy || isOver || isShown || beating.Any() || PlayerManager.instancePlayer is not { isDead: false }) return;
        var visitors = livingEnemies;
        if (visitors.Exists(it => Vector2.Distance(it.Position, supper.lap.Position) < HearingDistance))
        {
            Remark(Texts.TheyStampAbout);
            clock!.Advance(NoiseCost * Time.Delta);
        }
        if (visitors.Count > 0)
        {
            FeelAbout();
            return;
        }
        if (visits == TheOldestWood.Keepers.Length)
        {
            last.isBeating = true;
            return;
        }
        nextVisit -= Time.Delta;
        if (nextVisit <= 0) CallVisitors();
    }

    void CallVisitors()
    {
        nextVisit = VisitInterval;
        int count = visits == 0 ? 3 : 2;
        for (int i = 0; i < count; i++)
            CallEnemy(TheOldestWood.Keepers[visits], Position + TheOldestWood.Side(new(15.6f, 14 + 0.9f * i), i % 2 == 0), sight: 20);
        visits++;
    }

    /// <summary>Lets Shub-Niggurath's arm fall where the hero stands now. Enemies that are there then die.</summary>
    void FeelAbout()
    {
        nextHug -= Time.Delta;
        if (nextHug > 0) return;
        nextHug = HugInterval;
        Remark(Texts.HalfAsleepSheFeelsAbout);
        arm.Fall(PlayerManager.instancePlayer!.Position - Position, HugTime);
    }

    static void Crush(Unit who)
    {
        if (who is not UnitEnemy) return; // the hero is only hurt
        who.Die();
        who.Object.Add(new FadesAway { delay = 0 });
    }

    void OnPriestDies()
    {
        if (isOver) return;
        Tale.Line(Texts.TwentyBreaths).Run();
        clock!.Advance(killPriestTimeCost);
        if (RandomHelper.Dice(priestDieLaughChance)) ShowShubNiggurathEmotion(() => shubNiggurath.Laugh(1));
    }

    void OnAltarDestroyed()
    {
        if (isOver) return;
        SoundManager.PlayAt("effects/tree_far", PlayerManager.instancePlayer!.Position);
        clock!.Advance(destrAltarTimeCost);
        ShowShubNiggurathEmotion(() => shubNiggurath.Laugh(1), Texts.FarOffATreeFalls);
    }

    /// <summary>Shows Shub-Niggurath laughing or crying a moment later, unless that is about to happen. Enemies do not see the hero meanwhile.</summary>
    void ShowShubNiggurathEmotion(Action emotion, int line = 0)
    {
        if (isShowingEmotion || isOver) return;
        isShowingEmotion = true;
        Tale.Later(ShowEmotionDelay, Tale.Do(() =>
        {
            isShowingEmotion = false;
            ShowOptional(All(Do(() => PlayerManager.instancePlayer!.hiddenBy.Set(this, true)), ShowEmotion(emotion), Say(line)));
        })).Run(this);
    }

    IEnumerable<Wait> ShowEmotion(Action emotion) => All(LookAt(snCamMagnet, CameraSpeed), Do(emotion), Pause(ShowEmotionTime), LookBack(CameraSpeed));

    static IEnumerable<Wait> Say(int line) => Do(() =>
    {
        if (line > 0) Tale.Line(line).Run();
    });

    void MissionComplete() =>
        Win(All(Pause(0.6f), LookAt(snCamMagnet), Do(shubNiggurath.Die), Do(timeBar.BossDie), Do(Record), Pause(3.4f), LookBack(CameraSpeed)));

    void MissionFailed() =>
        Lose(Pause(0.5f), LookAt(snCamMagnet), Do(() => shubNiggurath.Laugh(finalLaughTimes)), Pause(finalLaughTimes * ShowEmotionTime + 0.5f));
}
