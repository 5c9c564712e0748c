namespace LanternsBelow;

/// <summary>The values of an enemy's blows or shots. The enemy's stats add to them.</summary>
public abstract class EnemyWeaponParams
{
    public UnitStatsManager? enemyStats; // null until Initialize is called
    public List<Damage> allDamage = []; // that of each blow or shot
    public List<EffectContainer> specialEffects = []; // what else it does to the hero

    /// <summary>Notes the enemy as the cause of all damage.</summary>
    public void Initialize(UnitEnemy enemy)
    {
        enemyStats = enemy.unitStatsManager;
        foreach (var damage in allDamage) damage.from = enemy;
        foreach (var slot in specialEffects) slot.effectFactory.from = enemy;
    }

    public void Strengthen(float times)
    {
        foreach (var damage in allDamage) damage.value *= times;
        foreach (var slot in specialEffects) slot.Strengthen(times);
    }

    protected float Bonus(UnitStat stat) => enemyStats?.GetStatTotalValue(stat) ?? 0;
}

/// <summary>How an enemy strikes.</summary>
public sealed class EnemyMeleeParams : EnemyWeaponParams
{
    const float MinAttackSpeed = 0.1f; // blows a second
    const float MinAttackRange = 0.1f; // tiles

    public float atkSpeed; // blows a second
    public float atkRange; // tiles
    public AudioClip? attackSound;

    public float AtkSpeed => Math.Max(MinAttackSpeed, atkSpeed + Bonus(UnitStat.MeleeAtkSpeed));

    /// <summary>Seconds between two blows, for the few kinds whose <see cref="atkSpeed"/> means that: what slows others makes it longer.</summary>
    public float AtkPeriod => Math.Max(MinAttackSpeed, atkSpeed - Bonus(UnitStat.MeleeAtkSpeed));

    public float AtkRange => Math.Max(MinAttackRange, atkRange + Bonus(UnitStat.MeleeAtkRange));
    public float AtkBonus => Bonus(UnitStat.MeleeAtkDamage);
}

/// <summary>Hurts a unit with an enemy's blow. The enemy's states decide when, and check the distance.</summary>
public sealed class EnemyMeleeWeapon(UnitEnemy enemy)
{
    public void AttackUnit(Unit unit, EnemyMeleeParams parameters)
    {
        foreach (var damage in parameters.allDamage)
        {
            float value = Math.Max(0, damage.value + parameters.AtkBonus);
            unit.SetDamage(damage.With(DamageMethod.Melee, value, enemy.monsterRace), unit.Position);
        }
        foreach (var slot in parameters.specialEffects)
        {
            if (slot.effectFactory.GetEffect() is { } effect) unit.SetEffect(effect, enemy.Position);
            else Log.Error($"Прошёл пустой специальный эффект от монстра {enemy.Object.Name}"); // the enemy has an empty effect
        }
    }
}
