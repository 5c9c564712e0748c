using LanternsBelow.GamePlayEvents;
using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>What Prudence Wick thinks of her last evening.</summary>
public static class HillLines
{
    public static readonly Template[]
        Things = [.. LineSpot.Each("GallowsHill", ("BoltedDoor", 19604), ("Prices", 19660), ("Initials", 19720))],
        Passing = [.. LineSpot.EachNear("GallowsHill", ("PuffedOut", 19700), ("FloatsOrSinks", 19680), ("FourRopes", 19746))];

    public static readonly Template
        Warrant = Read("Warrant", GallowsHillProps.Warrant, it => it.Asks(Talk(19600, "", 19601, Answer(19602).Ends()))),
        BarredWindow = Read("BarredWindow", GallowsHillProps.BarredWindow, it =>
        {
            it.UsedOnce(Line(19605));
            it.EnteredOnce(Help(0));
        }),

        /// <summary>What she can do is told when nobody is there any more to see it.</summary>
        Abilities = new("GallowsHill/Abilities", it => it.Add(new RoomQuietTrigger { delay = 1, gamePlayEvents = [Help(1)] })),

        FirstChest = StoryThings.Gift("GallowsHill/FirstChest", Chest.Common, 30, [Help(2)], "Bandage", "BoneHand", "BoneHand"),

        Cow = new("GallowsHill/Cow", it =>
        {
            it.BeUsable(GallowsHillProps.Cow);
            it.UsedOnce(Line(19620));
        }),

        Till = new("GallowsHill/Till", it =>
        {
            it.BeUsable(GallowsHillProps.Till);
            it.Asks(Talk(19661, "", 19662, Answer(19663, Find(money: 60)).Ends()));
        }),

        Moulds = new("GallowsHill/Moulds", it =>
        {
            it.BeUsable(GallowsHillProps.Moulds);
            it.UsedOnce(Line(19664), Find(items: ["BoneHand", "BoneHand"]));
        }),

        /// <summary>Sign it, and be paid for bringing herself in.</summary>
        Confession = new("GallowsHill/Confession", it =>
        {
            it.BeUsable(GallowsHillProps.Confession);
            it.Asks(Talk(19780, "", 19781, Answer(19782, Feel("Mind-15"), Find(money: 80), Line(19784)).Ends(), Answer(19783, Feel("Mind+5"), Line(19785)).Ends()));
        }),

        GoodmanTarbox = new("GallowsHill/GoodmanTarbox", it =>
        {
            var man = it.AddChild("Tarbox", new(0, 0.24f));
            man.Add(new SpriteRenderer { SortingLayer = Sorting.Player });
            man.Add<SpriteOrder>();
            man.Add(new Animator(new("creatures/goodman")));
            it.BeUsable(GallowsHillProps.Stocks);
            var gone = it.Once(() => man.Active = false, "TarboxFree");
            it.Asks(Talk(19760, "tarbox", 19761, Answer(19762, Sound("effects/creak"), gone, Do(() => man.Active = false), Find(money: 40), Line(19764)).Ends(), Answer(19763)));
        }),

        /// <summary>She has been told to put it out, and has put it where her mother can see it.</summary>
        ConstancesWindow = new("GallowsHill/ConstancesWindow", it =>
        {
            it.BeUsable(GallowsHillProps.ConstancesWindow);
            it.Asks(Talk(19701, "", 19702, Answer(19703, Sound("effects/heal"), Feel("Mind+10"), Later(0.5f, Save()), Later(1.5f, Help(3))).Ends()));
        });

    static Template Read(string name, Template hung, Action<SceneObject> story) => new("GallowsHill/" + name, it =>
    {
        hung.Extend(it);
        it.Add(new BoxCollider { Size = new(1.2f, 2.6f), Offset = new(0, -0.9f), IsTrigger = true });
        it.Add<SpriteOutline>();
        it.Add(new RoomItem { isQuestObject = name == "Warrant", obscuresWall = true });
        story(it);
    });
}
