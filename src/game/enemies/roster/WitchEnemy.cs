using LanternsBelow.UnitMessage;

namespace LanternsBelow;

/// <summary>The Witch's double: fire and frost, bones, and being elsewhere.</summary>
public sealed class WitchEnemy : Caster
{
    public override UnitMessages? barks => Barks.Understudy(HeroType.Witch);

    public static readonly Template Template = new("Enemies/WitchEnemy", it =>
    {
        it.Add(EnemySpells.Ember());
        it.Add(EnemySpells.Frost());
        it.AddEnemy(new WitchEnemy
        {
            glow = it.AddCastingGlow(new(1.5f, 0.8f, 0.3f)), chanceToCastSpell = 40,
            monsterType = EnemyType.Mage, monsterRace = EnemyRace.Cultist, baseDamageResists = [new(DamageType.Fire, 40)],
            enemyBaseStats = new(health: 19, movementSpeed: 3, sight: 14),
            hitAnimationChance = 15,
        });
        it.SpeakAs("witch");
    });

    public ThrowUniversalState.ThrowProps throwProps = new() { grenades = [EnemyThrows.Leg], grenadeChance = 25, grenadeDispersion = 6, grenadeMaxRange = 7 };

    /// <summary>Fire or frost: in both at once nobody would get away from either.</summary>
    protected override UnitState MakeCast() => new RandomCastState(this, chanceToCastSpell, [.. GetSpells().Select(it => new BlackPharaoh.CastProperty("Cast", it))], glow);

    protected override UnitState[] MakeOthers()
    {
        var teleport = new DoubleTeleport(this, distance: 5);
        this.WhenHurt(coolDown: 6, () => ChangeState(teleport));
        return [new ThrowUniversalState(this, throwProps), teleport];
    }
}
