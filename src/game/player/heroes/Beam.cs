namespace LanternsBelow;

/// <summary>The beam of the Professor's great shot. It twists for a moment, and grows thin.</summary>
public sealed class Beam : Component
{
    const int Joints = 14; // at which the beam is bent
    const int JoltsASecond = 30; // each bends it in another way
    const float BeamSeconds = 0.3f; // until it has vanished
    const float Width = 0.24f; // tiles, at the beginning
    const float Sway = 0.22f; // the most tiles to each side

    static readonly Colour Light = new(0.5f, 1.6f, 1.5f), Core = new(1.8f, 2, 2);

    public static readonly Template Template = new("Effects/Beam", it =>
    {
        Lamp Glow(string name) => it.AddChild(name).Add(new Lamp { Colour = Light, Radius = 5, HasShadows = false });
        it.Add(new Beam { lines = [Ray(Light with { A = 0.6f }), Ray(Core)], lamps = [Glow("Muzzle"), Glow("End")] });

        Line Ray(Colour colour)
        {
            var ray = it.Add(new Line { SortingLayer = Sorting.Effects, Colour = colour });
            for (int i = 0; i <= Joints; i++) ray.Points.Add(default);
            return ray;
        }
    });

    Line[] lines = []; // the ray, and a brighter one in its middle
    Lamp[] lamps = []; // at the muzzle, and at the end of the beam
    Vector2 toEnd; // from the muzzle
    float time; // seconds since the shot

    public static void Show(Vector2 from, Vector2 to)
    {
        var beam = ZoneManager.instance!.pool.GetObject<Beam>(Template);
        beam.Position = from;
        beam.toEnd = to - from;
        beam.time = 0;
        beam.lamps[1].Object.LocalPosition = beam.toEnd;
        beam.Twist();
    }

    protected override void Animate()
    {
        time += Time.Delta;
        if (time < BeamSeconds) Twist();
        else ZoneManager.instance?.pool.ReturnObject(Object);
    }

    void Twist()
    {
        float strength = 1 - time / BeamSeconds; // from 1 down to 0
        var mostSway = new Vector2(-toEnd.Y, toEnd.X).Normalized() * Sway;
        int jolt = (int)(time * JoltsASecond);
        for (int joint = 1; joint <= Joints; joint++)
        {
            float sway = joint == Joints ? 0 : Noise(joint, jolt); // the end stays where the shot has hit
            foreach (var line in lines) line.Points[joint] = toEnd * joint / Joints + mostSway * sway;
        }
        lines[0].Width = Width * strength;
        lines[1].Width = Width / 3 * strength;
        foreach (var lamp in lamps) lamp.Intensity = strength;
    }

    /// <summary>Returns a number from -1 to 1 that looks random, but is always the same for the same joint and jolt.</summary>
    static float Noise(int joint, int jolt) => MathF.Sin(joint * 12.9898f + jolt * 78.233f) * 43758.547f % 1;
}
