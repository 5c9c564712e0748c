using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>Things of the fights in R'lyeh: see-saws, corners that teleport the hero, a bath, and a duck.</summary>
public static class RlyehFights
{
    public static readonly Template
        SeeSaw = new("Rlyeh/SeeSaw", it =>
        {
            RlyehProps.SeeSaw.Extend(it);
            var remark = it.FirstTime("FirstFlight", Line((HeroType.Professor, Texts.GiveMeAPlaceToStand), (HeroType.Ghoul, Texts.ThereAreTwoHundred)));
            it.Add(new SeeSaw { remark = remark });
        }),

        /// <summary>One of two corners of a room that are the same place.</summary>
        SameCorner = new("Rlyeh/SameCorner", it =>
        {
            Props.Flat("rlyeh", "same_corner").Extend(it);
            it.Add(new CircleCollider { Radius = 0.45f, IsTrigger = true });
            it.AddChild("Light").Add(new Lamp { Colour = new(0.35f, 1.2f, 0.95f), Radius = 2.6f, Height = 0.5f, HasShadows = false });
            var remark = Line((HeroType.Professor, Texts.RemarkableIAmBehindThem), (HeroType.Ghoul, Texts.PardonUsWeSeemToHaveCome));
            it.Add(new SameCorner { remark = it.FirstTime("SameCornerKnown", remark) });
        }),

        /// <summary>A star spawn who leaps more often than others, and spits only from afar.</summary>
        Bather = StarSpawn.Template.DressedAs("Bather").With(it =>
        {
            var bather = it.Get<StarSpawn>()!;
            bather.jumpChance = 90;
            bather.meleeChance = 50;
            bather.rangedParameters.minShootRange = 4.5f;
        }),
        DeepEnd = new("Rlyeh/DeepEnd", it =>
        {
            RlyehProps.DeepEnd.Extend(it);
            it.Add<SlipperyBath>();
        }),

        Duck = new("Rlyeh/ClockworkDuck", it =>
        {
            it.BeUsable(RlyehProps.ClockworkDuck, isOnMap: false);
            it.Get<SpriteOrder>()!.isStatic = false;
            it.Add(new Glides { pace = 1.2f });
            var remark = Line((HeroType.Professor, Texts.HeDreamsWhateverMoves), (HeroType.Ghoul, Texts.AfterYouWeSayToTheDuck));
            it.Add(new ClockworkDuck { remark = it.FirstTime("FirstDuck", remark) });
        });
}

/// <summary>
/// Takes the hero to the other corner when he stays for a moment. For ten seconds no enemy sees him then. If he only passes, nothing happens.
/// </summary>
public sealed class SameCorner : Component
{
    const float HideTime = 10, StayTime = 0.55f; // seconds
    const float LeftDistance = 1.1f; // tiles from a corner at which the hero has left it

    public GamePlayEvent remark = null!;
    public bool isEntered; // whether the hero has come out here and not left yet, so that he is not taken back at once

    float stayedFor;

    protected override void ContactStayed(Collider mine, Collider other)
    {
        if (isEntered || Feet.Of(other) is not UnitPlayer { isDead: false } hero) return;
        stayedFor += Time.Delta;
        if (stayedFor < StayTime) return;
        if (Object.GetAbove<Room>()!.Object.AllBelow<SameCorner>().Find(it => it != this) is not { } there) return;
        isEntered = there.isEntered = true;
        SoundManager.PlayAt("effects/teleport", Position);
        hero.Position = there.Position;
        hero.Hide("corner", HideTime, evenAfterAttack: true);
        CameraManager.Instance?.Shake(force: 1, time: 0.1f);
        Later(0.8f, remark).Run(this);
    }

    protected override void Frame()
    {
        if (PlayerManager.IsHeroWithin(Position, LeftDistance)) return;
        isEntered = false;
        stayedFor = 0;
    }
}
