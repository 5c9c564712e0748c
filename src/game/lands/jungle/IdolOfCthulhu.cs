using LanternsBelow.GamePlayEvents;
using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>
/// One of four brothers on whom it has rained for some time. They speak as one, and ask who is the eldest: in the water they are as they were. Flattery costs, and they ask again.
/// </summary>
public sealed class IdolOfCthulhu : Component, IInteractiveItem
{
    static readonly Vector2 gap = new(1, 0);

    public GamePlayEvent gameEvent = null!;

    /// <summary>They have been answered.</summary>
    public bool isActive;

    IdolOfCthulhu[]? allIdols;

    public static readonly Template
        Tallest = Make("IdolTallest", () => JungleProps.IdolTallest, "idol_tallest_once"),
        Winged = Make("IdolWinged", () => JungleProps.IdolWinged, "idol_winged_once"),
        Arms = Make("IdolArms", () => JungleProps.IdolArms, "idol_arms_once"),
        Smallest = Make("IdolSmallest", () => JungleProps.IdolSmallest, "idol_smallest_once", isEldest: true);

    /// <summary>Under him lies what the others only talk about; he keeps in mind for all that they were answered.</summary>
    GamePlayEvent? eldest;

    public bool isActivate => isActive;

    public void Use(UnitPlayer player) => gameEvent.Run(this);

    /// <summary>Whoever looks at one looks at all.</summary>
    public void ShowOutline(bool isShow)
    {
        allIdols ??= [.. Object.GetAbove<Room>()!.roomPropsContainer.AllBelow<IdolOfCthulhu>()];
        foreach (var it in allIdols) it.Outline(isShow && !isActive);
    }

    static Template Make(string name, Func<Template> stone, string inTheWater, bool isEldest = false) => new("Jungle/" + name, it =>
    {
        it.BeUsable(stone());
        it.Get<SpriteReflection>()!.shows = StoryThings.Picture("jungle/" + inTheWater);
        Struck.Add(it, _ => SoundManager.PlayAt(AudioClip.LoadTakes("effects/hit_stone"), it.Position));
        IdolOfCthulhu idol = new();
        if (isEldest) idol.eldest = it.Once(idol.RestAll, "WhatTheIdolsWant");
        idol.gameEvent = Question(Do(idol.RestAll));
        it.Add(idol);
    });

    static GamePlayEvent Question(GamePlayEvent answered)
    {
        var wrong = All(JungleLines.BeWrong(), Sound("effects/hit_stone"), Talk(15400, "", 15406, Answer(15407)));
        var right = Talk(15400, "", 15408, Answer(15409, Find(items: "Reed Whistle"), Register("Castro's Receipt", "p2"), Sound("effects/reed_whistle"), Later(1.5f, Line(15410))));
        return Talk(15400, "", 15401, Answer(15402, wrong), Answer(15403, wrong), Answer(15404, wrong), Answer(15405, answered, right), Answer(15407));
    }

    void RestAll()
    {
        foreach (var it in Object.GetAbove<Room>()!.roomPropsContainer.AllBelow<IdolOfCthulhu>(inactiveToo: true)) it.Rest();
    }

    /// <summary>They have said what they had to say, and he was the tallest, once: he slides aside.</summary>
    void Rest()
    {
        if (isActive) return;
        isActive = true;
        this.LoseMark();
        if (eldest == null) return;
        eldest.Run(this);
        if (Object.IsActiveInScene && GamePlayStateManager.Inst is { isInitialize: true }) StartRoutine(Slide());
        else Object.LocalPosition += gap;
    }

    IEnumerator<Wait> Slide()
    {
        SoundManager.PlayAt(AudioClip.LoadTakes("effects/gate_groan"), Position);
        var from = Object.LocalPosition;
        for (float t = 0; t < 1; t += Time.Delta / 1.6f)
        {
            Object.LocalPosition = PixelHelper.SnapToPixel(from + t * gap);
            yield return Wait.Frame;
        }
        Object.LocalPosition = from + gap;
        ZoneManager.instance?.AdjustNavMaps();
    }
}
