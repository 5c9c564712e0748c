namespace LanternsBelow;

/// <summary>
/// Azathoth's night. Five waves of dancers come, and a piper after each: a piper who is silenced gives time back. From the fourth wave on Azathoth looks up
/// now and then, and burns all units that move. After the last piper come echoes, which only his look can kill. Then five pipers play together, three times,
/// and the night is won.
/// </summary>
public sealed class AzhatotController : SleepersNight
{
    const string PiperWhoStayed = "ThePiper"; // the flag with the number of the last hero who has stayed to play, from 1 on
    const int HeldNotePart = 5; // the part of the song while Azathoth looks

    static readonly float[] warnings = [100, 30]; // how many seconds are left when the hero says that the time is running out

    static readonly Colour voice = new(0.86f, 0.74f, 0.98f);

    public Azhathot azhatot = null!;
    public AzhathotEnemySpawner spawner = null!;
    public DancersEcho echo = null!;
    public PipersCanon canon = null!;
    public AzhathotGalaxyHelper galaxy = null!;
    public SceneObject azathotAnchor = null!, endCameraAnchor = null!, flute = null!;
    public RimLamp[] lamps = []; // in the order in which they go out

    int linesSaid;
    int silent; // how many of the five pipers of the canon do not play
    bool hasEchoBegun;

    protected override SceneObject face => azathotAnchor;

    protected override int task =>
        azhatot.untilLook < Azhathot.Beat * Azhathot.Strokes ? Texts.HeIsLooking
        : canon.isPlaying ? Texts.MissingBarGoesRound
        : echo.isHeard ? Texts.EchoYouCannotStrikeIt
        : spawner.lastPiper is { isDead: false } ? Texts.PiperCanOnlyBeStruck
        : Texts.TheyDanceUntilTheyDrop;

    protected override void Begin()
    {
        clock = new() { limit = () => azhatot.secondsAlive, bar = azhatot.healthViewer, over = PlayerFail, ticked = CountLamps };
        spawner.OnPiper = PiperBegins;
        spawner.OnPiperDead = PiperIsStruck;
        spawner.OnEnemyDied = DancerDies;
        spawner.OnShowAzhatot = PlayShowAzhatot;
        canon.OnSilent = FallSilent;
        canon.OnAgain = () => Remark(Texts.FirstOneHasHadARest);
        canon.OnOver = PlayerWin;
        canon.OnVerse = versesOver =>
        {
            if (versesOver == 1) Interrupt(LookUp(Texts.ApplauseFromVeryFarAway), () => BeginVerse(Ghast.Template, 3));
            else Interrupt(LookUp(Texts.EncoreThisTimeHeBeatsTime, isInTime: true), BeginLastVerse);
        };
        canon.pace = () => azhatot.isLooking ? 0 : 1;
        echo.isWary = () => azhatot.willLookAgain;
        azhatot.OnBurnt = who =>
        {
            Remark(Texts.HeOnlyMindsTheOnesWhoDance);
            echo.BeSeen(who);
        };
        azhatot.OnLooksAgain = () => Remark(Texts.HeLooksTwice);
        Lay("Chocolate", new(7.4f, 6.9f));
        Lay("AidKit_Small", new(14.6f, 6.9f));
        Lay("AidKit_Small", new(7.4f, 13.7f));
        Lay("Chocolate", new(14.6f, 13.7f));
        Open(Pause(1), Do(Tale.Line(Texts.FloorUnderItEverything).Run), Pause(1.4f), LookAt(azathotAnchor), Pause(3.5f));
    }

    protected override void StartFight()
    {
        base.StartFight();
        spawner.StartSpawn();
    }

    /// <summary>Puts out a lamp on the rim every ten seconds, plays the fitting part of the song, and lets the hero say when the time is running out.</summary>
    void CountLamps(float passed)
    {
        int pipers = canon.isPlaying ? silent : spawner.pipersOwed; // with each of them the song goes on to its next part
        EnterMusic(azhatot.isLooking ? HeldNotePart : Math.Min(pipers, HeldNotePart - 1));
        float secondsPerLamp = azhatot.secondsAlive / lamps.Length;
        for (int i = 0; i < lamps.Length; i++)
        {
            bool isLit = passed < (i + 1) * secondsPerLamp;
            if (lamps[i].isLit == isLit) continue;
            lamps[i].isLit = isLit;
            if (!isLit) SoundManager.PlayAt("effects/page_turn", lamps[i].Position, 0.5f);
        }
        if (linesSaid == warnings.Length || azhatot.secondsAlive - passed >= warnings[linesSaid]) return;
        Tale.Line(Texts.LastPage + linesSaid).Run(); // a text for each warning
        linesSaid++;
    }

    void DancerDies()
    {
        bool isFirstWaveHalfOver = spawner.curretWaveIndex == 0 && spawner.waves[0].unitsDead == 5;
        if (isFirstWaveHalfOver) Recall("His Own Headstone", Texts.SmallPrint);
    }

    void PiperBegins()
    {
        int count = spawner.pipersSeen;
        var piper = spawner.lastPiper!.Object;
        var tune = piper.Get<PipersTune>()!;
        tune.pace = Pace;
        tune.OnLost = () => Say(Texts.OhFromTheTopThen, piper);
        tune.OnBreath = () => Remark(Texts.HeHoldsHisBreath);
        int stayed = GameAchievemntsController.data.GetIntValue(PiperWhoStayed);
        bool isFormerHero = count == spawner.waves.Length && stayed > 0;
        // after FloorUnderItEverything come the words of the five pipers
        Say(isFormerHero ? Texts.YouCameThisIsTheGoodPart : Texts.FloorUnderItEverything + count, piper);
        if (isFormerHero) TheLastBars.Belongings[stayed - 1].Instantiate(Position + spawner.piperPlace + new Vector2(1.1f, 0.2f), parent: Object);
        if (count == 1) Recall("The Toad's Good Manners", Texts.IfOneStrikesThePiper);
        if (count == spawner.waves.Length) Recall("Pickman's Last Model", Texts.OnTheFrame);
    }

    /// <summary>Returns how fast a piper plays: not at all while Azathoth looks, and faster when the hero is alone with him.</summary>
    float Pace()
    {
        if (azhatot.isLooking) return 0;
        return Room.enemyList.Count == 0 ? 2.5f : 1;
    }

    void PiperIsStruck()
    {
        clock!.TurnBack(azhatot.piperSeconds);
        RestoreMind();
        Say(Texts.SoThatIsHowItEnds, Object.Find("Piper's place")!);
        SoundManager.PlayAt("effects/reed_whistle", Position + spawner.piperPlace);
        // each time at another place around the piper's
        Lay("AidKit_Medium", spawner.piperPlace + 2.4f * AngleHelper.RadianToVector(1.2f * spawner.pipersSeen));
        CheckEnd();
    }

    protected override void HeroIsBack()
    {
        base.HeroIsBack();
        CheckEnd();
    }

    /// <summary>Begins the echo when the last wave is over and the last piper is silenced.</summary>
    void CheckEnd()
    {
        if (!spawner.isQuiet || hasEchoBegun) return;
        hasEchoBegun = true;
        PlayEcho();
    }

    /// <summary>Lets the five pipers play together, among a few dancers.</summary>
    void BeginVerse(Template dancer, int count)
    {
        canon.Begin();
        for (int i = 0; i < count; i++) spawner.spawnPoints[i].SpawnEnemy(dancer);
    }

    /// <summary>Lets the five pipers play for the last time, among echoes, while Azathoth looks in time with the drum.</summary>
    void BeginLastVerse()
    {
        azhatot.KeepTime(isInTime: true);
        canon.Begin();
        echo.Begin([(Ghast.Template, 2), (Ghoul.Template, 2), (Ghast.Template, 2)], () => { });
    }

    /// <summary>Shows how Azathoth opens his eyes, and what the hero says then.</summary>
    IEnumerable<Wait> LookUp(int line, bool isInTime = false) => All(
        Pause(1.5f), LookAt(azathotAnchor, 4), isInTime ? BeatTime() : [], Do(() => azhatot.Show(true)),
        Pause(1.5f), Do(() => azhatot.Show(false)), Do(Tale.Line(line).Run), LookBack(5));

    /// <summary>Plays the drum as it will sound before each look.</summary>
    static IEnumerable<Wait> BeatTime()
    {
        for (int i = 0; i < Azhathot.Strokes; i++)
        {
            Azhathot.Strike();
            yield return Wait.Seconds(Azhathot.Beat);
        }
    }

    void FallSilent(int count)
    {
        silent = count % PipersCanon.Players; // after the fifth, all play again
        if (silent == 0)
        {
            clock!.TurnBack(azhatot.piperSeconds);
            RestoreMind();
        }
        SoundManager.PlayAt("effects/reed_whistle", Position + spawner.piperPlace);
        if (count == 1) Remark(Texts.MissingBarGoesRound);
    }

    /// <summary>Shows Azathoth with open eyes for the first time. From now on he looks up now and then.</summary>
    void PlayShowAzhatot()
    {
        KillAllEnemyInRoom();
        azhatot.healthViewer.HideHp();
        var look = All(Pause(2.5f), LookAt(azathotAnchor), Do(azhatot.Rouse), Do(() => azhatot.Show(true)), Pause(4), Do(() => azhatot.Show(false)),
            LookBack(5));
        Interrupt(look, () =>
        {
            azhatot.healthViewer.ShowHp();
            spawner.StartSpawn();
            Tale.Line(Texts.HeIsLooking).Run();
            RecallLater(3, "Seating Plan of the Drowned", Texts.AfterTheThirdDanceHeLooks);
        });
    }

    /// <summary>Calls echoes of the dancers of this night. Those of the second half stand still when Azathoth looks, so he looks twice.</summary>
    void PlayEcho() => Interrupt(LookUp(Texts.HeHasFoundTheBeat, isInTime: true), () =>
    {
        azhatot.KeepTime(isInTime: true);
        Tale.Later(4, Tale.Do(() => Remark(Texts.EchoYouCannotStrikeIt))).Run(this);
        echo.Begin([(ZoogFighter.Template, 4), (Ghoul.Template, 3)], () =>
        {
            azhatot.KeepTime(isInTime: true, looks: 2);
            echo.Begin([(SerpentMelee.Template, 3), (Ghast.Template, 3)], EndEcho);
        });
    });

    void EndEcho()
    {
        azhatot.KeepTime(isInTime: false);
        RestoreMind();
        Interrupt(LookUp(Texts.DaCapoSaysTheScore), () => BeginVerse(Ghoul.Template, 2));
    }

    void PlayerFail()
    {
        Close();
        Lose(Pause(0.5f), LookAt(azathotAnchor), Do(() => azhatot.Show(true)), Pause(3));
    }

    /// <summary>Ends the night as won. A flute then lies there, and asks the hero whether he stays.</summary>
    void PlayerWin()
    {
        Close();
        Win(All(Pause(2.5f), LookAt(azathotAnchor), Do(azhatot.healthViewer.BossDie), Do(Record), Pause(2), Do(azhatot.Sleep), Do(galaxy.AzhatotOut), Pause(3),
            LookBack(5)),
            () => flute.Active = true);
    }

    protected override void ComeBack()
    {
        azhatot.Sleep();
        galaxy.AzhatotOut();
        flute.Active = true;
    }

    void Close()
    {
        spawner.Close();
        echo.Close();
    }

    public void GoHome() => ShowEnd(playerWin);

    /// <summary>Ends the night with the hero staying there to play. In later nights one of his belongings lies beside the last piper.</summary>
    public void FlyAway()
    {
        var hero = PlayerManager.instancePlayer!;
        flute.Active = false;
        UIWinScreen.hasStayed = true;
        GameAchievemntsController.data.SetIntValue(PiperWhoStayed, 1 + (int)hero.heroType);
        GameAchievemntsController.SaveData();
        endCameraAnchor.Position = endCameraAnchor.Position with { X = hero.Position.X };
        SoundManager.PlayAt("effects/reed_whistle", hero.Position);
        int farewell = Texts.TellMrsKettle + (int)hero.heroType; // a text for each hero
        Show(All(Do(Tale.Line(farewell).Run), Pause(2), Do(RiseAway), Pause(1.5f), Darken()), () => ShowEnd(playerWin));

        void RiseAway() => CameraManager.Instance!.FollowToObject(endCameraAnchor, isUnlim: false, speed: 0.7f, callback: null, isHideUI: true);
    }

    static void Say(int text, SceneObject who) => GameUIMessages.DisplayUnitText(text, voice, who);
}

/// <summary>A lamp on the rim, which stands for ten seconds of the night.</summary>
public sealed class RimLamp : Component
{
    public Sprite lit = null!, gone = null!;
    public Lamp? light;

    public bool isLit
    {
        get;
        set
        {
            field = value;
            Get<SpriteRenderer>()!.Sprite = value ? lit : gone;
            light?.Enabled = value;
        }
    } = true;
}
