using LanternsBelow;

/// <summary>What single attacks of common enemies take. It grows with the chapter, so an enemy may be fair in one land and deadly in a later one.</summary>
public sealed class EnemyHarmTests : FreshWorld
{
    [TestCase(HeroType.Detective)]
    [TestCase(HeroType.Professor)]
    [TestCase(HeroType.Thief)]
    [TestCase(HeroType.Witch)]
    [TestCase(HeroType.Ghoul)]
    public void NoAttackTakesMoreThanHalfOfAHealthyHerosHealth(HeroType hero)
    {
        const float Resist = 0.1f; // what every hero resists on Normal
        float health = Assets.Load<BasePlayerStats>($"Heroes/{hero}Stats")!.health;
        List<string> wrong = [];
        foreach (var place in ZonesManager.GetDatabaseOfHero(hero).zonesResources)
        {
            var zone = Assets.Load<ZoneConfig>(place.patch)!;
            float strength = zone.damageByHero.Length > 0 ? zone.damageByHero[(int)hero] : zone.enemyDamage;
            foreach (var kind in zone.zonePossibleMonsters.SelectMany(it => it.zonePossibleMonsters).Distinct())
            {
                float share = StrongestAttack(kind.Prototype.Get<UnitEnemy>()!) * strength * (1 - Resist) / health;
                if (share > 0.5f) wrong.Add($"{kind.Name} takes {share:P0} in {place.name}");
            }
        }
        Assert.That(wrong, Is.Empty, string.Join('\n', wrong));
    }

    static float StrongestAttack(UnitEnemy enemy)
    {
        var grenades = enemy.GetType().GetFields().Select(it => it.GetValue(enemy)).OfType<ThrowUniversalState.ThrowProps>().SelectMany(it => it.grenades);
        return new[]
        {
            Sum(enemy.meleeParams.allDamage, enemy.meleeParams.specialEffects),
            Sum(enemy.rangedParameters.allDamage, enemy.rangedParameters.specialEffects),
            enemy.Object.Components.OfType<NewSpell>().Sum(it => Sum(it.allDamage, it.specialEffects)), // a caster may cast all at once
            grenades.Select(it => it.Prototype.Get<ExplosiveItem>()!.damage.value).DefaultIfEmpty().Max(),
            enemy is ProfessorEnemy ? DoubleSuperShot.Damage : 0,
        }.Max();
    }

    /// <summary>Adds up what takes health at once, and neither mind nor anything later.</summary>
    static float Sum(List<Damage> damages, List<EffectContainer> effects) => damages.Concat(effects.Select(it => it.effectFactory.GetEffect()).OfType<Damage>())
        .Where(it => it.type != DamageType.Mental && !it.isPeriodic).Sum(it => it.value);
}
