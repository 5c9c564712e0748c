namespace LanternsBelow;

/// <summary>An enemy that copies one of the heroes, the Witch. She casts fire and frost, throws burning bones, and teleports.</summary>
public sealed class WitchEnemy : Caster
{
    public override UnitMessages? barks => Barks.OfDouble(HeroType.Witch);

    public static readonly Template Template = new("Enemies/WitchEnemy", it =>
    {
        // she casts both at once, so they fly slowly enough to be dodged, and are weaker than those of others
        it.AddSpell(EnemySpells.Ember(speed: 7), strength: 0.8f);
        it.AddSpell(EnemySpells.Frost(speed: 5), strength: 0.8f);
        it.AddEnemy(new WitchEnemy
        {
            glow = it.AddCastingGlow(new(1.5f, 0.8f, 0.3f)), chanceToCastSpell = 40,
            monsterType = EnemyType.Mage, monsterRace = EnemyRace.Cultist, baseDamageResists = [new(DamageType.Fire, 40)],
            enemyBaseStats = new(health: 19, movementSpeed: 3, sight: 14),
            hitAnimationChance = 15,
        });
        it.SpeakAs("witch");
    });

    public ThrowUniversalState.ThrowProps throwProps = new() { grenades = [EnemyThrows.Leg], grenadeChance = 8, grenadeDispersion = 6, grenadeMaxRange = 7 };

    protected override void LinkActs()
    {
        var throwGrenade = new ThrowUniversalState(this, throwProps);
        var teleport = new DoubleTeleport(this, distance: 5);
        movement.AddLinks(throwGrenade, spellCast, idle, movement);
        spellCast.AddLinks(throwGrenade, movement, idle);
        throwGrenade.AddLinks(movement, idle);
        teleport.AddLinks(movement, idle);
        this.WhenHurt(coolDown: 6, () => ChangeState(teleport));
    }
}
