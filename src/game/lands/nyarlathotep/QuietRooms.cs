using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>Things that the hero can use in those rooms of the Realm where there is no fight.</summary>
public static class QuietRooms
{
    public static readonly Template
        /// <summary>An usher who has the hero's coat from his childhood. When the hero hits the usher, he holds it before himself.</summary>
        Usher = new("Nyarlathotep/Usher", it =>
        {
            it.AddPerson("usher", isTarget: true);
            it.Get<RoomItem>()!.isQuestObject = true;
            it.AddChild("OverTheCounter", new(0, -0.9f)).Add(new BoxCollider { Size = new(2.4f, 1), IsTrigger = true });
            var coat = it.AddChild("Coat", new(0, -0.02f));
            coat.Add(new SpriteRenderer { Sprite = StoryThings.Picture("nyarlathotep/worn_coat"), SortingLayer = Sorting.Player });
            coat.Add(new SpriteOrder { sortingOrderTweak = 3 });
            coat.Active = false;
            it.Add(new Struck
            {
                OnStruck = _ => All(Sound("effects/touch_cloth"), Do(() => coat.Active = true), Later(1.5f, Do(() => coat.Active = false))).Run(),
            });
            AnswerItem[] answers =
            [
                Answer(Texts.PutItOn, ChangeStats("Mind+5"), Sound("effects/touch_cloth"),
                    Line((HeroType.Thief, Texts.ItFitsIWasNine), (HeroType.Ghoul, Texts.ItFitsWeHadMoreShoulders))).Ends(),
                Answer(Texts.GoThroughThePockets, Drop(money: 20), Line(Texts.TwentyDollarsAndSomebodys)).Ends(),
            ];
            it.Asks(ForHero((HeroType.Thief, Talk(Texts.Usher, "usher", Texts.YourCoatMiss, answers)),
                (HeroType.Ghoul, Talk(Texts.Usher, "usher", Texts.YourCoatSir, answers))));
        }),

        /// <summary>A shop without a keeper. The hero can pay for what he once took there, or empty the till.</summary>
        CornerShop = new("Nyarlathotep/CornerShop", it =>
        {
            it.BeSpot();
            it.Asks(Talk(Texts.CornerShop, "", Texts.NobodyAtTheCounter, Answer(Texts.IWasOnlyLooking),
                Answer(Texts.PayForIt, ChangeStats("Mind+10"), Sound("effects/service_bell"), Line(Texts.BellRangForMe)).Costs(money: 1).Ends(),
                Answer(Texts.DoTheTill, ChangeStats("Mind-10"), Drop(money: 70), Line(Texts.EasyItAlwaysWas)).Ends()));
        }),
        RowT = new("Nyarlathotep/RowT", it =>
        {
            it.BeSpot();
            it.Asks(Talk(Texts.RowT, "", Texts.TwoHundredAndTwelveSeats,
                Answer(Texts.SitDownWithThem, ChangeStats("Mind+10"), Sound("effects/audience_laugh"), Line(Texts.TheyLaughedInAllTheRight)).Ends(),
                Answer(Texts.ReadOutTheCards, Drop(findings: 60), Sound("effects/page_turn"), Line(Texts.OneCardTooMany)).Ends()));
        }),
        Strings = new("Nyarlathotep/LabelledStrings", it =>
        {
            it.BeUsable(NyarlathotepProps.LabelledStrings, area: new(1.6f, 1.2f));
            it.Asks(Talk(Texts.StringsWithLabels, "", Texts.TheyGoUpThroughTheBoards,
                Answer(Texts.PullChest, Sound("effects/trapdoor"), it.AddGift(new(1.4f, -1.4f), ChestType.EpicChest)).Ends(),
                Answer(Texts.PullSun, Line(Texts.AboveSomebodySays)),
                Answer(Texts.PullRain, Line(Texts.AboveFortyUmbrellasOpen)), Answer(Texts.PullYou, Line(Texts.YouStandUpStraight))));
        }),
        PennyGlasses = new("Nyarlathotep/PennyGlasses", it =>
        {
            it.BeUsable(NyarlathotepProps.PennyGlasses);
            it.Asks(Talk(Texts.OperaGlassesOnAChain, "", Texts.OneDollarALook, Answer(Texts.DoNotLook),
                Answer(Texts.PutInADollar, Sound("effects/coins"), Do(() => ZoneManager.instance?.isMapRevealed = true)).Costs(money: 1).Ends()));
        }),
        Findings = new("Nyarlathotep/Findings", it =>
        {
            it.BeUsable("nyarlathotep/programmes", default);
            it.Add(new CircleCollider { Radius = 0.5f, IsTrigger = true });
            it.UsedOnce(Sound("effects/page_turn"), Drop(findings: 100)).OnOpen = () => it.Get<SpriteRenderer>()!.Enabled = false;
        }),
        FiveCourtesies = new("Nyarlathotep/FiveCourtesies", it => it.Add<FiveCourtesies>()),
        TillysLantern = new("Nyarlathotep/TillysLantern", it => it.BePaperLantern(Texts.LanternForTilly));
}

/// <summary>Lets the hero say that the other four altars are shut, as soon as he has used one.</summary>
public sealed class FiveCourtesies : Component
{
    protected override void FirstFrame()
    {
        foreach (var altar in Object.GetAbove<Room>()!.roomPropsContainer.AllBelow<Altar>())
            altar.OnActivation += _ => Later(1.5f, Line(Texts.OtherFourBowAndShutLike)).Run(this);
    }
}
