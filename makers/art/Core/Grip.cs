using Art.Creatures;

namespace Art;

/// <summary>Measures how far the feet of walking figures slide over the ground, in pixels of the game.</summary>
public static class Grip
{
    public static void Tell(IEnumerable<Cast> cast)
    {
        foreach (var one in cast)
            foreach (var clip in one.Clips.Where(it => it.Ground > 0))
                Console.WriteLine($"{one.Name,-24} {clip.Name,-14} {clip.Ground:0.00} tiles a pass; slides "
                    + string.Join(", ", one.Facings(clip).Select(it => $"{it} {Slide(one, clip, it):0.0}")));
    }

    /// <summary>Names every clip in which feet visibly slide.</summary>
    public static IEnumerable<string> Sliding() => Cast.All.AsParallel().AsOrdered()
        .SelectMany(it => it.Clips.Where(clip => clip.Ground > 0 && it.Facings(clip).Max(facing => Slide(it, clip, facing)) > 2)
        .Select(clip => $"{it.Name} slides over the ground in {clip.Name}"));

    /// <summary>Returns how far the worst of all feet slides.</summary>
    static float Slide(Cast one, Clip clip, Facing facing)
    {
        Vector2 way = new(SheetWriter.Way(clip, facing).X, SheetWriter.Way(clip, facing).Y);
        // the clip is looked at twice, since a step may begin at its end and go on at its beginning
        var soles = Enumerable.Range(0, clip.Frames * 2).Select(i => SheetWriter.Pose(one.Figure, clip, facing, i % clip.Frames).Soles).ToArray();
        float worst = 0;
        for (int foot = 0; foot < soles[0].Count; foot++)
        {
            Vector2? first = null;
            for (int i = 0; i < soles.Length; i++)
            {
                if (soles[i][foot] is not { } at) { first = null; continue; }
                // the camera looks down at 30 degrees, so what lies further back is half as far up; `way` is measured on the picture already
                var place = new Vector2(at.X, at.Y * .5f + at.Z * .8660254f) * (32 * one.Figure.Size) + way * (32 * clip.Ground * i / clip.Frames);
                first ??= place;
                worst = Max(worst, (place - first.Value).Length());
            }
        }
        return worst;
    }
}
