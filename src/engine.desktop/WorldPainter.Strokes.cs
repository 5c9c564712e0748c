namespace Engine.Desktop;

/// <summary>Draws what is no sprite: particles, lines and trails.</summary>
sealed partial class WorldPainter
{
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
                LookOf(glow: it.Glow, isMasked: it.IsMasked));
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
            AddStroke(it, it.Points[i - 1].Place, it.Points[i].Place, it.Width * Left(i), ColourAt(i - 1), ColourAt(i));

        float Left(int i) => Math.Clamp(1 - (float)(Time.Now - it.Points[i].Time) / it.Lifetime, 0, 1); // of its life
        Colour ColourAt(int i) => it.Colour with { A = it.Colour.A * Left(i) };
    }

    void AddStroke(Renderer it, Vector2 from, Vector2 to, float width, Colour start, Colour end)
    {
        Vector2 a = ToPicture(from), way = ToPicture(to) - a, across = new Vector2(-way.Y, way.X).Normalized() * Math.Max(1, width * Sprite.PixelsPerUnit);
        var origin = a - across / 2;
        Matrix3x2 place = new(across.X, across.Y, way.X, way.Y, origin.X, origin.Y); // the upper side of the unit square lies across the way, at its start
        quads.Add(place, atlases.Dot, start, LookOf(glow: it.Glow, isMasked: it.IsMasked), end);
    }
}
