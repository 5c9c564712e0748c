namespace LanternsBelow;

/// <summary>Something that can be thrown.</summary>
public interface IThrowable
{
    /// <param name="position">where it starts; without one, at the hero</param>
    /// <param name="time">seconds in the air, 0 for the usual 0.6</param>
    /// <param name="pbHeight">the height of the arc, 0 for the usual 0.5</param>
    void Throw(Vector2 direction, float distance, Vector2? position = null, float time = 0, float pbHeight = 0);
}

/// <summary>A mine that a hero lays.</summary>
public interface IDropMine
{
    void DropMine(Vector2 groundHeroPos, Vector2 targetPos);
}
