namespace LanternsBelow;

/// <summary>The way out of a zone, in its final room.</summary>
public abstract class ExitFromZone : Component
{
    /// <summary>Told with a way out that nobody knew of.</summary>
    public static event Action<SceneObject> OnAppear = _ => { };

    public abstract void Open();

    /// <summary>Opens, unless it was told to wait a little first.</summary>
    public abstract void OpenWithBlockCheck();

    protected void Appear() => OnAppear(Object);
}

public enum ExitType { VisibleOnStart, NonVisibleOnStart, ActivateOnStart }
