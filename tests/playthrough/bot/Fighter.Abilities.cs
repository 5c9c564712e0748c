using LanternsBelow;

/// <summary>The abilities and items that the hero uses in a fight.</summary>
sealed partial class Fighter
{
    readonly float healsBelow = isHuman ? 0.4f : 0.5f; // parts of the health limit

    void UseAbilities()
    {
        if (hero.IsParasite()) ShakeOff();
        else if (hero is Professor professor && professor.shield.isActive != NeedsShield()) keys.Press(Key.F, pause: 20);
        else if (!TryEscape() && !Medicine.TryHeal(hero, healsBelow, keys)) UseAttack();
    }

    bool HasEnergy(float above) => hero.playerStatsManager.energy.Value > above;

    /// <summary>Uses the abilities that remove parasites, and saves energy for them: shots do not hit parasites.</summary>
    void ShakeOff()
    {
        if (HasEnergy(above: 3)) keys.Press(frame / 60 % 2 == 0 ? Key.C : Key.F, pause: 20);
    }

    /// <summary>Tells whether the Professor should have his shield up, since he cannot roll away.</summary>
    bool NeedsShield() => HasEnergy(above: 3) && (distance < 2.5f || IsShotNear());

    /// <summary>Rolls away or roars, if the hero is in danger. Returns false if he is not.</summary>
    bool TryEscape()
    {
        var enemies = SceneCache.All<UnitEnemy>();
        bool canRoar = hero is GhoulPC && HasEnergy(above: 5);
        if (canRoar && enemies.Exists(it => it.currentState is DrawsBreath && attention.HasNoticed(it) && Vector2.Distance(it.Position, hero.Position) < 2.5f))
            keys.Press(Key.F, pause: 40); // a roar stops an enemy who is drawing breath for one
        else if (enemies.Exists(it => it.currentState is AvatarSpellCast { isGrasping: true } && attention.HasNoticed(it))) keys.Press(Key.Space, pause: 20);
        else if (hasBlade && IsThreatened()) keys.Press(Key.Space, pause: 20);
        else if (!hasBlade && distance < LongestBlade) keys.Press(Key.Space, pause: 40);
        else return false;
        return true;
    }

    bool IsThreatened() => SceneCache.All<UnitEnemy>().Exists(IsStriking)
        || SceneCache.All<StrikeMark>().Exists(it => attention.HasNoticed(it) && Vector2.Distance(it.Position, hero.Position) < it.radius) || IsShotNear();

    bool IsShotNear() => SceneCache.All<Bullet>().Exists(it => it.enemy == Layers.Player && attention.HasNoticed(it)
        && Vector2.Distance(it.Position, hero.Position + UnitParts.Chest) < 1.6f && Danger.Of(it, hero.Position) > 1);

    void UseAttack()
    {
        if (hero is GhoulPC && distance < 1.5f && HasEnergy(above: 17)) keys.Press(Key.C, pause: 40); // and leaves energy for a roll
        else if (isTargetSeen && CanThrowAtMany() && dice.Next(120) == 0) keys.Press(Key.F, pause: 40);
        else if (isTargetSeen && dice.Next(240) == 0) keys.Press(dice.Next(2) == 0 ? Key.C : Key.F, pause: 40);
        else if (dice.Next(IsBold ? 90 : 1200) == 0) keys.Press(Key.Q); // perhaps the other weapon hurts them
    }

    bool CanThrowAtMany() => hero.inventory.specialSlot.isOccupied && room.enemyList.Count(it => !it.isDead) > 2;
}
