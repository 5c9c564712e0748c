using Microsoft.Xna.Framework.Graphics;

namespace Engine.Desktop;

/// <summary>Draws the scene's renderers, one world pixel to a pixel: their colours, which way surfaces face, how much they glow, and their height.</summary>
sealed partial class WorldPainter(GraphicsDevice device, Quads quads, Atlases atlases)
{
    static readonly Colour Rim = new(0.06f, 0.04f, 0.1f); // of the dark line outside of an edge
    static readonly Vector2[] Around = [new(0, 1), new(1, 1), new(1, 0), new(1, -1), new(0, -1), new(-1, -1), new(-1, 0), new(-1, 1)];
    const float OnlyEdge = 0.5f; // see LookOf

    readonly Effect spriteEffect = GlslEffect.Load(device, "sprite"), maskEffect = GlslEffect.Load(device, "mask");

    // What is in view; the arrays are longer than needed
    Renderer[] sorted = new Renderer[1024]; // from back to front
    ulong[] keys = new ulong[1024]; // the numbers by which they are sorted
    readonly List<SpriteRenderer> mirrored = []; // those that the floor mirrors
    readonly List<SpriteRenderer> showingThrough = []; // those that are seen through what covers them

    readonly (Sprite Part, Vector2 At)[] parts = new (Sprite, Vector2)[2]; // the last result of Parts
    Vector2 size; // of the picture, in pixels
    Vector2 corner; // the world pixel in its upper left corner, y up

    public bool WaitsForPictures { get; set; } // whether pictures that are not read yet are read at once, instead of being left out

    /// <param name="corner">the world pixel in the upper left corner of the picture, y up</param>
    /// <param name="view">the part of the world that the picture shows, in units</param>
    public void Draw(Targets targets, Vector2 corner, in Bounds view)
    {
        this.corner = corner;
        size = targets.Size;
        DrawMasks(targets.Mask);
        device.SetRenderTargets(targets.World);
        device.Clear(Microsoft.Xna.Framework.Color.Transparent);
        spriteEffect.Parameters["Mask"]?.SetValue(targets.Mask);
        quads.Begin(spriteEffect, size, Quads.Over);
        int count = SortInView(view);
        bool areReflectionsDrawn = false; // they lie over all of the floor, and under what stands on it
        for (int i = 0; i < count; i++)
        {
            bool standsOnFloor = sorted[i].SortingLayer > 0;
            if (standsOnFloor && !areReflectionsDrawn)
            {
                areReflectionsDrawn = true;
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
    int SortInView(in Bounds view)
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
            bool isLeftOut = !WaitsForPictures && renderer is SpriteRenderer { Held: null, Shown: { } sprite } && !atlases.Has(sprite);
            if (isLeftOut) continue;
            sorted[count] = renderer;
            keys[count] = KeyOf(renderer, age: i);
            count++;
            if (renderer is not SpriteRenderer { Shown: not null } it) continue;
            if (it.Reflection > 0) mirrored.Add(it);
            if (it.ShowsThrough > 0) showingThrough.Add(it);
        }
        Array.Sort(keys, sorted, 0, count);
        Array.Clear(sorted, count, sorted.Length - count); // otherwise the array would keep the last scene in memory
        return count;
    }

    /// <summary>A number that is higher for what lies further in front: the layer counts most, then the order, and then the age.</summary>
    /// <param name="age">its place in the list of all renderers, which begins with the oldest</param>
    static ulong KeyOf(Renderer renderer, int age)
    {
        ulong layer = (ulong)(renderer.SortingLayer + 128); // never below 0
        uint order = (uint)(renderer.Order ^ int.MinValue); // so that those below 0 come first
        return layer << 56 | (ulong)order << 24 | (uint)age;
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
        const float OutlineGlow = 0.7f; // so that it is seen in the dark
        var place = Placement(it.Object.World, it.Width, it.FlipY);
        float ground = it.SortingLayer > 0 ? place.M32 : float.MinValue; // what belongs to the floor stands on nothing
        var (turn, isMirrored) = FacingOf(it);
        bool hidesWhatIsBehind = opacity == 1 && it.Colour.A >= 1; // else the shifted copies that make the outline would be seen through it
        if (hidesWhatIsBehind && it.Outline is { } line)
            foreach (var way in Around)
                AddFigure(it, sprite, place * Matrix3x2.CreateTranslation(way * it.OutlineWidth), line, Look(flash: 0, OutlineGlow, isPlain: true), ground);
        AddFigure(it, sprite, place, it.Colour with { A = it.Colour.A * opacity }, Look(it.Flash, it.Glow, it.IsPlain), ground);

        ShaderValues Look(float flash, float glow, bool isPlain) => LookOf(flash, glow, turn, isMirrored, it.Dissolve, isPlain ? 1 : 0, it.IsMasked);
    }

    /// <summary>Says how a sprite is turned (1 is a full circle) and mirrored: so are, for the light, the ways in which its surfaces face.</summary>
    static (float Turn, bool IsMirrored) FacingOf(SpriteRenderer it)
    {
        var world = it.Object.World;
        bool isTurnedOver = world.M11 * world.M22 < world.M12 * world.M21; // mirrored by the scale of its object, or of one above it
        float turn = it.FlipY ? 0.5f : 0; // upside down is the same as mirrored and turned by half a circle
        if (world.M12 != 0) // PERF: most things stand upright
        {
            turn += MathF.Atan2(world.M12, world.M11) / MathF.Tau;
            if (isTurnedOver) turn += 0.5f; // its own x axis points backwards
        }
        return (turn - MathF.Floor(turn), it.IsMirrored ^ it.FlipY ^ isTurnedOver);
    }

    /// <summary>Names what the shader of sprites reads.</summary>
    /// <param name="plain">1 for a figure in one colour, <see cref="OnlyEdge"/> for only its edge</param>
    static ShaderValues LookOf(float flash = 0, float glow = 0, float turn = 0, bool isMirrored = false, float dissolved = 0, float plain = 0,
        bool isMasked = false) => new(flash, glow, turn, isMirrored ? 1 : 0, A: dissolved, C: plain, D: isMasked ? 1 : 0);

    void AddFigure(SpriteRenderer it, Sprite sprite, in Matrix3x2 place, Colour colour, ShaderValues look, float ground = float.MinValue)
    {
        foreach (var (part, at) in Parts(it, sprite)) AddTiles(part, it.Tiled, Matrix3x2.CreateTranslation(at) * place, colour, look, ground);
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
        var look = LookOf(glow: 1, plain: OnlyEdge);
        foreach (var way in Around) AddFigure(it, sprite, place * Matrix3x2.CreateTranslation(way), Rim with { A = it.Edge.A }, look);
        AddFigure(it, sprite, place, it.Edge, look);
    }

    void AddReflection(SpriteRenderer it)
    {
        if ((it.Reflected ?? it.Shown) is not { } sprite) return;
        var place = Placement(it.Object.World, it.Width, isUpsideDown: true);
        var look = LookOf(it.Flash, it.Glow, dissolved: it.Dissolve, isMasked: it.IsMasked || it.IsReflectionMasked);
        foreach (var (part, at) in Parts(it, sprite))
        {
            var corner = at - part.Pivot;
            quads.Add(Quads.Place(corner, new(part.Width, part.Height)) * place, atlases.Find(part), Faded(corner.Y), look, Faded(corner.Y + part.Height));
        }

        // strongest at the feet, gone at the top of the head; y is counted from the feet, downwards
        Colour Faded(float y)
        {
            float nearFeet = Math.Clamp((y + sprite.Pivot.Y) / sprite.Height, 0, 1);
            return it.Colour with { A = it.Colour.A * Math.Min(it.Reflection, 1) * nearFeet };
        }
    }

    /// <summary>Adds one sprite, or as many as an area holds.</summary>
    void AddTiles(Sprite sprite, Vector2? tiled, in Matrix3x2 place, Colour colour, ShaderValues look, float ground = float.MinValue)
    {
        var piece = atlases.Find(sprite);
        if (tiled is not { } units)
        {
            quads.Add(Quads.Place(-sprite.Pivot, new(sprite.Width, sprite.Height)) * place, piece, colour, look, ground: ground);
            return;
        }
        var area = units * Sprite.PixelsPerUnit;
        for (float y = area.Y; y > 0; y -= sprite.Height)
            for (float x = 0; x < area.X; x += sprite.Width)
            {
                var tile = Vector2.Min(new(sprite.Width, sprite.Height), new(area.X - x, y)); // cut off where the area ends
                var cut = piece.Part(0, 0, tile.X / sprite.Width, tile.Y / sprite.Height);
                quads.Add(Quads.Place(new(x, -y), tile) * place, cut, colour, look, ground: ground);
            }
    }

    /// <summary>Makes the matrix from pixels around a pivot, y down, to those of the picture. Sprites stand on whole pixels, or they would shimmer.</summary>
    Matrix3x2 Placement(Matrix3x2 world, float width, bool isUpsideDown = false)
    {
        var at = ToPicture(world.Translation);
        world.Translation = default;
        var toWorld = Matrix3x2.CreateScale(width, isUpsideDown ? 1 : -1) * world; // y is up in the world
        return toWorld * Matrix3x2.CreateScale(1, -1) * Matrix3x2.CreateTranslation(at);
    }

    /// <summary>The pixel of the picture at a place in the world.</summary>
    Vector2 ToPicture(Vector2 place)
    {
        var pixel = Vector2.Round(place * Sprite.PixelsPerUnit + new Vector2(0.001f)); // a half is always rounded up, and not to the next even number
        return new(pixel.X - corner.X, corner.Y - pixel.Y);
    }
}
