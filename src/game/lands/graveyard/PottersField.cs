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
        it.Add(new PegsThatSink { words = words });
        var lieDown = Answer(Texts.LieDownInIt, Feel("Mind+10"), Line(Texts.ItFitsIWishItDidNot)).Costs(findings: 60).Ends();
        QuestCloseObject coffin = it.Asks(Talk(Texts.EmptyCoffin, "", Texts.MKettle1915SaysThePlate, lieDown,
            Answer(Texts.ShutTheLid, Feel("Mind+5"), Line(Texts.SomebodyPaidForTheGood)).Ends()));
        coffin.closeEvent = InAFight(All(), coffin.closeEvent);
    });
}

/// <summary>They sink one after the other towards the middle, and then he gets up like a crowded bed. Each bell there rings once, and he stops to count.</summary>
public sealed class PegsThatSink : Component
{
    const float Apart = 0.08f, Sinking = 0.35f;

    /// <summary>Seconds in which he does nothing but come: whoever enters sees him first.</summary>
    const float GettingUp = 3;

    public MastersWords words = null!;

    protected override void FirstFrame()
    {
        var room = Object.GetAbove<Room>()!;
        foreach (var bell in room.Object.AllBelow<GraveBell>()) bell.OnRing += () => words.Say(Texts.SomebodyRang);
        if (room.enemiesContainer.GetBelow<ConstructBig>() is not { isDead: false } colossus) return;
        colossus.restsUntil = Time.Now + GettingUp;
        List<SceneObject> pegs = [.. room.Things("GravePeg")];
        pegs.Sort((a, b) => Vector2.Distance(b.Position, colossus.Position).CompareTo(Vector2.Distance(a.Position, colossus.Position)));
        StartRoutine(Sink(pegs, colossus.Position));
    }

    IEnumerator<Wait> Sink(List<SceneObject> pegs, Vector2 last)
    {
        foreach (var peg in pegs)
        {
            StartRoutine(GoUnder(peg));
            yield return Wait.Seconds(Apart);
        }
        CameraManager.Instance?.Shake(1, 0.4f);
        SoundManager.PlayAt(AudioClip.LoadTakes("effects/rise"), last);
    }

    IEnumerator<Wait> GoUnder(SceneObject peg)
    {
        var picture = peg.Get<SpriteRenderer>()!;
        yield return Wait.During(Sinking, t => picture.Dissolve = t);
        picture.Enabled = false;
        foreach (var shadow in peg.Children) shadow.Active = shadow.Name == "Mound";
    }
}
