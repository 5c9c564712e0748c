using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>A woman who asks whom she mourns. Each answer is paid in another way, and best of all the name on a toe tag.</summary>
public static class Mourner
{
    public static readonly Template Template = new("SmallStories/Mourner", it =>
    {
        it.AddPerson("mourner");
        it.Get<RoomItem>()!.isQuestObject = true;
        var spirit = it.Add<Spirit>();
        var leaves = Later(1.5f, Do(spirit.Disappear));

        var somebody = Talk(Texts.WomanInBlack, "mourner", Texts.SheThinks, Answer(Texts.MyCondolences, ChangeStats("Mind+8"), Drop(money: 30), leaves).Ends());
        var nobody = Talk(Texts.WomanInBlack, "mourner", Texts.OhWellThatIsAWeightOff,
            Answer(Texts.MyCondolences, ChangeStats("Mind-12"), Drop(items: "Wedding Ring"), leaves).Ends());
        var named = Talk(Texts.WomanInBlack, "mourner", Texts.BaritoneSheSaysAtOnce,
            Answer(Texts.MyCondolences, ChangeStats("Mind+12"), Drop(findings: 25), leaves).Ends()); // without the toe tag: Mr. Tull needs that
        it.Asks(Talk(Texts.WomanInBlack, "mourner", Texts.IHaveTheFlowersTheHat, Answer(Texts.SomebodyWhoMadeYouLaugh, somebody),
            Answer(Texts.NobodyYouCanGoHome, nobody),
            Answer(Texts.WilliamPurdy, named).With("Toe Tag")));
        it.Get<QuestStatusHelper>()!.OnActivate += () => it.Active = false;
    });
}
