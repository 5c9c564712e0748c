namespace Engine.Desktop;

/// <summary>Draws what is no sprite: particles, lines and trails.</summary>
sealed partial class WorldPainter
{
    void AddParticles(Particles it)
    {
        for (int i = 0; i < it.Count; i++)
        {
            var (place, rotation, scale, colour, sprite) = it.Seen(i);
            Vector2 extent = sprite == null ? Vector2.One : new(sprite.Width, sprite.Height), pivot = sprite?.Pivot ?? default;
            var scaled = extent * scale;
            if (sprite == null || rotation == 0) scaled = Vector2.Max(Vector2.One, Vector2.Round(scaled)); // whole pixels, unless it is turned
            var matrix = Quads.Place(-pivot * scaled / extent, scaled);
            if (rotation != 0) matrix *= Matrix3x2.CreateRotation(-rotation * MathF.PI / 180);
            matrix *= Matrix3x2.CreateTranslation(ToPicture(place));
            quads.Add(matrix, sprite == null ? atlases.Dot : atlases.Find(sprite), colour, LookOf(glow: it.Glow, isMasked: it.IsMasked));
        }
    }

    void AddLine(Line it)
    {
        for (int i = 1; i < it.Points.Count; i++) AddStroke(it, At(i - 1), At(i), it.Width, ColourAt(i - 1), ColourAt(i));

        Vector2 At(int i) => Vector2.Transform(it.Points[i], it.Object.World);
        Colour ColourAt(int i) => Colour.Mix(it.Colour, it.EndColour ?? it.Colour, (float)i / (it.Points.Count - 1));
    }

    void AddTrail(Trail it)
    {
        for (int i = 1; i < it.Points.Count; i++)
            AddStroke(it, it.Points[i - 1].Place, it.Points[i].Place, it.Width * LifeLeft(i), ColourAt(i - 1), ColourAt(i));

        float LifeLeft(int i) => Math.Clamp(1 - (float)(Time.Now - it.Points[i].Time) / it.Lifetime, 0, 1); // from 1 to 0
        Colour ColourAt(int i) => it.Colour with { A = it.Colour.A * LifeLeft(i) };
    }

    /// <summary>Adds a straight piece of a line, at least one pixel wide.</summary>
    void AddStroke(Renderer it, Vector2 from, Vector2 to, float width, Colour start, Colour end)
    {
        Vector2 begin = ToPicture(from), way = ToPicture(to) - begin;
        var across = new Vector2(-way.Y, way.X).Normalized() * Math.Max(1, width * Sprite.PixelsPerUnit);
        var corner = begin - across / 2;
        Matrix3x2 place = new(across.X, across.Y, way.X, way.Y, corner.X, corner.Y); // the upper side of the unit square lies across the way, at its start
        quads.Add(place, atlases.Dot, start, LookOf(glow: it.Glow, isMasked: it.IsMasked), end);
    }
}
