namespace LanternsBelow;

/// <summary>Cassilda, the boss of the playhouse. She backs away, and casts spells of winter or of fire; the colour of her light shows before which.</summary>
public sealed class Cassilda : Caster
{
    static readonly Colour Cold = new(0.5f, 0.9f, 1.6f), Warm = new(1.7f, 0.8f, 0.25f), Voice = new(1, 0.85f, 0.5f);

    public static readonly Template Template = new("Enemies/Cassilda", it =>
    {
        const float Winter = 2.4f, Fire = 1.2f; // strengths: ice strikes alone, but the two spells of fire may both hit at once

        it.AddBoss(new Cassilda
        {
            monsterType = EnemyType.Mage, monsterRace = EnemyRace.Cultist,
            enemyBaseStats = new(health: 360, movementSpeed: 3.4f, sight: 24), hitAnimationChance = 5, chanceToCastSpell = 90,
            winterGlow = it.AddCastingGlow(Cold, radius: 4), fireGlow = it.AddCastingGlow(Warm, radius: 4),
            spells = [it.Add(EnemySpells.Hymn()), it.AddSpell(EnemySpells.Frost(), Winter)],
            spellsSecond = [it.AddSpell(EnemySpells.Ember(), Fire), it.AddSpell(EnemySpells.Root(), Fire)],
        }, new() { name = Texts.CassildaThirdAct }, staysInPicture: true);
        it.AddPhasesAtHealth(Warm, 0.5f);
        it.Get<UnitSFX>()!.CryAs("cassilda");
        var messages = it.Get<UnitMessage.UnitMessages>()!;
        messages.battle = new() { messagesId = [Texts.ThatWasMyLine], randomChance = 15, messageColor = Voice };
        messages.die = new() { messagesId = [Texts.IsThatAllHeWrote], randomChance = 100, messageColor = Voice };
    });

    public float castSpeed = 0.5f; // the speed of the clip in which she casts
    public List<NewSpell> spells = [], spellsSecond = []; // those of winter, and those of fire

    SceneObject winterGlow = null!, fireGlow = null!;

    /// <summary>Called a second before she casts, with true for winter and false for fire.</summary>
    public event Action<bool>? OnWeather;

    public bool isWinter { get; private set; } = true;
    public SceneObject Glow => isWinter ? winterGlow : fireGlow;

    public override List<NewSpell> GetSpells() => isWinter ? spells : spellsSecond;

    /// <summary>Chooses the spells of her next cast. She does so once, when she raises her arms, since her light shows from then on what comes.</summary>
    public void Choose(bool isWinter)
    {
        this.isWinter = isWinter;
        OnWeather?.Invoke(isWinter);
    }

    protected override UnitState MakeCast() => new CassildaCast(this);
}

/// <summary>Chooses winter or fire, and a second later casts all spells of that kind.</summary>
public sealed class CassildaCast(Cassilda cassilda) : CommonMageCast(cassilda, cassilda.chanceToCastSpell)
{
    protected override SceneObject Glow => cassilda.Glow;

    public override void Start()
    {
        cassilda.Choose(isWinter: RandomHelper.Coin());
        base.Start();
        enemy.anim.Speed = cassilda.castSpeed;
    }
}
