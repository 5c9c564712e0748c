namespace Engine;

/// <summary>Something the player can do: its name, and the keys and buttons that trigger it.</summary>
public sealed class InputAction(string name, params Binding[] defaults)
{
    public string Name { get; } = name;
    public List<Binding> Bindings { get; } = [.. defaults];

    public bool IsHeld => Bindings.Exists(Input.IsHeld);

    /// <summary>Whether it was pressed in this frame, while nothing else held it already.</summary>
    public bool IsPressed => Bindings.Exists(Input.IsPressed) && !Bindings.Exists(WasHeldBefore);

    /// <summary>Whether it was let go in this frame, and no other binding still holds it.</summary>
    public bool IsReleased => Bindings.Exists(Input.IsReleased) && !IsHeld;

    /// <summary>From 0 to 1: how far the stick or trigger is pushed.</summary>
    public float Value
    {
        get
        {
            float furthest = 0;
            foreach (var binding in Bindings) furthest = Math.Max(furthest, Input.Value(binding));
            return furthest;
        }
    }

    static bool WasHeldBefore(Binding it) => Input.IsHeld(it) && !Input.IsPressed(it);

    /// <summary>Gives the action its default keys and buttons again.</summary>
    public void Reset()
    {
        Bindings.Clear();
        Bindings.AddRange(defaults);
    }

    /// <summary>Gives the action its default keys again. If it has buttons of the gamepad, they stay as they are.</summary>
    public void ResetKeys()
    {
        var buttons = Bindings.FindAll(it => it.IsPad);
        Reset();
        if (buttons.Count == 0) return;
        Bindings.RemoveAll(it => it.IsPad);
        Bindings.AddRange(buttons);
    }
}

/// <summary>Four actions that together give a direction, as those of a stick.</summary>
public sealed class InputAxes(InputAction left, InputAction right, InputAction down, InputAction up)
{
    public Vector2 Value => new(right.Value - left.Value, up.Value - down.Value);

    /// <summary>Whether there is a direction in this frame, and there was none before.</summary>
    public bool IsPressed
    {
        get
        {
            bool isAnyPressed = left.IsPressed || right.IsPressed || down.IsPressed || up.IsPressed;
            bool wasAnyHeld = WasHeld(left) || WasHeld(right) || WasHeld(down) || WasHeld(up);
            return isAnyPressed && !wasAnyHeld && Value != default; // the opposite two give no direction
        }
    }

    /// <summary>Whether it was held in the frame before: it still is, or it was let go in this one.</summary>
    static bool WasHeld(InputAction action) => action.IsHeld && !action.IsPressed || action.IsReleased;
}

/// <summary>Actions that are saved and bound together.</summary>
public class ActionSet
{
    readonly List<InputAction> actions = [];

    public Members<InputAction> Actions => new(actions);

    /// <summary>All bindings in one string: "Jump=Space,PadAction1;Map=Tab".</summary>
    public string Save() => string.Join(';', actions.Select(it => $"{it.Name}={string.Join(',', it.Bindings.Select(binding => binding.Name))}"));

    /// <summary>Takes the bindings from a saved text, as far as it understands them. Actions that the text does not name keep what they have.</summary>
    public void Load(string saved)
    {
        foreach (string line in saved.Split(';'))
        {
            if (line.Split('=') is not [var name, var bindings] || actions.Find(it => it.Name == name) is not { } action) continue;
            action.Bindings.Clear();
            foreach (string text in bindings.Split(','))
                if (Binding.TryParse(text, out var binding) && !action.Bindings.Contains(binding)) action.Bindings.Add(binding);
        }
    }

    public void Reset() => actions.ForEach(it => it.Reset());

    /// <summary>Adds a binding to an action, or puts it in the place of an old one. Other actions of the set lose it.</summary>
    public void Bind(InputAction action, Binding binding, Binding? instead = null)
    {
        int place = instead is { } old ? action.Bindings.IndexOf(old) : -1;
        if (place >= 0) action.Bindings.RemoveAt(place);
        foreach (var other in actions) other.Bindings.Remove(binding);
        action.Bindings.Insert(Math.Clamp(place, 0, action.Bindings.Count), binding);
    }

    protected InputAction Add(string name, params Binding[] defaults)
    {
        var action = new InputAction(name, defaults);
        actions.Add(action);
        return action;
    }
}
