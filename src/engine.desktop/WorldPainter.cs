using Microsoft.Xna.Framework.Graphics;

namespace Engine.Desktop;

/// <summary>Draws the scene's renderers, one world pixel to a pixel: their colours, which way surfaces face, how much they glow, and their height.</summary>
sealed class WorldPainter(GraphicsDevice device, Quads quads, Atlases atlases)
{
    static readonly Colour Rim = new(0.06f, 0.04f, 0.1f); // of the dark line outside of an edge
    static readonly Vector2[] Around = [new(0, 1), new(1, 1), new(1, 0), new(1, -1), new(0, -1), new(-1, -1), new(-1, 0), new(-1, 1)];

    const float OnlyEdge = 0.5f; // tells the shader to draw only the edge of a sprite

    readonly Effect spriteEffect = GlslEffect.Load(device, "sprite"), maskEffect = GlslEffect.Load(device, "mask");
    readonly List<SpriteRenderer> mirrored = [], showingThrough = [];
    readonly (Sprite Part, Vector2 At)[] parts = new (Sprite, Vector2)[2];
    ulong[] keys = new ulong[1024];
    Renderer[] sorted = new Renderer[1024];
    Vector2 size, corner;
    public bool WaitsForPictures { get; set; } // whether pictures that are not read yet are read at once, instead of being left out

    /// <param name="corner">the world pixel in the upper left corner of the picture, y up</param>
    public void Draw(Targets targets, Vector2 corner, in Bounds view)
    {
        this.corner = corner;
        size = targets.Size;
        DrawMasks(targets.Mask);
        device.SetRenderTargets(targets.World);
        device.Clear(Microsoft.Xna.Framework.Color.Transparent);
        spriteEffect.Parameters["Mask"]?.SetValue(targets.Mask);
        quads.Begin(spriteEffect, size, Quads.Over);
        int count = Sort(view);
        bool isFloor = true;
        for (int i = 0; i < count; i++)
        {
            if (isFloor && sorted[i].SortingLayer > 0)
            {
                isFloor = false; // the reflections lie over all of the floor, and under what stands on it
                foreach (var renderer in mirrored) AddReflection(renderer);
            }
            Add(sorted[i]);
        }
        // once more over whatever covers them, as far as they show through it
        foreach (var renderer in showingThrough) AddSprite(renderer, renderer.Shown!, renderer.ShowsThrough);
        foreach (var renderer in showingThrough)
            if (renderer.Edge.A > 0) AddEdge(renderer, renderer.Shown!);
        quads.Flush();
    }

    void DrawMasks(RenderTarget2D target)
    {
        device.SetRenderTarget(target);
        device.Clear(Microsoft.Xna.Framework.Color.Transparent);
        quads.Begin(maskEffect, size, BlendState.Opaque);
        foreach (var mask in SpriteMask.All)
            if (mask.Sprite is { } sprite) AddTiles(sprite, mask.Tiled, Placement(mask.Object.World, mask.FlipX ? -1 : 1), Colour.White, default);
        quads.Flush();
    }

    /// <summary>Sorts whatever is in view from back to front, and counts it.</summary>
    int Sort(in Bounds view)
    {
        var all = Renderer.All;
        if (keys.Length < all.Count)
        {
            keys = new ulong[2 * all.Count];
            sorted = new Renderer[2 * all.Count];
        }
        mirrored.Clear();
        showingThrough.Clear();
        int count = 0;
        for (int i = 0; i < all.Count; i++)
        {
            var renderer = all[i];
            if (renderer.Colour.A <= 0 || !renderer.Bounds.Overlaps(view)) continue;
            // a figure stays visible while the picture of the thing in its hand is being read
            if (!WaitsForPictures && renderer is SpriteRenderer { Held: null, Shown: { } sprite } && !atlases.Has(sprite)) continue;
            // the layer counts most, then the order (the lowest first, also below 0), then the place in the list, which is the age
            keys[count] = (ulong)(renderer.SortingLayer + 128) << 56 | (ulong)(uint)(renderer.Order ^ int.MinValue) << 24 | (uint)i;
            sorted[count++] = renderer;
            if (renderer is not SpriteRenderer { Shown: not null } it) continue;
            if (it.Reflection > 0) mirrored.Add(it);
            if (it.ShowsThrough > 0) showingThrough.Add(it);
        }
        Array.Sort(keys, sorted, 0, count);
        Array.Clear(sorted, count, sorted.Length - count); // otherwise the array would keep the last scene in memory
        return count;
    }

    void Add(Renderer renderer)
    {
        switch (renderer)
        {
            case SpriteRenderer { Shown: { } sprite } it: AddSprite(it, sprite); break;
            case Particles it: AddParticles(it); break;
            case Line it: AddLine(it); break;
            case Trail it: AddTrail(it); break;
        }
    }

    void AddSprite(SpriteRenderer it, Sprite sprite, float opacity = 1)
    {
        var world = it.Object.World;
        var place = Placement(world, it.Width, it.FlipY);
        float ground = it.SortingLayer > 0 ? place.M32 : float.MinValue; // what belongs to the floor stands on nothing
        // for the light, the shader also mirrors and turns the ways in which the surfaces face
        bool isTurnedOver = world.M11 * world.M22 < world.M12 * world.M21; // mirrored by the scale of its object, or of one above it
        bool isMirrored = it.IsMirrored ^ it.FlipY ^ isTurnedOver;
        float turn = it.FlipY ? 0.5f : 0; // upside down is the same as mirrored and turned by half a circle
        if (world.M12 != 0) // PERF: most things stand upright
        {
            turn += MathF.Atan2(world.M12, world.M11) / MathF.Tau;
            if (isTurnedOver) turn += 0.5f; // its own x axis points backwards
        }
        var values = new ShaderValues(it.Flash, it.Glow, turn - MathF.Floor(turn), isMirrored ? 1 : 0, A: it.Dissolve, C: it.IsPlain ? 1 : 0,
            D: it.IsMasked ? 1 : 0);
        // the outline is made of shifted copies, which a transparent sprite would not hide
        if (opacity == 1 && it.Colour.A >= 1 && it.Outline is { } line)
            foreach (var way in Around)
                AddFigure(it, sprite, place * Matrix3x2.CreateTranslation(way * it.OutlineWidth), line, values with { Flash = 0, Glow = 0.7f, C = 1 }, ground);
        AddFigure(it, sprite, place, it.Colour with { A = it.Colour.A * opacity }, values, ground);
    }

    void AddFigure(SpriteRenderer it, Sprite sprite, in Matrix3x2 place, Colour colour, ShaderValues values, float ground = float.MinValue)
    {
        foreach (var (part, at) in Parts(it, sprite)) AddTiles(part, it.Tiled, Matrix3x2.CreateTranslation(at) * place, colour, values, ground);
    }

    /// <summary>Returns a sprite and what is put into its hand, the nearer one last, each with its place.</summary>
    ReadOnlySpan<(Sprite Part, Vector2 At)> Parts(SpriteRenderer it, Sprite sprite)
    {
        parts[0] = (sprite, default);
        if (it.Held is not { } held || sprite.Grip is not { } grip) return parts.AsSpan(0, 1);
        parts[1] = (held[grip.Way], grip.At);
        if (grip.IsBehind) parts.AsSpan().Reverse();
        return parts;
    }

    /// <summary>Adds a bright line within a dark one around a sprite, so that it stands out against any background.</summary>
    void AddEdge(SpriteRenderer it, Sprite sprite)
    {
        var place = Placement(it.Object.World, it.Width, it.FlipY);
        foreach (var way in Around) AddFigure(it, sprite, place * Matrix3x2.CreateTranslation(way), Rim with { A = it.Edge.A }, new(Glow: 1, C: OnlyEdge));
        AddFigure(it, sprite, place, it.Edge, new(Glow: 1, C: OnlyEdge));
    }

    void AddReflection(SpriteRenderer it)
    {
        if ((it.Reflected ?? it.Shown) is not { } sprite) return;
        var place = Placement(it.Object.World, it.Width, isUpsideDown: true);
        ShaderValues values = new(it.Flash, it.Glow, A: it.Dissolve, D: it.IsMasked || it.IsReflectionMasked ? 1 : 0);
        foreach (var (part, at) in Parts(it, sprite))
        {
            var corner = at - part.Pivot;
            quads.Add(Quads.Place(corner, new(part.Width, part.Height)) * place, atlases.Find(part), Faded(corner.Y), values, Faded(corner.Y + part.Height));
        }

        // strongest at the feet, gone at the top of the head
        Colour Faded(float y) => it.Colour with { A = it.Colour.A * Math.Min(it.Reflection, 1) * Math.Clamp((y + sprite.Pivot.Y) / sprite.Height, 0, 1) };
    }

    /// <summary>Adds one sprite, or as many as an area holds.</summary>
    void AddTiles(Sprite sprite, Vector2? tiled, in Matrix3x2 place, Colour colour, ShaderValues values, float ground = float.MinValue)
    {
        var piece = atlases.Find(sprite);
        if (tiled is not { } units)
        {
            quads.Add(Quads.Place(-sprite.Pivot, new(sprite.Width, sprite.Height)) * place, piece, colour, values, ground: ground);
            return;
        }
        var area = units * Sprite.PixelsPerUnit;
        for (float y = area.Y; y > 0; y -= sprite.Height)
            for (float x = 0; x < area.X; x += sprite.Width)
            {
                var part = Vector2.Min(new(sprite.Width, sprite.Height), new(area.X - x, y));
                var cut = piece.Part(0, 0, part.X / sprite.Width, part.Y / sprite.Height);
                quads.Add(Quads.Place(new(x, -y), part) * place, cut, colour, values, ground: ground);
            }
    }

    void AddParticles(Particles it)
    {
        for (int i = 0; i < it.Count; i++)
        {
            var (place, turn, scale, colour, sprite) = it.Seen(i);
            var (extent, pivot) = sprite == null ? (Vector2.One, default) : (new Vector2(sprite.Width, sprite.Height), sprite.Pivot);
            var scaled = extent * scale;
            if (sprite == null || turn == 0) scaled = Vector2.Max(Vector2.One, Vector2.Round(scaled)); // whole pixels, unless it is turned
            var matrix = Quads.Place(-pivot * scaled / extent, scaled);
            if (turn != 0) matrix *= Matrix3x2.CreateRotation(-turn * MathF.PI / 180);
            quads.Add(matrix * Matrix3x2.CreateTranslation(ToPicture(place)), sprite == null ? atlases.Dot : atlases.Find(sprite), colour,
                new(Glow: it.Glow, D: it.IsMasked ? 1 : 0));
        }
    }

    void AddLine(Line it)
    {
        for (int i = 1; i < it.Points.Count; i++)
        {
            float from = (i - 1f) / (it.Points.Count - 1), to = (float)i / (it.Points.Count - 1);
            var end = it.EndColour ?? it.Colour;
            AddStroke(it, Vector2.Transform(it.Points[i - 1], it.Object.World), Vector2.Transform(it.Points[i], it.Object.World), it.Width,
                Colour.Mix(it.Colour, end, from), Colour.Mix(it.Colour, end, to));
        }
    }

    void AddTrail(Trail it)
    {
        float Left(int i) => Math.Clamp(1 - (float)(Time.Now - it.Points[i].Time) / it.Lifetime, 0, 1);
        for (int i = 1; i < it.Points.Count; i++)
            AddStroke(it, it.Points[i - 1].Place, it.Points[i].Place, it.Width * Left(i),
                it.Colour with { A = it.Colour.A * Left(i - 1) }, it.Colour with { A = it.Colour.A * Left(i) });
    }

    void AddStroke(Renderer it, Vector2 from, Vector2 to, float width, Colour start, Colour end)
    {
        Vector2 a = ToPicture(from), way = ToPicture(to) - a, across = new Vector2(-way.Y, way.X).Normalized() * Math.Max(1, width * Sprite.PixelsPerUnit);
        var origin = a - across / 2;
        Matrix3x2 place = new(across.X, across.Y, way.X, way.Y, origin.X, origin.Y); // the upper side of the unit square lies across the way, at its start
        quads.Add(place, atlases.Dot, start, new(Glow: it.Glow, D: it.IsMasked ? 1 : 0), end);
    }

    /// <summary>Makes the matrix from pixels around a pivot, y down, to those of the picture. Sprites stand on whole pixels, or they would shimmer.</summary>
    Matrix3x2 Placement(Matrix3x2 world, float width, bool isUpsideDown = false)
    {
        var at = ToPicture(world.Translation);
        world.Translation = default;
        var toWorld = Matrix3x2.CreateScale(width, isUpsideDown ? 1 : -1) * world; // y is up in the world
        return toWorld * Matrix3x2.CreateScale(1, -1) * Matrix3x2.CreateTranslation(at);
    }

    Vector2 ToPicture(Vector2 place)
    {
        var pixel = Vector2.Round(place * Sprite.PixelsPerUnit + new Vector2(0.001f)); // a half is always rounded up, and not to the next even number
        return new(pixel.X - corner.X, corner.Y - pixel.Y);
    }
}
