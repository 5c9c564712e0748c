using LanternsBelow;

/// <summary>Tells how dangerous a place is in the next moment because of one threat.</summary>
static class Danger
{
    const float Margin = 0.3f;

    public static float Of(Component threat, Vector2 place) => threat switch
    {
        DamageArea area => area.Get<Collider>()?.Bounds.Contains(place) == true ? 3 : 0,
        GroundThorn thorn => thorn.isDangerous ? Near(thorn.radius + 0.1f, Vector2.Distance(thorn.Position, place)) : 0,
        StrikeMark ring => Near(ring.radius + Margin, Vector2.Distance(ring.Position, place)),
        GrenadeProp bomb => bomb.isAboutToExplode ? Near(bomb.radius + Margin, Vector2.Distance(bomb.landing, place)) : 0,
        NoonBeam beam => IsLit(beam, place) ? 3 : 0,
        ChargeMark line => Near(ChargeMark.HalfWidth + Margin, line.DistanceTo(place)),
        Bullet shot => shot.enemy == Layers.Player ? Passes(shot, place + UnitParts.Chest) : 0,
        _ => throw new ArgumentException($"The danger of {threat.GetType().Name} is not known"),
    };

    /// <summary>Tells whether the beam meets this place. Each part of it runs along one axis, from mirror to mirror.</summary>
    static bool IsLit(NoonBeam beam, Vector2 place)
    {
        var points = beam.Get<Line>()!.Points;
        var wide = new Vector2(2 * Margin);
        for (int i = 1; i < points.Count; i++)
        {
            var (from, to) = (beam.Position + points[i - 1], beam.Position + points[i]);
            if (new Bounds(Vector2.Min(from, to) - wide, Vector2.Max(from, to) + wide).Contains(place)) return true;
        }
        return false;
    }

    /// <summary>Returns the danger of a round area, which is greatest in its middle.</summary>
    static float Near(float reach, float distance) => 9 * Math.Max(0, reach - distance);

    /// <summary>Returns the danger from a shot, which is greatest where it will hit.</summary>
    static float Passes(Bullet shot, Vector2 place)
    {
        var to = place - shot.Position;
        float along = Vector2.Dot(to, shot.Object.Direction), beside = Math.Abs(to.X * shot.Object.Direction.Y - to.Y * shot.Object.Direction.X);
        return along is > -0.5f and < 5 && beside < 0.8f ? 4 * (0.8f - beside) : 0;
    }
}
