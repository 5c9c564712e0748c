namespace LanternsBelow;

/// <summary>Remembers what has hurt the hero in the last seconds, for the screen of his death.</summary>
public sealed class Assailants
{
    const float SecondsRemembered = 15;

    readonly record struct Blow(string Attacker, Sprite Picture, float Damage, double Time);

    readonly List<Blow> blows = [];

    /// <summary>Adds the enemy or thing that hurts the hero. A thing is shown by its uppermost sprite, since the lowest may be its shadow.</summary>
    public void Add(Component source, float damage)
    {
        var picture = source is UnitEnemy enemy ? enemy.spriteRenderer : FindPicture(source.Object);
        blows.RemoveAll(it => it.Time < Time.Now - SecondsRemembered);
        if (picture?.Sprite is { } sprite) blows.Add(new(source.Object.Name, sprite, damage, Time.Now));
    }

    static SpriteRenderer? FindPicture(SceneObject thing) =>
        thing.AllBelow<SpriteRenderer>().Where(it => it.Sprite != null).OrderBy(it => it.SortingLayer).LastOrDefault() ?? thing.GetAbove<SpriteRenderer>();

    /// <summary>One picture of each kind of attacker. The one that did the most damage comes first.</summary>
    public IEnumerable<Sprite> Pictures
    {
        get
        {
            var blowsByAttacker = blows.GroupBy(it => it.Attacker).OrderByDescending(theirs => theirs.Sum(it => it.Damage));
            return blowsByAttacker.Select(theirs => theirs.Last().Picture);
        }
    }
}
