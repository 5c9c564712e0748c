namespace LanternsBelow;

/// <summary>Switches all copies of a thing on or off at once: the same one may stand in several rooms. Copies have the same getTemplateHash.</summary>
public sealed class ZoneObjectsStatus
{
    // both by that name
    readonly Dictionary<string, bool> objestsStatus = []; // whether the copies are on
    readonly Dictionary<string, List<ICloneSceneObject>> cloneObjects = []; // the copies

    /// <summary>Joins a copy to the others, and tells whether it is on.</summary>
    public bool GetStatus(ICloneSceneObject clone, bool isActive)
    {
        Join(clone, isActive);
        return objestsStatus[clone.getTemplateHash];
    }

    /// <summary>Joins a copy to the others. The first one decides whether all of them are on at first.</summary>
    public void Join(ICloneSceneObject clone, bool isActive)
    {
        objestsStatus.TryAdd(clone.getTemplateHash, isActive);
        var clones = CopiesOf(clone.getTemplateHash);
        if (!clones.Contains(clone)) clones.Add(clone);
    }

    public void SetStatus(string source, bool isActive)
    {
        objestsStatus[source] = isActive;
        foreach (var clone in CopiesOf(source).ToArray())
            if (clone is Component { IsDestroyed: true }) RemoveCloneObject(clone);
            else if (isActive) clone.Activate();
            else clone.Deactivate();
    }

    public void RemoveCloneObject(ICloneSceneObject clone) => CopiesOf(clone.getTemplateHash).Remove(clone);

    List<ICloneSceneObject> CopiesOf(string source) => cloneObjects.TryGetValue(source, out var clones) ? clones : cloneObjects[source] = [];
}
