namespace LanternsBelow;

/// <summary>Takes the hero to another zone by its name.</summary>
public sealed class QuestTeleportInZone : Component
{
    public string zoneOut = "";
    public AudioClip? sound;

    public void Teleporting()
    {
        GamePlayStateManager.Inst?.ZoneCompleted(NextZoneType.Concrete, zoneOut);
        this.PlayEffect(sound);
    }
}
