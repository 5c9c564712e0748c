namespace LanternsBelow;

/// <summary>A secret way out of the hub. Once all five sleepers are beaten, it takes the hero away when he uses the item "Night-light" beside it.</summary>
public sealed class SaveRoomSecretPortal : PortalDeparture, ICloneSceneObject
{
    public string[] keysPortal = []; // the saved flags of the five sleepers' doors
    public float distance = 2; // tiles at which the hero is beside it

    /// <summary>The name of a switch in <see cref="ZoneObjectsStatus"/>. The night-light turns it on, which calls <see cref="Activate"/>.</summary>
    public string sourceTemplateHash = "";

    /// <summary>The night-light also calls enemies, wherever the hero uses it. When it opens the way out, these events are stopped.</summary>
    public SpawnEnemiesEvent?[] enamiesSpawner = [];

    public bool playerIsEnterCollider { get; private set; }
    public string getTemplateHash => sourceTemplateHash;

    /// <summary>Whether all sleepers are beaten. Reads this from the saved profile, not from the running zone.</summary>
    public bool isCanTeleporting =>
        UserProfileController.profile?.globalHeroProgress?.gameAchievements is { } saved
            && Array.TrueForAll(keysPortal, it => saved.GetIntValue(it) > SaveRoomLegendaryPortal.stateOpenPortal);

    static ZoneObjectsStatus Status => ZoneManager.instance!.objectsStatus;

    protected override void SwitchedOn() => GamePlayStateManager.WhenInitialized(Init);
    protected override void SwitchedOff() => GamePlayStateManager.OnGamePlayIsInitialize -= Init;

    public void Init() => Status.Join(this, isActive: false);

    protected override void Frame() => SetPlayerStay(PlayerManager.instancePlayer is { } hero && Vector2.Distance(hero.Position, Position) <= distance);

    public void SetPlayerStay(bool isActive) => playerIsEnterCollider = isActive;

    /// <summary>Called when the hero uses the night-light, wherever he is. Turns the switch off again for the next time.</summary>
    public void Activate()
    {
        if (playerIsEnterCollider && isCanTeleporting) Teleporting();
        Status.SetStatus(sourceTemplateHash, isActive: false);
    }

    public void Deactivate() { }

    public override void Teleporting()
    {
        base.Teleporting();
        foreach (var it in enamiesSpawner) it?.HardStopSpawn();
    }
}
