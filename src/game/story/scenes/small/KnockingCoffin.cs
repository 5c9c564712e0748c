using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>Somebody knocks from inside and would like to know who he is.</summary>
public static class KnockingCoffin
{
    public static readonly Template Template = new("SmallStories/KnockingCoffin", it =>
    {
        it.BeUsable("coffin_knocking", new(0.8f, 0.4f));
        it.MetOnce(3, Sound("effects/knocking"));

        var edith = Answer(11844, Sound("effects/hit_wood"), Find(money: 45, findings: 5), Line(11846)).Ends();
        var plumber = Answer(11845, Sound("effects/hit_wood"), it.Releases(SlowZombie.Template, new(0, -0.9f), it.Says(11847), Find(items: "AidKit_Medium")));
        it.Asks(Talk(11840, "", 11841, Answer(11842, Talk(11840, "", 11843, edith, plumber)), Answer(11848)), picture: "coffin_opened");
    });
}
