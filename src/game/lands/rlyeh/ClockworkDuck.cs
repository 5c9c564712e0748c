using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>A clockwork duck. When the hero uses it, it waddles off, and for some seconds all enemies follow it, and none sees the hero.</summary>
public sealed class ClockworkDuck : Component, IInteractiveItem
{
    const float RunTime = 5, QuackInterval = 0.8f; // seconds
    const float RunDistance = 6; // tiles

    public static readonly Template Template = new("Rlyeh/ClockworkDuck", it =>
    {
        it.BeUsable(RlyehProps.ClockworkDuck, isOnMap: false);
        it.Get<SpriteOrder>()!.isStatic = false;
        it.Add(new Glides { pace = 1.2f });
        var remark = Line((HeroType.Professor, Texts.HeDreamsWhateverMoves), (HeroType.Ghoul, Texts.AfterYouWeSayToTheDuck));
        it.Add(new ClockworkDuck { remark = it.FirstTime("FirstDuck", remark) });
    });

    GamePlayEvent remark = null!;
    double runsUntil = double.NegativeInfinity, nextQuackAt;

    public bool isRunning => Time.Now < runsUntil;
    public bool isActivate { get; private set; } // true: cannot be used

    public void Use(UnitPlayer player) => Run(Position - player.Position);

    public void Run(Vector2 way)
    {
        if (isActivate) return;
        isActivate = true;
        this.Outline(false);
        runsUntil = Time.Now + RunTime;
        Get<Glides>()!.GoTo(Position + way.Normalized() * RunDistance);
        SoundManager.PlayAt("effects/duck", Position);
        Later(1.2f, remark).Run(this);
    }

    protected override void Frame()
    {
        if (!isRunning) return;
        PlayerManager.instancePlayer?.Hide("duck", 0.2f);
        if (Time.Now < nextQuackAt) return;
        nextQuackAt = Time.Now + QuackInterval;
        SoundManager.PlayAt("effects/duck", Position, volume: 0.6f);
        Object.GetAbove<Room>()!.CallEnemies(_ => true, QuackInterval, Position, apart: new(0.35f, 0.1f));
    }
}
