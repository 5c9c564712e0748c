namespace LanternsBelow.GamePlayEvents;

/// <summary>A lever with two positions.</summary>
public sealed class SwitcherRoomObject : Component, IInteractiveItem
{
    public GamePlayEvent?[] initialEvents = [], activateEvents = [], deactivateEvents = [];
    public bool isReusable = true, isUsed, isActiveState;
    public Sprite? activeState, deactiveState;

    public bool isActivate => isUsed; // used up, whichever position it has

    protected override void FirstFrame()
    {
        Show(false);
        foreach (var it in initialEvents) it!.Run(this);
    }

    public void Use(UnitPlayer player)
    {
        isUsed = !isReusable;
        Show(!isActiveState);
        SoundManager.PlayAt("effects/lever", Position);
        foreach (var it in isActiveState ? activateEvents : deactivateEvents) it?.Run(this);
    }

    void Show(bool isOn)
    {
        isActiveState = isOn;
        Get<SpriteRenderer>()?.Sprite = isOn ? activeState : deactiveState;
    }
}
