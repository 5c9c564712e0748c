namespace LanternsBelow;

/// <summary>Lets a beaten boss drop a share of the dollars and findings that his zone has. The code calls findings intelligence.</summary>
public sealed class BossPurse : Component
{
    const float Share = 0.15f; // of all that can be found in the zone

    static readonly Vector2 beforeHim = new(0, -0.8f); // otherwise his body would cover it

    protected override void FirstFrame()
    {
        var boss = Get<UnitEnemy>()!;
        boss.OnDie += () => Drop(boss);
    }

    void Drop(UnitEnemy boss)
    {
        if (boss.room is not { roomType: RoomType.Final } room || ZoneManager.instance?.zoneConfig is not { } zone) return;
        Blast.Show(Glitter.RareChest, boss.Center);
        var money = ChestItemUtility.MakeMoney((int)(Share * zone.moneyAmount.Max));
        var findings = ChestItemUtility.MakeIntelligence((int)(Share * zone.intelligenceAmount.Max));
        ItemDroperHelper.DropItem([money, findings], room, boss.Position + beforeHim, dropper: Object.Name);
    }
}
