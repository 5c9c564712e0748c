namespace LanternsBelow;

/// <summary>What the master of a last room had taken for himself: a share of the dollars and Findings of his zone, for whoever beats him.</summary>
public sealed class MastersPurse : Component
{
    const float Share = 0.15f;

    static readonly Vector2 beforeHim = new(0, -0.8f); // or his body would lie on it

    UnitEnemy master = null!;

    protected override void FirstFrame() => (master = Get<UnitEnemy>()!).OnDie += Burst;

    void Burst()
    {
        if (master.room is not { roomType: RoomType.Final } room || ZoneManager.instance is not { zoneConfig: var zone }) return;
        Blast.Show(Glitter.RareChest, master.Center);
        ItemDroperHelper.DropItem([ChestItemUtility.MakeMoney((int)(Share * zone.moneyAmount.Max)),
            ChestItemUtility.MakeIntelligence((int)(Share * zone.intelligenceAmount.Max))], room, master.Position + beforeHim, dropper: Object.Name);
    }
}
