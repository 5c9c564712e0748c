namespace LanternsBelow;

/// <summary>
/// A fire at a feast, a guest beside it, or both. All those of the zone are switched together: during the feast the fires burn; after it there are ashes, and
/// the guests lie asleep.
/// </summary>
public sealed class FestivalFireController : Component, ICloneSceneObject
{
    public const string Feast = "Feast";

    public SceneObject? aliveCultist, deadCultist; // the guest during the feast, and asleep after it
    public SceneObject? fire1, fire2; // the fire, and its ashes
    public string sourceTemplateHash = Feast;

    /// <summary>Whether the guest has become an enemy, so that he no longer appears here.</summary>
    public bool isGone { get; private set; }

    public string getTemplateHash => sourceTemplateHash;

    public void Activate() => Show(isLiving: true, isSeen: true);
    public void Deactivate() => Show(isLiving: false, isSeen: true);

    /// <summary>Removes the guest, awake or asleep.</summary>
    public void Leave()
    {
        isGone = true;
        aliveCultist?.Active = false;
        deadCultist?.Active = false;
    }

    protected override void Wake()
    {
        if (aliveCultist?.Get<EnemyNPC>() is { } guest) guest.OnSpawnEnemy += () => isGone = true;
    }

    protected override void SwitchedOn() => Show(ZoneManager.instance?.objectsStatus.GetStatus(this, isActive: true) ?? true, isSeen: false);

    /// <param name="isLiving">whether the feast goes on</param>
    /// <param name="isNow">whether the hero sees the change; otherwise the guest already lies there</param>
    void Show(bool isLiving, bool isSeen)
    {
        aliveCultist?.Active = isLiving && !isGone;
        deadCultist?.Active = !isLiving && !isGone;
        fire1?.Active = isLiving;
        fire2?.Active = !isLiving;
        if (isLiving || isGone || deadCultist?.Get<Animator>() is not { } sleeper) return;
        if (isSeen) sleeper.SetBool("IsDead", true);
        else sleeper.ShowEnd("IsDead");
    }
}

/// <summary>A group of people who greet the hero when he comes in. After a wrong answer, or if he hits one of them, all of them attack him.</summary>
public sealed class FestivalRoomController : CutScene, IAnswerCallback
{
    public const string WrongAnswer = "Wrong";

    public GamePlayEvent dialog = null!;
    public bool isActivate; // whether the hero has been greeted or attacked. From then on this controller has nothing to do.
    public float waitSecondForStartDialog = 3; // from when the hero comes in
    public SceneObject? speaker; // the one who talks to the hero
    public Action OnAttack = () => { }; // called when they attack the hero
    public Action OnAgain = () => { }; // called when he comes back, and there was no fight

    EnemySpot? gathering; // all who are there
    bool isHostile;

    protected override void SwitchedOn()
    {
        if (isActivate)
        {
            Object.Active = false;
            if (!isHostile) OnAgain();
        }
        else ZoneManager.instance?.RoomChangeEnd += StartFestival;
    }

    protected override void SwitchedOff()
    {
        ZoneManager.instance?.RoomChangeEnd -= StartFestival;
        base.SwitchedOff();
    }

    void StartFestival()
    {
        ZoneManager.instance!.RoomChangeEnd -= StartFestival;
        gathering ??= Object.Add(new EnemySpot { enemies = [.. Object.GetAbove<Room>()!.Object.AllBelow<EnemyNPC>()], OnAttack = BecomeHostile });
        Show(Approach(), then: Greet);
    }

    IEnumerable<Wait> Approach()
    {
        double greetingTime = Time.RealNow + waitSecondForStartDialog;
        if (speaker != null)
            foreach (var wait in LookAt(speaker)) yield return wait;
        while (Time.RealNow < greetingTime && !isHostile) yield return Wait.Frame;
    }

    void Greet()
    {
        if (isHostile) return;
        isActivate = true;
        dialog.Run(this);
    }

    public void Call(string word)
    {
        if (word == WrongAnswer) ActivateAllEnemies();
    }

    public void ActivateAllEnemies() => gathering?.AttackPlayer();

    void BecomeHostile()
    {
        isHostile = isActivate = true;
        OnAttack();
    }
}

/// <summary>Asks for an item as long as the feast is on; afterwards it is a usual door.</summary>
public sealed class FestivalDoor : StoneDoor, ICloneSceneObject
{
    public Template festivalTemplate = null!;

    public string getTemplateHash => festivalTemplate.Prototype.Get<FestivalFireController>()!.getTemplateHash;

    /// <summary>Opening the door has ended the feast, so an open door in a save switches the feast off again.</summary>
    public override string[] savedState
    {
        get => base.savedState;
        set
        {
            base.savedState = value;
            if (firstOpened) ZoneManager.instance!.objectsStatus.SetStatus(getTemplateHash, isActive: false);
        }
    }
    public void Activate() { }
    public void Deactivate() => firstOpened = true;

    /// <summary>Asks for nothing if the feast was over before the hero came.</summary>
    protected override void SwitchedOn() => firstOpened |= !ZoneManager.instance!.objectsStatus.GetStatus(this, isActive: true);
}
