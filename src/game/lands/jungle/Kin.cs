namespace LanternsBelow;

/// <summary>Those of the Office who have been adopted. It shows.</summary>
public static class Kin
{
    static readonly Colour Leaf = new(0.72f, 0.86f, 0.5f);

    public static readonly Template Mage = Adopt("KinMage", NewCultistMage.Template), Melee = Adopt("KinMelee", NewCultistMelee.Template);

    static Template Adopt(string name, Template who) => new("Enemies/" + name, it =>
    {
        who.Extend(it);
        it.Dress(name.ToLowerInvariant());
        it.Speaks(Leaf, onSight: [15087, 15088, 15089, 15094, 15095], inBattle: [15090, 15091, 15096, 15097], dying: [15092, 15093, 15098, 15099]);
    });
}
