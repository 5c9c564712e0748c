namespace LanternsBelow;

/// <summary>An undead miner with a pick and a lantern. When he dies the lantern lies on the floor and gives less light.</summary>
public sealed class LurkerPick : MeleeFighter
{
    static readonly Colour LanternLight = new(1.3f, 0.9f, 0.45f);

    public static readonly Template Template = new("Enemies/LurkerPick", it =>
    {
        var lantern = it.AddChild("Lantern");
        lantern.AddChild("Glow", at: new(-0.3f, 0.7f)).Add(new Lamp { Colour = LanternLight, Radius = 4, Height = 0.7f });
        var deadBodyLantern = it.AddChild("DeadBodyLantern", at: new(0.4f, 0.1f));
        deadBodyLantern.Add(new Lamp { Colour = LanternLight, Radius = 2, Height = 0.2f });
        deadBodyLantern.Active = false;
        it.AddEnemy(new LurkerPick
        {
            lantern = lantern, deadBodyLantern = deadBodyLantern,
            monsterType = EnemyType.Melee, monsterRace = EnemyRace.Undead,
            enemyBaseStats = new(health: 18, movementSpeed: 3, sight: 11),
            meleeParams = new()
            {
                allDamage = [new(DamageType.Physical, 4)], specialEffects = [EffectWords.Read("Bleeding 0.4*3")], atkSpeed = 1, atkRange = 1.2f,
            },
            hitAnimationChance = 35, specialAnimationChance = 10,
        });
    });

    SceneObject lantern = null!, deadBodyLantern = null!;

    public void LanternOff() => lantern.GetBelow<Lamp>()!.Enabled = false;
    public void LanternOn() => lantern.GetBelow<Lamp>()!.Enabled = true;

    /// <summary>Takes the lantern from his hand, and lets another one with less light lie beside him.</summary>
    public void LanternOffPermanently()
    {
        lantern.Active = false;
        deadBodyLantern.Active = true;
    }

    public override void FlipSprite(bool isFlipped)
    {
        base.FlipSprite(isFlipped);
        lantern.LocalScale = new(isFlipped ? -1 : 1, 1);
    }

    protected override UnitState MakeRage() => new LurkerPickSpecialAnimation(this);
    protected override UnitState MakeDeath() => new LurkerPickDeath(this);
}

/// <summary>Swings the lantern until it goes out, and lights it again.</summary>
public sealed class LurkerPickSpecialAnimation(LurkerPick lurker) : EnemyAct(lurker, "Rage", "OnRageEnd")
{
    public override bool isCanTransition => RandomHelper.Dice(lurker.specialAnimationChance);

    public override void Start()
    {
        base.Start();
        lurker.agent!.Stop();
    }

    public override void SetAnimEvent(string eventName)
    {
        base.SetAnimEvent(eventName);
        if (eventName == "LanternOff") lurker.LanternOff();
        if (eventName == "LanternOn") lurker.LanternOn();
    }

    public override void Finish()
    {
        base.Finish();
        lurker.LanternOn(); // a hit may have ended the rage while it was out
    }
}

/// <summary>Falls, and drops his lantern.</summary>
public sealed class LurkerPickDeath(LurkerPick lurker) : CommonDeath(lurker)
{
    public override void SetAnimEvent(string eventName)
    {
        base.SetAnimEvent(eventName);
        if (eventName == "OnFirstDieFrame") lurker.LanternOffPermanently();
    }
}
