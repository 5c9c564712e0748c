using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>A clockwork duck. When the hero uses it, it waddles off, and for some seconds all enemies follow it, and none sees the hero.</summary>
public sealed class ClockworkDuck : Component, IInteractiveItem
{
    const float RunTime = 5, CallInterval = 0.8f; // seconds
    const float WayLength = 6; // tiles

    public GamePlayEvent remark = null!;

    public bool isRunning => Time.Now < runsUntil;

    double runsUntil = double.NegativeInfinity, nextCallAt;

    public bool isActivate { get; private set; } // true: cannot be used

    public void Use(UnitPlayer player) => Run(Position - player.Position);

    public void Run(Vector2 way)
    {
        if (isActivate) return;
        isActivate = true;
        this.Outline(false);
        runsUntil = Time.Now + RunTime;
        Get<Glides>()!.GoTo(Position + way.Normalized() * WayLength);
        SoundManager.PlayAt("effects/duck", Position);
        Later(1.2f, remark).Run(this);
    }

    protected override void Frame()
    {
        if (!isRunning) return;
        PlayerManager.instancePlayer?.Hide("duck", 0.2f);
        if (Time.Now < nextCallAt) return;
        nextCallAt = Time.Now + CallInterval;
        SoundManager.PlayAt("effects/duck", Position, volume: 0.6f);
        Object.GetAbove<Room>()!.CallEnemies(_ => true, CallInterval, Position, apart: new(0.35f, 0.1f));
    }
}
