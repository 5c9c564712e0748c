using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>A side story: the hero touches a stone, three kings walk along the room into a wall, and there he can knock until he is answered.</summary>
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
            var kitchen = KitchenWall.AddTo(it);
            var kings = AddKings(it, kitchen);
            var markWalked = it.MarkDone(restore: BeOver, "KingsWalked");
            it.Add<OnlyInPeace>();
            it.Add(new RoomObjectTrigger
            {
                isReusable = true, gamePlayEvents = [Sound("effects/touch_metal"), Line(Texts.ItSaysTouch), Later(1.6f, Do(Begin))],
            });

            void Begin()
            {
                if (kitchen.isAwake || !it.IsActiveInScene) return; // not if the hero has left the room since he touched the stone
                markWalked.Run();
                BeOver();
                kings.SpawnAndRunNpc();
            }

            void BeOver()
            {
                kitchen.isAwake = true;
                it.Get<RoomObjectTrigger>()!.Open(); // the stone cannot be used again
            }
        });

    static MoveNpcController AddKings(SceneObject it, KitchenWall kitchen) => it.Add(new MoveNpcController
    {
        npc = King, followers = 2, spawnPoint = it.AddChild("From", new(1.6f, -2.9f)),
        npcPoints = [it.AddChild("Way", new(12, -3.1f)), it.AddChild("Way", new(21.4f, -2.8f)), it.AddChild("Way", new(22.6f, 0.2f))],
        OnFinish = () => SoundManager.PlayAt("effects/gong", kitchen.Position),
    });
}

/// <summary>A painted door. Once the kings have walked in, it is answered at the third knock.</summary>
public sealed class KitchenWall : Component, IInteractiveItem
{
    const int KnocksNeeded = 3;

    public static KitchenWall AddTo(SceneObject stone)
    {
        var wall = stone.AddChild("KnockWall", new(22.6f, 2));
        var picture = wall.Add(new SpriteRenderer { Sprite = StoryThings.Picture("desert/knock_wall"), SortingLayer = Sorting.Walls, Order = 5 });
        var it = wall.AddChild("Kitchen", new(0, -1));
        it.BeUsableWithin(new(2, 2), outlined: picture);
        var tray = it.AddGift(new(0, -0.7f));

        KitchenWall kitchen = new() { picture = picture };
        var markOpen = it.MarkDone(restore: kitchen.ShowHatch, "KitchenHatch");
        var serve = All(markOpen, Do(kitchen.ShowHatch), Sound("effects/door_open"), Line(Texts.HatchATrayAndACard),
            Register("The Pharaoh's Visiting Card", HeroType.Thief, sideStory: 3), tray);
        var deliveries = Answer(Texts.Deliveries, serve);
        var malloy = Answer(Texts.DotMalloyIsMyName, Talk(Texts.VoiceBehindTheWall, "", Texts.MissMalloyIsExpected, Answer(Texts.SorryWrongKitchen)));
        var golems = Come(Golem.Template, new Vector2(-2, -2.4f), new Vector2(2, -2.4f));
        var hammer = Answer(Texts.ThisIsAHammer, serve, Later(1, golems)).With("Mason's Hammer");
        kitchen.answer = Talk(Texts.VoiceBehindTheWall, "", Texts.HouseholdIsAtTable, deliveries, malloy, hammer, Answer(Texts.SorryWrongKitchen));
        return it.Add(kitchen);
    }

    /// <summary>Whether the kings have walked in.</summary>
    public bool isAwake;

    SpriteRenderer picture = null!;
    GamePlayEvent answer = null!;
    int knocks;
    bool isOpen;

    public bool isActivate => !isAwake || isOpen; // true: cannot be used

    protected override void Wake() => Golem.Template.Preload();

    public void Use(UnitPlayer player)
    {
        SoundManager.PlayAt("effects/knocking", Position);
        knocks++;
        if (knocks >= KnocksNeeded) answer.Run(this);
        else Line(knocks == 1 ? Texts.OnceSomebodyPutDownACup : Texts.TwiceSomebodyStoodUp).Run(this);
    }

    void ShowHatch()
    {
        isOpen = isAwake = true;
        picture.Sprite = StoryThings.Picture("desert/kitchen_hatch");
        this.LoseMark();
    }
}
