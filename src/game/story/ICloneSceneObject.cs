namespace LanternsBelow.GamePlayEvents;

/// <summary>A thing that an event switches on or off together with its copies in the whole zone: all that have the same hash.</summary>
public interface ICloneSceneObject
{
    string getTemplateHash { get; }
    void Activate();
    void Deactivate();
}
