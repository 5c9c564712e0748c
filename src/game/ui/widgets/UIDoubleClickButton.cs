namespace LanternsBelow;

/// <summary>Counts a click soon after another as a double one.</summary>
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
