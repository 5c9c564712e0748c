using LanternsBelow.GamePlayEvents;

namespace LanternsBelow;

/// <summary>
/// The Long Call. Three lamps shine for Dagon, and each that breaks gives time back. A curate comes with the third. Then the wireless can be
/// reached, and somebody out there is still on watch.
/// </summary>
public sealed class DagonController : SleepersNight, ICloneSceneObject
{
    public const string Hash = "TheLongCall";

    public Dagon dagon = null!;
    public SceneObject dagonAcnhor = null!, firstCrystal = null!, secondCrystal = null!, priestAnchor = null!;

    int counterCrystal;

    public string getTemplateHash => Hash;

    protected override void Destroyed()
    {
        base.Destroyed();
        ZoneManager.instance?.objectsStatus.RemoveCloneObject(this);
    }

    protected override void Begin()
    {
        clock = new() { limit = () => dagon.secondsAlive, bar = dagon.healthViewer, over = PlayerStartGameOver };
        foreach (var crystal in Scene.All<DagonCrystal>()) crystal.OnDie += DieCrystal;
        Open(All(Pause(2), LookAt(dagonAcnhor), Pause(2)), All(LookAt(firstCrystal), Pause(1.5f), LookAt(secondCrystal), Pause(1.5f)));
        ZoneManager.instance!.objectsStatus.GetStatus(this, true);
        Scene.Find<DagonPriest>()!.HideOriginalCrystal();
    }

    /// <summary>Somebody has answered on the wireless.</summary>
    public void Activate() => Win(All(Pause(1), LookAt(dagonAcnhor), Pause(1.5f), Until("FinishDie", dagon.Die), Do(Record), Pause(2)));
    public void Deactivate() { }

    public void DieCrystal()
    {
        KillAllEnemyInRoom();
        clock!.Give(dagon.destroyScrystalSecondsFine);
        Ease();
        EnterMusic(counterCrystal + 1);
        switch (counterCrystal++)
        {
            case 0: Interrupt(All(Pause(1), LookAt(dagonAcnhor), Pause(1), Until("ReturnToPlayer", dagon.WakeUp), Pause(1), LookBack())); break;
            case 1:
                Interrupt(All(Pause(1), LookAt(dagonAcnhor), Pause(1), Until("UnlockPriest", dagon.Turn), Pause(1), LookAt(priestAnchor), Until("PriestSpawned", SpawnPriest),
                Pause(0.5f), LookBack())); break;
            case 2:
                StopSpawnEnemy();
                Scene.Find<DagonRadioController>()!.Unlock();
                break;
        }
    }

    void SpawnPriest() => Scene.Find<DagonPriest>()!.SpawnPriest(this);

    public void PriestSpawned(UnitEnemy enemy)
    {
        enemy.OnDie += StopSpawnEnemy;
        Hear("PriestSpawned");
    }

    void PlayerStartGameOver() => Lose(All(Pause(0.5f), LookAt(dagonAcnhor), Until("EndPlayerGameOver", dagon.PlayGameOverPlayer), Pause(1)));
}
