namespace LanternsBelow;

/// <summary>A wall that opens when the right item is put into it.</summary>
public sealed class QuestItemWall : Component, IInteractiveItem, ISuccessfulQuestEvent
{
    public SceneObject activeState = null!, disableState = null!;
    public GamePlayEvent gamePlayEvent = null!;
    public bool isActive = true;

    public bool isActivate => !isActive; // used up, since the wall is open

    public void Use(UnitPlayer player)
    {
        if (isActive) gamePlayEvent.Run(this);
    }

    /// <summary>Opens the wall. The item is gone, so the zone saves that the wall is open.</summary>
    public void OnSuccessfulQuestEvent()
    {
        Open();
        Get<QuestStatusHelper>()?.ActivateFlag();
        ZoneManager.instance?.AdjustNavMaps(); // enemies can walk there now
    }

    public void Open()
    {
        isActive = false;
        activeState.Active = false;
        disableState.Active = true;
        foreach (var it in Object.AllBelow<BoxCollider>(inactiveToo: true)) it.Enabled = false;
        this.LoseMark();
    }
}
