namespace LanternsBelow;

/// <summary>Watches how the hero runs, and sees where it leads, also in circles.</summary>
public sealed class Foresight : Component
{
    /// <summary>Seconds between two looks at him, and of each step ahead. He turns by so many radians a second at most, of which one look tells a part.</summary>
    const float Interval = 0.3f, Step = 0.1f, MostTurn = 2.5f, Learning = 0.4f;

    /// <summary>Who is slower than this for so many seconds stands. Unhurt for so long there, he is safe, and somebody goes to him for a while.</summary>
    const float Walking = 1, Patience = 1.5f, InVain = 5, Detour = 2;

    UnitEnemy enemy = null!;
    Vector2 place, way;
    float time, turn, stood, unhurt, health;

    /// <summary>He has stood there for a while, and leaves it to others to move.</summary>
    public bool isStanding => stood > Patience;

    /// <summary>He stands where no shot reaches him: somebody has to go there.</summary>
    public bool isSafe => unhurt > InVain;

    /// <summary>Where he will be if he goes on like this; where he is, if walls are in his way.</summary>
    public Vector2 Foresee(UnitPlayer hero, float seconds)
    {
        var (there, velocity) = (hero.Position, hero.body.Velocity);
        if (way.Length() < Interval * velocity.Length() / 3) return there; // somebody holds him up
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
        if ((time += Time.Delta) < Interval || PlayerManager.instancePlayer is not { } hero) return;
        var now = hero.Position - place;
        float turned = now == default || way == default ? 0 : Math.Clamp(MathF.Atan2(way.X * now.Y - way.Y * now.X, Vector2.Dot(way, now)) / time, -MostTurn, MostTurn);
        turn += (turned - turn) * Learning;
        stood = now.Length() < Walking * time ? stood + time : 0;
        float left = hero.playerStatsManager.health.Value;
        unhurt = isStanding && left >= health && unhurt < InVain + Detour ? unhurt + time : 0;
        place = hero.Position;
        way = now;
        time = 0;
        health = left;
    }
}
