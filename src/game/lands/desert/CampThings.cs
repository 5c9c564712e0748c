using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>Useful things in the camp above ground, where there is no fight yet: jars, stew, tips, a candle, a barber and trousers.</summary>
public static class CampThings
{
    public static readonly Template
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

        /// <summary>A place at a candle that stands in the room already.</summary>
        OwnCandle = new("Desert/OwnCandle", it =>
        {
            it.BeSpot();
            it.UsedOnce(Sound("effects/candle"), ChangeStats("Mind+5"), Line(Texts.SoldToBurnForNineHours));
        }),

        /// <summary>A barber who takes off ten years: that heals the hero completely and makes him faster, but costs some of his mind.</summary>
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
}
