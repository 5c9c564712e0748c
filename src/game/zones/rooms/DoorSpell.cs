namespace LanternsBelow;

/// <summary>Animates a door that is locked during a fight: arms grow out of it and stir, and a mouth or eyes open on it now and then.</summary>
public sealed class DoorSpell : Component
{
    const float LongestDelay = 2; // seconds until the last arm begins to stir
    const float LeafHeight = 2; // tiles, the height of an upper door's leaf
    const float LeastHeight = 0.5f; // tiles from the floor to a mouth on it, at least

    DoorTentacle[] tentacles = null!; // the arms
    DoorSpellElement? doorSpellElement; // the mouth or the eyes

    protected override void Wake() => tentacles = [.. Object.AllBelow<DoorTentacle>(inactiveToo: true)];
    protected override void SwitchedOn() => CastAgain();

    /// <summary>Lets the arms grow, and a mouth or eyes appear in another place than before.</summary>
    public void CastAgain()
    {
        tentacles.Shuffle();
        for (int i = 0; i < tentacles.Length; i++) tentacles[i].Grow(stirAfter: i == 0 ? 0 : Rng.Real(0, LongestDelay)); // one stirs at once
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
