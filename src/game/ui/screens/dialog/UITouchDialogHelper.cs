namespace LanternsBelow;

/// <summary>Buttons beside the answers of a dialog, on touch screens: arrows that move the selection, and a tick that chooses.</summary>
public sealed class UITouchDialogHelper : Component
{
    public UISelectionInputGroup buttonGroup = null!;
    public SceneObject buttonUp = null!, buttonDown = null!;

    Selectable[] currentButtons = [];

    public static UITouchDialogHelper Build(SceneObject panel, UISelectionInputGroup answers)
    {
        var it = panel.AddElement("Arrows",
            new()
            {
                Anchor = Vector2.One, Pivot = new(1, 0), Offset = new(0, 16),
                Size = new(SlotFace.Size, 3 * SlotFace.Size), IsFree = true,
            });
        var helper = new UITouchDialogHelper { buttonGroup = answers };
        helper.buttonUp = AddControl(it, "▲", 1, helper.MoveUp);
        AddControl(it, "✓", 0.5f, helper.Confim);
        helper.buttonDown = AddControl(it, "▼", 0, helper.MoveDown);
        it.Active = false;
        return it.Add(helper);
    }

    public void StartShow(IEnumerable<Selectable> buttons)
    {
        currentButtons = [.. buttons];
        Object.Active = GlobalInputManager.currentInputDeviceType == InputDeviceType.Touch;
        CheckStateViewArrow();
    }

    public void MoveUp() => Move(Direction4.Up);
    public void MoveDown() => Move(Direction4.Down);
    public void Confim() => buttonGroup.ClickOnCurrentItem();

    public void CheckStateViewArrow()
    {
        if (currentButtons.Length == 0) return;
        bool isChoice = currentButtons.Length > 1;
        buttonUp.Active = isChoice && buttonGroup.currentSelectable != currentButtons[0];
        buttonDown.Active = isChoice && buttonGroup.currentSelectable != currentButtons[^1];
    }

    void Move(Direction4 way)
    {
        buttonGroup.InputMove(way);
        CheckStateViewArrow();
    }

    static SceneObject AddControl(SceneObject it, string sign, float side, Action clicked)
    {
        var frame = it.AddSlot(Rect.At(new(0, side), default, default)).Object;
        frame.AddWords(sign, new() { Size = new(40, Font.Text.Capitals) }, Tone.Brass).Align = new(0.5f);
        frame.Add(new Touched { clicked = clicked });
        return frame;
    }

    /// <summary>Calls back when its element is touched. A <see cref="Button"/> would take the selection from the answer.</summary>
    sealed class Touched : Component, IPress
    {
        public Action clicked = null!;

        public void Pressed(Key button, bool isDown)
        {
            if (isDown) clicked();
        }
    }
}
