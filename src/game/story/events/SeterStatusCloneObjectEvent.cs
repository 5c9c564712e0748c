namespace LanternsBelow.GamePlayEvents;

/// <summary>Switches things in all rooms of the zone on or off: those that are made from certain templates, and those with certain keys.</summary>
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
