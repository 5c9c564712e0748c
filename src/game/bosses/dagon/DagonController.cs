using LanternsBelow.GamePlayEvents;

namespace LanternsBelow;

/// <summary>
/// The Long Call. Three lamps shine for Dagon, and each that breaks gives time back. A curate comes with the third. Then the wireless can be
/// reached, and somebody out there is still on watch.
/// </summary>
public sealed class DagonController : BossProgress, ICloneSceneObject
{
    public const string Hash = "TheLongCall";

    public Dagon dagon = null!;
    public SceneObject dagonAcnhor = null!, firstCrystal = null!, secondCrystal = null!, priestAnchor = null!;
    public GamePlayEvent playerWin = null!, playerDie = null!;

    List<BossEnemySpawner> bossSpawners = [];
    int counterCrystal;
    bool isActive, isHeard;

    public override float getProgrees => dagon.getCurrentProgress;
    public string getTemplateHash => Hash;

    static SceneObject Hero => PlayerManager.instancePlayer!.Object;

    protected override void SwitchedOn()
    {
        if (GamePlayStateManager.Inst is { isInitialize: true }) Init();
        else GamePlayStateManager.OnGamePlayIsInitialize += Init;
    }

    protected override void SwitchedOff()
    {
        GamePlayStateManager.OnGamePlayIsInitialize -= Init;
        base.SwitchedOff();
    }

    protected override void Destroyed() => ZoneManager.instance?.objectsStatus.RemoveCloneObject(this);

    public void Init()
    {
        if (isActive) return;
        isActive = true;
        GamePlayStateManager.OnGamePlayIsInitialize -= Init;
        bossSpawners = Scene.All<BossEnemySpawner>();
        foreach (var crystal in Scene.All<BossUnit>()) crystal.OnDie += DieCrystal;
        PlayerEnterToRoom();
        ZoneManager.instance!.objectsStatus.GetStatus(this, true);
        Scene.Find<DagonPriest>()!.HideOriginalCrystal();
    }

    /// <summary>Somebody has answered on the wireless.</summary>
    public void Activate() => StartKillDagon();
    public void Deactivate() { }

    public void PlayerEnterToRoom() => Show(All(Pause(2), LookAt(dagonAcnhor), Pause(2), LookAt(firstCrystal), Pause(1.5f), LookAt(secondCrystal), Pause(1.5f), LookAt(Hero)), StartBattle);

    public void StartBattle()
    {
        dagon.Init(this);
        StartSpawnEnemy();
        Scene.Find<QuestBossMindResolver>()?.StartDamage();
    }

    public void DieCrystal()
    {
        StopSpawnEnemy();
        KillAllEnemyInRoom();
        dagon.DestroyCrystal();
        switch (counterCrystal++)
        {
            case 0: DestroyFirstCrystal(); break;
            case 1: DestroySecondCrystal(); break;
            case 2: Scene.Find<DagonRadioController>()!.Unlock(); break;
        }
    }

    void DestroyFirstCrystal() => Interrupt(All(LookAt(dagonAcnhor), Pause(1), Do(dagon.WakeUp), Heard(), Pause(1), LookAt(Hero)));

    void DestroySecondCrystal() => Interrupt(All(LookAt(dagonAcnhor), Pause(1), Do(dagon.Turn), Heard(), Pause(1), LookAt(priestAnchor), Do(SpawnPriest), Heard(), Pause(0.5f), LookAt(Hero)));

    /// <summary>The tide waits while the hero can only watch.</summary>
    void Interrupt(IEnumerable<Wait> steps)
    {
        PlayerCleanNegativeEffects();
        dagon.SetPause(true);
        Show(All(Pause(1), steps), () =>
        {
            dagon.SetPause(false);
            StartSpawnEnemy();
        });
    }

    void SpawnPriest() => Scene.Find<DagonPriest>()!.SpawnPriest(this);

    public void PriestSpawned(UnitEnemy enemy)
    {
        enemy.OnDie += PriestDie;
        isHeard = true;
    }

    void PriestDie() => StopSpawnEnemy();

    public void StartKillDagon()
    {
        if (dagon.playerIsGameOver || !dagon.isAlive) return;
        dagon.SetPause(true);
        EndFight();
        Show(All(Pause(1), LookAt(dagonAcnhor), Pause(1.5f), Do(dagon.Die), Heard(), Pause(2)), FinshKillDagon);
    }

    void FinshKillDagon()
    {
        GamePlayStateManager.Inst!.DisableInput();
        GameAchievemntsController.data.SetIntValue("legenderyPortalState1", 3);
        QuestBossMindResolver.PlayerWin();
        GameAchievemntsController.SaveData();
        UIFade.Instance!.FadeIn(Colour.Black, () => playerWin.Run(this), UIFade.TransitionTime);
    }

    public void PlayerStartGameOver()
    {
        EndFight();
        Show(All(Pause(0.5f), LookAt(dagonAcnhor), Do(dagon.PlayGameOverPlayer), Heard(), Pause(1)), () =>
        {
            if (PlayerManager.instancePlayer is { isDead: false }) playerDie.Run(this);
        });
    }

    void EndFight()
    {
        StopSpawnEnemy();
        KillAllEnemyInRoom();
        PlayerCleanNegativeEffects();
    }

    void StartSpawnEnemy()
    {
        foreach (var it in bossSpawners) it.StartSpawn(this);
    }

    void StopSpawnEnemy()
    {
        foreach (var it in bossSpawners) it.StopSpawn();
    }

    static void KillAllEnemyInRoom() => new KillAllenemyInRoomEvent().Run();
    static void PlayerCleanNegativeEffects() => PlayerManager.instancePlayer?.RemoveAllNegativeEffects();

    /// <summary>His body tells when a movement is over.</summary>
    public void Hear(string animationEvent) => isHeard = animationEvent is "ReturnToPlayer" or "UnlockPriest" or "EndPlayerGameOver" or "FinishDie";

    IEnumerable<Wait> Heard()
    {
        const float Longest = 5;
        isHeard = false;
        for (double end = Time.Now + Longest; !isHeard && Time.Now < end;) yield return Wait.Frame;
    }

    static IEnumerable<Wait> Pause(float seconds)
    {
        yield return Wait.Seconds(seconds);
    }

    static IEnumerable<Wait> Do(Action act)
    {
        act();
        yield break;
    }

    static IEnumerable<Wait> All(params IEnumerable<Wait>[] steps) => steps.SelectMany(it => it);
}
