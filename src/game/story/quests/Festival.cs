using LanternsBelow.GamePlayEvents;

namespace LanternsBelow;

/// <summary>
/// A feast's fire and whoever stands by it, or only one of its guests. While the feast lives there is fire and song, in every room; when it is over,
/// ashes, and somebody asleep in the snow.
/// </summary>
public sealed class FestivalFireController : Component, ICloneSceneObject
{
    public const string Feast = "Feast";

    public SceneObject? aliveCultist, deadCultist, fire1, fire2;
    public string sourceTemplateHash = Feast;

    /// <summary>Whether he turned on the hero, and will not lie down here any more.</summary>
    public bool isGone { get; private set; }

    public string getTemplateHash => sourceTemplateHash;

    public void Activate() => Show(isLiving: true, isNow: true);
    public void Deactivate() => Show(isLiving: false, isNow: true);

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

    protected override void SwitchedOn() => Show(ZoneManager.instance?.objectsStatus.GetStatus(this, true) ?? true, isNow: false);
    protected override void Destroyed() => ZoneManager.instance?.objectsStatus.RemoveCloneObject(this);

    void Show(bool isLiving, bool isNow)
    {
        aliveCultist?.Active = isLiving && !isGone;
        deadCultist?.Active = !isLiving && !isGone;
        fire1?.Active = isLiving;
        fire2?.Active = !isLiving;
        if (isLiving || isGone || deadCultist?.Get<Animator>() is not { } sleeper) return;
        if (isNow) sleeper.SetBool("IsDead", true);
        else sleeper.ShowEnd("IsDead");
    }
}

/// <summary>
/// A gathering that has been waiting for somebody. It greets the hero once he is in; a wrong answer, or a blow at one of them, and all of them turn on
/// him.
/// </summary>
public sealed class FestivalRoomController : CutScene, IAnswerCallback
{
    public const string WrongAnswer = "Wrong";

    public GamePlayEvent dialog = null!;

    /// <summary>Whether the hero has been greeted.</summary>
    public bool isActivate;
    public float waitSecondForStartDialog = 3;

    /// <summary>The one who speaks for them.</summary>
    public SceneObject? speaker;
    public Action OnAttack = () => { }, OnAgain = () => { };

    EnemySpot? gathering;
    bool isHostile;

    protected override void SwitchedOn()
    {
        if (isActivate)
        {
            Object.Active = false;
            if (!isHostile) OnAgain(); // the hero comes back in peace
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
        gathering ??= Object.Add(new EnemySpot { enemies = [.. Object.GetAbove<Room>()!.Object.AllBelow<EnemyNPC>()], OnAttack = Turn });
        Show(Approach(), then: Greet);
    }

    IEnumerable<Wait> Approach()
    {
        double end = Time.RealNow + waitSecondForStartDialog;
        if (speaker != null)
            foreach (var it in LookAt(speaker)) yield return it;
        while (Time.RealNow < end && !isHostile) yield return Wait.Frame;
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

    void Turn()
    {
        isHostile = isActivate = true;
        OnAttack();
    }
}

/// <summary>Asks for the feast's ring as long as there is a feast; afterwards it is a door.</summary>
public sealed class FestivalDoor : StoneDoor, ICloneSceneObject
{
    public Template festivalTemplate = null!;

    public string getTemplateHash => festivalTemplate.Prototype.Get<FestivalFireController>()!.getTemplateHash;

    /// <summary>Remembers whether it is open. What it was opened with ended the feast, which does not begin again.</summary>
    public override string[] savedState
    {
        get => base.savedState;
        set
        {
            base.savedState = value;
            if (firstOpened) ZoneManager.instance!.objectsStatus.SetStatus(getTemplateHash, false);
        }
    }
    public void Activate() { }
    public void Deactivate() => firstOpened = true;

    protected override void SwitchedOn() => firstOpened |= !ZoneManager.instance!.objectsStatus.GetStatus(this, true);
    protected override void Destroyed() => ZoneManager.instance?.objectsStatus.RemoveCloneObject(this);
}
