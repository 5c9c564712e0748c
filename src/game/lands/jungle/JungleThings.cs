using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>Things in the jungle that the hero can use or take: a suitcase, a parrot, a hammock, a shirt, a bath.</summary>
public static class JungleThings
{
    public static readonly Template
        /// <summary>A suitcase by the water. An arm takes it when the hero comes near, which warns the player not to stand still there.</summary>
        Suitcase = new("Jungle/Suitcase", it =>
        {
            JungleProps.Suitcase.Extend(it);
            it.MetOnce(distance: 3, Do(() => Arm.Rise(it.GetAbove<Room>()!, it.Position + new Vector2(0.5f, -0.5f), TakeAway)),
                Later(2.6f, Line(JungleLines.ByHero(Texts.ItTookTheOneThatStoodStill, Texts.ItTakesWhatStandsStill))));
            it.Get<QuestStatusHelper>()!.OnActivate = () => it.Active = false; // it is gone already when a saved zone is resumed

            void TakeAway()
            {
                SoundManager.PlayAt("effects/splash", it.Position);
                it.Active = false;
                ZoneManager.instance?.AdjustNavMaps();
            }
        }),
        Parrot = new("Jungle/Parrot", it =>
        {
            it.BeUsable(JungleProps.Parrot);
            var late = Answer(Texts.HowLate, Talk(Texts.RailwayParrot, "parrot", Texts.ElevenYears, KeepWarm()));
            it.Asks(All(Sound("effects/parrot"), Talk(Texts.RailwayParrot, "parrot", Texts.FourTenIsALittleLate, KeepWarm(), late)));

            AnswerItem KeepWarm() => Answer(Texts.ShellKeepItWarm, ChangeStats("Mind+5"), it.Says(Texts.WarmWarm)).Ends();
        }),

        CocoaTree = new("Jungle/CocoaTree", it =>
        {
            it.BeUsable(JungleProps.CocoaTree);
            it.UsedOnce(Sound("effects/pick_up"), Drop(items: "Chocolate")).sprite = StoryThings.Picture("jungle/cocoa_tree_picked");
        }),
        Hammock = new("Jungle/Hammock", it =>
        {
            it.BeUsable(JungleProps.Hammock);
            it.UsedOnce(Do(() => UIFade.SimpleFadeInOut(null)), Sound("effects/heal"), ChangeStats("Mind+10"), Later(1, Line(Texts.IDreamedOfNothingWhatever)));
        }),
        CoatHanger = new("Jungle/CoatHanger", it =>
        {
            it.BeUsable(JungleProps.CoatHanger, area: new(0.9f, 1.2f));
            it.UsedOnce(Sound("effects/touch_cloth"), Line(Texts.ShirtOnAHangerInATree),
                Drop(items: "Ash Shirt")).sprite = StoryThings.Picture("jungle/coat_hanger_bare");
        }),

        /// <summary>A bath with leeches, which frees the hero of parasites, poison and bleeding, once.</summary>
        LeechPool = new("Jungle/LeechPool", it =>
        {
            it.BeUsable(JungleProps.LeechPool);
            it.Add<Leeches>();
            it.Asks(Talk(Texts.LeechPool, "", Texts.BathATowelAndANotice,
                Answer(Texts.LieDownForAMinute, Do(() => UIFade.SimpleFadeInOut(Bathe)), Sound("effects/splash"),
                    Later(1, Line(Texts.LighterAndQuiteAloneInHere))).Ends(),
                Answer(Texts.IWashedAtHome)));
        }),

        ReadingLantern = new("Jungle/ReadingLantern", it =>
        {
            it.BeUsable(JungleProps.TreeLantern, area: new(0.9f, 1));
            it.UsedOnce(Sound("effects/heal"), ChangeStats("Mind+10"), Line(Texts.CutByBigHandsAndRainGoesRound), Save());
        }),

        /// <summary>What the merchant says when the hero comes in, and 6 and 12 seconds later.</summary>
        Sermon = new("Jungle/Sermon",
            it => it.MetOnce(3.4f, it.Says(Texts.TwoBarrelsDear), Later(6, it.Says(Texts.EveryShellIsAShingle)), Later(12, it.Says(Texts.LordProvides))));

    static void Bathe()
    {
        var hero = PlayerManager.instancePlayer!;
        hero.KillAllParasites();
        var effects = hero.GetEffectManager()!;
        foreach (var it in (GlobalEffectName[])[GlobalEffectName.Parasite, GlobalEffectName.InnerBleeding]) effects.RemoveGlobalEffect(it);
        foreach (var it in (EffectVisualType[])[EffectVisualType.Poison, EffectVisualType.Bleeding]) effects.RemoveCommonEffect(it, removeAll: true);
        ChangeStats("Health+4").Run();
    }
}
