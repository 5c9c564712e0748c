namespace LanternsBelow;

/// <summary>Is switched on and off by events that name its key, a text, together with all things of the zone that have the same key.</summary>
public sealed class QuestStatusObjectHelper : Component, ICloneSceneObject
{
    public Action OnActivate = () => { }, OnDisable = () => { };
    public bool isBaseStatus; // whether it is on before an event switches it
    public string sourceTemplateHash = ""; // the key, in place of the hash of a template

    public string getTemplateHash => sourceTemplateHash;
    public void Activate() => OnActivate();
    public void Deactivate() => OnDisable();

    protected override void Wake() => ZoneManager.instance!.objectsStatus.Join(this, isBaseStatus);
}
