namespace LanternsBelow;

/// <summary>Watches how the hero runs, and sees where it leads, also in circles.</summary>
public sealed class Foresight : Component
{
    /// <summary>
    /// Seconds between two looks at the hero, and of each step ahead; the most radians that he turns by in a second, and the part of it that one look
    /// tells.
    /// </summary>
    const float LookInterval = 0.3f, Step = 0.1f, MostTurn = 2.5f, TurnPartPerLook = 0.4f;

    /// <summary>
    /// The pace below which he stands, and for how many seconds; the seconds without harm after which he counts as safe there, and those for which somebody
    /// then goes to him.
    /// </summary>
    const float WalkingPace = 1, SecondsToStand = 1.5f, SecondsToBeSafe = 5, VisitSeconds = 2;

    UnitEnemy enemy = null!;
    Vector2 place, way;
    float time, turn, stood, unhurt, health;

    /// <summary>Whether the hero has stood in one place for a while.</summary>
    public bool isStanding => stood > SecondsToStand;

    /// <summary>Whether the hero stands where no shot reaches him, so that somebody has to go there.</summary>
    public bool isSafe => unhurt > SecondsToBeSafe;

    /// <summary>Where the hero will be if he goes on like this; where he is, if walls are in his way.</summary>
    public Vector2 Foresee(UnitPlayer hero, float seconds)
    {
        var (there, velocity) = (hero.Position, hero.body.Velocity);
        if (way.Length() < LookInterval * velocity.Length() / 3) return there; // somebody holds him up
        for (float left = seconds; left > 0; left -= Step)
        {
            float step = Math.Min(Step, left);
            velocity = Vector2.Transform(velocity, Matrix3x2.CreateRotation(turn * step));
            there += velocity * step;
        }
        return enemy.room.IsPointWithinRoom(there) ? there : hero.Position;
    }

    protected override void Wake()
    {
        enemy = Get<UnitEnemy>()!;
        enemy.foresight = this;
    }

    protected override void Frame()
    {
        if ((time += Time.Delta) < LookInterval || PlayerManager.instancePlayer is not { } hero) return;
        var now = hero.Position - place;
        float turned = now == default || way == default ? 0
            : Math.Clamp(MathF.Atan2(way.X * now.Y - way.Y * now.X, Vector2.Dot(way, now)) / time, -MostTurn, MostTurn);
        turn += (turned - turn) * TurnPartPerLook;
        stood = now.Length() < WalkingPace * time ? stood + time : 0;
        float left = hero.playerStatsManager.health.Value;
        unhurt = isStanding && left >= health && unhurt < SecondsToBeSafe + VisitSeconds ? unhurt + time : 0;
        place = hero.Position;
        way = now;
        time = 0;
        health = left;
    }
}
