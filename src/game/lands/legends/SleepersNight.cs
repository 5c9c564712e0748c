using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>
/// The last fight of a story, called a night: against one of five sleeping gods, the sleepers. Here stands what all five nights have in common. A night
/// begins when its zone is ready. Scenes pause the clock and the spawners. A night ends only once, won or lost.
/// </summary>
public abstract class SleepersNight : BossProgress
{
    const float MindRelief = 10; // mind that the hero gets back with each step towards his victory
    const float ReliefPerLoss = 0.4f; // the damage to the hero's mind is lower by this part for each time that the night was lost
    const float LeastPull = 0.2f; // this part of the damage always stays

    const int DoorOfBeaten = 3; // the value of a door's flag when its sleeper is beaten

    public const string Beaten = "SleepersBeaten"; // the flag with the number of beaten sleepers

    public LegenderyInfoItemDatabase.BossesType who;
    public GamePlayEvent? playerWin, playerDie; // the screens about a victory and a defeat

    protected NightClock? clock;
    List<BossEnemySpawner> bossSpawners = [];
    readonly HashSet<int> remarks = [];
    bool isActive; // whether the night has begun, which it does only once
    bool isSpawning; // whether enemies come, one after another
    bool isWinUnsaved; // whether the hero has won, and Record has not saved it yet
    int musicPart;

    protected bool isOver { get; private set; }

    public override float getProgrees => clock?.progress ?? 0;

    /// <summary>The sleeper's face. The camera keeps it in the picture together with the hero, as far as it can.</summary>
    protected abstract SceneObject face { get; }

    /// <summary>The text that says what the hero has to do now.</summary>
    protected abstract int task { get; }

    /// <summary>The night that the hero is in, or null.</summary>
    public static SleepersNight? Present { get => field.Living(); private set; }

    /// <summary>The text of the task on the screen, or 0.</summary>
    public int shownTask => isActive && !isOver ? task : 0;

    /// <summary>The text with advice for the next try, shown if the hero dies now.</summary>
    int lesson => !isOver && PlayerManager.instancePlayer is { playerStatsManager.mind.Value: <= 0 } ? Texts.ItReadMeLikeAMenu : Lessons.After(task);

    /// <summary>How often heroes have lost this night.</summary>
    int losses
    {
        get => GameAchievemntsController.data.GetIntValue("Lost" + who);
        set => GameAchievemntsController.SetForGood("Lost" + who, value);
    }

    protected static Room Room => ZoneManager.instance!.actualRoom!;

    /// <summary>Returns the flag of a sleeper's door. The doors are numbered in another order than the sleepers.</summary>
    public static string Door(LegenderyInfoItemDatabase.BossesType who)
    {
        int number = who switch
        {
            LegenderyInfoItemDatabase.BossesType.Shubnigurat => 4,
            LegenderyInfoItemDatabase.BossesType.Nyarlothotep => 3,
            _ => (int)who + 1,
        };
        return $"legenderyPortalState{number}";
    }

    /// <summary>Begins the night. Called once, when the zone is ready.</summary>
    protected abstract void Begin();

    public void Init()
    {
        if (isActive) return;
        isActive = true;
        Present = this;
        NightNote.TaskText = () => Present?.shownTask ?? 0;
        NightNote.AdviceText = () => Present?.lesson ?? 0;
        bossSpawners = Scene.All<BossEnemySpawner>();
        PlayerCleanNegativeEffects();
        PlayerManager.instancePlayer!.OnDie += HeroDies;
        PlayerManager.instancePlayer.OnResurrect += HeroRises;
        CameraManager.Instance!.partner = face;
        isOver = StoryController.currentStory is { isNightWon: true };
        if (isOver) ComeBack();
        else Begin();
    }

    /// <summary>Called instead of <see cref="Begin"/> when the player has quit after the victory and continues now.</summary>
    protected virtual void ComeBack() => ShowEnd(playerWin);

    /// <summary>Shows the first scene, and then starts the fight. The more often the night was lost, the less it damages the hero's mind.</summary>
    protected void Open(params IEnumerable<Wait>[] steps)
    {
        Get<QuestBossMindResolver>()?.mindDamage *= GameDifficultyDatabase.Current.sleepersPull * Math.Max(LeastPull, 1 - ReliefPerLoss * losses);
        Show(All([.. steps, LookBack()]), StartFight);
    }

    public void CountLoss() => losses++;

    /// <summary>Starts the clock, the spawners, and the damage to the hero's mind.</summary>
    protected virtual void StartFight()
    {
        clock?.Start();
        StartSpawnEnemy();
        Get<QuestBossMindResolver>()?.StartDamage();
    }

    /// <summary>Shows a scene that must be seen. The clock and the spawners stand still meanwhile.</summary>
    protected void Interrupt(IEnumerable<Wait> steps, Action? then = null)
    {
        if (isOver) return;
        PauseFight();
        Show(steps, () =>
        {
            if (isOver) return;
            clock?.isPause = false;
            StartSpawnEnemy();
            then?.Invoke();
        });
    }

    /// <summary>Shows a scene that may be left out: it never replaces another one.</summary>
    protected void ShowOptional(IEnumerable<Wait> steps)
    {
        if (!isOver && !isShown && PlayerManager.instancePlayer is { isDead: false }) Show(steps);
    }

    /// <summary>Ends the night as won. One of the steps should be <see cref="Record"/>; if the scene ends before, the victory is saved then.</summary>
    /// <param name="then">called instead of showing the win screen</param>
    protected void Win(IEnumerable<Wait> steps, Action? then = null)
    {
        if (isOver) return;
        isWinUnsaved = true;
        End(steps, then ?? (() => ShowEnd(playerWin)));
    }

    /// <summary>Ends the night as lost. The camera returns to the hero before the lose screen is shown.</summary>
    protected void Lose(params IEnumerable<Wait>[] steps)
    {
        if (!isOver) End(All([.. steps, LookBack()]), () => ShowEnd(playerDie));
    }

    /// <summary>Fades to black at the end of a scene, and in again.</summary>
    protected IEnumerable<Wait> Darken() => InTheDark(() => { }, 0);

    /// <summary>Saves the victory, only once.</summary>
    protected void Record()
    {
        if (!isWinUnsaved) return;
        isWinUnsaved = false;
        var flags = GameAchievemntsController.data;
        flags.SetIntValue(Door(who), DoorOfBeaten);
        flags.SetIntValue(Beaten, Enum.GetValues<LegenderyInfoItemDatabase.BossesType>().Count(it => flags.GetIntValue(Door(it)) == DoorOfBeaten));
        QuestBossMindResolver.PlayerWin();
        GameAchievemntsController.SaveData();
        if (StoryController.currentStory is not { } story) return;
        story.isNightWon = true;
        Game.SaveGame();
    }

    /// <summary>Saves the victory if the player has ended its scene early. A hero who died with his last shot sees no scene, and has not won.</summary>
    protected override void Ended()
    {
        if (isShown) Record();
    }

    void End(IEnumerable<Wait> steps, Action then)
    {
        isOver = true;
        clock?.Stop();
        PauseFight();
        KillAllEnemyInRoom();
        Show(steps, then);
    }

    /// <summary>Shows the win or lose screen. Without input the hero cannot be hurt.</summary>
    protected void ShowEnd(GamePlayEvent? screen)
    {
        GamePlayStateManager.Inst!.DisableInput();
        screen?.Run(this);
    }

    void PauseFight()
    {
        clock?.isPause = true;
        StopSpawnEnemy();
        PlayerCleanNegativeEffects();
    }

    /// <summary>Called when an item has revived the hero. It brings back the enemies that come one after another.</summary>
    protected virtual void HeroIsBack()
    {
        if (isSpawning) StartSpawnEnemy();
    }

    void HeroDies() => bossSpawners.ForEach(it => it.StopSpawn());

    void HeroRises(Action _)
    {
        Object.Add<HeroReturns>().then = () =>
        {
            if (!isOver) HeroIsBack();
        };
    }

    /// <summary>Lets the hero say what a testimony, an item about this sleeper, tells about this moment. He must have found it.</summary>
    protected void Recall(string testimony, int text)
    {
        if (Item(testimony).isFound) Remark(text);
    }

    protected void RecallLater(float seconds, string testimony, int text) => Later(seconds, Tale.Do(() => Recall(testimony, text))).Run(this);

    /// <summary>Shows a line over the hero's head, but only once a night, and not if it is the task on the screen.</summary>
    protected void Remark(int text)
    {
        if (remarks.Add(text) && text != shownTask) Line(text).Run();
    }

    protected void EnterMusic(int part)
    {
        if (musicPart == part) return;
        musicPart = part;
        SoundManager.Instance?.EnterMusicPart(part);
    }

    protected static void RestoreMind() => PlayerManager.instancePlayer?.playerStatsManager.AddStatValue(UnitStat.Mind, MindRelief);

    protected void Lay(string item, Vector2 at) => Room.Lay(ChestItemUtility.MakeItem(item), Position + at);

    protected void StartSpawnEnemy()
    {
        isSpawning = true;
        foreach (var it in bossSpawners) it.StartSpawn(this);
    }

    protected void StopSpawnEnemy()
    {
        isSpawning = false;
        foreach (var it in bossSpawners) it.StopSpawn();
    }

    /// <summary>Kills all enemies, also those that are just appearing and cannot be seen yet.</summary>
    protected static void KillAllEnemyInRoom()
    {
        foreach (var it in Room.enemyList.ToArray()) it.Die();
    }

    /// <param name="sight">tiles from which the enemy sees the hero</param>
    protected static void Summon(Template kind, Vector2 at, float sight = 20) => Room.AddEnemy(kind, at).unitStatsManager.sightOverrideFromSpawner = sight;

    /// <summary>Makes all dead bodies fade, or they would cover the floor.</summary>
    protected static void ClearFloor()
    {
        foreach (var it in Scene.All<UnitEnemy>())
            if (it.isDead && it.Get<FadesAway>() == null) it.Object.Add<FadesAway>();
    }

    protected static void PlayerCleanNegativeEffects() => PlayerManager.instancePlayer?.RemoveAllNegativeEffects();

    protected override void SwitchedOn() => GamePlayStateManager.WhenInitialized(Init);

    protected override void SwitchedOff()
    {
        GamePlayStateManager.OnGamePlayIsInitialize -= Init;
        base.SwitchedOff();
    }

    protected override void Destroyed() => clock?.Stop();

    /// <summary>Waits until the hero is alive. It is a component of its own, since each new scene stops the routines of the night.</summary>
    sealed class HeroReturns : Component
    {
        public Action then = () => { };

        protected override void Frame()
        {
            if (PlayerManager.instancePlayer is not { isDead: false }) return;
            Object.Remove(this);
            then();
        }
    }
}
