using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>A lock that opens when the <see cref="NoonBeam"/> has warmed it for long enough. In the niche behind it is a chest.</summary>
public sealed class HeatLock : Component
{
    public static readonly Template Template = new("Desert/HeatLock", it =>
    {
        DesertProps.HeatLock.Extend(it);
        it.Add<SpriteOutline>();
        var chest = it.AddGift(new(0, -0.7f));
        var heatLock = it.Add<HeatLock>();
        var markOpened = it.MarkDone(restore: () => heatLock.isOpen = true, "HeatLock");
        heatLock.reward = All(markOpened, Sound("effects/lever"), Line(Texts.SomewhereALockGotWarm), chest);
    });

    GamePlayEvent reward = null!;

    public bool isOpen { get; private set; }

    public void Melt()
    {
        isOpen = true;
        reward.Run(this);
    }
}
