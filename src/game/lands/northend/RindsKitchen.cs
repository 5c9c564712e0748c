using LanternsBelow.UnitMessage;
using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>
/// Old Mother Rind, a boss: a ghoul who strikes, leaps, and draws breath before she roars. If the hero roars first, she is dazed. Once she has lost a third of
/// her health, her roar calls other ghouls.
/// </summary>
public sealed class MotherRind : Ghoul
{
    public static readonly Colour Voice = new(0.95f, 0.9f, 0.7f);

    public static new readonly Template Template = new("Enemies/MotherRind", it =>
    {
        it.AddMaster(new MotherRind
        {
            monsterType = EnemyType.Melee, monsterRace = EnemyRace.Ghouls,
            enemyBaseStats = new(health: 480, movementSpeed: 4, sight: 24),
            meleeParams = new() { allDamage = [new(DamageType.Physical, 4.4f)], atkSpeed = 0.98f, atkRange = 1.6f },
            hitAnimationChance = 0, specialAnimationChance = 6, jumpChance = 45, jumpRange = 3.4f, speedIncreaseDuringJump = 3,
        }, new() { name = Texts.OldMotherRind }, size: 1.25f);
        it.AddPhasesAtHealth(new(1.3f, 0.9f, 0.5f), 2 / 3f, 1 / 3f);
        it.Add(new UnitMessages
        {
            battle = new() { messagesId = [Texts.EatTheyDontMind, Texts.NamesAreGristle], randomChance = 18, messageColor = Voice },
            delayOfBattleMessageTime = 4, die = new() { messagesId = [Texts.ICouldStillManageSomething], randomChance = 100, messageColor = Voice },
        });
    });

    static readonly Template hotDish = EnemyThrows.Thrown("SecondHelping", "world/northend", "covered_dish", DamageType.Fire, 3, radius: 1.6f,
        "effects/break_metal", burnTime: 0.3f);

    public DrawsBreath breath { get; private set; } = null!;
    public ThrowUniversalState.ThrowProps throwProps = new()
    {
        grenades = [hotDish], grenadeChance = 30, grenadeMinRange = 3.5f, grenadeMaxRange = 11, grenadeThrowSpeed = 1.6f, grenadeDispersion = 60,
    };

    /// <summary>A chase that she interrupts to leap, roar or throw.</summary>
    protected override UnitState MakeChase() => new CommonInterruptedChase(this);

    protected override UnitState[] MakeRoar() => [breath = new DrawsBreath(this) { pause = 6, bowTime = 2 }, new ThrowUniversalState(this, throwProps)];

    /// <summary>Makes her scold the hero the first time that he roars before her.</summary>
    protected override void PostInitialize() => breath.OnGreeted = () =>
    {
        GameUIMessages.DisplayUnitText(Texts.DontInterruptYourMother, Voice, Object);
        breath.OnGreeted = () => { };
    };
}

/// <summary>The arena of Mother Rind: a kitchen with pots that stop one of her leaps each. After the fight a dialog opens the way out of the zone.</summary>
public sealed class RindsKitchen : Component
{
    const float DeepBreathTime = 1.2f, BumpTime = 1.5f; // seconds
    const float PotReach = 1.3f; // tiles
    const int MostEnemies = 2; // with more in the room, herself included, she calls none

    public static readonly Template
        Template = new("NorthEnd/LastWords", it =>
        {
            it.Add<RindsKitchen>();
            MasterEntrance.Add(it, Greet).OnAttack = _ => Line(Texts.SheTaughtUsToEat).Run();
            PortalExit.HiddenHome.Extend(it.AddChild("Way"));
            var saveName = it.MarkDone(restore: () => { }, NorthEndScenes.DoraHasAName); // NorthEndScenes.Shelf88 asks for it
            var quiet = it.Add<RoomQuietTrigger>();
            quiet.delay = 3;
            quiet.gamePlayEvents =
            [
                Talk(Texts.OldMotherRindAtHerStove, "rind", Texts.ForOnceThereIsNothing, Answer(Texts.TakeYourTimeMaam,
                    Talk(Texts.OldMotherRindAtHerStove, "rind", Texts.ItTakesMostOfTheNight,
                        Answer(Texts.TwoHundredAndTwelve, saveName, ChangeStats("Mind+10"), Do(() => it.GetBelow<PortalExit>(inactiveToo: true)?.Open()))))),
            ];
        }),

        /// <summary>A pot that stops one of her leaps, and spills grease that makes the next one longer.</summary>
        StockPot = new("NorthEnd/StockPot", it =>
        {
            NorthEndProps.StockPot.Breakable(14, of: "metal").Extend(it);
            it.Get<RoomProperty>()!.OnDestroy += () => NorthEndFights.Grease.Instantiate(it.Position, parent: it.GetAbove<Room>()!.roomPropsContainer);
        });

    MotherRind? master;
    Room room => Object.GetAbove<Room>()!;

    protected override void FirstFrame()
    {
        master = room.enemiesContainer.GetBelow<MotherRind>();
        if (master == null) return;
        Ghoul.Template.Preload();
        master.Get<MasterPhases>()!.OnPhase += _ =>
        {
            master.breath.breathTime = DeepBreathTime;
            master.breath.OnRoar = CallGhouls;
        };
    }

    protected override void Frame()
    {
        if (master is not { isDead: false, isLeaping: true }) return;
        foreach (var pot in room.roomPropsContainer.Children)
        {
            if (pot.Name != "StockPot" || !pot.Active || Vector2.Distance(pot.Position, master.Position) > PotReach) continue;
            pot.Get<RoomProperty>()!.Die();
            CameraManager.Instance?.Shake(force: 1, time: 0.3f);
            master.Daze(BumpTime);
            return;
        }
    }

    static void Greet(UnitEnemy master) =>
        Later(0.6f, Do(() => GameUIMessages.DisplayUnitText(Texts.TheresMyBoy, MotherRind.Voice, master.Object))).Run();

    /// <summary>Calls a ghoul out of each pantry, unless enough are there.</summary>
    void CallGhouls()
    {
        if (room.enemyList.Count(it => !it.isDead) > MostEnemies) return;
        foreach (var arch in room.Object.AllBelow<SpriteRenderer>().FindAll(it => it.Object.Name == "GreetingArch"))
            master!.SpawnInRoom(Ghoul.Template, arch.Position - new Vector2(0, 1))?.alwaysSeePlayer = true;
    }
}
