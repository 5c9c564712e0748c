namespace LanternsBelow;

/// <summary>Shows a blow by curved lines that fly as far as the weapon reaches, and are as wide as the area that it hits.</summary>
public sealed class Swing : Component
{
    const float FlightSeconds = 0.05f, SecondsSeen = 0.15f;
    const float Thickness = 0.045f; // tiles
    const int Corners = 8;

    static readonly Colour Steel = new(0.85f, 0.93f, 1.05f);

    public static readonly Template Template = new("Effects/Swing", it => it.Add<Swing>());

    readonly Line[] lines = new Line[3]; // three arcs like ")))", each shorter than the one to its right, which together look like a sickle
    Vector2 from, to;
    float time;

    /// <param name="radius">half the width of the blow</param>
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
            float half = 85 - 25 * i; // degrees from the middle of the line to its end
            for (int corner = 0; corner <= Corners; corner++)
                lines[i].Points.Add(AngleHelper.DegreeToVector(half * (2f * corner / Corners - 1)) - new Vector2(0.12f * i, 0));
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
        // flies only the second half of the way
        Position = Vector2.Lerp(from, to, Math.Min(1, 0.5f + time / FlightSeconds / 2));
        foreach (var line in lines) line.Colour = Steel with { A = 1 - time / SecondsSeen };
    }
}
