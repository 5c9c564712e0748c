using LanternsBelow.GamePlayEvents;

namespace LanternsBelow;

/// <summary>A secret way down, which opens when a night-light is used beside it after all sleepers have gone back to sleep.</summary>
public sealed class SaveRoomSecretPortal : PortalDeparture, ICloneSceneObject
{
    const int stateOpenPortal = 2;

    public string[] keysPortal = [];

    /// <summary>The enemies whom the night-light would call otherwise.</summary>
    public SpawnEnemiesEvent?[] enamiesSpawner = [];
    public float distance = 2;
    public string sourceTemplateHash = "";

    public bool playerIsEnterCollider { get; private set; }
    public string getTemplateHash => sourceTemplateHash;

    /// <summary>Whether all sleepers sleep again. Asks what is saved, not what the running zone knows.</summary>
    public bool isCanTeleporting =>
        UserProfileController.profile?.globalHeroProgress?.gameAchievements is { } saved
            && Array.TrueForAll(keysPortal, it => saved.GetIntValue(it) > stateOpenPortal);

    static ZoneObjectsStatus Status => ZoneManager.instance!.objectsStatus;

    protected override void SwitchedOn() => GamePlayStateManager.WhenInitialized(Init);

    protected override void SwitchedOff() => GamePlayStateManager.OnGamePlayIsInitialize -= Init;
    protected override void Destroyed() => ZoneManager.instance?.objectsStatus.RemoveCloneObject(this);

    public void Init()
    {
        Status.Join(this, isActive: true);
        Status.SetStatus(sourceTemplateHash, false);
    }

    protected override void Frame() => SetPlayerStay(PlayerManager.instancePlayer is { } hero && Vector2.Distance(hero.Position, Position) <= distance);

    public void SetPlayerStay(bool isActive) => playerIsEnterCollider = isActive;

    public void Activate()
    {
        if (playerIsEnterCollider && isCanTeleporting) Teleporting();
        Status.SetStatus(sourceTemplateHash, false);
    }

    public void Deactivate() { }

    public override void Teleporting()
    {
        base.Teleporting();
        foreach (var it in enamiesSpawner) it?.HardStopSpawn();
    }
}
