using Microsoft.Xna.Framework.Graphics;

namespace Engine.Desktop;

/// <summary>Adds up the light of all lamps in one draw call. For their shadows it finds out how far light reaches in each direction along the ground.</summary>
sealed class LightPainter(GraphicsDevice device, Quads quads)
{
    const int Directions = 512; // in which light leaves a lamp along the ground
    const int MostShadows = 64; // lamps with shadows; others shine through everything
    const float Endless = 30000; // pixels: nothing is in the way

    /// <summary>The directions along the ground, as vectors.</summary>
    static readonly Vector2[] Ways = [.. Enumerable.Range(0, Directions).Select(number =>
    {
        float angle = (number + 0.5f) / Directions * MathF.Tau - MathF.PI; // the middle of its part of the circle
        return new Vector2(MathF.Cos(angle), MathF.Sin(angle));
    })];

    /// <summary>Where a thing in the light's way begins and ends, in pixels from the lamp's foot. Behind it lies its shadow, softer further away.</summary>
    record struct Obstacle(float End, float Begin);

    readonly Effect lampEffect = GlslEffect.Load(device, "lamp");
    readonly Obstacle[] obstacles = new Obstacle[Directions * MostShadows]; // a row for each lamp with shadows: what is in the way in each direction
    readonly Texture2D shadows = new(device, Directions, MostShadows, false, SurfaceFormat.Vector2); // the same for the shader, which reads it

    /// <param name="corner">the world pixel in the upper left corner of the picture, y up</param>
    public void Draw(Targets targets, Vector2 corner, in Bounds view)
    {
        device.SetRenderTarget(targets.Light);
        var ambient = Lamp.Ambient;
        device.Clear(new Microsoft.Xna.Framework.Color(ambient.R, ambient.G, ambient.B));
        quads.Begin(lampEffect, targets.Size, BlendState.Additive);
        int rows = 0; // of `obstacles` that are filled
        foreach (var lamp in Lamp.All)
        {
            float reach = lamp.Reach;
            Bounds area = new(lamp.Position - new Vector2(reach), lamp.Position + new Vector2(reach));
            if (reach <= 0 || lamp.Intensity <= 0 || !area.Overlaps(view)) continue;
            var foot = Foot(lamp);
            bool mayHaveShadows = Display.HasShadows && lamp.HasShadows && rows < MostShadows;
            bool hasShadows = mayHaveShadows && CastShadows(lamp, foot, reach, rows);
            AddLight(lamp, foot, corner, hasShadows ? rows : null);
            if (hasShadows) rows++;
        }
        if (rows > 0) shadows.SetData(0, new(0, 0, Directions, rows), obstacles, 0, rows * Directions);
        lampEffect.Parameters["Shapes"]?.SetValue(targets.Shapes);
        lampEffect.Parameters["Heights"]?.SetValue(targets.Heights);
        lampEffect.Parameters["Shadows"]?.SetValue(shadows);
        quads.Flush();
    }

    /// <param name="row">where its shadows stand in their texture; null for none</param>
    void AddLight(Lamp lamp, Vector2 foot, Vector2 corner, int? row)
    {
        var at = new Vector2(lamp.Position.X * Sprite.PixelsPerUnit - corner.X, corner.Y - lamp.Position.Y * Sprite.PixelsPerUnit);
        float reach = lamp.Reach * Sprite.PixelsPerUnit, power = lamp.Burning;
        const float MostHeight = 255; // pixels: values travel to the shader as bytes, which it reads as 0 to 1
        float beforePicture = lamp.Height * Sprite.PixelsPerUnit, overFoot = (lamp.Position.Y - foot.Y) * Sprite.PixelsPerUnit;
        ShaderValues values = new(A: beforePicture / MostHeight, B: overFoot / MostHeight, C: ((row ?? 0) + 0.5f) / MostShadows, D: row != null ? 1 : 0);
        Colour light = new(lamp.Colour.R * power, lamp.Colour.G * power, lamp.Colour.B * power, A: reach); // light has no opacity
        Vector4 fromLamp = new(-1, -1, 2, 2); // so the shader knows how far each pixel is from the middle: 1 at the sides
        quads.Add(Quads.Place(at - new Vector2(reach), new(2 * reach)), fromLamp, light, values);
    }

    /// <summary>The point of the ground under a lamp; for one that hangs on a wall, before the wall.</summary>
    static Vector2 Foot(Lamp lamp)
    {
        var foot = lamp.Position - new Vector2(0, lamp.Lift);
        if (!lamp.HasShadows) return foot;
        foreach (var caster in ShadowCaster.All)
        {
            var ground = caster.Ground;
            if (!Carries(caster, lamp) && ground.Contains(foot)) foot.Y = ground.Min.Y - 0.05f;
        }
        return foot;
    }

    /// <summary>Tells whether a thing carries the lamp, as a stove its fire. It casts no shadow in that light.</summary>
    static bool Carries(ShadowCaster caster, Lamp lamp) => caster.Object == lamp.Object.Parent || caster.Object == lamp.Object.Parent?.Parent;

    /// <summary>Fills a row of `obstacles` with what is in the way in each direction. False if nothing is.</summary>
    bool CastShadows(Lamp lamp, Vector2 foot, float reach, int row)
    {
        var lit = new Bounds(foot - new Vector2(reach), foot + new Vector2(reach));
        var inTheWay = obstacles.AsSpan(row * Directions, Directions);
        bool hasAny = false;
        foreach (var caster in ShadowCaster.All)
        {
            var ground = caster.Ground;
            if (!ground.Overlaps(lit) || Carries(caster, lamp)) continue;
            if (!hasAny) inTheWay.Fill(new(Endless, Endless));
            hasAny = true;
            AddShadow(inTheWay, ground, foot);
        }
        return hasAny;
    }

    /// <summary>Adds the shadow of one thing, in all directions in which it is seen from the lamp's foot.</summary>
    static void AddShadow(Span<Obstacle> row, in Bounds ground, Vector2 foot)
    {
        // the thing in pixels from the foot, y down as in the picture
        Vector2 min = new Vector2(ground.Min.X - foot.X, foot.Y - ground.Max.Y) * Sprite.PixelsPerUnit,
            max = new Vector2(ground.Max.X - foot.X, foot.Y - ground.Min.Y) * Sprite.PixelsPerUnit;
        var (first, last) = FindDirections(min, max);
        float nearest = float.MaxValue;
        for (int i = first; i <= last; i++)
        {
            int direction = (i + 2 * Directions) % Directions; // the circle goes on behind its last direction with the first
            var (enters, leaves) = Cross(Ways[direction], min, max);
            bool isPassed = enters > leaves || leaves < 0;
            if (isPassed) continue;
            nearest = Math.Min(nearest, enters);
            row[direction].End = Math.Min(row[direction].End, leaves);
        }
        const int Margin = Directions / 32; // the soft edge of a shadow is wider than the thing
        for (int i = first - Margin; i <= last + Margin; i++)
        {
            ref var it = ref row[(i + 2 * Directions) % Directions];
            it.Begin = Math.Min(it.Begin, Math.Max(1, nearest));
        }
    }

    /// <summary>The first and the last direction in which a rectangle is seen from the origin. They may lie beyond the ends of <see cref="Ways"/>.</summary>
    static (int First, int Last) FindDirections(Vector2 min, Vector2 max)
    {
        var middle = (min + max) / 2;
        float angle = MathF.Atan2(middle.Y, middle.X);
        float aside = 0; // how far to the side of the middle the corners are seen
        foreach (var corner in (ReadOnlySpan<Vector2>)[min, max, new(min.X, max.Y), new(max.X, min.Y)])
            aside = Math.Max(aside, MathF.Abs(MathF.IEEERemainder(MathF.Atan2(corner.Y, corner.X) - angle, MathF.Tau)));
        float first = (angle - aside + MathF.PI) / MathF.Tau * Directions, last = (angle + aside + MathF.PI) / MathF.Tau * Directions;
        return ((int)MathF.Floor(first), (int)MathF.Ceiling(last));
    }

    /// <summary>How far from the origin a ray enters a rectangle, and how far it leaves it. If it passes the rectangle, the first is more.</summary>
    static (float Enters, float Leaves) Cross(Vector2 way, Vector2 min, Vector2 max)
    {
        // X: how far along the ray it gets between the left and the right side, and out again; Y: the same for the upper and the lower one
        Vector2 toMin = min / way, toMax = max / way;
        Vector2 enters = Vector2.Min(toMin, toMax), leaves = Vector2.Max(toMin, toMax);
        return (Math.Max(enters.X, enters.Y), Math.Min(leaves.X, leaves.Y)); // inside, it is between both pairs
    }
}
