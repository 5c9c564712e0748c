namespace LanternsBelow;

/// <summary>Heals all hurt zoogs of the room, and makes all of them faster.</summary>
public sealed class ZoogMageSpell : NewSpell
{
    public EffectContainer heal = new();
    public List<EffectContainer> buffs = [];

    public override void Execute(Vector2 castPosition)
    {
        foreach (var zoog in ZoneManager.instance!.actualRoom!.enemyList.FindAll(it => it.monsterRace == EnemyRace.Zoog))
        {
            zoog.SetEffects(buffs, this, castPosition);
            if (zoog.unitStatsManager.health.Value < zoog.unitStatsManager.healthLimit.Value) zoog.SetEffects([heal], this, castPosition);
        }
    }
}
