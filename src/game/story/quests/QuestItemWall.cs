using LanternsBelow.GamePlayEvents;

namespace LanternsBelow;

/// <summary>A wall with a hole of a certain shape. Once the right thing is in it, it is no wall any more.</summary>
public sealed class QuestItemWall : Component, IInteractiveItem, ISuccessfulQuestEvent
{
    public SceneObject activeState = null!, disableState = null!;
    public GamePlayEvent gamePlayEvent = null!;
    public bool isActive = true;

    public bool isActivate => !isActive;

    public void Use(UnitPlayer player)
    {
        if (isActive) gamePlayEvent.Run(this);
    }

    /// <summary>Opens the wall. What was handed in is gone, so the zone keeps in mind that it is open.</summary>
    public void OnSuccessfulQuestEvent()
    {
        Open();
        Get<QuestStatusHelper>()?.ActivateFlag();
        ZoneManager.instance?.AdjustNavMaps(); // enemies can walk there now
    }

    public void Open()
    {
        isActive = false;
        (activeState.Active, disableState.Active) = (false, true);
        foreach (var it in Object.AllBelow<BoxCollider>(inactiveToo: true)) it.Enabled = false;
        this.LoseMark();
    }
}
