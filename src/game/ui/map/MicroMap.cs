namespace LanternsBelow;

/// <summary>The small map in the corner of the battle screen.</summary>
public sealed class MicroMap : Component
{
    public bool isShowing { get; private set; }

    public void ShowHide(bool isShow) => isShowing = isShow;
}
