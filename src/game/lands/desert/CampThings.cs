using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>Useful things in the camp above ground, where there is no fight yet: a tent peg, stew, tips, a candle and a barber.</summary>
public static class CampThings
{
    const string Peg = "TentPeg";

    public static readonly Template
        /// <summary>A mess tent that falls down when the hero takes its peg, which opens a door later.</summary>
        MessTent = new("Desert/MessTent", it =>
        {
            it.BeUsable(DesertProps.MessTent);
            var cloth = AddCloth(it);
            it.UsedOnce(it.MarkDone(restore: () =>
            {
                cloth.Lie();
                Switch(Peg).Run();
            }, name: "PegPulled"), Do(cloth.Fall), Switch(Peg), Drop(items: "Tent Peg"), Later(0.9f, Line(Texts.ItWasHoldingUpTheMess)));
        }),

        /// <summary>The same tent, seen from the next room. It lies on the ground, too, once the peg is taken.</summary>
        SameTent = new("Desert/SameTent", it =>
        {
            DesertProps.MessTent.Extend(it);
            it.WhenSwitched(Peg, AddCloth(it).Lie);
        }),

        /// <summary>A sleeping camel that sighs when it is struck.</summary>
        SleepingCamel = new("Desert/SleepingCamel", it =>
        {
            DesertProps.SleepingCamel.Extend(it);
            Struck.Add(it, _ => SoundManager.PlayAt("effects/camel", it.Position));
        }),

        /// <summary>A jar to break. One in five holds money.</summary>
        PaintedJar = new("Desert/PaintedJar", it =>
        {
            DesertProps.PaintedJar.Extend(it);
            QuestRoomItemStateHelper jar = new() { roomItem = it.Get<RoomProperty>()! };
            var coins = Drop(money: 15);
            jar.OnDestroy = () =>
            {
                if (RandomHelper.Dice(20)) coins.Run(jar);
            };
            it.Add(jar);
        }),

        StewPot = new("Desert/StewPot", it =>
        {
            it.BeUsable(DesertProps.StewPot);
            it.UsedOnce(Sound("effects/heal"), ChangeStats("Health+4"), Line(Texts.SaltedElevenTimes));
        }),

        /// <summary>A bowl of tips: the hero can take the money, or put a dollar in and feel better.</summary>
        TipBowl = new("Desert/TipBowl", it =>
        {
            it.BeUsable(DesertProps.TipBowl);
            var give = Answer(Texts.PutADollarIn, Sound("effects/coin"), ChangeStats("Mind+5"), Line(Texts.IPutOneIn)).Costs(money: 1).Ends();
            var take = Answer(Texts.TakeIt, Drop(money: 40), Line(Texts.FortyDollars)).Ends();
            it.Asks(Talk(Texts.Tips, "", Texts.FortyDollarsInASilverBowl, Answer(Texts.LeaveIt), take, give));
        }),

        OwnCandle = new("Desert/OwnCandle", it =>
        {
            it.BeSpot();
            it.UsedOnce(Sound("effects/candle"), ChangeStats("Mind+5"), Line(Texts.SoldToBurnForNineHours));
        }),

        /// <summary>A barber who takes off ten years: that heals the hero and makes him faster, but costs some of his mind.</summary>
        Barber = new("Desert/Barber", it =>
        {
            it.BeUsable(DesertProps.BarberChair);
            ChangePlayerStatsEvent younger = new() { globalEffect = GlobalBundles.Get(GlobalEffectName.TenYearsOff) };
            var trim = Answer(Texts.TenYearsOffPlease, Sound("effects/knife_swing"), ChangeStats("Health+1000", "Mind-15"), younger,
                Line(Texts.IFeelSplendid)).Ends();
            it.Asks(Talk(Texts.Barber, "barber", Texts.TrimITakeTenYearsOff, trim, Answer(Texts.JustTheNeck)));
        }),

        PressedTrousers = new("Desert/PressedTrousers", it =>
        {
            it.BeUsable("desert/pressed_trousers", size: default);
            it.Add(new BoxCollider { Size = new(1.1f, 0.8f), IsTrigger = true });
            it.UsedOnce(Line(Texts.SomebodyHasPressedThem), Drop(items: "Ash Pants")).OnOpen = () => it.Get<SpriteRenderer>()!.Enabled = false;
        });

    static Collapses AddCloth(SceneObject it) => it.Add(new Collapses { flat = StoryThings.Picture("desert/mess_tent_flat") });
}

/// <summary>Lets a tent fall down, or shows it as one that fell earlier.</summary>
public sealed class Collapses : Component
{
    const float FallTime = 0.55f;

    public Sprite flat = null!;

    public void Fall() => StartRoutine(GoDown());

    /// <summary>Shows the tent on the ground at once, without its fall.</summary>
    public void Lie()
    {
        var cloth = Get<SpriteRenderer>()!;
        cloth.Sprite = flat;
        Object.LocalScale = Vector2.One;
        cloth.SortingLayer = Sorting.Floor;
        cloth.Order = 96;
        Get<SpriteOrder>()?.Enabled = false;
        Get<BoxCollider>()!.Enabled = Get<ShadowCaster>()!.Enabled = false;
        Object.Find("Shadow")!.Active = false;
    }

    IEnumerator<Wait> GoDown()
    {
        SoundManager.PlayAt("effects/tent_fall", Position);
        yield return Wait.During(FallTime, t => Object.LocalScale = new(1 + 0.06f * t, 1 - 0.8f * t * t));
        Lie();
        Blast.Show(Blast.Dust, Position + new Vector2(-1.2f, 0.3f));
        Blast.Show(Blast.Dust, Position + new Vector2(1.2f, 0.3f));
        CameraManager.Instance?.Shake(1, 0.1f);
        ZoneManager.instance?.AdjustNavMaps();
    }

    protected override void SwitchedOff()
    {
        if (Object.LocalScale.Y < 1) Lie();
    }
}
