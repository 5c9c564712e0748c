namespace LanternsBelow;

/// <summary>A place for a chest. Which kind stands here is drawn when the zone has been built.</summary>
public sealed class RandomChest : Component
{
    public static readonly Template Template = new("Chests/RandomChest", it => it.Add<RandomChest>());

    public Chest? Initialize(ChestType type)
    {
        if (Assets.Load<Template>($"Chests/{type}") is not { } template) return null;
        var chest = template.Instantiate(Object.Position, parent: Object.Parent).Get<Chest>();
        Object.Active = false;
        return chest;
    }
}
