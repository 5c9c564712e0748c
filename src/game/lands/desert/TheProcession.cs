using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>A small quest: the hero touches a stone, three kings walk along the room into a wall, and there he can knock until he is answered.</summary>
public static class TheProcession
{
    public static readonly Template
        King = new("Desert/King", it =>
        {
            it.AddEnemy(new MovingNPC
            {
                monsterRole = EnemyRole.NPC, monsterType = EnemyType.Melee, monsterRace = EnemyRace.Cultist,
                enemyBaseStats = new(health: 100, movementSpeed: 4, sight: 3), hitAnimationChance = 0, specialAnimationChance = 0,
            }, new("creatures/footlessking"));
            it.Speaks(default, [], [], []); // the kings say nothing
            it.AddChild("Glow", new(0, 0.8f)).Add(new Lamp { Colour = new(0.5f, 0.5f, 0.7f), Radius = 3, Height = 1.4f, HasShadows = false });
        }),

        /// <summary>The stone that starts the procession, and the wall to its right where it ends.</summary>
        KingsWalk = new("Desert/KingsWalk", it =>
        {
            it.BeUsable(DesertProps.KingStele);
            var wall = it.AddChild("KnockWall", new(22.6f, 2));
            wall.Add(new SpriteRenderer { Sprite = StoryThings.Picture("desert/knock_wall"), SortingLayer = Sorting.Walls, Order = 5 });
            var kitchen = wall.AddChild("Kitchen", new(0, -1));
            kitchen.BeUsableWithin(new(2, 2), outlined: wall.Get<SpriteRenderer>());
            var tray = kitchen.AddGift(new(0, -0.7f));

            KitchenWall door = new() { wall = wall.Get<SpriteRenderer>()! };
            var markOpen = kitchen.MarkDone(restore: door.ShowHatch, "KitchenHatch");
            GamePlayEvent serve = All(markOpen, Do(door.ShowHatch), Sound("effects/door_open"), Line(Texts.HatchATrayAndACard),
                Register("The Pharaoh's Visiting Card", HeroType.Thief, sideStory: 3), tray);
            var deliveries = Answer(Texts.Deliveries, serve);
            var malloy = Answer(Texts.DotMalloyIsMyName, Talk(Texts.VoiceBehindTheWall, "", Texts.MissMalloyIsExpected, Answer(Texts.SorryWrongKitchen)));
            var hammer = Answer(Texts.ThisIsAHammer, serve, Later(1, Come(Golem.Template, new Vector2(-2, -2.4f), new Vector2(2, -2.4f))))
                .With("Mason's Hammer");
            door.answer = Talk(Texts.VoiceBehindTheWall, "", Texts.HouseholdIsAtTable, deliveries, malloy, hammer, Answer(Texts.SorryWrongKitchen));
            kitchen.Add(door);

            var from = it.AddChild("From", new(1.6f, -2.9f));
            SceneObject[] way = [it.AddChild("Way", new(12, -3.1f)), it.AddChild("Way", new(21.4f, -2.8f)), it.AddChild("Way", new(22.6f, 0.2f))];
            var kings = it.Add(new MoveNpcController { npc = King, followers = 2, spawnPoint = from, npcPoints = way });
            kings.OnFinish = () => SoundManager.PlayAt("effects/gong", wall.Position);
            var markWalked = it.MarkDone(restore: BeAwake, "KingsWalked");
            var walk = Do(() =>
            {
                if (door.isAwake || !it.IsActiveInScene) return; // not if the hero has left the room since he touched the stone
                markWalked.Run();
                BeAwake();
                kings.SpawnAndRunNpc();
            });
            it.Add<OnlyInPeace>();
            it.Add(new RoomObjectTrigger { isReusable = true, gamePlayEvents = [Sound("effects/touch_metal"), Line(Texts.ItSaysTouch), Later(1.6f, walk)] });

            void BeAwake()
            {
                door.isAwake = true;
                it.Get<RoomObjectTrigger>()!.Open(); // the stone cannot be used again
            }
        });
}

/// <summary>A painted door that is answered at the third knock, once the kings have walked in.</summary>
public sealed class KitchenWall : Component, IInteractiveItem
{
    const int KnocksNeeded = 3;

    public SpriteRenderer wall = null!;
    public GamePlayEvent answer = null!;

    /// <summary>Whether the kings have walked in. Only then does the kitchen answer.</summary>
    public bool isAwake;

    int knocks;
    bool isOpen;

    public bool isActivate => !isAwake || isOpen; // true: cannot be used

    protected override void Wake() => Golem.Template.Preload(); // loads the golems that one of the answers brings

    public void Use(UnitPlayer player)
    {
        SoundManager.PlayAt("effects/knocking", Position);
        knocks++;
        if (knocks >= KnocksNeeded) answer.Run(this);
        else Line(knocks == 1 ? Texts.OnceSomebodyPutDownACup : Texts.TwiceSomebodyStoodUp).Run(this);
    }

    public void ShowHatch()
    {
        isOpen = isAwake = true;
        wall.Sprite = StoryThings.Picture("desert/kitchen_hatch");
        this.LoseMark();
    }
}
