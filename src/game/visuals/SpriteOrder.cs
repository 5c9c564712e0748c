namespace LanternsBelow;

/// <summary>Is called when the order of its object's sprite has changed.</summary>
public interface IOnUpdateSpriteOrder
{
    void OnUpdateSpriteOrder();
}

/// <summary>Draws what stands further down the screen in front.</summary>
public sealed class SpriteOrder : Component
{
    public bool isStatic = true, isCallUpdateOrder; // whether it never moves: it is sorted when it appears, and left alone
    public SceneObject? referenceSceneObject; // the object whose place counts instead of its own
    public int sortingOrderTweak; // how much further in front it is drawn than its place says: 10 for each tile
    Renderer? rdr;
    bool stopped;

    public void Init() => rdr = Get<Renderer>();

    public void SetOrder()
    {
        if (rdr == null) return;
        int before = rdr.Order;
        rdr.Order = sortingOrderTweak - 500 - (int)(10 * (referenceSceneObject ?? Object).Position.Y);
        if (isCallUpdateOrder && rdr.Order != before) CallUpdateSpriteOrder();
    }

    /// <summary>Sorts it anew, after a change of the reference or the renderer.</summary>
    public void UpdateOrder()
    {
        Init();
        SetOrder();
    }

    /// <summary>Keeps the order that it has now.</summary>
    public void Stop() => stopped = true;

    public void CallUpdateSpriteOrder()
    {
        foreach (var component in Object.Components) (component as IOnUpdateSpriteOrder)?.OnUpdateSpriteOrder();
    }

    protected override void Wake() => Init();
    protected override void SwitchedOn() => SetOrder();
    protected override void FirstFrame() => SetOrder();

    protected override void LateFrame()
    {
        if (!stopped) SetOrder();
        if (isStatic || stopped) Enabled = false;
    }
}
