namespace LanternsBelow.ZoneGeneration;

/// <summary>Who lives in the zone, and what can be found in it.</summary>
public sealed partial class ZoneGenerator
{
    public void ConfigurateLevel() => WithOwnDice(() =>
    {
        GenerateZoneMonsterList();
    });

    public void GenerateZoneMonsterList()
    {
        var lists = ZoneManager.instance!.zoneConfig.zonePossibleMonsters;
        if (lists.Length > 0) possibleEnemies = lists[Rng.Int(0, lists.Length)];
    }
}
