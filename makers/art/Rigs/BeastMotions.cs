namespace Art;

/// <summary>Blows, threats and falls of bodies without a human shape. Every blow lands at the same moment as the usual one in Act, since the game expects it then.</summary>
public static class BeastMotions
{
    /// <summary>Strikes flat on the floor: wriggles, and then shoots ahead along the ground and back.</summary>
    public static Act Dart(float t) => new(t * 4)
    {
        Forward = Act.Curve(t, (0, 0), (.25f, -.14f), (.46f, -.20f), (.54f, .78f), (.64f, .70f), (.84f, 0), (1, 0)),
        Flat = Act.Curve(t, (0, 1), (.22f, .42f), (.46f, .36f), (.54f, .62f), (.70f, .80f), (1, 1)),
        Shake = t is > .22f and < .47f ? Sin(t * 60) : 0,
        Bite = Act.Curve(t, (0, 0), (.45f, .2f), (.53f, 1), (.60f, .1f), (1, 0)),
    };

    /// <summary>Strikes from its hind legs: up as tall as it gets, and down with both hands.</summary>
    public static Act Stand(float t) => new(t * 4)
    {
        Rear = Act.Curve(t, (0, 0), (.26f, 1.15f), (.46f, 1.25f), (.55f, -.12f), (.72f, -.06f), (1, 0)),
        Forward = Act.Curve(t, (0, 0), (.28f, -.10f), (.46f, -.04f), (.55f, .48f), (.72f, .42f), (1, 0)),
        Flat = Act.Curve(t, (0, 1), (.46f, 1), (.56f, .66f), (.74f, .80f), (1, 1)),
        Bite = Act.Curve(t, (0, 0), (.30f, .6f), (.50f, 1), (.57f, 0), (1, 0)),
    };

    /// <summary>Strikes with its tail, once round.</summary>
    public static Act Whip(float t) => new(t * 4)
    {
        Turn = Act.Curve(t, (0, 0), (.28f, -.55f), (.44f, -.65f), (.55f, PI), (.68f, PI * 1.12f), (1, 2 * PI)),
        Flat = Act.Curve(t, (0, 1), (.28f, .62f), (.46f, .58f), (.55f, 1.05f), (1, 1)),
        Bite = Act.Curve(t, (0, 0), (.3f, .7f), (.5f, 1), (.7f, 0), (1, 0)),
        Forward = Act.Curve(t, (0, 0), (.44f, -.06f), (.55f, .26f), (.70f, .22f), (1, 0)),
    };

    /// <summary>Strikes with a horn: lowers it, and tosses it up.</summary>
    public static Act Toss(float t) => new(t * 4)
    {
        Rear = Act.Curve(t, (0, 0), (.22f, -.34f), (.46f, -.42f), (.52f, -.30f), (.58f, .75f), (.72f, .55f), (1, 0)),
        Forward = Act.Curve(t, (0, 0), (.24f, -.24f), (.44f, -.32f), (.53f, .46f), (.72f, .40f), (1, 0)),
        Flat = Act.Curve(t, (0, 1), (.3f, .86f), (.5f, .86f), (.58f, 1.1f), (1, 1)),
    };

    /// <summary>Strikes with a hop onto its target.</summary>
    public static Act Hop(float t) => new(t * 4)
    {
        Up = Act.Curve(t, (0, 0), (.36f, 0), (.46f, .50f), (.55f, .04f), (.62f, 0), (1, 0)),
        Forward = Act.Curve(t, (0, 0), (.34f, -.10f), (.46f, .22f), (.55f, .52f), (.72f, .46f), (1, 0)),
        Flat = Act.Curve(t, (0, 1), (.20f, .52f), (.34f, .46f), (.45f, 1.3f), (.56f, .58f), (.70f, .94f), (1, 1)),
        Bite = Act.Curve(t, (0, 0), (.36f, 0), (.48f, 1), (.56f, .1f), (1, 0)),
    };

    /// <summary>Strikes from the air: up on its wings, and down from there with everything that is sharp.</summary>
    public static Act Dive(float t) => new(t * 6)
    {
        Up = Act.Curve(t, (0, 0), (.30f, .46f), (.46f, .54f), (.55f, -.20f), (.66f, -.16f), (1, 0)),
        Forward = Act.Curve(t, (0, 0), (.30f, -.26f), (.46f, -.30f), (.55f, .56f), (.68f, .50f), (1, 0)),
        Rear = Act.Curve(t, (0, 0), (.30f, .50f), (.46f, .40f), (.54f, -.80f), (.68f, -.30f), (1, 0)),
        Bite = Act.Curve(t, (0, 0), (.3f, .6f), (.5f, 1), (.57f, 0), (1, 0)),
        Flap = t is > .44f and < .6f ? .5f : 1.8f,
    };

    /// <summary>Strikes like a wave: rises high, and falls forward.</summary>
    public static Act Wave(float t) => new(t * 4)
    {
        Flat = Act.Curve(t, (0, 1), (.30f, 1.50f), (.46f, 1.62f), (.55f, .50f), (.72f, .62f), (1, 1)),
        Forward = Act.Curve(t, (0, 0), (.30f, -.16f), (.46f, -.12f), (.55f, .52f), (.72f, .44f), (1, 0)),
        Bite = Act.Curve(t, (0, 0), (.30f, .8f), (.50f, 1), (.57f, 0), (1, 0)),
    };

    /// <summary>Threatens with a dance: twice off the ground with all feet, and once round in the air.</summary>
    public static Act Dance(float t) => new(t * 2 * PI)
    {
        Up = .34f * Abs(Sin(Act.Curve(t, (0, 0), (.16f, 0), (.84f, 1), (1, 1)) * 2 * PI)),
        Turn = 2 * PI * Act.Curve(t, (0, 0), (.50f, 0), (.82f, 1), (1, 1)),
        Flat = Act.Curve(t, (0, 1), (.14f, .60f), (.26f, 1.15f), (.50f, .66f), (.62f, 1.15f), (.86f, .66f), (1, 1)),
        Bite = Act.Curve(t, (0, 0), (.2f, 1), (.85f, 1), (1, 0)),
        Glow = Act.Curve(t, (0, 0), (.4f, .7f), (.85f, .7f), (1, 0)),
    };

    /// <summary>Threatens by sitting up and turning its head to both sides.</summary>
    public static Act Speak(float t) => new(t * 2 * PI)
    {
        Rear = Act.Curve(t, (0, 0), (.18f, 1.1f), (.86f, 1.1f), (1, 0)),
        Turn = Act.Curve(t, (0, 0), (.26f, .45f), (.42f, .45f), (.54f, -.45f), (.72f, -.45f), (.86f, 0), (1, 0)),
        Bite = t is > .16f and < .88f ? .5f + .5f * Sin(t * 50) : 0,
        Shake = t is > .16f and < .88f ? .6f * Sin(t * 75) : 0,
        Glow = Act.Curve(t, (0, 0), (.4f, .7f), (.85f, .7f), (1, 0)),
    };

    /// <summary>Threatens by drumming on the floor with its whole body.</summary>
    public static Act Drum(float t) => new(t * 2 * PI)
    {
        Flat = t is > .12f and < .88f ? 1 - .42f * Abs(Sin((t - .12f) / .76f * 5 * PI)) : 1,
        Rear = Act.Curve(t, (0, 0), (.14f, .24f), (.86f, .24f), (1, 0)),
        Bite = Act.Curve(t, (0, 0), (.2f, 1), (.85f, 1), (1, 0)),
        Glow = Act.Curve(t, (0, 0), (.4f, .7f), (.85f, .7f), (1, 0)),
        Flap = 1.8f,
    };

    /// <summary>Falls slowly: rises once more, sways, and falls over.</summary>
    public static Act Swoon(float t) => new(t * 4)
    {
        Rear = Act.Curve(t, (0, .3f), (.16f, 1.2f), (.44f, 1.1f), (.62f, 0), (1, 0)),
        Turn = Act.Curve(t, (0, 0), (.24f, .30f), (.40f, -.25f), (.60f, 0), (1, 0)),
        Bite = Act.Curve(t, (0, 1), (.24f, .2f), (.34f, 1), (.46f, 0), (1, .2f)),
        Fall = Act.Curve(t, (0, 0), (.44f, .02f), (.70f, 1), (1, 1)),
    };

    /// <summary>Falls backwards head over heels, bounces once, and lies there.</summary>
    public static Act Bowled(float t) => new(t * 4)
    {
        Up = Act.Curve(t, (0, .06f), (.18f, .40f), (.42f, 0), (.52f, .12f), (.62f, 0), (1, 0)),
        Forward = Act.Curve(t, (0, 0), (.42f, -.34f), (.64f, -.46f), (1, -.46f)),
        Tumble = -2 * PI * Act.Curve(t, (0, 0), (.42f, 1), (1, 1)),
        Fall = Act.Curve(t, (0, 0), (.34f, 0), (.58f, 1), (1, 1)),
        Bite = 1 - t,
    };

    /// <summary>Falls on its back at once, and turns round and round on it, ever more slowly.</summary>
    public static Act Spun(float t) => new(t * 9)
    {
        Fall = Act.Curve(t, (0, 0), (.20f, 1), (1, 1)),
        Up = Act.Curve(t, (0, 0), (.10f, .22f), (.22f, 0), (1, 0)),
        Turn = 4 * PI * (1 - (1 - t) * (1 - t)),
        Bite = 1 - t,
        Shake = t < .7f ? Sin(t * 60) * (1 - t) : 0,
    };

    /// <summary>Drinks from the unit that it clings to, pressed down on it.</summary>
    public static Act Gnaw(float t) => new(t * 2 * PI) { Flat = .86f + .16f * Sin(t * 4 * PI), Bite = .55f + .45f * Sin(t * 4 * PI), Glow = .5f };
}
