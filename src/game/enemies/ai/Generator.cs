namespace LanternsBelow;

/// <summary>Something out of which enemies come until it is destroyed.</summary>
public abstract class Generator : UnitEnemy
{
    int guests;

    /// <summary>What the hero says so that the player knows it: it may look like any other thing in the room.</summary>
    protected abstract int Warning { get; }

    /// <summary>Called for each who comes out of it. Of the second one the hero speaks.</summary>
    protected void CountGuest()
    {
        if (++guests == 2) Tale.Line(Warning).Run(this);
    }
}
