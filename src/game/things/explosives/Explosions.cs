namespace LanternsBelow;

/// <summary>The pictures, lights and sounds of explosions.</summary>
public static class Explosions
{
    /// <summary>The light of a usual one.</summary>
    public static readonly Colour Fire = new(2.4f, 1.5f, 0.7f);

    public static readonly Template
        View = Make(""),
        Soot = new("Effects/Soot", it =>
            it.Add(new SpriteRenderer
            {
                Sprite = Sheet.Load("world/shots").Sprites["soot"], SortingLayer = Sorting.Floor, Order = 9, Colour = new(1, 1, 1, 0.7f),
            }));

    static readonly (Template view, Colour light)
        Acid = (Make("Acid"), new(1.2f, 2.2f, 0.5f)), Poison = (Make("Poison"), new(0.7f, 2, 1.2f)), Mental = (Make("Mental"), new(1.6f, 0.8f, 2.4f)),
        Electrical = (Make("Electrical"), new(1.1f, 1.8f, 2.4f)), Ice = (Make("Ice"), new(0.8f, 1.7f, 2.4f));

    /// <summary>The picture and the light of an explosion, in the colour of its damage.</summary>
    public static (Template view, Colour light) Of(DamageType type) => type switch
    {
        DamageType.Acid => Acid,
        DamageType.Poison => Poison,
        DamageType.Mental => Mental,
        DamageType.Electrical => Electrical,
        DamageType.Ice => Ice,
        _ => (View, Fire),
    };

    public static AudioClip[] SoundOf(DamageType type) => AudioClip.LoadTakes("effects/" + type switch
    {
        DamageType.Fire => "blast_fire",
        DamageType.Acid => "blast_acid",
        DamageType.Electrical => "blast_current",
        DamageType.Ice => "blast_ice",
        DamageType.Poison or DamageType.Mental => "blast_gas",
        _ => "explosion",
    });

    /// <param name="kind">the damage after which its clip is called; none for the usual fire</param>
    static Template Make(string kind) => new($"Effects/{kind}Explosion", it => HitEffects.Show<BulletImpactAnimation>(it, "Explosion" + kind));
}
