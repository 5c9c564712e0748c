namespace LanternsBelow;

/// <summary>A component whose state is saved with the zone. It is found again by its place and its class, whose name therefore must not change.</summary>
public interface ISavedThing
{
    /// <summary>The place at which the thing was built, by which it is found again.</summary>
    Vector2 home => ((Component)this).Position;

    /// <summary>The state of the thing, as any number of words. It is set before the hero first enters the room. Unknown words must do no harm.</summary>
    string[] savedState { get; set; }
}
