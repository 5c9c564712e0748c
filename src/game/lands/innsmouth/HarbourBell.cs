using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>A bell that makes all cultists come and stand in line beside it when the hero uses or hits it. After three times its rope tears.</summary>
public sealed class HarbourBell : Unit, IInteractiveItem
{
    const int MostRings = 3;
    const float HeedTime = 3, SwingTime = 2; // seconds for which cultists stand in line, and until it can be rung again
    const float LineStep = 0.75f; // tiles from one in the line to the next

    public static readonly Template Template = new("Innsmouth/HarbourBell", it =>
    {
        InnsmouthProps.HarbourBell.Extend(it);
        it.Add<SpriteOutline>();
        it.AddHitBox(new(0, 1.2f), new(0.8f, 0.9f), Layers.Item);
        var bell = it.Add(new HarbourBell { type = UnitType.Item, remark = it.FirstTime("BellRung", Line(Texts.IRangAndTheyAllFell)) });
        it.Add(new OnlyWhile(() => !bell.isSwinging));
    });

    public event Action OnRing = () => { };
    public GamePlayEvent remark = null!;

    int rings;
    double swingsUntil;

    public bool isActivate => rings >= MostRings; // true: cannot be used
    bool isSwinging => Time.Now < swingsUntil;

    /// <summary>Where the line begins, and the way from one in it to the next, towards the middle of the room.</summary>
    public Vector2 Front => Position + new Vector2(0, -0.6f);
    public Vector2 Along => new(Object.GetAbove<Room>()!.center.X < Position.X ? -LineStep : LineStep, 0);

    public void Use(UnitPlayer player) => Ring();
    public override void SetDamage(Damage damage, Vector2 hitPoint) => Ring();

    void Ring()
    {
        if (isActivate || isSwinging || Object.GetAbove<Room>() is not { } room) return;
        rings++;
        swingsUntil = Time.Now + SwingTime;
        Toll();
        room.CallEnemies(CanStandInLine, HeedTime, Front, Along);
        OnRing();
        bool isHeeded = room.enemyList.Exists(it => !it.isDead && CanStandInLine(it));
        if (isHeeded) remark.Run(this);
        if (isActivate) SoundManager.PlayAt("effects/rope_cut", Position);
    }

    /// <summary>Sounds the bell, and does nothing else.</summary>
    public void Toll() => SoundManager.PlayAt("effects/harbour_bell", Position);

    static bool CanStandInLine(UnitEnemy enemy) => enemy is { monsterRace: EnemyRace.Cultist, agent: not null, enemyBaseStats.movementSpeed: > 0 };
}
