using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>It buys what people can spare, by weight.</summary>
public static class WeighBeam
{
    public static readonly Template Template = new("SmallStories/WeighBeam", it =>
    {
        it.BeUsable("weighbeam", new(0.7f, 0.4f));
        it.Asks(Talk(11860, "", 11861,
            Answer(11862, Feel("Mind-10"), Find(money: 70), Line(11865)).Ends(),
            Answer(11863, Feel("Mind-22"), Find(findings: 60, items: "AidKit_Big"), Line(11866)).Ends(),
            Answer(11864)), picture: "weighbeam_paid");
    });
}
