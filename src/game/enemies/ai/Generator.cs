namespace LanternsBelow;

/// <summary>An object from which enemies come until it is destroyed.</summary>
public abstract class Generator : UnitEnemy
{
    int spawned; // how many enemies have come out

    /// <summary>The number of the text by which the hero tells the player where the enemies come from: it may look like any other thing in the room.</summary>
    protected abstract int Warning { get; }

    /// <summary>To be called for each enemy that comes out. At the second one the hero says the warning.</summary>
    protected void CountEnemy()
    {
        spawned++;
        if (spawned == 2) Tale.Line(Warning).Run(this);
    }
}
