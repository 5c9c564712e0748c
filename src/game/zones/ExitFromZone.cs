namespace LanternsBelow;

/// <summary>The way out of a zone, in its last room.</summary>
public abstract class ExitFromZone : Component
{
    public static event Action<SceneObject> OnAppear = _ => { }; // raised with an exit that was hidden until now

    public abstract void Open();

    /// <summary>Opens, except in the first seconds after the exit was switched on.</summary>
    public abstract void OpenWithBlockCheck();

    /// <summary>Tells the map that the exit is no longer hidden.</summary>
    protected void Appear() => OnAppear(Object);
}

/// <summary>Whether an exit is seen while it is shut, is hidden until it opens, or is open from the start.</summary>
public enum ExitType { VisibleOnStart, NonVisibleOnStart, ActivateOnStart }
