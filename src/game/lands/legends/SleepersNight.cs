using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>A night is the last fight of a story, against one of five sleeping gods, the sleepers. This is the course of all five nights.</summary>
public abstract partial class SleepersNight : BossProgress
{
    const float ReliefPerLoss = 0.4f; // the damage to the hero's mind is lower by this part for each time that the night was lost
    const float LeastPull = 0.2f; // this part of the damage always stays
    const int DoorOfBeaten = 3; // the value of a door's flag when its sleeper is beaten
    public const string Beaten = "SleepersBeaten"; // the flag with the number of beaten sleepers

    public LegenderyInfoItemDatabase.BossesType who;
    public GamePlayEvent? playerWin, playerDie; // the screens about a victory and a defeat

    protected NightClock? clock; // a night without one is lost only when the hero dies
    bool isActive; // whether the night has begun, which it does only once
    bool isWinUnsaved; // whether the hero has won, and Record has not saved it yet

    /// <summary>The night that the hero is in, or null.</summary>
    public static SleepersNight? Present { get => field.Living(); private set; }

    protected bool isOver { get; private set; } // whether the night is won or lost, which it is only once

    public override float getProgrees => clock?.progress ?? 0;

    /// <summary>The sleeper's face. The camera keeps it in the picture together with the hero, as far as it can.</summary>
    protected abstract SceneObject face { get; }

    int losses => GameAchievemntsController.data.GetIntValue("Lost" + who); // how often heroes have lost this night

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

    protected override void SwitchedOn() => GamePlayStateManager.WhenInitialized(Init);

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

    /// <summary>Prepares the night, and shows its first scene by <see cref="Open"/>.</summary>
    protected abstract void Begin();

    /// <summary>Called instead of <see cref="Begin"/> when the player has quit after the victory and continues now.</summary>
    protected virtual void ComeBack() => ShowEnd(playerWin);

    /// <summary>Shows the first scene, and then starts the fight. The more often the night was lost, the less it damages the hero's mind.</summary>
    protected void Open(params IEnumerable<Wait>[] steps)
    {
        Get<QuestBossMindResolver>()?.mindDamage *= GameDifficultyDatabase.Current.sleepersPull * Math.Max(LeastPull, 1 - ReliefPerLoss * losses);
        Show(All([.. steps, LookBack()]), StartFight);
    }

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

    void PauseFight()
    {
        clock?.isPause = true;
        StopSpawnEnemy();
        PlayerCleanNegativeEffects();
    }

    protected static void PlayerCleanNegativeEffects() => PlayerManager.instancePlayer?.RemoveAllNegativeEffects();

    void HeroDies() => bossSpawners.ForEach(it => it.StopSpawn());

    void HeroRises(Action _) => Object.Add<HeroReturns>().then = () =>
    {
        if (!isOver) HeroIsBack();
    };

    /// <summary>Called when an item has revived the hero. It brings back the enemies that come one after another.</summary>
    protected virtual void HeroIsBack()
    {
        if (isSpawning) StartSpawnEnemy();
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

    /// <summary>Called when the lose screen is shown, also after the hero's death.</summary>
    public void CountLoss() => GameAchievemntsController.SetForGood("Lost" + who, losses + 1);

    void End(IEnumerable<Wait> steps, Action then)
    {
        isOver = true;
        clock?.Stop();
        PauseFight();
        KillAllEnemyInRoom();
        Show(steps, then);
    }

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

    /// <summary>Shows the win or lose screen. Without input the hero cannot be hurt.</summary>
    protected void ShowEnd(GamePlayEvent? screen)
    {
        GamePlayStateManager.Inst!.DisableInput();
        screen?.Run(this);
    }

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
