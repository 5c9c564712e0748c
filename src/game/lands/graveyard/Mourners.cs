using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>People to talk to in the churchyard, such as a widow and a man at his own wake, and what others have left there.</summary>
public static class Mourners
{
    public static readonly Template
        /// <summary>A bench beside cold candles. When the hero lights them a widow appears, who speaks of her husband.</summary>
        WidowsSeat = new("Graveyard/WidowsSeat", it =>
        {
            GraveyardProps.WidowsBench.Extend(it);
            var widow = AddWidow(it);
            var cold = it.AddChild("Candles", new(-1.5f, -0.4f));
            cold.BeUsable(GraveyardProps.ColdCandelabra);
            var lit = GraveyardProps.FallingCandelabra.Instantiate(new(-1.5f, -0.4f), parent: it);
            lit.Active = false;
            cold.UsedOnce(Sound("effects/heal")).OnOpen = () =>
            {
                lit.Active = true;
                cold.Get<SpriteRenderer>()!.Enabled = false;
                if (!widow.Get<QuestCloseObject>()!.isOpen) widow.Get<Spirit>()!.Appear();
            };
        }),

        /// <summary>A lectern with a testimony on it, which the hero can take: the order of service of a funeral.</summary>
        OrderOfService = new("Graveyard/OrderOfService", it =>
        {
            it.BeUsable(GraveyardProps.Lectern);
            it.Asks(Talk(Texts.Lectern, "", Texts.OrderOfService,
                Answer(Texts.TakeItAlong, Sound("effects/page_turn"), Register("Order of Service", HeroType.Detective, sideStory: 2)).Ends()));
        }),

        /// <summary>Wreaths of three sisters, and a fourth hook. A hero who pays for the missing wreath is blessed.</summary>
        FourthSister = new("Graveyard/FourthSister", it =>
        {
            it.BeSpot();
            it.Add(new MiniQuestHelper { templateName = "FourthSister" });
            ChangePlayerStatsEvent blessing = new() { globalEffect = GlobalBundles.Get(GlobalEffectName.AnotherGodsBlessing) };
            it.Asks(Talk(Texts.FourthSister, "", Texts.FromYourLovingSisterSay, Answer(Texts.NotToday),
                Answer(Texts.PayForTheFourth, blessing, ChangeStats("Health+10"), Later(1, Line(Texts.SomebodyStraightens))).Costs(money: 20).Ends()));
        }),

        /// <summary>Mr. Hobb, a guest at his own wake, who has a sandwich for the hero, or pays for a kind speech.</summary>
        MrHobb = new("Graveyard/MrHobb", it =>
        {
            Props.Coffin.Instantiate(new(0, 0.7f), parent: it);
            var hobb = it.AddChild("Hobb", new(-1.5f, 0.1f));
            hobb.AddPerson("caroller");
            hobb.Get<RoomItem>()!.isQuestObject = true;
            var words = Talk(Texts.MrHobb, "hobb", Texts.YouSayThatHeWasAGood, Answer(Texts.ItWasAGoodLadder, ChangeStats("Mind+10"), Drop(money: 70)).Ends());
            hobb.Asks(Talk(Texts.MrHobb, "hobb", Texts.OhGoodIHadBegunToThink,
                Answer(Texts.SandwichThankYou, ChangeStats("Health+1000"), Line(Texts.EggHeHasCutTheCrustsOff)).Ends(),
                Answer(Texts.SomebodyOughtToSayAFew, words), Answer(Texts.MyCondolencesToAllOfYou)));
        }),

        /// <summary>A child's gravestone that calms the hero's mind, once.</summary>
        TillysStone = new("Graveyard/TillysStone", it =>
        {
            it.BeUsable(GraveyardProps.TillysStone);
            it.UsedOnce(Sound("effects/heal"), Line(Texts.Tilly1909To1915), ChangeStats("Mind+10"), Save());
        }),

        ChainsawHook = new("Graveyard/ChainsawHook", it =>
        {
            GraveyardProps.SawOnHook.Extend(it);
            it.BeUsableWithin(new(1, 2.4f), offset: new(0, -0.6f));
            it.UsedOnce(Sound("effects/touch_metal"), Drop(items: "Ash Chainsaw")).OnOpen = () => it.Get<SpriteRenderer>()!.Enabled = false;
        }),

        PikesWords = new("Graveyard/PikesWords", it => it.MetOnce(2.5f, it.Says(Texts.MrPikeLate))); // about her late husband

    static SceneObject AddWidow(SceneObject it)
    {
        var widow = it.AddChild("Widow", new(0.4f, 0.05f));
        widow.Add(new SpriteRenderer { SortingLayer = Sorting.Player });
        widow.Add(new SpriteOrder { sortingOrderTweak = 20 });
        widow.Add(new Animator(new("creatures/spirit")));
        widow.BeUsableWithin(new(1.4f, 1.6f), isOnMap: false);
        widow.Add<Spirit>();
        widow.Active = false;
        var thanks = Answer(Texts.ThankYouMaam, Do(widow.Get<Spirit>()!.Disappear)).Ends();
        widow.Asks(Talk(Texts.Widow, "spirit", Texts.YouLitItHeNeverWould,
            Answer(Texts.WhoWasHe, Talk(Texts.Widow, "spirit", Texts.HeTookThreeSugars, thanks)), thanks));
        widow.Get<QuestStatusHelper>()!.OnActivate += () => widow.Active = false;
        return widow;
    }
}
