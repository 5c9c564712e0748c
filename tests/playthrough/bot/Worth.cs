using LanternsBelow;

/// <summary>The value of an item to wear, from the numbers on its label, in points of health. It may be negative.</summary>
static class Worth
{
    const float OfDamage = 1.2f; // for a point of damage a second
    const float OfEnergy = 2; // for a point of energy, which is needed for rolls
    const float OfImmunity = 0.8f;
    const float OfDiscount = 0.1f; // for each percent
    const float Near = 0.75f; // factor for weapons with a short range, since the hero is hit more often
    const float ShortRange = 4; // tiles

    public static float Of(ItemData? item, UnitPlayer hero) => item switch
    {
        WeaponData weapon => Of(weapon.GetWeaponParams()) + weapon.effects.Sum(it => Of(it, hero)),
        ClothesData clothes => clothes.effects.Sum(it => Of(it, hero)),
        _ => 0,
    };

    /// <summary>The value of the hero's own weapon, which he has while his weapon slot is empty.</summary>
    public static float OfOwnWeapon(UnitPlayer hero) => Of((WeaponParams?)hero.defaultRangedParams ?? hero.defaultMeleeParams!);

    static float Of(WeaponParams weapon) => OfDamage * weapon switch
    {
        PlayerMeleeParams blade => blade.atkSpeed * (Hit(blade.allDamage, blade.specialEffects) - OfEnergy * blade.energyCost) * (blade.minAtkRange > 1 ? Near : 1),
        RangedWeaponParams gun => Hit(gun.allDamage, gun.specialEffects) * gun.magazineSize / (gun.magazineSize / gun.atkSpeed + gun.reloadTime)
            * (gun.shotRange < ShortRange ? Near : 1),
        _ => 0,
    };

    /// <summary>The damage of a hit and that of the first second of its lasting effects, which the next hit often cuts short.</summary>
    static float Hit(List<Damage> damage, List<EffectContainer> after) => damage.Sum(it => it.value)
        + after.Sum(it => it.type is SpecialEffectType.Damage or SpecialEffectType.Bleeding ? it.effectFactory.value : 0);

    static float Of(EffectContainer effect, UnitPlayer hero)
    {
        float speed = hero.rangedWeapon is { } gun ? gun.parameters.atkSpeed : hero.meleeWeapon!.parameters.atkSpeed;
        if (effect.activationType == EffectActivationType.OnHit)
            return effect.effectFactory.enemyRace == EnemyRace.AnyRace ? OfDamage * speed * effect.effectFactory.value : OfImmunity / 3; // a third: it helps against one race only
        var (type, change) = (effect.passiveEffectFactory.effectType, effect.passiveEffectFactory.modifyStat);
        if (type == PassiveEffectType.ShopDiscount) return OfDiscount * effect.passiveEffectFactory.shopDiscount.moneyDiscountAmount;
        return type != PassiveEffectType.ModifyStat ? OfImmunity : change.value * Of(change.stat, hero, speed);
    }

    static float Of(UnitStat stat, UnitPlayer hero, float speed) => stat switch
    {
        UnitStat.HealthLimit => 1,
        UnitStat.HealthRegeneration => 40,
        UnitStat.MindRegeneration => 60,
        UnitStat.EnergyLimit => 0.35f,
        UnitStat.EnergyRegeneration => 16 / hero.playerStatsManager.GetStatBaseValue(UnitStat.EnergyRegeneration),
        UnitStat.MovementSpeed => 5,
        UnitStat.PhysicalResist => 0.22f,
        UnitStat.MentalResist => 0.05f,
        >= UnitStat.AcidResist and <= UnitStat.FrostResist => 0.04f,
        UnitStat.MeleeAtkDamage when hero.rangedWeapon == null => OfDamage * speed,
        UnitStat.MeleeAtkSpeed when hero.rangedWeapon == null => OfDamage * hero.meleeWeapon!.parameters.allDamage.Sum(it => it.value),
        UnitStat.MeleeAtkRange when hero.rangedWeapon == null => 6,
        UnitStat.RangedAtkDamage when hero.rangedWeapon != null => OfDamage * speed * 0.7f, // less, since reloading takes time
        UnitStat.RangedAtkSpeed when hero.rangedWeapon != null => 2,
        UnitStat.RangedReloadSpeed when hero.rangedWeapon != null => 5,
        UnitStat.RangedAtkRange when hero.rangedWeapon != null => 0.4f,
        _ => 0,
    };
}
