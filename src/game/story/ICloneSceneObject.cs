namespace LanternsBelow.GamePlayEvents;

/// <summary>A placed thing whose copies in a zone share one switch.</summary>
public interface ICloneSceneObject
{
    string getTemplateHash { get; }
    void Activate();
    void Deactivate();
}
