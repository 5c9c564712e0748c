using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>
/// The scene of the fight against the Paupers' Colossus, a boss. The numbered pegs on the graves sink, the farthest first, and then he gets up. Afterwards the
/// hero can use an empty coffin.
/// </summary>
public sealed class PottersField : Component
{
    const float SinkInterval = 0.08f, SinkTime = 0.35f, GetUpTime = 1.6f; // seconds

    public static readonly Template EmptyCoffin = new("Graveyard/EmptyCoffin", it =>
    {
        it.BeUsable(Props.CoffinOpen);
        var words = it.Add(new BossWords { words = [Texts.NumberNineHere, Texts.WhoseArmIsThis, Texts.OurFeetAreCold], last = Texts.EverybodyBackToBed });
        var scene = it.Add(new PottersField { words = words });
        BossMeeting.Add(it, _ => scene.StartRoutine(scene.SinkPegs()), seconds: 4.2f);
        it.Add<OnlyInPeace>();
        it.Asks(Talk(Texts.EmptyCoffin, "", Texts.MKettle1915SaysThePlate,
            Answer(Texts.ShutTheLid, ChangeStats("Mind+5"), Line(Texts.SomebodyPaidForTheGood)).Ends(),
            Answer(Texts.LieDownInIt, ChangeStats("Mind+10"), Line(Texts.ItFitsAsIfTheyHadMeasuredMe)).Costs(findings: 60).Ends()));
    });

    BossWords words = null!;
    ConstructBig? colossus;
    Awaited? hidden; // his state until he gets up
    Room room => field ??= Object.GetAbove<Room>()!;

    protected override void FirstFrame()
    {
        foreach (var bell in room.Object.AllBelow<GraveBell>()) bell.OnRing += () => words.Say(Texts.SomebodyRang);
        colossus = room.enemiesContainer.GetBelow<ConstructBig>();
        if (colossus is not { isDead: false }) return;
        hidden = new(colossus);
        colossus.ChangeState(hidden);
    }

    IEnumerator<Wait> SinkPegs()
    {
        foreach (var peg in room.Things("GravePeg").OrderByDescending(it => Vector2.Distance(it.Position, colossus!.Position)).ToArray())
        {
            StartRoutine(Sink(peg));
            yield return Wait.Seconds(SinkInterval);
        }
        CameraManager.Instance?.Shake(1, 0.4f);
        hidden?.Rise();
        yield return Wait.Seconds(GetUpTime);
        words.SayNext();
    }

    IEnumerator<Wait> Sink(SceneObject peg)
    {
        var picture = peg.Get<SpriteRenderer>()!;
        yield return Wait.During(SinkTime, t => picture.Dissolve = t);
        picture.Enabled = false;
        peg.Find("Shadow")?.Active = false;
    }
}
