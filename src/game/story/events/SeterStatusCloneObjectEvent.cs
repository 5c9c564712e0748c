namespace LanternsBelow.GamePlayEvents;

/// <summary>Switches all copies of things on or off, by their templates or by their keys.</summary>
public sealed class SeterStatusCloneObjectEvent : GamePlayEvent
{
    public sealed record StatusIdObject(string id);

    public Template?[] sourceTemplates = [];
    public bool isActivate;
    public StatusIdObject?[] outRefTemplates = [];

    public override bool IsLasting => true;

    public override void Run(object? sender)
    {
        var status = ZoneManager.instance!.objectsStatus;
        foreach (var it in sourceTemplates)
            if (it?.Prototype.Get<ICloneSceneObject>() is { } copy) status.SetStatus(copy.getTemplateHash, isActivate);
        foreach (var it in outRefTemplates)
            if (it is { id: not "" }) status.SetStatus(it.id, isActivate);
    }
}
