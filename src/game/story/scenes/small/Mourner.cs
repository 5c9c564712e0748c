using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>She has the flowers, the hat and the handkerchief, and nobody to give them to.</summary>
public static class Mourner
{
    public static readonly Template Template = new("SmallStories/Mourner", it =>
    {
        it.AddPerson("mourner");
        it.Get<RoomItem>()!.isQuestObject = true;
        var spirit = it.Add<Spirit>();
        var leaves = Later(1.5f, Do(spirit.Disappear));

        var somebody = Talk(11700, "mourner", 11703, Answer(11708, Feel("Mind+8"), Find(money: 30), leaves).Ends());
        var nobody = Talk(11700, "mourner", 11705, Answer(11708, Feel("Mind-12"), Find(items: "Wedding Ring"), leaves).Ends());
        var named = Talk(11700, "mourner", 11707, Answer(11708, Take("Toe Tag"), Feel("Mind+12"), Find(findings: 25), leaves).Ends());
        it.Asks(Talk(11700, "mourner", 11701, Answer(11702, somebody), Answer(11704, nobody), Answer(11706, named).With("Toe Tag")));
        it.Get<QuestStatusHelper>()!.OnActivate += () => it.Active = false;
    });
}
