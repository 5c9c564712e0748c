namespace LanternsBelow;

/// <summary>
/// Shub-Niggurath's night. Her hearts beat in three trees of a wood, and the clock runs until dawn: each heart that is stopped gives time back, each dead
/// priest and each broken altar costs time. The last heart holds still, and cannot be hurt until the hero has served her supper, played hide-and-seek and
/// fought her visitors. When it stops, the night is won.
/// </summary>
public sealed partial class ShubNigurrathController : SleepersNight
{
    const float DawnTime = 420, BirdTime = 540; // seconds after which the sky grows light, and a blackbird sings
    const float CameraSpeed = 6;
    const float ShowEmotionDelay = 1; // seconds until Shub-Niggurath is shown laughing or crying
    const float ShowEmotionTime = 1.25f; // seconds for which the camera stays for each laugh or cry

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
    public SceneObject snCamMagnet = null!; // where the camera looks to show her
    public MothersSupper supper = null!;
    public HideAndSeek game = null!;
    public SleepersArm arm = null!;

    readonly List<HeartYew> hearts = []; // the trees
    readonly List<SceneObject> bareSteps = []; // places without snow, which lead to the hearts
    readonly List<Vector2> altars = []; // places in the arena
    int skyLinesSaid;
    float untilBird; // seconds
    bool isShowingEmotion;

    public IEnumerable<HeartYew> beating => hearts.Where(it => it.isBeating); // the trees whose hearts beat

    protected override SceneObject face => snCamMagnet;

    /// <summary>Finds the task by asking from the last part of the night back to the first.</summary>
    protected override int FindTask()
    {
        if (supper.isLaid && beating.Any()) return Texts.OneHeartKnocksAgain;
        if (isDrowsy || game.isOver) return Texts.TheyStampAbout;
        if (game.next != null) return Texts.HerTurn;
        if (game.missing.Any()) return Texts.OneMoreGameThenBed;
        if (!supper.isLaid) return Texts.SomewhereInThisWoodHearts;
        return supper.bowls.Count == 0 ? Texts.NowTheyCountAndYou : Texts.LastHeartHoldsItsBreath;
    }

    protected override void Begin()
    {
        clock = new() { limit = () => totalTime, bar = timeBar, leastShown = 0, OnOver = MissionFailed, OnTick = ShowSky };
        foreach (var hollow in TheOldestWood.Hollows) AddHeartAndGift(hollow);
        bareSteps[0].MetOnce(1.2f, Tale.Do(() => Remark(Texts.NoSnowHere)));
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
        PrepareBedtime();
        foreach (var kind in TheOldestWood.Keepers) kind.Preload();
        ZoneManager.instance!.AdjustNavMaps();
        bool isAwake = false;
        shubNiggurath.OnFullyAwaken = () => isAwake = true;
        Open(Pause(1.4f), LookAt(snCamMagnet), Do(shubNiggurath.Awaken), Until(() => isAwake), Pause(2.1f));
    }

    /// <summary>Adds a yew with a heart on the left or the right side of the wood, the way to it, and a gift on the other side.</summary>
    void AddHeartAndGift(TheOldestWood.Hollow hollow)
    {
        bool isRight = RandomHelper.Coin();
        var yew = TheOldestWood.HeartTree.Instantiate<HeartYew>(Position + TheOldestWood.Side(hollow.Tree, isRight), parent: Object);
        yew.OnStruck = yew.OnOpen = CallKeepers;
        yew.OnStopped = HeartDies;
        hearts.Add(yew);
        if (!isRight) yew.Object.GetBelow<KeepersAltar>()!.Object.LocalPosition *= new Vector2(-1, 1); // otherwise the altar would stand on the path
        foreach (var at in hollow.Steps) bareSteps.Add(TheOldestWood.BareSteps.Instantiate(Position + TheOldestWood.Side(at, isRight), parent: Object));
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
        if (skyLinesSaid < skyTimes.Length && passed > skyTimes[skyLinesSaid])
        {
            Tale.Line(Texts.SkyIsTheColour + skyLinesSaid).Run(); // a text for each of the two times
            skyLinesSaid++;
        }
        EnterMusic((int)ChooseSong(passed));
        if (passed < BirdTime) return;
        untilBird -= Time.Delta;
        if (untilBird > 0) return;
        untilBird = ShowDice.Real(2, 5);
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

    /// <summary>Calls enemies when a tree is first hit, and when its bark is broken: four weak ones at the first tree, two strong ones at the last.</summary>
    void CallKeepers(HeartYew yew)
    {
        int treesFound = hearts.Count(it => it.isStruck);
        var kind = TheOldestWood.Keepers[treesFound - 1];
        int count = 5 - treesFound;
        for (int i = 0; i < count; i++)
        {
            var way = new Vector2(i % 2 == 0 ? -1 : 1, -0.2f - 0.4f * i);
            CallEnemy(kind, yew.Position + 3.2f * way.Normalized());
        }
    }

    static void CallEnemy(Template kind, Vector2 at, float sight = 16) => Summon(kind, NavMapManager.Instance!.allObstaclesMap.Pull(at), sight);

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

    /// <summary>Shows Shub-Niggurath laughing or crying a moment later, unless that is about to happen. Enemies do not see the hero meanwhile.</summary>
    void ShowShubNiggurathEmotion(Action emotion, int line = 0)
    {
        if (isShowingEmotion || isOver) return;
        isShowingEmotion = true;
        Tale.Later(ShowEmotionDelay, Tale.Do(() =>
        {
            isShowingEmotion = false;
            if (isOver || isShown || PlayerManager.instancePlayer is not { isDead: false }) return; // it never replaces another scene
            Show(All(Do(() => PlayerManager.instancePlayer!.hiddenBy.Set(this, true)), ShowEmotion(emotion), Say(line)));
        })).Run(this);
    }

    IEnumerable<Wait> ShowEmotion(Action emotion) => All(LookAt(snCamMagnet, CameraSpeed), Do(emotion), Pause(ShowEmotionTime), LookBack(CameraSpeed));

    static IEnumerable<Wait> Say(int line) => Do(() =>
    {
        if (line > 0) Tale.Line(line).Run();
    });

    /// <summary>Shows the hero again, to the player and to enemies, after each scene.</summary>
    protected override void Ended()
    {
        base.Ended();
        PlayerManager.instancePlayer?.hiddenBy.Set(this, false);
        PlayerManager.instancePlayer?.mainSprite.Enabled = true;
    }

    void MissionComplete() =>
        Win(All(Pause(0.6f), LookAt(snCamMagnet), Do(shubNiggurath.Die), Do(timeBar.BossDie), Do(Record), Pause(3.4f), LookBack(CameraSpeed)));

    void MissionFailed() =>
        Lose(Pause(0.5f), LookAt(snCamMagnet), Do(() => shubNiggurath.Laugh(finalLaughTimes)), Pause(finalLaughTimes * ShowEmotionTime + 0.5f));
}
