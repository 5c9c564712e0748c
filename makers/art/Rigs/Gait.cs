namespace Art;

/// <summary>
/// How feet move in a step. While a foot is on the ground, it moves back exactly as fast as the figure moves ahead, so that it does not slide, whichever way the figure looks.
/// </summary>
/// <param name="Ground">how many tiles the figure moves in a cycle of two steps</param>
/// <param name="Down">the part of the cycle for which a foot is on the ground</param>
/// <param name="Lift">how high it is lifted in between</param>
/// <param name="Steep">the longest step up or down the picture. There it is seen at half its length, so that feet stay in the air for longer</param>
public readonly record struct Gait(float Ground, float Down, float Lift, float Steep = .46f)
{
    public static readonly Gait Sprint = new(1.85f, .36f, .32f), Run = new(1.45f, .42f, .26f), Walk = new(.86f, .60f, .13f, .36f);

    /// <summary>Returns the gait for legs so many times as long.</summary>
    public Gait For(float leg) => this with { Ground = Ground * leg };

    /// <summary>When the right foot is under the body; the left one is half a cycle later.</summary>
    const float Middle = .2f;

    const float Upwards = .04f, Reach = .39f;

    /// <summary>How high feet are lifted on the way up or down the picture, as a part of the usual height.</summary>
    const float Away = .2f;

    /// <summary>Returns the direction in which a figure walks on the picture. The bodies themselves are turned a little away from it.</summary>
    public static Vector3 Way(in Frame root) => Abs(root.Y.Y) < .6f ? new(root.Y.X > 0 ? 1 : -1, 0, 0) : new(0, root.Y.Y > 0 ? 1 : -1, 0);

    /// <summary>Returns the direction in which a figure walks in a motion. One that aims elsewhere steps back or to one side.</summary>
    public static Vector3 Way(in Frame root, string motion)
    {
        var ahead = Way(root);
        return motion switch { "back" => -ahead, "left" => new(-ahead.Y, ahead.X, 0), "right" => new(ahead.Y, -ahead.X, 0), _ => ahead };
    }

    /// <summary>Returns where a foot is, from the place between both, at a moment of its own cycle.</summary>
    public Vector3 Foot(Vector3 way, float phase, out bool isDown)
    {
        phase -= Floor(phase + .5f - Middle); // half a cycle to either side of the middle
        bool isAcross = way.X != 0;
        float down = isAcross ? Down : Min(Down, Steep / Ground), left = (phase - Middle) / down; // from -1/2 to 1/2 on the ground
        isDown = Abs(left) <= .5f;
        float air = ((left < 0 ? phase + 1 : phase) - Middle - down / 2) / (1 - down); // from 0 to 1 off it
        float along = Ground * down * (isDown ? -left : -.5f * Cos(air * PI)), lift = isDown ? 0 : Lift * Sin(PI * Pow(air, .8f)) * (1.1f - .45f * air);
        if (isAcross) return way * along + Vector3.UnitZ * lift;
        // on the picture a step back counts half, so a foot that is further up than the leg is long is lifted there
        float up = along * way.Y + Upwards, deep = Math.Clamp(2 * up, -Reach, Reach);
        if (way.Y > 0) lift *= Away; // a foot lifted high would be hidden behind the coat, and the figure would seem to hop on one leg
        return new(0, deep, Max(0, (up - deep / 2) / .8660254f) + lift);
    }
}
