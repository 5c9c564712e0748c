namespace LanternsBelow;

/// <summary>The thing that is used last in a small quest.</summary>
public interface IQuestThing : IInteractiveItem
{
    /// <summary>Puts the thing into the state that it has after its last use.</summary>
    void BeDone();
}
