using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>A pair of scales that buys memories: it gives money or findings for some of the hero's mind.</summary>
public static class WeighBeam
{
    public static readonly Template Template = new("SmallStories/WeighBeam", it =>
    {
        it.BeUsable("weighbeam", new(0.7f, 0.4f));
        it.Asks(Talk(Texts.WeighBeam, "", Texts.WeBuySummersFacesAndLast,
            Answer(Texts.Summer, ChangeStats("Mind-10"), Drop(money: 70), Line(Texts.ThereWasALakeInIt)).Ends(),
            Answer(Texts.Face, ChangeStats("Mind-22"), Drop(findings: 60, items: "AidKit_Big"), Line(Texts.PeopleUsedToSay)).Ends(),
            Answer(Texts.NothingToday)), picture: "weighbeam_paid");
    });
}
