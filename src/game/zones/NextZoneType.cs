namespace LanternsBelow;

/// <summary>How a zone is left: home to the hub, on to the next chapter (which is not random), or to a zone by its name.</summary>
public enum NextZoneType { Save, Random, Concrete }
