using LanternsBelow;

/// <summary>Tells how dangerous a place is in the next moment because of one threat.</summary>
static class Danger
{
    const float OfHarmfulGround = 3; // everywhere on it
    const float Margin = 0.3f; // tiles from the feet to the side of the hero

    public static float Of(Component threat, Vector2 place) => threat switch
    {
        DamageArea area => area.Get<Collider>()?.Bounds.Contains(place) == true ? OfHarmfulGround : 0,
        NoonBeam beam => IsLit(beam, place) ? OfHarmfulGround : 0,
        GroundThorn thorn => thorn.isDangerous ? OfCircle(thorn.radius + 0.1f, Vector2.Distance(thorn.Position, place)) : 0,
        StrikeMark ring => OfCircle(ring.radius + Margin, Vector2.Distance(ring.Position, place)),
        GrenadeProp bomb => bomb.isAboutToExplode ? OfCircle(bomb.radius + Margin, Vector2.Distance(bomb.landing, place)) : 0,
        ChargeMark line => OfCircle(ChargeMark.HalfWidth + Margin, line.DistanceTo(place)),
        Bullet shot => shot.enemy == Layers.Player ? OfShot(shot, place + UnitParts.Chest) : 0,
        _ => throw new ArgumentException($"The danger of {threat.GetType().Name} is not known"),
    };

    /// <summary>Tells whether the beam meets this place. Each part of it runs along one axis, from mirror to mirror.</summary>
    static bool IsLit(NoonBeam beam, Vector2 place)
    {
        var points = beam.Get<Line>()!.Points;
        var halfWidth = new Vector2(2 * Margin);
        for (int i = 1; i < points.Count; i++)
        {
            var (from, to) = (beam.Position + points[i - 1], beam.Position + points[i]);
            if (new Bounds(Vector2.Min(from, to) - halfWidth, Vector2.Max(from, to) + halfWidth).Contains(place)) return true;
        }
        return false;
    }

    /// <summary>Returns the danger of a round area, which is greatest in its middle.</summary>
    static float OfCircle(float radius, float distance) => 9 * Math.Max(0, radius - distance);

    /// <summary>Returns the danger from a shot, which is greatest where it will hit.</summary>
    static float OfShot(Bullet shot, Vector2 place)
    {
        const float HalfWidth = 0.8f, Length = 5; // tiles of its way that are dangerous
        Vector2 toPlace = place - shot.Position, direction = shot.Object.Direction;
        float along = Vector2.Dot(toPlace, direction), beside = Math.Abs(toPlace.X * direction.Y - toPlace.Y * direction.X);
        return along is > -0.5f and < Length && beside < HalfWidth ? 4 * (HalfWidth - beside) : 0;
    }
}
