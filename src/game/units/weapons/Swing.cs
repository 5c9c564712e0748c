namespace LanternsBelow;

/// <summary>Shows a blow by curved lines that fly as far as the weapon reaches, and are as wide as the area that it hits.</summary>
public sealed class Swing : Component
{
    const float FlightSeconds = 0.05f; // until the lines have arrived at the end of the blow
    const float SecondsSeen = 0.15f; // until they have faded
    const float Thickness = 0.045f; // tiles, of a line
    const int PartsOfArc = 8; // the straight parts of which each curved line is made

    static readonly Colour Steel = new(0.85f, 0.93f, 1.05f);

    public static readonly Template Template = new("Effects/Swing", it => it.Add<Swing>());

    readonly Line[] lines = new Line[3]; // three arcs like ")))", each shorter than the one to its right, which together look like a sickle
    Vector2 from, to; // the nearest and the farthest point of the blow
    float time; // seconds since it began

    /// <param name="radius">half the width of the blow, in tiles</param>
    public static void Show(Vector2 from, Vector2 to, float radius)
    {
        if (ZoneManager.instance is not { } zone) return;
        var swing = zone.pool.GetObject<Swing>(Template);
        swing.from = from;
        swing.to = to;
        swing.time = 0;
        swing.Object.LocalRotation = AngleHelper.Vector2EulerZ(to - from);
        swing.Object.LocalScale = new(radius);
        swing.Fly();
    }

    protected override void Wake()
    {
        for (int i = 0; i < lines.Length; i++)
        {
            lines[i] = Object.AddChild("Line").Add(new Line { Width = Thickness, SortingLayer = Sorting.Effects, Glow = 0.7f });
            float degreesToEnd = 85 - 25 * i; // from the middle of the arc
            Vector2 shiftLeft = new(0.12f * i, 0);
            for (int corner = 0; corner <= PartsOfArc; corner++)
            {
                float part = 2f * corner / PartsOfArc - 1; // from -1 at one end to 1 at the other
                lines[i].Points.Add(AngleHelper.DegreeToVector(degreesToEnd * part) - shiftLeft);
            }
        }
    }

    protected override void Animate()
    {
        time += Time.Delta;
        if (time < SecondsSeen) Fly();
        else ZoneManager.instance?.pool.ReturnObject(Object);
    }

    void Fly()
    {
        float partOfWay = Math.Min(1, 0.5f + time / FlightSeconds / 2); // begins in the middle
        Position = Vector2.Lerp(from, to, partOfWay);
        foreach (var line in lines) line.Colour = Steel with { A = 1 - time / SecondsSeen };
    }
}
