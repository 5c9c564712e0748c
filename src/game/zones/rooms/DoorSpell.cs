namespace LanternsBelow;

/// <summary>Animates a door that is locked during a fight: arms grow out of it and stir, and a mouth or eyes open on it now and then.</summary>
public sealed class DoorSpell : Component
{
    const float LongestDelay = 2; // seconds until the last arm stirs
    const float LeafHeight = 2, LeastHeight = 0.5f; // tiles: of the door's leaf, and from the floor to a mouth on it

    DoorTentacle[] tentacles = null!;
    DoorSpellElement? doorSpellElement; // the mouth or the eyes

    protected override void Wake() => tentacles = [.. Object.AllBelow<DoorTentacle>(inactiveToo: true)];
    protected override void SwitchedOn() => CastAgain();

    public void CastAgain()
    {
        tentacles.Shuffle();
        foreach (var (i, it) in tentacles.Index()) it.Grow(stirAfter: i == 0 ? 0 : Rng.Real(0, LongestDelay));
        var kind = DoorSpellElement.All[ShowDice.Int(0, DoorSpellElement.All.Length)];
        doorSpellElement = kind.Instantiate<DoorSpellElement>(parent: Object.Find("Sign"));
        PlaceElement(doorSpellElement);
    }

    /// <summary>Puts the mouth or the eyes anywhere on the leaf of an upper door. On other doors, whose leaf is hardly seen, they stay in the sign.</summary>
    void PlaceElement(DoorSpellElement element)
    {
        if (Object.GetAbove<Door>() is not { props.orientation: DoorOrientation.Top } door) return;
        var half = element.pictures[^1].Bounds.Size * element.Object.Parent!.LocalScale / 2; // the sign enlarges it
        float y = ShowDice.Real(half.Y + LeastHeight, LeafHeight - half.Y);
        element.Position = door.Position + new Vector2(ShowDice.Real(half.X, door.props.width - half.X), y);
    }

    /// <summary>Takes the arms away, within the time in which the sign fades.</summary>
    public void RemoveSpell()
    {
        foreach (var it in tentacles) it.Vanish();
        doorSpellElement?.Disappear();
    }
}
