using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>
/// The arena of First Violin, a boss: an orchestra pit with five brass lines. He gets up from his chair when the hero steps on the third line, and plays the
/// lines. If the hero hits a music stand while First Violin is on its line, the note hurts and dazes First Violin.
/// </summary>
public sealed class FirstChair : Component, IBlockerDoor, ISavedThing
{
    const int ThirdLine = 2; // counted from 0
    const int AttackWithBothHands = 3; // see MagicCreatureAttack
    const int StandDamage = 20;
    const int WiderView = -1; // steps of the camera's zoom
    const float LongestWait = 14; // seconds after which he gets up by himself
    const float NoteTime = 3.5f; // seconds after which the note of a stand has certainly passed
    const float DazeTime = 2.5f; // seconds, when that has hit him
    const float PauseTime = 9, LongPauseTime = 27; // seconds between two remarks, and once he has made them all

    static readonly int[] remarks = [Texts.Flat, Texts.WithDreadIfYouPlease, Texts.YouRushEverybodyRushes, Texts.ThatWasARest,
        Texts.TwoHundredAndTwelveOfYouAndNobody];
    static readonly Colour voice = new(1, 0.85f, 0.7f), violet = new(1.5f, 1, 1.5f);

    /// <summary>A shot that ends at once. It replaces his third attack, which runs along the lines here.</summary>
    static readonly Template noShot = new("Bullets/NoteForTheLines", it => Bullets.MakeShot(it, Layers.Player, new Bullet { maxFlightDistance = 0.05f }));

    static readonly Template violin = new("Nyarlathotep/FirstViolin", it =>
    {
        MagicCreature.Template.Extend(it);
        var creature = it.Get<MagicCreature>()!;
        creature.fireBulletFalling = creature.iceBulletFalling = noShot;
        creature.enemyBaseStats = new(health: 810, movementSpeed: 2.4f, sight: 24); // stronger than elsewhere, since his arena has traps for him too
        creature.chanceToAttack3 = 24;
        it.Add<ForeShadow>();
    });

    public static readonly Template Template = new("Nyarlathotep/FirstChair", it => it.Add<FirstChair>());

    Room room => Object.GetAbove<Room>()!;
    BrassLines lines = null!;
    MagicCreatureThrone throne = null!;
    MagicCreature? boss;
    float waited; // seconds
    int remark;
    double talksAt;
    int struckLine = -1; // that of the stand that the hero has hit last, while its note may still run; or -1
    double struckUntil;
    bool isOver;

    public bool isBlocked => !isOver;

    public string[] savedState
    {
        get => isOver ? ["tacet"] : [];
        set => isOver = value is ["tacet"];
    }

    protected override void Wake() => violin.Preload();

    /// <summary>Shows more of the room, so that all five lines are seen.</summary>
    protected override void SwitchedOn()
    {
        if (!isOver) CameraManager.Instance?.SetSizeSmoothly(WiderView);
    }

    protected override void SwitchedOff() => CameraManager.Instance?.SetBaseSize();

    protected override void FirstFrame()
    {
        lines = BrassLines.Of(room);
        lines.OnHit += HitBoss;
        lines.note = [EffectWords.Read("Physical 4")];
        throne = room.roomPropsContainer.GetBelow<MagicCreatureThrone>()!;
        throne.enemy = violin;
        if (isOver)
        {
            throne.BeEmpty();
            // the trigger looks for enemies in the room's plan to know whether there was a fight, and the boss is not there
            foreach (var ending in room.roomPropsContainer.AllBelow<RoomQuietTrigger>()) ending.wasFight = true;
        }
        foreach (var stand in room.roomPropsContainer.AllBelow<PlayingStand>()) stand.OnPlay = line =>
        {
            struckLine = line;
            struckUntil = Time.Now + NoteTime;
        };
    }

    protected override void Frame()
    {
        if (isOver || Time.Scale == 0 || !PlayerManager.IsHeroWithin(Position, 30)) return; // 30 tiles: anywhere in the room
        if (!throne.isBossSpawned) AwaitHero();
        else if (boss == null) GreetHero();
        else if (boss.IsPlayerSeen() && Time.Now > talksAt) Remark();
    }

    void AwaitHero()
    {
        waited += Time.Delta;
        bool isOnThirdLine = waited > 1 && lines.IsOn(ThirdLine, PlayerManager.instancePlayer!.Position);
        if (isOnThirdLine || waited > LongestWait) throne.StartPlayBossFight();
    }

    void GreetHero()
    {
        boss = room.enemiesContainer.GetBelow<MagicCreature>();
        if (boss == null) return;
        boss.OnRaise += PlayLines;
        boss.OnDie += End;
        Say(Texts.YouAreLateFromBarNine);
    }

    void Remark()
    {
        Say(remarks[remark % remarks.Length]);
        remark++;
        if (remark >= remarks.Length) talksAt = Time.Now + LongPauseTime;
    }

    void Say(int text)
    {
        talksAt = Time.Now + PauseTime;
        GameUIMessages.DisplayUnitText(text, voice, boss!.Object);
    }

    /// <summary>Plays the line nearest to First Violin when he raises both hands; in the second phase another one as well, but never its neighbour.</summary>
    void PlayLines(int attack)
    {
        if (attack != AttackWithBothHands) return;
        int first = lines.Nearest(boss!.Position);
        float side = boss.Position.X - room.center.X;
        lines.Play(first, isFromLeft: side < 0, violet);
        if (boss.Get<BossPhases>()!.phase > 0) lines.Play((first + 2 + Rng.Int(0, 2)) % lines.Count, isFromLeft: side > 0, violet);
        if (remark == 0) Later(1, Line(Texts.ItRunsAlongTheBrass)).Run(this);
    }

    /// <summary>Hurts and dazes First Violin when the note of a stand hits him. His own notes do nothing to him.</summary>
    void HitBoss(Unit unit, int line)
    {
        bool isOfStand = line == struckLine && Time.Now <= struckUntil;
        if (unit != boss || !isOfStand || boss!.isDead) return;
        struckLine = -1;
        boss.SetDamage(new(DamageType.Physical, StandDamage), boss.Position);
        if (boss.isDead) return;
        boss.Daze(DazeTime);
        Say(Texts.WhichBarWasThat);
    }

    void End()
    {
        Say(Texts.Tacet);
        isOver = true;
        CameraManager.Instance?.SetSizeSmoothly(level: 0);
        SoundManager.PlayAt("effects/tuning_fork", boss!.Position);
        Later(2, Line(Texts.TwoHundredAndTwelvePeople)).Run(this);
        room.CheckComplete();
    }
}
