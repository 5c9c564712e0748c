using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>
/// The room where Old Mother Rind is fought: a kitchen with pots that stop one of her leaps each, and pantries from which she calls ghouls. After the fight a
/// dialog opens the way out of the zone.
/// </summary>
public sealed class RindsKitchen : Component
{
    const float PotReach = 1.3f; // tiles
    const float BumpTime = 1.5f; // seconds for which she is dazed when she leaps against a pot
    const float DeepBreathTime = 1.2f; // seconds for which she draws breath once her roar calls ghouls, so that the hero can roar first
    const int MostEnemies = 2; // with more in the room, herself included, she calls none

    public static readonly Template
        Template = new("NorthEnd/LastWords", it =>
        {
            it.Add<RindsKitchen>();
            BossMeeting.Add(it, Greet).OnAttack = _ => Line(Texts.SheTaughtUsToEat).Run();
            PortalExit.HiddenHome.Extend(it.AddChild("Way"));
            var markNamed = it.MarkDone(restore: () => { }, NorthEndScenes.DoraHasAName); // NorthEndScenes.Shelf88 asks for it
            var lastWords = Talk(Texts.OldMotherRindAtHerStove, "rind", Texts.ItTakesMostOfTheNight,
                Answer(Texts.TwoHundredAndTwelve, markNamed, ChangeStats("Mind+10"), Do(() => it.GetBelow<PortalExit>(inactiveToo: true)?.Open())));
            it.Add(new RoomQuietTrigger
            {
                delay = 3,
                gamePlayEvents = [Talk(Texts.OldMotherRindAtHerStove, "rind", Texts.ForOnceThereIsNothing, Answer(Texts.TakeYourTimeMaam, lastWords))],
            });
        }),

        /// <summary>A pot that breaks when she leaps against it, and spills grease that makes her next leap longer.</summary>
        StockPot = new("NorthEnd/StockPot", it =>
        {
            NorthEndProps.StockPot.Breakable(14, of: "metal").Extend(it);
            it.Get<RoomProperty>()!.OnDestroy += () => NorthEndFights.Grease.Instantiate(it.Position, parent: it.GetAbove<Room>()!.roomPropsContainer);
        });

    MotherRind? rind;

    Room room => Object.GetAbove<Room>()!;

    static void Greet(UnitEnemy rind) =>
        Later(0.6f, Do(() => GameUIMessages.DisplayUnitText(Texts.TheresMyBoy, MotherRind.Voice, rind.Object))).Run();

    protected override void FirstFrame()
    {
        rind = room.enemiesContainer.GetBelow<MotherRind>();
        if (rind == null) return;
        Ghoul.Template.Preload();
        rind.Get<BossPhases>()!.OnPhase += _ =>
        {
            rind.breath.breathTime = DeepBreathTime;
            rind.breath.OnRoar = CallGhouls;
        };
    }

    /// <summary>Calls a ghoul out of each pantry, unless enough are there.</summary>
    void CallGhouls()
    {
        if (room.enemyList.Count(it => !it.isDead) > MostEnemies) return;
        foreach (var pantry in room.Object.AllBelow<SpriteRenderer>().FindAll(it => it.Object.Name == "GreetingArch"))
            rind!.SpawnInRoom(Ghoul.Template, pantry.Position - new Vector2(0, 1))?.alwaysSeePlayer = true;
    }

    /// <summary>Stops her leap at a pot.</summary>
    protected override void Frame()
    {
        if (rind is not { isDead: false, isLeaping: true }) return;
        foreach (var pot in room.roomPropsContainer.Children)
        {
            if (pot.Name != "StockPot" || !pot.Active || Vector2.Distance(pot.Position, rind.Position) > PotReach) continue;
            pot.Get<RoomProperty>()!.Die();
            CameraManager.Instance?.Shake(force: 1, time: 0.3f);
            rind.Daze(BumpTime);
            return;
        }
    }
}
