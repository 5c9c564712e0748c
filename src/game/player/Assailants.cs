namespace LanternsBelow;

/// <summary>Remembers who or what has hurt the hero in the last moments, and how they looked as they did it.</summary>
public sealed class Assailants
{
    const float SecondsRemembered = 15;

    readonly record struct Blow(string Who, Sprite Picture, float Harm, double Time);

    readonly List<Blow> blows = [];

    public void Add(UnitEnemy enemy, float harm) => Add(enemy.Object.Name, enemy.spriteRenderer.Sprite, harm);

    /// <summary>Adds a trap, a puddle, a barrel. What came out of it is its last part.</summary>
    public void Add(SceneObject thing, float harm) =>
        Add(thing.Name, (thing.AllBelow<SpriteRenderer>().LastOrDefault(it => it.Sprite != null) ?? thing.GetAbove<SpriteRenderer>())?.Sprite, harm);

    void Add(string who, Sprite? picture, float harm)
    {
        blows.RemoveAll(it => it.Time < Time.Now - SecondsRemembered);
        if (picture != null) blows.Add(new(who, picture, harm, Time.Now));
    }

    /// <summary>The pictures of those who hurt him: one of each kind, first whoever took most.</summary>
    public IEnumerable<Sprite> Pictures => blows.GroupBy(it => it.Who).OrderByDescending(them => them.Sum(it => it.Harm)).Select(them => them.Last().Picture);
}
