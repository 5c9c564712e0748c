using LanternsBelow.GamePlayEvents;

namespace LanternsBelow;

/// <summary>
/// The Understudy asks whether one can not hit back. The heroes' doubles come one by one, for ever, as long as his power stands: five altars, each of
/// which is only an altar while its player is elsewhere. Then the round ends, with the hero himself.
/// </summary>
public sealed class BattleNyarlothotepController : SleepersNight, IAnswerCallback
{
    const float Curtain = 2.4f;
    const int Truth = 20;

    static readonly Colour voice = new(0.94f, 0.86f, 0.66f);
    static readonly AudioClip[] curtain = AudioClip.LoadTakes("effects/curtain"), trap = AudioClip.LoadTakes("effects/trapdoor"),
        applause = AudioClip.LoadTakes("effects/applause");

    /// <param name="type">whose double he is, and what he is when he is the last</param>
    /// <param name="line">what he says when he enters</param>
    /// <param name="set">what stands on the stage meanwhile</param>
    public sealed record HeroEnemy(HeroType type, Template enemy, Template last, int line, Template set);

    public List<HeroEnemy> heroEnemies = [];

    /// <summary>Four of them belong to somebody; the last opens when they are broken.</summary>
    public NyarlothotepAltar[] altars = [];
    public NyarlothotepAltar middle = null!;
    public SceneObject spawnPoint = null!, spot = null!, gloves = null!;
    public DrawHealthBossHelper bar = null!;

    HeroEnemy lastEnemy = null!;
    SceneObject? set;
    UnitEnemy? understudy;
    int curentEnemyIndex;
    bool isDisablePower, isFinale, isAct;

    int standing => altars.Append(middle).Count(it => !it.isDie);

    protected override void Begin()
    {
        CheckCurrentPlayerType();
        foreach (var it in altars.Append(middle)) (it.OnDie, it.OnSlack, it.OnRing) = (AltarDies, TellSlack, () => Remark(20605));
        foreach (var one in heroEnemies)
        {
            one.enemy.Foresee();
            one.set.Foresee();
        }
        Lay("AidKit_Medium", new(2.6f, 4));
        Lay("Chocolate", new(25.2f, 3.4f));
        Lay("Chocolate", new(26.2f, 3.2f));
        Open(All(Pause(1), LookAt(gloves), Pause(2)), All(LookAt(altars[0].Object, 4), Pause(0.8f), LookAt(altars[^1].Object, 4), Pause(0.8f)));
    }

    /// <summary>His own comes last.</summary>
    void CheckCurrentPlayerType()
    {
        lastEnemy = heroEnemies.Find(it => it.type == PlayerManager.instancePlayer!.heroType) ?? heroEnemies[^1];
        heroEnemies.Remove(lastEnemy);
        heroEnemies.Add(lastEnemy);
    }

    protected override void StartFight()
    {
        base.StartFight();
        bar.StartShowHp(standing, standing);
        SpawnNextEnemies();
    }

    void SpawnNextEnemies()
    {
        if (isOver) return;
        if (curentEnemyIndex == heroEnemies.Count)
        {
            PlayerWin();
            return;
        }
        if (!isAct) StartRoutine(NextAct());
    }

    /// <summary>Applause, another scene, and a trapdoor before the altar of whoever comes.</summary>
    IEnumerator<Wait> NextAct()
    {
        isAct = true;
        yield return Wait.Seconds(1);
        while (PlayerManager.instancePlayer is not { isDead: false } || isShown) yield return Wait.Frame;
        set?.Destroy();
        SoundManager.PlayAt(curtain, spawnPoint.Position);
        bool isOwn = curentEnemyIndex == heroEnemies.Count - 1;
        if (!isOwn) set = heroEnemies[curentEnemyIndex].set.Instantiate(Position, parent: Object);
        ZoneManager.instance!.AdjustNavMaps();
        spawnPoint.LocalPosition = isOwn ? new(14, 9) : altars[curentEnemyIndex].Object.LocalPosition - new Vector2(0, 2.4f);
        yield return Wait.Seconds(Curtain);
        while (PlayerManager.instancePlayer is not { isDead: false } || isShown) yield return Wait.Frame;
        SoundManager.PlayAt(trap, spawnPoint.Position);
        isAct = false;
        SpawnEnamies();
    }

    void SpawnEnamies()
    {
        bool isOwn = curentEnemyIndex == heroEnemies.Count - 1;
        isFinale = isOwn && isDisablePower;
        var next = heroEnemies[curentEnemyIndex];
        understudy = Room.AddEnemy(isFinale ? next.last : next.enemy, spawnPoint.Position);
        understudy.unitStatsManager.sightOverrideFromSpawner = 30;
        understudy.OnDie += EnemyDies;
        spot.Active = true;
        if (!isOwn && !altars[curentEnemyIndex].isDie) altars[curentEnemyIndex].player = understudy;
        else if (!isOwn) understudy.unitStatsManager.AddStatValue(UnitStat.MovementSpeed, -0.8f);
        curentEnemyIndex++;
        if (!isDisablePower && curentEnemyIndex == heroEnemies.Count) curentEnemyIndex = 0;
        OpenMiddle();
        if (isFinale)
        {
            understudy.Object.Add<CopiesHero>();
            bar.StartShowHp(understudy.unitStatsManager.health.Value, understudy.unitStatsManager.healthLimit.Value);
            understudy.unitStatsManager.health.OnChange += bar.UpdateHp;
            Recall("Photograph of a Happy Family", 7521);
            AskWhy();
        }
        else Say(next.line);
    }

    void EnemyDies()
    {
        spot.Active = false;
        if (isOver) return;
        SoundManager.PlayAt(applause, spawnPoint.Position);
        if (Array.Exists(altars, it => it.player == understudy && !it.isDie))
        {
            Tale.Line(20607).Run(null);
            Recall("Hotel Silver", 7515);
        }
        if (curentEnemyIndex == 0) Recall("The Pharaoh's Visiting Card", 7519);
        SpawnNextEnemies();
    }

    void AltarDies()
    {
        Ease();
        Lay("AidKit_Small", new(12 + standing, 1.6f)); // somebody in the stalls liked that
        if (!isFinale) bar.UpdateHp(standing);
        if (understudy is { isDead: false }) understudy.unitStatsManager.AddStatValue(UnitStat.MovementSpeed, -0.8f); // nobody holds him up any more
        if (middle.isDie && !isDisablePower) DisabledPowerNyarlothotep();
        OpenMiddle();
    }

    /// <summary>It stands behind the hero himself, so not in his own act.</summary>
    void OpenMiddle()
    {
        bool isOwn = understudy != null && !isFinale && curentEnemyIndex == 0;
        bool isBare = Array.TrueForAll(altars, it => it.isDie) && !isOwn;
        if (isBare && !middle.isBare && !middle.isDie) Tale.Line(20608).Run(null);
        middle.isBare = isBare;
    }

    /// <summary>From now on the list has an end.</summary>
    void DisabledPowerNyarlothotep() => isDisablePower = true;

    void TellSlack()
    {
        Remark(20606);
        Tale.Later(2.5f, Tale.Do(() => Recall("A Voice in a Cylinder", 7517))).Run(this);
    }

    /// <summary>He knows the tricks. What he lacks is what they are for.</summary>
    void AskWhy()
    {
        var hero = PlayerManager.instancePlayer!.heroType;
        Tale.Talk(20609, hero.ToString().ToLowerInvariant(), 20610, Tale.Answer(20611 + (int)hero).Word("Reason"), Tale.Answer(20616).Word("Trick"),
            Tale.Answer(20617).Word("Trick")).Run(this);
    }

    public void Call(string message)
    {
        if (understudy is not { isDead: false }) return;
        Say(message == "Reason" ? 20618 : 20619);
        if (message == "Reason") understudy.SetDamage(new(DamageType.Mental, Truth), understudy.Position);
    }

    void PlayerWin() => Win(All(Pause(1), LookAt(gloves), Do(() => gloves.Get<StringCross>()!.LetGo()), Do(bar.BossDie), Do(Record), Pause(3), LookBack(6)));

    void Say(int text) => GameUIMessages.DisplayUnitText(LocalizationManager.GetText(text), voice, understudy!.Object);

    protected override void Frame()
    {
        if (understudy is { isDead: false }) spot.Position = understudy.Position;
    }
}

/// <summary>Two gloves hold it, and nobody is in them.</summary>
public sealed class StringCross : Component
{
    const float Gravity = 9;

    public SceneObject cross = null!, hands = null!;

    public void LetGo()
    {
        StartRoutine(Fall());

        IEnumerator<Wait> Fall()
        {
            for (float t = 0; t < 2; t += Time.Delta)
            {
                cross.LocalPosition = new(0, -Math.Min(Gravity, Gravity * t * t));
                cross.LocalRotation = 12 * t;
                hands.LocalPosition = new(0, 3 * t * t);
                yield return Wait.Frame;
            }
            cross.Active = false;
        }
    }
}
