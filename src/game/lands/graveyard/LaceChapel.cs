using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>
/// The scene of the fight against the Lacemaker, a boss. She is hidden until she comes down on a thread, and the spiders that she calls come out of the room's
/// webs. Afterwards the hero can take a cap from her lace pillow.
/// </summary>
public sealed class LaceChapel : Component
{
    const float DescentTime = 1.4f; // seconds

    public static readonly Template ChristeningCap = new("Graveyard/ChristeningCap", it =>
    {
        it.BeSpot();
        var chapel = it.Add<LaceChapel>();
        var words = it.Add(new BossWords { words = [Texts.OneOverTwoUnder, Texts.HoldStillDear, Texts.YouHaveYourMothersHair], last = Texts.IDroppedOne });
        BossMeeting.Add(it, _ =>
        {
            chapel.LetDown();
            Later(1.5f, Do(words.SayNext)).Run(chapel);
        });
        it.Add<OnlyInPeace>();
        it.Asks(Talk(Texts.ChristeningCap, "", Texts.RedHairAndCandleWick,
            Answer(Texts.PutItInMyApron, ChangeStats("Mind+10"), Save()).Ends()));
    });

    SpiderBoss? lacemaker;
    Awaited? hidden; // her state until she comes down

    protected override void FirstFrame()
    {
        var room = Object.GetAbove<Room>()!;
        lacemaker = room.enemiesContainer.GetBelow<SpiderBoss>();
        if (lacemaker is not { isDead: false }) return;
        hidden = new(lacemaker);
        lacemaker.ChangeState(hidden);
        lacemaker.call.source = () =>
        {
            var webs = room.Object.AllBelow<RoomProperty>().FindAll(it => it.Object.Name == "Webs");
            return webs.Count > 0 ? webs[Rng.Int(0, webs.Count)].Position : null;
        };
    }

    void LetDown()
    {
        var thread = Object.AddChild("Thread", Object.ToLocal(lacemaker!.Position));
        thread.Add(new Line
        {
            Width = 0.05f, SortingLayer = Sorting.Player, Order = lacemaker.spriteRenderer.Order - 1, Colour = new(0.9f, 0.92f, 1, 0.8f),
            Points = { new(0, 0.9f), new(0, 9) }, // from her back up, out of the picture
        });
        thread.DestroyAfter(DescentTime);
        hidden?.Rise();
    }
}
