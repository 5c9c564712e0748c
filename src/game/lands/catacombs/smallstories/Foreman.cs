using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>A foreman who asks the hero for his number. "Thirteen" is rewarded; "seven" brings an enemy.</summary>
public static class Foreman
{
    public static readonly Template Template = new("SmallStories/Foreman", it =>
    {
        it.AddPerson("lurkerrifle");
        it.Get<RoomItem>()!.isQuestObject = true;
        it.MetOnce(3, it.Says(Texts.Number));

        var thirteen = Answer(Texts.Thirteen,
            Talk(Texts.Foreman, "lurkerrifle", Texts.ThirteenHeSays, Answer(Texts.MuchObliged, Drop(money: 50, findings: 5)).Ends()));
        var seven = Answer(Texts.Seven, it.Says(Texts.SevenIsStandingBehindYou), it.Releases(LurkerPick.Template, new(0, -2.6f), Drop(money: 15)));
        it.Asks(Talk(Texts.Foreman, "lurkerrifle", Texts.NumberNeverSeenYou, thirteen, seven,
            Answer(Texts.IDontWorkHere, Talk(Texts.Foreman, "lurkerrifle", Texts.NobodyWorksHereHeSays, thirteen, seven, Answer(Texts.IllThinkOfIt)))));
    });
}
