using static LanternsBelow.MothersFigure;
using static LanternsBelow.StoryThings;

namespace LanternsBelow;

/// <summary>Shub-Niggurath, whom nothing can hurt. She wakes, laughs, cries and dies when <see cref="ShubNigurrathController"/> tells her to.</summary>
public sealed class ShubNiggurath : UnitEnemy
{
    const string sheet = "oldestwood";

    public static readonly Template Template = new("Legends/ShubNiggurath", it =>
    {
        var figure = it.AddChild("Figure");
        figure.AddLimb(sheet, "shub_arms", order: -5, breath: 2, late: 0.1f);
        figure.AddLimb(sheet, "shub_legs", order: -4);
        figure.AddLimb(sheet, "shub_body0", order: -3, breath: 2).LoopPictures(sheet, "shub_body", perSecond: 4);
        var lids = figure.AddLimb(sheet, "shub_head0", order: -2, breath: 3, late: 0.15f)
            .Add(new HeavyLids { pictures = [.. Enumerable.Range(0, 3).Select(i => Picture($"{sheet}/shub_head{i}"))], speed = 1.2f });
        it.AddFloorMirror(new() { sleeper = lids.Get<SpriteRenderer>()!, eyes = 5.6f, edge = 2.8f }, isShadow: true);
        figure.AddLimb(sheet, "shub_hands0", order: -1, breath: 2, late: 0.1f).LoopPictures(sheet, "shub_hands", perSecond: 3);
        it.AddGlow(new(0, 4), new(0.55f, 0.3f, 0.95f), radius: 6, height: 0.8f, flicker: 0.2f); // her hearts
        it.AddGlow(new(-3, 9), new(0.8f, 0.9f, 1.15f), radius: 9, height: 3); // the moon
        it.AddEnemy(new ShubNiggurath
        {
            figure = figure.Add(new MothersFigure { lids = lids }),
            monsterRole = EnemyRole.NPC, monsterType = EnemyType.Special, monsterRace = EnemyRace.Alien,
            enemyBaseStats = new(health: 1000, movementSpeed: 0, sight: 30), specialAnimationChance = 20,
        }, new("creatures/shubniggurathheart"), size: 2); // never seen, but each enemy needs pictures
    });

    public MothersFigure figure = null!;
    public float animCycleTime = 1; // seconds for one breath, laugh or cry
    public int laughTimes = 1; // how many laughs follow each other; 1 while she does not laugh
    public Action OnFullyAwaken = () => { }, OnFullyDied = () => { };

    UnitState sleep = null!, awake = null!, idle = null!, laugh = null!, cry = null!;

    public void Awaken()
    {
        if (currentState == sleep) ChangeState(awake);
    }

    public void Laugh(int times)
    {
        if (currentState == laugh || isDead) return;
        laughTimes = times;
        ChangeState(laugh);
    }

    public void Cry()
    {
        if (currentState != cry && !isDead) ChangeState(cry);
    }

    /// <summary>Shuts her eyes, to count or to hide.</summary>
    public void ShutEyes()
    {
        if (!isDead) ChangeState(sleep);
    }

    public override void SetDamage(Damage damage, Vector2 hitPoint) { }
    public override void SetEffect(ISpecialEffect effect, Vector2 hitPoint) { }

    public void SetLastDieAnimFrame()
    {
        figure.Show(Mood.Die, atEnd: true);
        diedCompletely = true;
        lastAnimationFramePlayed = true;
    }

    protected override void InitStates()
    {
        spriteRenderer.Enabled = shadow!.Enabled = false; // MothersFigure draws her
        sleep = new ShubNiggurathSleep(this);
        awake = new ShubNiggurathAwake(this);
        idle = new ShubNiggurathCycle(this, Mood.Idle);
        var special = new ShubNiggurathCycle(this, Mood.Special);
        laugh = new ShubNiggurathCycle(this, Mood.Laugh);
        cry = new ShubNiggurathCycle(this, Mood.Cry);
        death = new ShubNiggurathDie(this);
        endGame = new ShubNiggurathCycle(this, Mood.Idle);
        // the states that may follow each state, in the order in which they are tried
        awake.AddLinks(idle);
        idle.AddLinks(special, idle);
        special.AddLinks(idle);
        laugh.AddLinks(idle);
        cry.AddLinks(idle);
        endGame.AddLinks(idle);
        Begin(sleep);
    }

    protected override void SwitchedOn()
    {
        base.SwitchedOn();
        if (isDead) SetLastDieAnimFrame();
    }

    protected override void SwitchedOff()
    {
        restState = currentState == sleep ? sleep : idle;
        base.SwitchedOff();
    }
}
