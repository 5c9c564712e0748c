namespace LanternsBelow;

/// <summary>Tells two clicks in quick succession from single ones, and calls back for them.</summary>
public sealed class UIDoubleClickButton : Component
{
    public Action OnDoubleClick = () => { };
    public float waitSecondClickTime = 0.3f;

    float latTimeClicked = float.NegativeInfinity;

    public void OnClick()
    {
        if (Time.Now < latTimeClicked + waitSecondClickTime) OnDoubleClick();
        else latTimeClicked = (float)Time.Now;
    }
}
