namespace LanternsBelow;

/// <summary>The expedition. They still keep the rota, and hold it against nobody.</summary>
public static class Stayers
{
    static readonly Colour Frost = new(0.7f, 0.88f, 1);

    public static readonly Template
        Cook = Stay("StayedCook", SlowZombie.Template),
        Carpenter = Stay("StayedCarpenter", LurkerPick.Template),
        Watch = Stay("StayedWatch", NewCultistRifle.LurkerRifle),
        Dancer = Stay("StayedDancer", SlowZombie.Template);

    static Template Stay(string name, Template who) => new("Enemies/" + name, it =>
    {
        who.Extend(it);
        it.Get<SpriteRenderer>()!.Colour = Frost;
        it.Speaks(Frost, onSight: [16960, 16961, 16962, 16967, 16968, 16969], inBattle: [16963, 16964, 16970, 16971], dying: [16965, 16966, 16972]);
    });
}
