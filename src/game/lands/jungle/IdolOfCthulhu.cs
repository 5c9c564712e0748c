using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>
/// One of four idols who ask the hero which of them is the eldest. Their reflections show how they once looked: the smallest was the tallest. A wrong answer
/// costs some of the hero's mind.
/// </summary>
public sealed class IdolOfCthulhu : Component, IInteractiveItem
{
    static readonly Vector2 slideAside = new(1, 0);

    public static readonly Template
        Tallest = Make(JungleProps.IdolTallest, "idol_tallest_once"),
        Winged = Make(JungleProps.IdolWinged, "idol_winged_once"),
        Arms = Make(JungleProps.IdolArms, "idol_arms_once"),
        Smallest = Make(JungleProps.IdolSmallest, "idol_smallest_once", isEldest: true);

    static Template Make(Template stone, string reflection, bool isEldest = false) => new("Jungle/" + stone.Name, it =>
    {
        it.BeUsable(stone);
        it.Get<SpriteReflection>()!.shows = StoryThings.Picture("jungle/" + reflection);
        Struck.Add(it, _ => SoundManager.PlayAt("effects/hit_stone", it.Position));
        IdolOfCthulhu idol = new();
        if (isEldest) idol.markAnswered = it.MarkDone(restore: idol.EndAllQuestions, "WhatTheIdolsWant");
        idol.gameEvent = Question(Do(idol.EndAllQuestions));
        it.Add(idol);
    });

    static GamePlayEvent Question(GamePlayEvent endAllQuestions)
    {
        var wrong = All(ChangeStats("Mind-10"), Sound("effects/hit_stone"), Talk(Texts.FourIdolsInChorus, "", Texts.Flattering, Answer(Texts.LetMeLookAgain)));
        var right = Talk(Texts.FourIdolsInChorus, "", Texts.HeWasTheTallestOnce,
            Answer(Texts.IShallCollectIt, endAllQuestions, Drop(items: "Reed Whistle"), Register("Castro's Receipt", HeroType.Professor, sideStory: 2),
                Sound("effects/reed_whistle"), Later(1.5f, Line(Texts.OneNoteEverything))));
        return Talk(Texts.FourIdolsInChorus, "", Texts.WeAreBrothers, Answer(Texts.Tallest, wrong), Answer(Texts.OneWithWings, wrong),
            Answer(Texts.OneWithTheMostArms, wrong), Answer(Texts.Smallest, right), Answer(Texts.LetMeLookAgain));
    }

    public GamePlayEvent gameEvent = null!;
    public bool isActive; // whether the hero has answered rightly

    GamePlayEvent? markAnswered; // saves that for all four; null for all but the eldest
    Vector2? goal; // where the eldest is sliding to

    List<IdolOfCthulhu> allIdols => Object.GetAbove<Room>()!.roomPropsContainer.AllBelow<IdolOfCthulhu>(inactiveToo: true);

    public bool isActivate => isActive; // true: cannot be used

    public void Use(UnitPlayer player) => gameEvent.Run(this);

    public void ShowOutline(bool isShow) => allIdols.ForEach(it => it.Outline(isShow && !isActive));

    void EndAllQuestions() => allIdols.ForEach(it => it.EndQuestion());

    /// <summary>Ends the question. The eldest slides aside.</summary>
    void EndQuestion()
    {
        if (isActive) return;
        isActive = true;
        this.LoseMark();
        if (markAnswered == null) return;
        markAnswered.Run(this);
        bool isSeen = Object.IsActiveInScene && GamePlayStateManager.Inst is { isInitialize: true };
        if (isSeen) StartRoutine(Slide());
        else Object.LocalPosition += slideAside;
    }

    IEnumerator<Wait> Slide()
    {
        SoundManager.PlayAt("effects/gate_groan", Position);
        var from = Object.LocalPosition;
        goal = from + slideAside;
        yield return Wait.During(1.6f, t => Object.LocalPosition = PixelHelper.SnapToPixel(from + t * slideAside));
        Arrive();
        ZoneManager.instance?.AdjustNavMaps();
    }

    void Arrive() => Object.LocalPosition = goal ?? Object.LocalPosition;

    protected override void SwitchedOff() => Arrive(); // the hero may leave during the slide
}
