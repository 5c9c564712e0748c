namespace LanternsBelow;

/// <summary>Remembers who or what has hurt the hero in the last moments, and how they looked as they did it.</summary>
public sealed class Assailants
{
    const float SecondsRemembered = 15;

    readonly record struct Blow(string Who, Sprite Picture, float Harm, double Time);

    readonly List<Blow> blows = [];

    /// <summary>Adds an enemy, a trap, a puddle, a barrel. What came out of a thing is its last part; its shadow lies below that.</summary>
    public void Add(Component source, float harm)
    {
        var thing = source.Object;
        var picture = source is UnitEnemy enemy ? enemy.spriteRenderer
            : thing.AllBelow<SpriteRenderer>().Where(it => it.Sprite != null).OrderBy(it => it.SortingLayer).LastOrDefault()
                ?? thing.GetAbove<SpriteRenderer>();
        blows.RemoveAll(it => it.Time < Time.Now - SecondsRemembered);
        if (picture?.Sprite is { } sprite) blows.Add(new(thing.Name, sprite, harm, Time.Now));
    }

    /// <summary>The pictures of those who hurt him: one of each kind, first whoever took most.</summary>
    public IEnumerable<Sprite> Pictures => blows.GroupBy(it => it.Who).OrderByDescending(them => them.Sum(it => it.Harm)).Select(them => them.Last().Picture);
}
