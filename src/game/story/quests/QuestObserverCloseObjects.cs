namespace LanternsBelow;

/// <summary>Does something when all its things are done.</summary>
public sealed class QuestObserverCloseObjects : Component
{
    public float waitActivateEventSeconds;
    public GamePlayEvent?[] activateEvent = [];
    public Action OnActivate = () => { };
    public SceneObject[] items = [];
    public bool isActivate;

    readonly List<IInteractiveItem> interactiveCloseItems = [];
    float waited;

    protected override void Wake() => interactiveCloseItems.AddRange(items.Select(it => it.Get<IInteractiveItem>()!));

    protected override void Frame()
    {
        if (isActivate) return;
        if (interactiveCloseItems.Count > 0)
        {
            int done = interactiveCloseItems.FindIndex(it => it.isActivate);
            if (done >= 0) interactiveCloseItems.RemoveAt(done);
            return;
        }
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
