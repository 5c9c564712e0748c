namespace LanternsBelow;

/// <summary>Is called when the order of its object's sprite has changed.</summary>
public interface IOnUpdateSpriteOrder
{
    void OnUpdateSpriteOrder();
}

/// <summary>Draws what stands further down the screen in front.</summary>
public sealed class SpriteOrder : Component
{
    public const int StepsPerTile = 10;

    public bool isStatic = true; // it never moves, so it is sorted only when it appears
    public bool isCallUpdateOrder; // tells the other components of its object about changes
    public SceneObject? referenceSceneObject; // the object whose place counts instead of its own
    public int sortingOrderTweak; // how much further in front it is drawn than its place says, in steps
    Renderer? rdr;
    bool stopped;

    /// <summary>The order of what stands at this height: the lower on the screen, the further in front, but behind what has the usual order, 0.</summary>
    public static int OrderAt(float y) => -500 - (int)(StepsPerTile * y);

    public void Init() => rdr = Get<Renderer>();

    public void SetOrder()
    {
        if (rdr == null) return;
        int before = rdr.Order;
        rdr.Order = sortingOrderTweak + OrderAt((referenceSceneObject ?? Object).Position.Y);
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
