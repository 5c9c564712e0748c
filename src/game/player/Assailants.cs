namespace LanternsBelow;

/// <summary>Who has hurt the hero in the last moments, and how they looked as they did it.</summary>
public sealed class Assailants
{
    const float Moments = 15;

    readonly record struct Blow(string Who, Sprite Picture, float Harm, double Time);

    readonly List<Blow> blows = [];

    public void Add(UnitEnemy enemy, float harm)
    {
        blows.RemoveAll(it => it.Time < Time.Now - Moments);
        if (enemy.spriteRenderer.Sprite is { } picture) blows.Add(new(enemy.Object.Name, picture, harm, Time.Now));
    }

    /// <summary>One of each kind, first whoever took most.</summary>
    public IEnumerable<Sprite> Pictures => blows.GroupBy(it => it.Who).OrderByDescending(them => them.Sum(it => it.Harm)).Select(them => them.Last().Picture);
}
