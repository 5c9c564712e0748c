using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>A triangle beside a band. A hero who plays it on three breaths of the <see cref="Pulse"/> in a row is paid.</summary>
public sealed class MissingTriangle : Component, IInteractiveItem
{
    const int NotesWanted = 3;
    const float Tolerance = 0.3f; // seconds between a note and the breath

    public static readonly Template Template = new("Rlyeh/Triangle", it =>
    {
        it.BeUsable(Props.Solid("rlyeh", "triangle", 0.3f));
        MissingTriangle triangle = new();
        triangle.pay = All(it.MarkDone(restore: () => triangle.isPaid = true, "TrianglePaid"), Drop(money: 60), Line(Texts.TubaCoughsUpAnEnvelope));
        it.Add(triangle);
    });

    GamePlayEvent pay = null!;
    Pulse? pulse;
    int notes; // that were right, in a row
    double lastNoteAt;
    bool isPaid;

    public bool isActivate => isPaid; // true: cannot be used

    protected override void FirstFrame() => pulse = Pulse.Of(this);

    public void Use(UnitPlayer player)
    {
        SoundManager.PlayAt("effects/triangle", Position);
        if (pulse == null) return;
        if (pulse.toNearestBreath > Tolerance)
        {
            notes = 0;
            Line(Texts.CelloWinces).Run(this);
            return;
        }
        double sinceLastNote = Time.RealNow - lastNoteAt;
        if (notes > 0 && sinceLastNote < 2 * Tolerance) return; // two notes on one breath count once
        bool isNextBreath = Math.Abs(sinceLastNote - pulse.period) < 2.5f * Tolerance;
        notes = isNextBreath ? notes + 1 : 1;
        lastNoteAt = Time.RealNow;
        Blast.Show(HitEffects.Splinters, Position + new Vector2(0, 1));
        if (notes < NotesWanted)
        {
            Line(Texts.DrumNods).Run(this);
            return;
        }
        isPaid = true;
        this.Outline(false);
        pay.Run(this);
    }
}
