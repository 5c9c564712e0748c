using Microsoft.Xna.Framework.Graphics;

namespace Engine.Desktop;

/// <summary>Adds up the light of all lamps in one draw call. For their shadows it finds out how far light reaches in each direction along the ground.</summary>
sealed class LightPainter(GraphicsDevice device, Quads quads)
{
    const int Directions = 512; // in which light leaves a lamp along the ground
    const int MostShadows = 64; // lamps with shadows; others shine through everything
    const float Endless = 30000; // pixels: nothing is in the way

    /// <summary>The directions along the ground, as vectors.</summary>
    static readonly Vector2[] Ways = [.. Enumerable.Range(0, Directions).Select(i => (i + 0.5f) / Directions * MathF.Tau - MathF.PI)
        .Select(it => new Vector2(MathF.Cos(it), MathF.Sin(it)))];

    /// <summary>Where a thing in the light's way begins and ends, in pixels from the lamp's foot. Behind it lies its shadow, softer further away.</summary>
    record struct Obstacle(float End, float Begin);

    readonly Effect lampEffect = GlslEffect.Load(device, "lamp");
    readonly Obstacle[] obstacles = new Obstacle[Directions * MostShadows]; // a row for each lamp with shadows: what is in the way in each direction
    readonly Texture2D shadows = new(device, Directions, MostShadows, false, SurfaceFormat.Vector2); // the same for the shader

    /// <param name="corner">the world pixel in the upper left corner of the picture, y up</param>
    public void Draw(Targets targets, Vector2 corner, in Bounds view)
    {
        device.SetRenderTarget(targets.Light);
        var ambient = Lamp.Ambient;
        device.Clear(new Microsoft.Xna.Framework.Color(ambient.R, ambient.G, ambient.B));
        quads.Begin(lampEffect, targets.Size, BlendState.Additive);
        int rows = 0; // how many are filled
        foreach (var lamp in Lamp.All)
        {
            float reach = lamp.Reach;
            Bounds area = new(lamp.Position - new Vector2(reach), lamp.Position + new Vector2(reach));
            if (reach <= 0 || lamp.Intensity <= 0 || !area.Overlaps(view)) continue;
            var foot = Foot(lamp);
            bool hasShadows = Display.HasShadows && lamp.HasShadows && rows < MostShadows && Cast(lamp, foot, reach, rows);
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
        ShaderValues values = new(A: lamp.Height * Sprite.PixelsPerUnit / MostHeight, B: (lamp.Position.Y - foot.Y) * Sprite.PixelsPerUnit / MostHeight,
            C: ((row ?? 0) + 0.5f) / MostShadows, D: row != null ? 1 : 0);
        quads.Add(Quads.Place(at - new Vector2(reach), new(2 * reach)), new Vector4(-1, -1, 2, 2),
            new(lamp.Colour.R * power, lamp.Colour.G * power, lamp.Colour.B * power, reach), values);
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

    /// <summary>Fills a row of the shadow texture: what is in the way in each direction. False if nothing is.</summary>
    bool Cast(Lamp lamp, Vector2 foot, float reach, int row)
    {
        var lit = new Bounds(foot - new Vector2(reach), foot + new Vector2(reach));
        var found = obstacles.AsSpan(row * Directions, Directions);
        bool isFree = true;
        foreach (var caster in ShadowCaster.All)
        {
            var ground = caster.Ground;
            if (!ground.Overlaps(lit) || Carries(caster, lamp)) continue;
            if (isFree) found.Fill(new(Endless, Endless));
            isFree = false;
            AddShadow(found, ground, foot);
        }
        return !isFree;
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
            int direction = (i + 2 * Directions) % Directions;
            var (enters, leaves) = Cross(Ways[direction], min, max);
            if (enters > leaves || leaves < 0) continue; // passes it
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
        return ((int)MathF.Floor((angle - aside + MathF.PI) / MathF.Tau * Directions), (int)MathF.Ceiling((angle + aside + MathF.PI) / MathF.Tau * Directions));
    }

    /// <summary>How far from the origin a ray enters a rectangle, and how far it leaves it. If it passes the rectangle, the first is more.</summary>
    static (float Enters, float Leaves) Cross(Vector2 way, Vector2 min, Vector2 max)
    {
        // X: where the ray is between the left and the right side; Y: between the upper and the lower one; inside, it is both
        Vector2 a = min / way, b = max / way, from = Vector2.Min(a, b), to = Vector2.Max(a, b);
        return (Math.Max(from.X, from.Y), Math.Min(to.X, to.Y));
    }
}
