using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>Where he gets up whom nobody fetched. At the end he lies down in rows, and a coffin with a name stands open.</summary>
public static class PottersField
{
    public static readonly Template EmptyCoffin = new("Graveyard/EmptyCoffin", it =>
    {
        it.BeUsable(Props.CoffinOpen);
        MastersWords words = new() { words = [Texts.NumberNineHere, Texts.WhoseArmIsThis, Texts.OurFeetAreCold], last = Texts.LieDownEverybody };
        it.Add(words);
        var pegs = it.Add(new PegsThatSink { words = words });
        MasterEntrance.Add(it, _ => pegs.Sink(), seconds: 4.2f);
        var lieDown = Answer(Texts.LieDownInIt, Feel("Mind+10"), Line(Texts.ItFitsIWishItDidNot)).Costs(findings: 60).Ends();
        QuestCloseObject coffin = it.Asks(Talk(Texts.EmptyCoffin, "", Texts.MKettle1915SaysThePlate, lieDown,
            Answer(Texts.ShutTheLid, Feel("Mind+5"), Line(Texts.SomebodyPaidForTheGood)).Ends()));
        coffin.closeEvent = InAFight(All(), coffin.closeEvent);
    });
}

/// <summary>They sink one after the other towards the middle, and then he gets up like a crowded bed. Each bell there rings once, and he stops to count.</summary>
public sealed class PegsThatSink : Component
{
    const float Apart = 0.08f, Sinking = 0.35f, GettingUp = 1.6f;

    public MastersWords words = null!;

    ConstructBig? colossus;
    Awaited? awaited;
    Room room = null!;

    protected override void FirstFrame()
    {
        room = Object.GetAbove<Room>()!;
        foreach (var bell in room.Object.AllBelow<GraveBell>()) bell.OnRing += () => words.Say(Texts.SomebodyRang);
        colossus = room.enemiesContainer.GetBelow<ConstructBig>();
        if (colossus is { isDead: false }) colossus.ChangeState(awaited = new(colossus));
    }

    public void Sink()
    {
        List<SceneObject> pegs = [.. room.Things("GravePeg")];
        pegs.Sort((a, b) => Vector2.Distance(b.Position, colossus!.Position).CompareTo(Vector2.Distance(a.Position, colossus.Position)));
        StartRoutine(SinkAll(pegs));
    }

    IEnumerator<Wait> SinkAll(List<SceneObject> pegs)
    {
        foreach (var peg in pegs)
        {
            StartRoutine(GoUnder(peg));
            yield return Wait.Seconds(Apart);
        }
        CameraManager.Instance?.Shake(1, 0.4f);
        awaited?.Rise();
        yield return Wait.Seconds(GettingUp);
        words.SayNext();
    }

    IEnumerator<Wait> GoUnder(SceneObject peg)
    {
        var picture = peg.Get<SpriteRenderer>()!;
        yield return Wait.During(Sinking, t => picture.Dissolve = t);
        picture.Enabled = false;
        foreach (var shadow in peg.Children) shadow.Active = shadow.Name == "Mound";
    }
}
