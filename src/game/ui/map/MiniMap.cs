using LanternsBelow.ZoneGeneration;

namespace LanternsBelow;

/// <summary>The map of the zone.</summary>
public sealed class MiniMap : Component
{
    public static MiniMap? instance { get => field.Living(); private set; }

    /// <summary>Every room is on it already.</summary>
    public bool showAll { get; private set; }

    /// <summary>Shown large.</summary>
    public bool IsShowing { get; private set; }

    public void Build(ZoneGenerationState state) { }
    public void Rebuild(ZoneGenerationState state) { }
    public void Invalidate() { }
    public void ShowHide(bool show) { }
    public void ShowAll(bool state, bool debugMode) => showAll = state;
    public void ToggleShowAll(bool debugMode) => ShowAll(!showAll, debugMode);

    /// <summary>Something lies on the floor of a room.</summary>
    public void AddPickableObj(SceneObject it) { }
    public void AddQuestObject(SceneObject it) { }

    /// <summary>It was opened, taken or used up.</summary>
    public void RemoveObject(SceneObject it) { }

    protected override void Wake() => instance = this;
}
