namespace LanternsBelow;

/// <summary>Cassilda, Third Act, a master who backs away and casts either winter or fire. Her hands show which while she holds it.</summary>
public sealed class Cassilda : Caster
{
    static readonly Colour Cold = new(0.5f, 0.9f, 1.6f), Warm = new(1.7f, 0.8f, 0.25f), Voice = new(1, 0.85f, 0.5f);

    public static readonly Template Template = new("Enemies/Cassilda", it =>
    {
        NewSpell Loud(NewSpell spell) => it.AddSpell(spell, 2.1f); // she plays to the last row

        it.AddMaster(new Cassilda
        {
            monsterType = EnemyType.Mage, monsterRace = EnemyRace.Cultist,
            enemyBaseStats = new(health: 270, movementSpeed: 3.2f, sight: 24), hitAnimationChance = 5, chanceToCastSpell = 90,
            winterGlow = it.AddCastingGlow(Cold, radius: 4), fireGlow = it.AddCastingGlow(Warm, radius: 4),
            spells = [it.Add(EnemySpells.Hymn()), Loud(EnemySpells.Frost())],
            spellsSecond = [Loud(EnemySpells.Ember()), Loud(EnemySpells.Root())],
        }, new() { name = Texts.CassildaThirdAct });
        it.Get<DrawHealthUI>()!.isPartner = true;
        it.AddPhases(Warm, 0.5f);
        it.Get<UnitSFX>()!.CryAs("cassilda");
        var messages = it.Get<UnitMessage.UnitMessages>()!;
        messages.firstSeenPlayer = messages.loseSightOfPlayer = new();
        messages.battle = new() { messagesId = [Texts.ThatWasMyLine], randomChance = 15, messageColor = Voice };
        messages.die = new() { messagesId = [Texts.IsThatAllHeWrote], randomChance = 100, messageColor = Voice };
    });

    /// <summary>How fast she casts, compared with others.</summary>
    public float holdsFor = 0.5f;

    /// <summary>Her spells of winter, and those of fire.</summary>
    public List<NewSpell> spells = [], spellsSecond = [];

    /// <summary>Called when she raises her arms, a second before she casts; true is winter.</summary>
    public event Action<bool>? OnWeather;

    SceneObject winterGlow = null!, fireGlow = null!;

    public bool isWinter { get; private set; } = true;
    public SceneObject Glow => isWinter ? winterGlow : fireGlow;

    /// <summary>Returns the spells that she has drawn last.</summary>
    public override List<NewSpell> GetSpells() => isWinter ? spells : spellsSecond;

    public void Draw(bool winter)
    {
        isWinter = winter;
        OnWeather?.Invoke(winter);
    }

    protected override UnitState MakeCast() => new CassildaCast(this);
}

/// <summary>Cassilda draws winter or fire, holds it for a second, and casts all of it.</summary>
public sealed class CassildaCast(Cassilda cassilda) : CommonMageCast(cassilda, cassilda.chanceToCastSpell)
{
    protected override SceneObject Glow => cassilda.Glow;

    public override void Start()
    {
        cassilda.Draw(RandomHelper.Coin());
        base.Start();
        enemy.anim.Speed = cassilda.holdsFor;
    }
}
