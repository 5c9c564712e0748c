using static LanternsBelow.StoryThings;
using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>
/// A man who lives in a morgue drawer. He hands out an empty syringe, which the hero can fill at the <see cref="ReagentFillMachine"/>. Whoever brings it back
/// filled gets a testimony, and the man is gone.
/// </summary>
public sealed class IntactDeadBody : Component, IInteractiveItem, IAnswerCallback
{
    public const string finish = "Finish"; // the word of the answer that gives him the syringe

    public static readonly Template Template = new("Catacombs/IntactDeadBody", it =>
    {
        it.BeUsable("tray_man", new(1, 1.7f));
        IntactDeadBody man = new() { emptyPlace = Picture("tray") };
        it.Add(new QuestStatusHelper { questKey = "DrawerNine", OnActivate = man.Activate });
        var secondTalk = SecondTalk();
        var markTaken = it.MarkDone(restore: AskForSyringe, "DrawerNineSyringe");
        man.gameEvent = Talk(Texts.ManInDrawerNine, "drawernine", Texts.TheyPutMeInHereForSafe,
            Answer(Texts.IllTakeTheSyringe, markTaken, Drop(items: "Empty Syringe"), Do(AskForSyringe), Later(0.3f, Line(Texts.HoldOn))),
            Answer(Texts.HoldOn));
        it.Add(man);

        void AskForSyringe() => man.gameEvent = secondTalk;
    });

    /// <summary>The talk from when the hero has taken the empty syringe until he brings it back filled.</summary>
    static DialogEvent SecondTalk()
    {
        var thanks = Talk(Texts.ManInDrawerNine, "drawernine", Texts.HeSitsUpSignsAPaperAgainst,
            Answer(Texts.GoodLuckSailor, Register("Statement of Drawer Nine", HeroType.Detective, sideStory: 1)));
        return Talk(Texts.ManInDrawerNine, "drawernine", Texts.ReagentDripsAFewRooms,
            Answer(Texts.GiveHimTheNeedle, Take("Filled Syringe"), thanks).Word(finish).With("Filled Syringe"),
            Answer(Texts.HoldOn));
    }

    public GamePlayEvent gameEvent = null!; // what he says
    public Sprite emptyPlace = null!; // the drawer without him
    public bool isOpen; // whether he is gone

    public bool isActivate => isOpen;

    public void Use(UnitPlayer player)
    {
        if (!isOpen) gameEvent.Run(this);
    }

    public void Call(string message)
    {
        if (message != finish) return;
        Activate();
        Get<QuestStatusHelper>()?.ActivateFlag();
    }

    /// <summary>Shows the drawer empty, also after a saved zone is loaded.</summary>
    public void Activate()
    {
        isOpen = true;
        Get<SpriteRenderer>()!.Sprite = emptyPlace;
        this.LoseMark();
    }
}
