using static LanternsBelow.Goods;
using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>Mrs. Oddy, the merchant of the hub. After each chapter she first has something new to tell the hero.</summary>
public sealed class MrsOddy : Seller
{
    /// <summary>What she tells each hero after his prologue. The texts that follow it are for his chapters, one after each.</summary>
    static readonly (HeroType Hero, int Text)[] firstNews =
    [
        (HeroType.Detective, Texts.NameNoDearYourOwn), (HeroType.Professor, Texts.TibbetIHaveThatTwice), (HeroType.Thief, Texts.NameIHaveItDear),
        (HeroType.Witch, Texts.WickYoureDownAsOneRope), (HeroType.Ghoul, Texts.NameNoNotTheButchers),
    ];

    public static readonly Template Template = Sellers.Make("MrsOddy", "mrsoddy", Stock, () => new MrsOddy()).With(it =>
    {
        it.AddChild("Reach").Add(new CircleCollider { Radius = 0.6f, IsTrigger = true }); // as far as the hand with which she points
        it.EnteredOnce(Later(2, Do(() =>
        {
            if (SaveRoomController.isLit && HasNews) All(Sound("effects/service_bell"), it.Says(Texts.SomethingCameInForYou)).Run(it);
        })));
    });

    public static readonly Template Bell = new("Hub/OddyBell", it =>
    {
        it.Add(new SpriteRenderer { Sprite = StoryThings.Picture("bell"), SortingLayer = Sorting.Player, Order = 100 });
        it.Add<SpriteOutline>();
        it.Add(new CircleCollider { Radius = 0.6f, IsTrigger = true });
        it.Add(new QuestDialogObject { dialogue = News() });
    });

    readonly GamePlayEvent news = News();

    /// <summary>The number of the latest news: 0 after the prologue, 1 after the first chapter, and so on.</summary>
    static int LatestNews => StoryController.currentStory is { } story ? story.caseData.zoneList.currentChapter + 1 : 0;

    /// <summary>The number of the next news that the hero has neither heard nor missed.</summary>
    static int newsHeard
    {
        get => GameAchievemntsController.data.GetIntValue($"OddyHeardBy{Goods.Hero}");
        set => GameAchievemntsController.data.SetIntValue($"OddyHeardBy{Goods.Hero}", value);
    }

    static bool HasNews => newsHeard <= LatestNews;

    public override void Use(UnitPlayer player)
    {
        if (HasNews) news.Run(this);
        else base.Use(player);
    }

    /// <summary>Tells a hero his latest news, and marks it as heard.</summary>
    static GamePlayEvent News()
    {
        var thanks = Answer(Texts.ThankYou);
        var lamps = Answer(Texts.WhoLitTheLamps, Say(Texts.ThereWasAKeeper, thanks));
        var latest = firstNews.Select(it => (it.Hero, Choose(() => LatestNews, AllFor(it.Hero, it.Text))));
        return All(Do(() => newsHeard = LatestNews + 1), ForHero([.. latest]));

        GamePlayEvent[] AllFor(HeroType hero, int firstText)
        {
            int chapters = ZonesManager.GetDatabaseOfHero(hero).amountZonesInMission;
            return [Say(firstText, lamps, thanks), .. Enumerable.Range(firstText + 1, chapters - 1).Select(text => Say(text, thanks))];
        }
    }

    static GamePlayEvent Say(int text, params AnswerItem[] answers) => Talk(Texts.MrsOddyLostProperty, "mrsoddy", text, answers);

    /// <summary>Makes her shop, where prices never change. From the third chapter on she also sells an Ankh, which brings a dead hero back.</summary>
    static ShopProperty Stock()
    {
        var shop = Common("Oddy", "mrsoddy", Texts.MrsOddy, greeting: Texts.UnclaimedAfterAYearAndADay);
        shop.sellRatio = 1;
        shop.buyRatio = 0.2f;
        shop.lockedArtefactSlot = new() { itemList = Books("Oddy") };
        if (Chapter > 2) shop.megicSlot = Only("Ankh");
        return shop;
    }
}
