using LanternsBelow.GamePlayEvents;
using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>Wound up, it waddles off. He dreams whatever moves, and so do they: nobody has eyes for anything else meanwhile.</summary>
public sealed class ClockworkDuck : Component, IInteractiveItem
{
    const float Runs = 5, Way = 6, Call = 0.8f;

    public GamePlayEvent remark = null!;

    /// <summary>Somebody is after it.</summary>
    public bool isRunning => Time.Now < until;

    double until = double.NegativeInfinity, nextCall;

    public bool isActivate { get; private set; }

    public void Use(UnitPlayer player) => Run(Position - player.Position);

    public void Run(Vector2 way)
    {
        if (isActivate) return;
        isActivate = true;
        this.Outline(false);
        until = Time.Now + Runs;
        Get<Glides>()!.GoTo(Position + way.Normalized() * Way);
        SoundManager.PlayAt("effects/duck", Position);
        Later(1.2f, remark).Run(this);
    }

    protected override void Frame()
    {
        if (!isRunning) return;
        PlayerManager.instancePlayer?.Hide("duck", 0.2f);
        if (Time.Now < nextCall) return;
        nextCall = Time.Now + Call;
        SoundManager.PlayAt("effects/duck", Position, 0.6f);
        Object.GetAbove<Room>()!.Heed(_ => true, Call, Position, apart: new(0.35f, 0.1f));
    }
}
