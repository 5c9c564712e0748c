using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>A cake that is eaten in three slices.</summary>
public sealed class Cake : Component, IInteractiveItem, ISavedThing
{
    const int Slices = 3;

    public static readonly Template Template = new("Nyarlathotep/Cake", it =>
    {
        it.Add(new BoxCollider { Size = new(1.8f, 2), IsTrigger = true });
        it.Add<SpriteOutline>();
        it.Add<Cake>();
    });

    int eaten;

    public bool isActivate => eaten == Slices; // true: cannot be used

    public string[] savedState
    {
        get => [$"{eaten}"];
        set => eaten = value is [var count] && int.TryParse(count, out int read) ? read : 0;
    }

    public void Use(UnitPlayer player)
    {
        All(ChangeStats("Health+5", "Mind-5"), Sound("effects/eat")).Run(this);
        if (eaten == 0) Line(Texts.ItsGoodIHadAReasonNotTo).Run(this);
        eaten++;
        if (isActivate) this.LoseMark();
    }
}
