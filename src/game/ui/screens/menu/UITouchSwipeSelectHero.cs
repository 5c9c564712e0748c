namespace LanternsBelow;

/// <summary>Calls back when the player swipes to the left or right, with a finger or the mouse. Lengths are in percent of the screen.</summary>
public sealed class UITouchSwipeSelectHero : Component
{
    public float percentBorder = 20, percentMinLenght = 8;
    public bool isActive;
    public Action OnLeft = () => { }, OnRight = () => { };

    bool isPresed;
    Vector2 startPosition;

    public void OnDown()
    {
        isPresed = true;
        startPosition = Pointer.Place;
    }

    public void OnUp()
    {
        if (!isPresed) return;
        isPresed = false;
        var way = (Pointer.Place - startPosition) / Canvas.Screen.Size * 100;
        if (way.Length() < percentMinLenght || MathF.Abs(way.Y) > percentBorder) return;
        if (way.X < 0) OnLeft();
        else OnRight();
    }

    protected override void SwitchedOn() => isPresed = false;

    protected override void Frame()
    {
        bool isDown = Input.IsHeld(Key.MouseLeft) || Input.Touches.Length > 0;
        if (!isActive || isDown == isPresed) return;
        if (isDown) OnDown();
        else OnUp();
    }
}
