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

/// <summary>One of six things. Five are fakes; the real one has a shadow and brings a chest. Which one is real depends on the room's number.</summary>
public sealed class Pretender : Component, IInteractiveItem, ISavedThing
{
    public static readonly Template[] All = [.. NyarlathotepProps.Pretenders.Select((look, i) => new Template("Nyarlathotep/" + look.Name, it =>
    {
        it.BeUsable(look);
        var shadow = it.AddChild("Shadow", new(0, -0.1f));
        NyarlathotepProps.PretenderShadow.Extend(shadow);
        it.Add(new Pretender { number = i, shadow = shadow });
    }))];

    /// <summary>The chest that appears where the real thing is.</summary>
    public static readonly Template OneTrueThing = new("Nyarlathotep/OneTrueThing", it =>
    {
        var give = it.AddGift(default, ChestType.EpicChest);
        it.Add(new MiniQuestHelper { templateName = "OneTrueThing" });
        it.Add(new TrueThing { give = give });
    });

    public int number;
    public SceneObject shadow = null!;

    public bool isActivate { get; private set; } // true: cannot be used

    public string[] savedState
    {
        get => isActivate ? ["tried"] : [];
        set
        {
            if (value is ["tried"]) MarkTried();
        }
    }

    bool isReal => number == Object.GetAbove<Room>()!.number % All.Length;

    protected override void Wake() => FlyingHead.Template.Preload();
    protected override void FirstFrame() => shadow.Active = isReal;

    public void Use(UnitPlayer player)
    {
        MarkTried();
        var real = Tale.All(Line(Texts.HeavyItIsTerrible), Do(() => Object.GetAbove<Room>()!.Object.GetBelow<TrueThing>()?.Give(Position)));
        GamePlayEvent fake = number switch
        {
            1 => Tale.All(Sound("effects/pop"), Line(Texts.ConfettiItHasTeeth), Come(FlyingHead.Template, new(-1.2f, 0.4f), new(1.2f, 0.4f))),
            2 => Tale.All(Sound("effects/touch_wood"), Line(Texts.HamTheVarnishHasBeenLicked)),
            3 => Tale.All(Sound("effects/fire_bolt"), Line(Texts.GunIsALighter)),
            _ => Tale.All(Sound("effects/pop"), ChangeStats("Health-1"), Line(Texts.BangSaysALittleFlag)),
        };
        (isReal ? real : fake).Run(this);
    }

    void MarkTried()
    {
        isActivate = true;
        this.LoseMark();
        Get<SpriteRenderer>()!.Colour = new(0.6f, 0.6f, 0.7f);
    }
}

/// <summary>Moves a chest to the real one of six things, and opens it there.</summary>
public sealed class TrueThing : Component
{
    public GamePlayEvent give = null!;

    Vector2 home;

    public void Give(Vector2 place)
    {
        home = Object.LocalPosition;
        Position = place - new Vector2(0, 0.6f);
        give.Run(this);
        Get<MiniQuestHelper>()!.ActivateMiniQuest();
        After(1, Return); // a save finds things again by their places
    }

    void Return()
    {
        if (home != default) Object.LocalPosition = home;
    }

    protected override void SwitchedOff() => Return();
}
