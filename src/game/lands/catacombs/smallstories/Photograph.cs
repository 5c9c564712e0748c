using static LanternsBelow.StoryThings;
using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>A photograph of the room that it stands in. A figure in it comes nearer each time that the hero looks, and is an enemy at last.</summary>
public static class Photograph
{
    static readonly int[] lines = [Texts.PhotographOfThisRoom, Texts.SomebodyStandsInTheDoor, Texts.HeIsStandingRightBehindMe];

    public static readonly Template Template = new("SmallStories/Photograph", it =>
    {
        it.BeUsable("photograph_0", new(0.8f, 0.4f));
        var look = it.Add(new QuestChangeSprite
        {
            spriteRenderer = it.Get<SpriteRenderer>()!, sprites = [.. Enumerable.Range(0, 4).Select(i => Picture($"photograph_{i}"))],
        });
        var slow = it.Add(new SlowTime { timScaleEffect = 0.35f });
        int looks = 0;

        var behindYou = it.Releases(LurkerPick.Template, new(0, -2.4f), Line(Texts.NowThereAreTwoOfUsInIt), Drop(money: 20, findings: 12));
        it.Asks(Do(() =>
        {
            Line(lines[looks]).Run();
            look.ChangeSprite(looks);
            looks++;
            if (looks < lines.Length) return;
            it.Get<QuestCloseObject>()!.SetOpentStatus(); // otherwise a second look meanwhile would call another enemy
            slow.Activate();
            Later(0.7f, behindYou, Do(slow.Stop)).Run();
        }), picture: "photograph_3");
    });
}
