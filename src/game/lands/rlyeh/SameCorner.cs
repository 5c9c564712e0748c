using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>
/// One of two corners of a room that are the same place. If the hero stays here for a moment, he is in the other one, and no enemy sees him for ten seconds. If
/// he only passes, nothing happens.
/// </summary>
public sealed class SameCorner : Component
{
    const float StayTime = 0.55f, HideTime = 10; // seconds
    const float LeftDistance = 1.1f; // tiles from a corner at which the hero has left it

    public static readonly Template Template = new("Rlyeh/SameCorner", it =>
    {
        Props.Flat("rlyeh", "same_corner").Extend(it);
        it.Add(new CircleCollider { Radius = 0.45f, IsTrigger = true });
        it.AddChild("Light").Add(new Lamp { Colour = new(0.35f, 1.2f, 0.95f), Radius = 2.6f, Height = 0.5f, HasShadows = false });
        var remark = Line((HeroType.Professor, Texts.RemarkableIAmBehindThem), (HeroType.Ghoul, Texts.PardonUsWeSeemToHaveCome));
        it.Add(new SameCorner { remark = it.FirstTime("SameCornerKnown", remark) });
    });

    GamePlayEvent remark = null!;
    float stayedFor;
    bool hasTakenHero; // until he leaves both corners, so that he is not taken back at once

    protected override void ContactStayed(Collider mine, Collider other)
    {
        if (hasTakenHero || Feet.Of(other) is not UnitPlayer { isDead: false } hero) return;
        stayedFor += Time.Delta;
        if (stayedFor < StayTime) return;
        if (Object.GetAbove<Room>()!.Object.AllBelow<SameCorner>().Find(it => it != this) is not { } there) return;
        hasTakenHero = there.hasTakenHero = true;
        SoundManager.PlayAt("effects/teleport", Position);
        hero.Position = there.Position;
        hero.Hide("corner", HideTime, evenAfterAttack: true);
        CameraManager.Instance?.Shake(force: 1, time: 0.1f);
        Later(0.8f, remark).Run(this);
    }

    protected override void Frame()
    {
        if (PlayerManager.IsHeroWithin(Position, LeftDistance)) return;
        hasTakenHero = false;
        stayedFor = 0;
    }
}
