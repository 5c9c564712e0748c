namespace LanternsBelow;

/// <summary>Runs events when all its things are used up, and some seconds have passed since.</summary>
public sealed class QuestObserverCloseObjects : Component
{
    public float waitActivateEventSeconds;
    public GamePlayEvent?[] activateEvent = [];
    public Action OnActivate = () => { };
    public SceneObject[] items = [];
    public bool isActivate;

    readonly List<IInteractiveItem> interactiveCloseItems = []; // those that are not used up yet
    float waited; // seconds

    protected override void Wake() => interactiveCloseItems.AddRange(items.Select(it => it.Get<IInteractiveItem>()!));

    protected override void Frame()
    {
        if (isActivate) return;
        if (interactiveCloseItems.Count > 0)
        {
            // one in each frame
            int done = interactiveCloseItems.FindIndex(it => it.isActivate);
            if (done >= 0) interactiveCloseItems.RemoveAt(done);
            return;
        }
        if (waited <= waitActivateEventSeconds) // not with a routine: it would end when the hero leaves the room
        {
            waited += Time.Delta;
            return;
        }
        isActivate = true;
        foreach (var it in activateEvent) it?.Run();
        OnActivate();
    }
}
