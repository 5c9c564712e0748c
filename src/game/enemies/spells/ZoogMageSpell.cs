namespace LanternsBelow;

/// <summary>Heals all hurt zoogs of the room, and makes all of them faster.</summary>
public sealed class ZoogMageSpell : NewSpell
{
    public EffectContainer heal = new();
    public List<EffectContainer> buffs = [];

    public override void Execute(Vector2 castPosition)
    {
        var zoogs = ZoneManager.instance!.actualRoom!.enemyList.FindAll(it => it.monsterRace == EnemyRace.Zoog);
        foreach (var zoog in zoogs)
        {
            zoog.SetEffects(buffs, this, castPosition);
            bool isHurt = zoog.unitStatsManager.health.Value < zoog.unitStatsManager.healthLimit.Value;
            if (isHurt) zoog.SetEffects([heal], this, castPosition);
        }
    }
}
