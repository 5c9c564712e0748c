namespace LanternsBelow;

/// <summary>
/// Something in a room that a saved zone gives back as it was. A component that says what it is takes part; no list is kept. It is found
/// again by its kind and its place, so a room may be changed while somebody is on his way through the zone. The kind is the name of its class: whoever
/// gives that another name shuts in old saves what was open.
/// </summary>
public interface IKept
{
    /// <summary>Where it was built, by which it is found again.</summary>
    Vector2 home => ((Component)this).Position;

    /// <summary>
    /// What it is now, in as many words as it needs. It is set before the room was ever entered, and words that it does not know must do no harm.
    /// </summary>
    string[] kept { get; set; }
}
