namespace LanternsBelow;

/// <summary>
/// Nyarlathotep's night, on a stage. Each of the five heroes has a double here, an enemy, and each double an altar. The acts, in their order:
/// 1. The doubles come one after another, again and again. An altar can be broken only while its double is far from it.
/// 2. After each broken altar, the hero has to find the odd one among five puppets: see <see cref="ChorusLine"/>.
/// 3. The last altar, that of the hero's own double, is broken by a mirror image that copies him: see <see cref="Counterpart"/>.
/// 4. The remaining doubles come once more, the hero's own as the last. When that one is dead, the night is won.
/// </summary>
public sealed partial class BattleNyarlothotepController : SleepersNight, IAnswerCallback
{
    const float ApplauseTime = 3; // seconds between two acts
    const float ClapInterval = 5; // seconds
    const float Sight = 30; // tiles from which a double sees the hero: all of the stage
    const float BowTime = 2.4f; // seconds for which a double bows when he enters
    const float LongBowTime = 8; // seconds for which the first double bows, so that the player can look about
    public const int StringHealth = 40; // the health that a double loses together with his string
    static readonly Colour voice = new(0.94f, 0.86f, 0.66f); // of the doubles

    /// <param name="type">the hero whose double he is</param>
    /// <param name="last">the enemy that he is when he comes as the last</param>
    /// <param name="line">what he says when he enters</param>
    /// <param name="set">the things on the stage</param>
    /// <param name="scenery">the paintings behind and under them</param>
    public sealed record HeroEnemy(HeroType type, Template enemy, Template last, int line, Template set, Scenery scenery)
    {
        /// <summary>The name of the double's pictures.</summary>
        public string picture => type == HeroType.Ghoul ? "collaredghoul" : type.ToString().ToLowerInvariant() + "enemy";

        /// <summary>The name of the animation in which he strikes.</summary>
        public string blow => type switch { HeroType.Professor => "RangedAttack", HeroType.Witch => "Cast", _ => "Melee" };
    }

    public List<HeroEnemy> heroEnemies = [];
    public NyarlothotepAltar[] altars = []; // those of the four other heroes' doubles, in the order of heroEnemies
    public NyarlothotepAltar middle = null!; // the altar of the hero's own double
    public SceneObject spot = null!; // a spotlight that follows the double, or shows the hero where to stand
    public SceneObject stage = null!; // the place at which the camera looks between two acts
    public Trapdoor spawnPoint = null!;
    public StageCurtain curtain = null!;
    public ChorusLine chorus = null!;
    public Scenery nightScenery = null!; // the paintings for the puppets and for the last double
    public Puppeteer puppeteer = null!; // two huge gloves above the stage, which hold the strings
    public DrawHealthBossHelper bar = null!;

    HeroEnemy lastEnemy = null!; // the hero's own double
    HeroEnemy present = null!; // the double who is on the stage, or was the last there
    UnitEnemy? presentEnemy; // the same double, as an enemy
    int curentEnemyIndex; // the double who comes next
    SceneObject? set; // the things on the stage

    float untilAct; // seconds until the next act, in which the hero is alive and no scene is shown
    Action nextAct = null!; // begins it
    float untilClap; // seconds until the audience may clap again

    bool isDisablePower; // whether all altars are broken, so that no double comes twice
    bool isFinale; // whether the present double is the last
    bool hasBegun; // whether a double has come
    bool hasEncored; // whether a double has died and will come again

    bool isOneStringLeft => !isDisablePower && Array.TrueForAll(altars, it => it.isDie);
    NyarlothotepAltar altar => present == lastEnemy ? middle : altars[heroEnemies.IndexOf(present)]; // the altar of the present double
    bool hasAltar => present != lastEnemy && !altar.isDie; // whether the present double has an altar that can be broken
    int facesLeft => altars.Append(middle).Sum(it => it.faces.Count);

    protected override SceneObject face => puppeteer.Object;

    protected override int FindTask()
    {
        if (chorus.vacancy != null) return Texts.OnePlaceIsEmpty;
        if (chorus.pretender != null) return Texts.MaskWeepsNow + chorus.shown; // after MaskWeepsNow comes a text for each interlude
        if (chorus.isOn) return chorus.isVacant ? Texts.ThereWasAGapInTheRow : Texts.ThatOneWasRealEnoughToMind;
        if (isMirrored) return Texts.MyOwnAltar;
        if (isOneStringLeft) return Texts.OneStringLeft;
        if (isFinale) return Texts.LastPartIsMine;
        return hasAltar ? Texts.TheyComeRoundWhileAnAltarStands : Texts.ForThisOneThereIsNothingToBreak;
    }

    protected override void Begin()
    {
        CheckCurrentPlayerType();
        foreach (var it in altars.Append(middle))
        {
            it.OnRing = () => Remark(it == middle ? Texts.MyOwnAltar : Texts.TheyComeRoundWhileAnAltarStands);
            it.OnSlack = TellSlack;
            it.OnTurned = PullBack;
            it.OnDie = AltarDies;
        }
        chorus.Dress(lastEnemy.picture);
        chorus.OnCutLoose = CutLoose;
        chorus.OnVacant = () => Remark(Texts.OnePlaceIsEmpty);
        chorus.OnFound = EndPuppetsAct;
        foreach (var one in heroEnemies)
        {
            one.enemy.Preload();
            one.set.Preload();
        }
        Lay("AidKit_Medium", new(2.6f, 4));
        Lay("Chocolate", new(25.2f, 3.4f));
        Lay("Chocolate", new(26.2f, 3.2f));
        Open(Pause(1), LookAt(puppeteer.Object), Pause(2), LookAt(altars[0].Object, 4), Pause(0.8f), LookAt(altars[^1].Object, 4), Pause(0.8f));
    }

    /// <summary>Puts the hero's own double last.</summary>
    void CheckCurrentPlayerType()
    {
        lastEnemy = heroEnemies.Find(it => it.type == PlayerManager.instancePlayer!.heroType) ?? heroEnemies[^1];
        present = lastEnemy;
        heroEnemies.Remove(lastEnemy);
        heroEnemies.Add(lastEnemy);
    }

    protected override void StartFight()
    {
        base.StartFight();
        bar.StartShowHp(facesLeft, facesLeft);
        Await(0.1f, SpawnNextEnemies);
    }

    /// <summary>Begins an act after so many seconds in which the hero is alive and no scene is shown.</summary>
    void Await(float seconds, Action act)
    {
        untilAct = seconds;
        nextAct = act;
    }

    protected override void Frame()
    {
        if (presentEnemy is { isDead: false }) spot.Position = presentEnemy.Position;
        untilClap -= Time.Delta;
        if (untilAct <= 0 || isShown || PlayerManager.instancePlayer is not { isDead: false }) return;
        untilAct -= Time.Delta;
        if (untilAct <= 0) nextAct();
    }

    /// <summary>Begins the next act: that of the puppets after each broken altar, of the mirror image before the hero's own, else of a double.</summary>
    void SpawnNextEnemies()
    {
        if (chorus.shown < altars.Count(it => it.isDie)) Interrupt(PuppetsAct());
        else Interrupt(isOneStringLeft ? MirrorAct() : DoublesAct());
    }

    /// <summary>Changes the paintings and the things on the stage, and brings the next double out of a trapdoor in front of his altar.</summary>
    IEnumerable<Wait> DoublesAct()
    {
        present = heroEnemies[curentEnemyIndex];
        curentEnemyIndex++;
        isFinale = isDisablePower && present == lastEnemy;
        if (!isDisablePower) curentEnemyIndex %= heroEnemies.Count; // all come again as long as an altar stands
        return All(LookAt(stage, 5), curtain.Change(isFinale ? nightScenery : present.scenery, SetScene), Do(spawnPoint.Open), Pause(0.4f), Do(SpawnEnamies),
            Pause(0.5f), Do(Freeze), Pause(1.2f), LookBack(6));
    }

    void SetScene()
    {
        Clear();
        if (!isFinale) set = present.set.Instantiate(Position, parent: Object);
        ZoneManager.instance!.AdjustNavMaps();
        spawnPoint.Object.LocalPosition = isFinale ? new(TheUnderstudy.Middle, 9) : altar.Object.LocalPosition - new Vector2(0, 2.4f);
        if (isFinale) Lamp.Ambient = houseLights;
        counterpart?.Object.Destroy();
        EnterMusic(isFinale ? LastPart : 1 + (int)present.type);
    }

    /// <summary>Removes all things and bodies from the stage, behind the curtain.</summary>
    void Clear()
    {
        set?.Destroy();
        set = null;
        ClearFloor();
        ZoneManager.instance!.AdjustNavMaps();
    }

    void SpawnEnamies()
    {
        presentEnemy = Room.AddEnemy(isFinale ? present.last : present.enemy, spawnPoint.Position);
        presentEnemy.unitStatsManager.sightOverrideFromSpawner = Sight;
        presentEnemy.Daze(hasBegun ? BowTime : LongBowTime);
        hasBegun = true;
        presentEnemy.OnDie += EnemyDies;
        presentEnemy.unitStatsManager.OnGetDamage += Clap;
        spot.Active = true;
        puppeteer.Hold(presentEnemy, isLoose: altar.isDie);
        if (isFinale)
        {
            BeginFinale(presentEnemy);
            return;
        }
        if (altar.isDie) LetHimDown();
        else if (hasAltar) altar.owner = presentEnemy;
        Say(present.line);
    }

    void Say(int text) => GameUIMessages.DisplayUnitText(text, voice, presentEnemy!.Object);

    /// <summary>Lets the audience clap when a double is hurt, but not each time.</summary>
    void Clap()
    {
        if (untilClap > 0) return;
        untilClap = ClapInterval;
        SoundManager.PlayAt("effects/applause", spawnPoint.Position, 0.4f);
    }

    void TellSlack()
    {
        Remark(Texts.StringIsSlack);
        RecallLater(2.5f, "A Voice in a Cylinder", Texts.DontHitWhatHeSends);
    }

    /// <summary>Pulls the double, or else the hero, back to his altar, which has lost a face.</summary>
    void PullBack(NyarlothotepAltar altar)
    {
        bar.UpdateHp(facesLeft);
        puppeteer.Jerk();
        if (altar == middle) ChangeMirror();
        else Remark(Texts.MaskWeepsNow);
        if (altar.owner is { isDead: false } owner) puppeteer.Pull(owner, altar.Position - new Vector2(0, 1.3f));
    }

    void AltarDies()
    {
        RestoreMind();
        Lay("AidKit_Small", new(12 + 1.2f * altars.Count(it => it.isDie), 1.6f));
        bar.UpdateHp(facesLeft);
        if (presentEnemy is { isDead: false }) LetHimDown();
        if (middle.isDie) DisabledPowerNyarlothotep();
        else if (isOneStringLeft) Tale.Line(Texts.OneStringLeft).Run();
    }

    /// <summary>Weakens a double whose string is cut.</summary>
    void LetHimDown()
    {
        puppeteer.Hold(presentEnemy!, isLoose: true);
        presentEnemy!.unitStatsManager.AddStatValue(UnitStat.MovementSpeed, -0.8f);
        presentEnemy.SetDamage(new(DamageType.Mental, StringHealth), presentEnemy.Position);
    }

    /// <summary>From now on no double comes twice, since no altar is left.</summary>
    void DisabledPowerNyarlothotep()
    {
        isDisablePower = true;
        KillAllEnemyInRoom();
        CameraManager.Instance!.SetSizeSmoothly(CameraManager.Instance.baseSizeLevel);
        Await(ApplauseTime, SpawnNextEnemies);
    }

    void EnemyDies()
    {
        spot.Active = false;
        if (isOver) return;
        SoundManager.PlayAt("effects/applause", spawnPoint.Position);
        if (isFinale)
        {
            PlayerWin();
            return;
        }
        Await(ApplauseTime, SpawnNextEnemies);
        if (!hasAltar) return; // what follows are hints at his altar
        if (hasEncored) Recall("The Pharaoh's Visiting Card", Texts.ThereIsNoEndOfUsWhile);
        else
        {
            Tale.Line(Texts.TheyLovedThat).Run();
            Recall("Hotel Silver", Texts.EngravedTheyComeOneAtATime);
        }
        hasEncored = true;
    }
}
