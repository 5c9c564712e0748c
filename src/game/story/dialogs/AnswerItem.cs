namespace LanternsBelow.GamePlayEvents;

/// <summary>One answer, the events that it runs, and the word with which the asking object is called.</summary>
public sealed class AnswerItem
{
    public int answerId;
    public bool isNotAllHero; // whether only one hero can say it
    public HeroType heroType;
    public DialogInventoryData? inventroyCondition;
    public GamePlayEvent?[] gameEvents = [];
    public string callback = "";

    public bool IsOffered(HeroType hero, Inventory pockets) => (!isNotAllHero || heroType == hero) && inventroyCondition?.IsMet(pockets) != false;
}
