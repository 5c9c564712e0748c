namespace LanternsBelow;

/// <summary>
/// The mother of the oldest wood. Nothing hurts her. She sleeps until she is woken, laughs and cries when her night tells her to, and dies when it
/// is won. Three figures make her up: what is behind her, the trees that she sits among, and she herself; a fourth sleeps, wakes and dies.
/// </summary>
public sealed class ShubNiggurath : UnitEnemy
{
    public static readonly Template Template = new("Legends/ShubNiggurath", it =>
    {
        it.AddEnemy(new ShubNiggurath
        {
            backClipObj = Figure(it, "Back", "shubniggurathback", -2), treeClipObj = Figure(it, "Tree", "shubniggurathtree", -1), awakeClipObj = Figure(it, "Awake", "shubniggurathclips", 0),
            dieClipObj = Figure(it, "Dead", "shubniggurathclips", 0),
            monsterRole = EnemyRole.NPC, monsterType = EnemyType.Special, monsterRace = EnemyRace.Alien, enemyBaseStats = new(health: 1000, movementSpeed: 0, sight: 30), specialAnimationChance = 20,
        }, size: 2);
    });

    /// <summary>Seconds that she takes to breathe, laugh or cry once.</summary>
    public float animCycleTime = 1;
    public SceneObject awakeClipObj = null!, dieClipObj = null!, treeClipObj = null!, backClipObj = null!;

    public Action OnFullyAwaken = () => { }, OnFullyDied = () => { };

    /// <summary>How often she laughs the next time.</summary>
    public int laughTimes = 1;

    Animator[] figures = [];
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

    public override void SetDamage(Damage damage, Vector2 hitPoint) { }
    public override void SetEffect(ISpecialEffect effect, Vector2 hitPoint) { }

    public void ShowBody() => Show(isBody: true, null);
    public void HideBody(SceneObject? instead) => Show(isBody: false, instead);

    /// <summary>All of her does the same, at the same pace.</summary>
    public void Play(string clip, bool isOn)
    {
        foreach (var it in figures)
        {
            it.Speed = 1 / animCycleTime;
            it.SetBool(clip, isOn);
        }
    }

    public void TellAwake() => OnFullyAwaken();

    public void SetLastDieAnimFrame()
    {
        dieClipObj.Get<Animator>()!.Show("Die", atEnd: true);
        (diedCompletely, lastAnimationFramePlayed) = (true, true);
    }

    protected override void InitStates()
    {
        figures = [anim, treeClipObj.Get<Animator>()!, backClipObj.Get<Animator>()!];
        (sleep, awake) = (new ShubNiggurathSleep(this), new ShubNiggurathAwake(this));
        idle = new ShubNiggurathCycle(this, "Idle", () => true, () => 1);
        var special = new ShubNiggurathCycle(this, "Special", () => RandomHelper.Dice(specialAnimationChance), () => 1);
        laugh = new ShubNiggurathCycle(this, "Laugh", () => false, () => laughTimes);
        cry = new ShubNiggurathCycle(this, "Cry", () => false, () => 1);
        (death, endGame) = (new ShubNiggurathDie(this, () => OnFullyDied()), new ShubNiggurathCycle(this, "Idle", () => true, () => 1));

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

    void Show(bool isBody, SceneObject? instead)
    {
        spriteRenderer.Enabled = treeClipObj.Active = backClipObj.Active = isBody;
        (awakeClipObj.Active, dieClipObj.Active) = (instead == awakeClipObj, instead == dieClipObj);
    }

    static SceneObject Figure(SceneObject it, string name, string sheet, int order)
    {
        var figure = it.AddChild(name);
        figure.Add(new SpriteRenderer { SortingLayer = Sorting.Player });
        figure.Add(new SpriteOrder { isStatic = false, sortingOrderTweak = order });
        figure.Add(new Animator(new("creatures/" + sheet)));
        return figure;
    }
}
