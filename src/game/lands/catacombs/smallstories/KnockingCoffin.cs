using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>A coffin in which somebody knocks and asks who he is. One answer is paid, the other lets him out.</summary>
public static class KnockingCoffin
{
    public static readonly Template Template = new("SmallStories/KnockingCoffin", it =>
    {
        it.BeUsable("coffin_knocking", new(0.8f, 0.4f));
        it.MetOnce(3, Sound("effects/knocking"));

        var edith = Answer(Texts.Edith, Sound("effects/hit_wood"), Drop(money: 45, findings: 5), Line(Texts.EdithItWasOnTheTowels)).Ends();
        var plumber = Answer(Texts.Plumber, Sound("effects/hit_wood"),
            it.Releases(SlowZombie.Template, new(0, -0.9f), it.Says(Texts.ItWasTheWasher), Drop(items: "AidKit_Medium")));
        it.Asks(Talk(Texts.CoffinNailedShut, "", Texts.SomebodyIsKnockingFromInsideThree,
            Answer(Texts.WhosThere, Talk(Texts.CoffinNailedShut, "", Texts.IWasHopingThatYouCouldTell, edith, plumber)), Answer(Texts.WrongCoffin)),
            picture: "coffin_opened");
    });
}
