namespace LanternsBelow;

/// <summary>A cultist who kneels and prays, and never fights.</summary>
public sealed class ShubNiggurathPriestNPC : UnitEnemy
{
    public static readonly Template Template = new("Legends/WoodPriest", it =>
    {
        it.AddEnemy(new ShubNiggurathPriestNPC
        {
            monsterRole = EnemyRole.NPC, monsterType = EnemyType.Special, monsterRace = EnemyRace.Cultist,
            enemyBaseStats = new(health: 12, movementSpeed: 0, sight: 5), specialAnimationChance = 20,
        });
        it.Speaks(new(0.78f, 0.66f, 0.9f), [], [], []); // the priest only says his prayers
        it.Get<UnitSFX>()!.specialSounds = AudioClip.LoadTakes("effects/whisper");
    });

    protected override void InitStates()
    {
        var idle = new ShubNiggurathPriestIdle(this);
        var special = new ShubNiggurathPriestSpecial(this);
        death = new CommonDeath(this);
        endGame = new ShubNiggurathPriestIdle(this);
        idle.AddLinks(special, idle);
        special.AddLinks(idle);
        endGame.AddLinks(idle);
        Begin(idle);
    }
}

/// <summary>Kneels and hums.</summary>
public sealed class ShubNiggurathPriestIdle(UnitEnemy priest) : EnemyAct(priest, "Idle", "OnIdleEnd")
{
    public override bool isCanTransition => true;

    public override void Start()
    {
        base.Start();
        StartLoop(SoundClipType.Idle);
    }

    public override void Finish()
    {
        base.Finish();
        StopLoop();
    }
}

/// <summary>The priest prays. When the hero is near for the first time, the words are shown.</summary>
public sealed class ShubNiggurathPriestSpecial(UnitEnemy priest) : EnemyAct(priest, "Cast", "OnCastEnd")
{
    const int Prayers = Texts.GrantUsThePatience; // the first of them
    const int Count = 3;
    const float Near = 6; // tiles

    bool isHeard;

    public override bool isCanTransition => RandomHelper.Dice(enemy.specialAnimationChance);

    public override void Start()
    {
        base.Start();
        enemy.sfx?.PlaySound(SoundClipType.Special);
        if (isHeard || !PlayerManager.IsHeroWithin(enemy.Position, Near)) return;
        isHeard = true;
        GameUIMessages.DisplayUnitText(Prayers + ShowDice.Int(0, Count), new(0.78f, 0.66f, 0.9f), enemy.Object);
    }
}
