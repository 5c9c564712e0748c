namespace LanternsBelow;

/// <summary>A gull that stands about, now and then calls out and runs off. It attacks no one.</summary>
public class EnvironmentUnit : UnitEnemy
{
    public static readonly Template Template = new("Critters/EnvironmentUnit", it =>
    {
        it.AddEnemy(new EnvironmentUnit
        {
            monsterRole = EnemyRole.NPC, monsterType = EnemyType.Melee, monsterRace = EnemyRace.Beast,
            enemyBaseStats = new(health: 4, movementSpeed: 3, sight: 8), meleeParams = new() { atkRange = 1.2f }, hitAnimationChance = 100,
            specialAnimationChance = 12,
        }, size: 0.4f);
        var flap = AudioClip.LoadTakes("effects/gull_flap");
        var voice = it.Get<UnitSFX>()!;
        voice.voicePitch = 1;
        voice.specialSounds = AudioClip.LoadTakes("effects/gull_cry");
        voice.hitSounds = flap;
        voice.deathSounds = flap;
        voice.chaseSounds = [];
        voice.idleSounds = [];
    });

    public Layer runAwayMask = Layers.Wall | Layers.Border | Layers.Item;

    protected override void InitStates()
    {
        var idle = new CommonIdleStandStill(this);
        var specialAnim = new CommonMeleeSpecialAnimation(this);
        var movement = new CommonMageRunaway(this, runAwayMask);
        AddCommonStates();
        // the states that may follow each state, in the order in which they are tried
        idle.AddLinks(specialAnim, idle);
        specialAnim.AddLinks(movement, idle);
        movement.AddLinks(idle);
        hit.AddLinks(movement, idle, death);
        endGame.AddLinks(idle);
        Begin(idle);
    }
}
