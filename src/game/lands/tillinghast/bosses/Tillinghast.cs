namespace LanternsBelow;

/// <summary>Mr. Tillinghast, the boss of his house, who shoots well and casts spells. His fight is told in <see cref="TheAttic"/>.</summary>
public sealed class Tillinghast : UnitEnemy
{
    static readonly Colour Voice = new(0.85f, 0.78f, 1);

    public static readonly Template Template = new("Enemies/Tillinghast", it =>
    {
        it.Add(EnemySpells.Ember());
        it.Add(EnemySpells.Root());
        it.AddBoss(new Tillinghast
        {
            monsterType = EnemyType.Mage, monsterRace = EnemyRace.Cultist,
            enemyBaseStats = new(health: 370, movementSpeed: 2.8f, sight: 24),
            rangedParameters = new()
            {
                allDamage = [new(DamageType.Physical, 6)], atkSpeed = 1, minShootRange = 5, atkRange = 13, shootingAngle = 20,
                projectileSpeed = 12, dispersionAngle = 2, shellTemplate = Shells.Revolver, shootSound = AudioClip.Load("effects/rifle_2"),
            },
            hitAnimationChance = 5, specialAnimationChance = 15,
        }, new() { name = Texts.MrTillinghastIlluminated });
        it.AddPhasesAtHealth(Voice, 0.5f); // see TheAttic.BeginSecondPhase
        it.AddChild("Forehead", at: new(0, 1.4f)).Add(new Lamp { Colour = new(0.5f, 0.95f, 0.85f), Radius = 3.4f, HasShadows = false });
        var messages = it.Get<UnitMessage.UnitMessages>()!;
        messages.battle = new() { messagesId = [Texts.DoNotLookAtTheBack, Texts.IWasHandsomeInTheDark], randomChance = 25, messageColor = Voice };
        messages.die = new() { messagesId = [Texts.IsItStillOn], randomChance = 100, messageColor = Voice };
    });

    public int rangedChance = 80, castChance = 45; // percent
    public float minCastRange = 3; // tiles
    public float minTimeBetweenSpells = 4.5f; // seconds
    public double lastCastTime;
    public Template enemyTeleport = EnemyTeleportationViewEffect.Template; // the flash with which a spell begins

    /// <summary>Whether he casts his spells now. It throws dice, so two calls may differ.</summary>
    public bool CanCast()
    {
        if (Time.Now < lastCastTime + minTimeBetweenSpells || !RandomHelper.Dice(castChance)) return false;
        bool canAim = IsPlayerSeen() && isInPicture && GetDistanceToPlayer() >= minCastRange;
        return canAim && GetSpells().TrueForAll(it => it.isCanCast);
    }

    protected override void InitStates()
    {
        var idle = new CommonIdleState(this);
        var chasePlayer = new TillinghastChase(this, checkPlayerPosition: true); // only if he cannot hit the hero from where he is
        var rangedAttack = new CommonFirearmsShot(this, isPrecise: true, rangedChance);
        var cast = new TillinghastCast(this);
        var changeShootingPosition = new TillinghastChase(this, checkPlayerPosition: false);
        var specialAnimation = new CultistSpecialAnimation(this);
        AddCommonStates();
        // the states that may follow each state, in the order in which they are tried
        idle.AddLinks(rangedAttack, cast, chasePlayer, idle);
        chasePlayer.AddLinks(specialAnimation, chasePlayer, changeShootingPosition, rangedAttack, cast, idle);
        rangedAttack.AddLinks(specialAnimation, changeShootingPosition, rangedAttack, cast, idle);
        cast.AddLinks(changeShootingPosition, specialAnimation, rangedAttack, cast, idle);
        changeShootingPosition.AddLinks(rangedAttack, cast, changeShootingPosition, idle);
        specialAnimation.AddLinks(rangedAttack, cast, changeShootingPosition, idle);
        hit.AddLinks(rangedAttack, cast, changeShootingPosition, idle);
        endGame.AddLinks(idle, specialAnimation);
        Begin(idle);
    }
}

/// <summary>Runs to a place from which he can shoot, or until he can cast.</summary>
public sealed class TillinghastChase(Tillinghast tillinghast, bool checkPlayerPosition) : CultistRifleChase(tillinghast, checkPlayerPosition)
{
    protected override bool IsWalkOver()
    {
        if (base.IsWalkOver()) return true;
        return !enemy.IsPlayerInShootArea() && tillinghast.CanCast() && chaseTime > MinRunningTime;
    }
}

/// <summary>Casts all of his spells at once, with a flash for each.</summary>
public sealed class TillinghastCast(Tillinghast tillinghast) : MageCast(tillinghast)
{
    protected override Template Flash => tillinghast.enemyTeleport;

    public override bool isCanTransition => tillinghast.CanCast();

    public override void Start()
    {
        base.Start();
        tillinghast.lastCastTime = Time.Now;
    }
}
