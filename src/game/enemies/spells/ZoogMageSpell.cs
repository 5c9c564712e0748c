namespace LanternsBelow;

/// <summary>Heals all zoogs of the room that are hurt.</summary>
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
