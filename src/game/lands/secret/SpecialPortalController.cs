namespace LanternsBelow;

/// <summary>Opens a way out once all enemies in the room are dead. It looks every three seconds.</summary>
public sealed class SpecialPortalController : Component
{
    const float exitControlPeriod = 3; // seconds

    public ExitFromZone portalExit = null!;
    public bool exitControlOn;
    float time; // since it last looked

    public void StartExitControl() => exitControlOn = true;

    public void ExitControl()
    {
        if (ZoneManager.instance?.actualRoom is { isLiveMonsters: false }) portalExit.Open();
    }

    protected override void Frame()
    {
        if (!exitControlOn) return;
        time += Time.Delta;
        if (time < exitControlPeriod) return;
        ExitControl();
        time = 0;
    }
}
