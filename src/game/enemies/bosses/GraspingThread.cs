namespace LanternsBelow;

/// <summary>A thread of light between the hand of an enemy and what it grasps. It sways until it has reached that.</summary>
public sealed class GraspingThread(UnitEnemy enemy)
{
    const float Sway = 0.22f; // tiles to either side
    const int PointCount = 14; // parts of which the line is drawn

    static readonly Colour Hand = new(0.95f, 0.6f, 1.45f, 0.6f), Fingertip = new(1.5f, 1.2f, 1.6f);

    readonly Line line = enemy.Object.AddChild("Thread")
        .Add(new Line { Width = 0.07f, Colour = Hand, EndColour = Fingertip, Glow = 1, SortingLayer = Sorting.Effects });

    public void Remove() => line.Object.Destroy();

    /// <param name="share">the part of its way that it has grown</param>
    public void Draw(Vector2 target, float share, bool isStretched)
    {
        var hand = enemy.GetPoint("muzzle", enemy.spriteRenderer.FlipX) - enemy.Position;
        var toTip = share * (target + UnitParts.Chest - enemy.Position - hand);
        float sway = isStretched ? 0 : Sway * (1 - share / 2); // less and less while it grows
        var aside = sway * new Vector2(-toTip.Y, toTip.X).Normalized();
        line.Points.Clear();
        for (int i = 0; i <= PointCount; i++)
        {
            float part = (float)i / PointCount;
            float slack = MathF.Sin(part * MathF.PI); // 0 at both ends of the thread
            float wave = MathF.Sin(8 * part - 12 * (float)Time.Now); // runs from the hand to the other end, a little more than one wave long
            line.Points.Add(hand + part * toTip + slack * wave * aside);
        }
    }
}
