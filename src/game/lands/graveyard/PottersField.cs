using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>The scene of the fight against the Paupers' Colossus, a master (a boss). Afterwards the hero can use an empty coffin.</summary>
public static class PottersField
{
    public static readonly Template EmptyCoffin = new("Graveyard/EmptyCoffin", it =>
    {
        it.BeUsable(Props.CoffinOpen);
        var words = it.Add(new MastersWords { words = [Texts.NumberNineHere, Texts.WhoseArmIsThis, Texts.OurFeetAreCold], last = Texts.EverybodyBackToBed });
        var pegs = it.Add(new PegsThatSink { words = words });
        MasterEntrance.Add(it, _ => pegs.Sink(), seconds: 4.2f);
        var lieDown = Answer(Texts.LieDownInIt, ChangeStats("Mind+10"), Line(Texts.ItFitsAsIfTheyHadMeasuredMe)).Costs(findings: 60).Ends();
        it.Add<OnlyInPeace>();
        it.Asks(Talk(Texts.EmptyCoffin, "", Texts.MKettle1915SaysThePlate,
            Answer(Texts.ShutTheLid, ChangeStats("Mind+5"), Line(Texts.SomebodyPaidForTheGood)).Ends(), lieDown));
    });
}

/// <summary>Starts the fight with the Colossus: the pegs on the graves sink, the farthest first, and then it gets up.</summary>
public sealed class PegsThatSink : Component
{
    const float SinkInterval = 0.08f, SinkTime = 0.35f, GetUpTime = 1.6f;

    public MastersWords words = null!;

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

    public void Sink() => StartRoutine(SinkAll());

    IEnumerator<Wait> SinkAll()
    {
        foreach (var peg in room.Things("GravePeg").OrderByDescending(it => Vector2.Distance(it.Position, colossus!.Position)).ToArray())
        {
            StartRoutine(GoUnder(peg));
            yield return Wait.Seconds(SinkInterval);
        }
        CameraManager.Instance?.Shake(1, 0.4f);
        hidden?.Rise();
        yield return Wait.Seconds(GetUpTime);
        words.SayNext();
    }

    IEnumerator<Wait> GoUnder(SceneObject peg)
    {
        var picture = peg.Get<SpriteRenderer>()!;
        yield return Wait.During(SinkTime, t => picture.Dissolve = t);
        picture.Enabled = false;
        peg.Find("Shadow")?.Active = false;
    }
}
