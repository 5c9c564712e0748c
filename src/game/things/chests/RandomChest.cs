namespace LanternsBelow;

/// <summary>A place for a chest. Its kind is chosen by chance once the zone is built.</summary>
public sealed class RandomChest : Component, IMakesWay
{
    public static readonly Template Template = new("Chests/RandomChest", it => it.Add<RandomChest>());

    public Template[] common = [Chest.Common], rare = [Chest.Rare], epic = [Chest.Epic];

    public Chest? Initialize(ChestType type)
    {
        Template[]? kinds = type switch { ChestType.CommonChest => common, ChestType.RareChest => rare, ChestType.EpicChest => epic, _ => null };
        if (kinds is { Length: > 0 }) return RandomItem.Replace(Object, kinds[Rng.Int(0, kinds.Length)]).Get<Chest>();
        // these messages are fixed, "form" included
        if (kinds != null) Log.Error($"Chest list is empty {(type == ChestType.CommonChest ? "form" : "for")} {type} on RandomChest {Object.Name}");
        return null;
    }
}
