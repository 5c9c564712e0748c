namespace LanternsBelow;

/// <summary>Moves two gloves above the stage. The nearer one holds the hero's double on a string, follows him, and nods at each of his steps.</summary>
public sealed class Puppeteer : Component
{
    const float FollowShare = 0.22f; // the part of the double's way that the glove goes
    const float NodPace = 7; // radians a second, two nods for each full turn
    const float GlovePace = 5; // the part of its way that a glove goes in a second
    const float NodHeight = 0.5f, ShoulderHeight = 1.7f; // tiles
    const float JerkTime = 0.5f, FallTime = 2, FlightTime = 0.45f, DazeTime = 1.2f; // seconds
    const float FallDistance = 9, FlightHeight = 1.6f; // tiles

    public SceneObject cross = null!;
    public SceneObject hands = null!; // the parent of both gloves
    public SceneObject[] gloves = [];
    public SpriteRenderer thread = null!;

    Vector2[] places = []; // of the gloves at rest
    UnitEnemy? actor; // the double
    bool isLoose;

    /// <param name="isLoose">whether the double has no string any more</param>
    public void Hold(UnitEnemy actor, bool isLoose)
    {
        this.actor = actor;
        this.isLoose = isLoose;
    }

    /// <summary>Pulls a unit by its string through the air to another place, and dazes it.</summary>
    public void Pull(Unit who, Vector2 to)
    {
        (who as UnitEnemy)?.Daze(FlightTime + DazeTime);
        var from = who.Position;
        StartRoutine(Wait.During(FlightTime, t => who.Position = Vector2.Lerp(from, to, t) + new Vector2(0, FlightHeight * AnimHelper.Arc(t))));
    }

    /// <summary>Gives the cross a short pull at one end.</summary>
    public void Jerk() => StartRoutine(Wait.During(JerkTime, t =>
    {
        cross.LocalRotation = 9 * MathF.Sin(t * 3 * MathF.PI) * (1 - t); // degrees
        cross.LocalPosition = hands.LocalPosition = new(0, 0.8f * MathF.Sin(t * MathF.PI)); // up and down again
    }));

    /// <summary>Lets the cross fall, and lifts the hands away.</summary>
    public void LetGo()
    {
        StopRoutines();
        StartRoutine(Wait.During(FallTime, part =>
        {
            float t = FallTime * part;
            cross.LocalPosition = new(0, -FallDistance * Math.Min(1, t * t));
            cross.LocalRotation = 12 * t;
            hands.LocalPosition = new(0, 3 * t * t);
        }), () => cross.Active = false);
    }

    protected override void FirstFrame() => places = [.. gloves.Select(it => it.LocalPosition)];

    protected override void LateFrame()
    {
        var held = actor is { isDead: false } ? actor : null;
        float aside = held == null ? 0 : held.Position.X - Position.X;
        int near = aside < 0 ? 0 : 1;
        for (int i = 0; i < gloves.Length; i++)
        {
            var place = places[i];
            if (held != null && i == near) place += new Vector2(FollowShare * aside, -Nod(held));
            gloves[i].LocalPosition = Vector2.Lerp(gloves[i].LocalPosition, place, Math.Min(1, GlovePace * Time.Delta));
        }
        thread.Enabled = held != null && !isLoose;
        if (thread.Enabled) Stretch(held!.Position + new Vector2(0, ShoulderHeight), gloves[near].Position);
    }

    /// <summary>Returns how many tiles a glove is lower, because the double walks.</summary>
    static float Nod(UnitEnemy held)
    {
        bool isWalking = held.body!.Velocity.Length() > 0.5f;
        return isWalking ? NodHeight * MathF.Abs(MathF.Sin((float)(Time.Now * NodPace % (2 * MathF.PI)))) : 0;
    }

    void Stretch(Vector2 from, Vector2 to)
    {
        var way = to - from;
        thread.Object.Position = from;
        thread.Object.LocalRotation = AngleHelper.Vector2EulerZ(way) - 90; // the picture shows an upright string
        thread.Tiled = new(2 / Sprite.PixelsPerUnit, way.Length());
    }
}
