namespace LanternsBelow;

/// <summary>An almost invisible servant. Electrical damage hurts him only while he is stopped by a hit.</summary>
public sealed class FadedServant : MeleeFighter
{
    static readonly Colour Pale = new(0.72f, 0.8f, 1);

    public static readonly Template Template = new Template("Enemies/FadedServant", it =>
    {
        it.AddEnemy(new FadedServant
        {
            monsterType = EnemyType.Melee, monsterRace = EnemyRace.Cultist, baseDamageResists = [new(DamageType.Electrical, -150)],
            enemyBaseStats = new(health: 13, movementSpeed: 3.4f, sight: 12),
            meleeParams = new() { allDamage = [new(DamageType.Physical, 3)], atkSpeed = 1, atkRange = 1.1f },
            hitAnimationChance = 100, specialAnimationChance = 8,
        });
        var messages = it.Get<UnitMessage.UnitMessages>()!;
        messages.firstSeenPlayer = new() { messagesId = [Texts.IsAnybodyThere], randomChance = 20, messageColor = Pale };
        messages.battle = new() { messagesId = [Texts.IDidTheStairs, Texts.LookAtMeWhenIHitYouSir], randomChance = 5, messageColor = Pale };
    }).LastWords(Pale, 30, Texts.ThankYouSir);

    public override void SetEffect(ISpecialEffect effect, Vector2 hitPoint)
    {
        bool isElectrical = effect is Damage { type: DamageType.Electrical };
        if (!isElectrical || currentState == hit) base.SetEffect(effect, hitPoint);
    }
}
