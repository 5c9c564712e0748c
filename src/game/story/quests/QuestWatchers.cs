/*
 * Four independent components turn something they watch into a call of an action that others
 * assign. The observer of used things and the timer look in each frame, while the area and the
 * furniture react to events. The observer fires once, the timer once for each wait.
 */
using LanternsBelow.GamePlayEvents;

namespace LanternsBelow;

/// <summary>Does something when all its things are done.</summary>
public sealed class QuestObserverCloseObjects : Component
{
    public float waitActivateEventSeconds;
    public GamePlayEvent?[] activateEvent = [];
    public Action OnActivate = () => { };
    public SceneObject[] items = [];
    public bool isActivate;

    /// <summary>
    /// Things not yet seen as used. One that was removed is not asked again, even if its isActivate
    /// changes back.
    /// </summary>
    readonly List<IInteractiveItem> interactiveCloseItems = [];
    float waited;

    protected override void Wake()
    {
        foreach (var it in items) interactiveCloseItems.Add(it.Get<IInteractiveItem>()!);
    }

    protected override void Frame()
    {
        if (isActivate) return;
        if (interactiveCloseItems.Count > 0)
        {
            // At most one goes per frame: three things used at once take three frames, and the
            // wait begins in the fourth.
            if (interactiveCloseItems.FindIndex(it => it.isActivate) is >= 0 and var done) interactiveCloseItems.RemoveAt(done);
            return;
        }
        // Even with 0 seconds, one frame is spent here before the events run.
        if (waited <= waitActivateEventSeconds) // no routine: the hero may leave meanwhile
        {
            waited += Time.Delta;
            return;
        }
        isActivate = true;
        foreach (var it in activateEvent) it?.Run();
        OnActivate();
    }
}

/// <summary>An area that notices one kind of visitor, but not too often.</summary>
public sealed class QuestTriggerHelper : Component
{
    public string triggerEnterObjectTag = "Player";
    public Action OnEnter = () => { }, OnExit = () => { }, OnStay = () => { };

    /// <summary>Seconds for which it then notices nobody else coming or going.</summary>
    public float timeOut;

    /// <summary>
    /// So early that the first visitor is noticed whatever timeOut is.
    /// </summary>
    double lastPlayMessageTime = double.MinValue;

    protected override void ContactBegan(Collider mine, Collider other) => Notice(other, OnEnter);
    protected override void ContactEnded(Collider mine, Collider other) => Notice(other, OnExit);

    protected override void ContactStayed(Collider mine, Collider other)
    {
        if (other.Object.Tag == triggerEnterObjectTag) OnStay();
    }

    void Notice(Collider other, Action tell)
    {
        // Coming and going share one time: with timeOut 2, a visitor who enters at 10 and leaves
        // at 11 causes no OnExit.
        if (other.Object.Tag != triggerEnterObjectTag || Time.Now < lastPlayMessageTime + timeOut) return;
        tell();
        lastPlayMessageTime = Time.Now;
    }
}

/// <summary>A timer of the game's own time.</summary>
public sealed class QuestWaitAction : Component
{
    public float waitSeconds, addRandomSeconds;
    public bool isLoop;
    public Action OnWait = () => { };

    double timePlayAction;
    bool isWait;

    public void StartWait()
    {
        // A call during a wait neither restarts nor prolongs it.
        if (isWait) return;
        timePlayAction = Time.Now + waitSeconds + Rng.Real(0, addRandomSeconds);
        isWait = true;
    }

    protected override void SwitchedOn()
    {
        if (isLoop) StartWait();
    }

    protected override void Frame()
    {
        if (!isWait || Time.Now < timePlayAction) return;
        isWait = false;
        OnWait();
        if (isLoop) StartWait();
    }
}

/// <summary>Tells when a piece of furniture breaks.</summary>
public sealed class QuestRoomItemStateHelper : Component
{
    public RoomProperty roomItem = null!;
    public Action OnDestroy = () => { };

    /// <summary>
    /// Needs roomItem by the first frame, but OnDestroy may be assigned later.
    /// </summary>
    protected override void FirstFrame() => roomItem.OnDestroy += () => OnDestroy();
}
