namespace LanternsBelow;

/// <summary>
/// Azathoth's night, which has three parts:
/// 1. Five waves of dancers come, and a piper after each: a piper who is silenced gives time back. After the third wave Azathoth opens his eyes: from then on
/// he looks up now and then, and burns all units that move.
/// 2. After the last piper come echoes of the dancers, which only his look can kill.
/// 3. Five pipers play together, three times. When they are silent the night is won.
/// </summary>
public sealed partial class AzhatotController : SleepersNight
{
    const string PiperWhoStayed = "ThePiper"; // the flag with the number of the last hero who has stayed to play, from 1 on
    const int HeldNotePart = 5; // the part of the song while Azathoth looks
    static readonly float[] warnings = [100, 30]; // how many seconds are left when the hero says that the time is running out
    static readonly Colour voice = new(0.86f, 0.74f, 0.98f); // of the pipers

    public Azhathot azhatot = null!;
    public AzhathotEnemySpawner spawner = null!;
    public DancersEcho echo = null!;
    public PipersCanon canon = null!;
    public AzhathotGalaxyHelper galaxy = null!;
    public SceneObject azathotAnchor = null!, endCameraAnchor = null!, flute = null!;
    public RimLamp[] lamps = []; // in the order in which they go out

    int warningsSaid;

    protected override SceneObject face => azathotAnchor;

    protected override int FindTask()
    {
        if (azhatot.untilLook < Azhathot.DrumTime) return Texts.HeIsLooking;
        if (canon.isPlaying) return Texts.MissingBarGoesRound;
        if (echo.isHeard) return Texts.EchoYouCannotStrikeIt;
        return spawner.lastPiper is { isDead: false } ? Texts.PiperCanOnlyBeStruck : Texts.TheyDanceUntilTheyDrop;
    }

    protected override void Begin()
    {
        clock = new() { limit = () => azhatot.secondsAlive, bar = azhatot.healthViewer, OnOver = PlayerFail, OnTick = ShowTime };
        spawner.OnEnemyDied = DancerDies;
        spawner.OnPiper = PiperBegins;
        spawner.OnPiperDead = PiperIsStruck;
        spawner.OnShowAzhatot = PlayShowAzhatot;
        azhatot.OnLooksAgain = () => Remark(Texts.HeLooksTwice);
        azhatot.OnBurnt = who =>
        {
            Remark(Texts.HeOnlyMindsTheOnesWhoDance);
            echo.BeSeen(who);
        };
        echo.isWary = () => azhatot.willLookAgain;
        canon.pace = () => azhatot.isLooking ? 0 : 1;
        canon.OnSilent = FallSilent;
        canon.OnAgain = () => Remark(Texts.FirstOneHasHadARest);
        canon.OnVerse = PlayNextVerse;
        canon.OnOver = PlayerWin;
        Lay("Chocolate", new(7.4f, 6.9f)); // this and the others lie before the four music stands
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

    /// <summary>Lets the player know how much of the night has passed: by the song, by the lamps, and by what the hero says near the end.</summary>
    void ShowTime(float passed)
    {
        int pipers = canon.isPlaying ? silent : spawner.pipersOwed; // with each of them the song goes on to its next part
        EnterMusic(azhatot.isLooking ? HeldNotePart : Math.Min(pipers, HeldNotePart - 1));
        ShowLamps(passed);
        if (warningsSaid == warnings.Length || azhatot.secondsAlive - passed >= warnings[warningsSaid]) return;
        Tale.Line(Texts.LastPage + warningsSaid).Run(); // a text for each warning
        warningsSaid++;
    }

    /// <summary>Puts out one lamp on the rim after another, and lights them again when the hero wins time.</summary>
    void ShowLamps(float passed)
    {
        float secondsPerLamp = azhatot.secondsAlive / lamps.Length;
        for (int i = 0; i < lamps.Length; i++)
        {
            bool isLit = passed < (i + 1) * secondsPerLamp;
            if (lamps[i].isLit == isLit) continue;
            lamps[i].isLit = isLit;
            if (!isLit) SoundManager.PlayAt("effects/page_turn", lamps[i].Position, 0.5f);
        }
    }

    void DancerDies()
    {
        bool isInFirstWave = spawner.curretWaveIndex == 0;
        if (isInFirstWave && spawner.waves[0].unitsDead == 5) Recall("His Own Headstone", Texts.SmallPrint);
    }

    void PiperBegins()
    {
        int count = spawner.pipersSeen;
        bool isLast = count == spawner.waves.Length;
        var piper = spawner.lastPiper!.Object;
        var tune = piper.Get<PipersTune>()!;
        tune.pace = FindPace;
        tune.OnLost = () => Say(Texts.OhFromTheTopThen, piper);
        tune.OnBreath = () => Remark(Texts.HeHoldsHisBreath);
        int stayed = GameAchievemntsController.data.GetIntValue(PiperWhoStayed);
        if (isLast && stayed > 0)
        {
            Say(Texts.YouCameThisIsTheGoodPart, piper);
            TheLastBars.Belongings[stayed - 1].Instantiate(Position + spawner.piperPlace + new Vector2(1.1f, 0.2f), parent: Object);
        }
        else Say(Texts.FloorUnderItEverything + count, piper); // after FloorUnderItEverything come the words of the five pipers
        if (count == 1) Recall("The Toad's Good Manners", Texts.IfOneStrikesThePiper);
        if (isLast) Recall("Pickman's Last Model", Texts.OnTheFrame);
    }

    /// <summary>Returns how fast a piper plays: not at all while Azathoth looks, and faster when the hero is alone with him.</summary>
    float FindPace()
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
        CheckWavesOver();
    }

    static void Say(int text, SceneObject who) => GameUIMessages.DisplayUnitText(text, voice, who);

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

    protected override void HeroIsBack()
    {
        base.HeroIsBack();
        CheckWavesOver();
    }

    /// <summary>Begins the second part of the night when the last wave is over and the last piper is silenced.</summary>
    void CheckWavesOver()
    {
        if (!spawner.isQuiet || hasEchoBegun) return;
        hasEchoBegun = true;
        PlayEcho();
    }
}
