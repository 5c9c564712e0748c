using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>Things in the fights of the Realm: house fronts that fall, coats with an enemy inside, racks that roll, and a pair of gates.</summary>
public static class StreetAndStore
{
    const float LeanTime = 1.2f;

    static readonly Template[] Fallen = [.. NyarlathotepProps.HouseFronts.Select((_, i) => new Template("Effects/FallenFront" + i, it =>
    {
        it.LocalScale = new(1, 0.82f);
        it.Add(new SpriteRenderer
        {
            Sprite = StoryThings.Picture("nyarlathotep/house_behind" + (i == 0 ? "" : i + 1)), FlipY = true, SortingLayer = Sorting.Floor, Order = 60,
            Colour = new(0.8f, 0.78f, 0.88f),
        });
    }))];

    /// <summary>House fronts whose shadow shows where they will fall. They hurt all units there that do not stand in the light of the window.</summary>
    public static readonly Template[] HouseFronts = [.. NyarlathotepProps.HouseFronts.Select((front, i) => new Template("Nyarlathotep/" + front.Name, it =>
    {
        front.Extend(it);
        var light = it.Find("Patch")!.LocalPosition;
        it.Add(new Falls
        {
            rope = 16, // the damage that makes it fall
            warning = LeanTime, area = new(new(-1.9f, -2.9f), new(1.9f, -0.2f)),
            spared = new(light + new Vector2(-0.8f, -1.25f), light + new Vector2(0.8f, 0.15f)),
            effects = [EffectWords.Read("Physical 6"), EffectWords.Read("Stun 60~1")], // slows by 60 percent for a second
            becomes = () => Fallen[i],
            cutSounds = AudioClip.LoadTakes("effects/creak"), sounds = AudioClip.LoadTakes("effects/front_fall"),
        });
    }))];

    public static readonly Template
        TippingFronts = new("Nyarlathotep/TippingFronts", it => it.Add<TippingFronts>()),

        /// <summary>The one real door of the street, which has a shadow, and a chest behind it.</summary>
        RealDoor = new("Nyarlathotep/RealDoor", it =>
        {
            it.BeUsable(NyarlathotepProps.RealDoor);
            it.UsedOnce(Sound("effects/door_open"), Line(Texts.ThisOneHasAShadow), it.AddGift(new(0, -0.7f), ChestType.CommonChest));
        }),

        RollingRack = new("Nyarlathotep/RollingRack", it =>
        {
            NyarlathotepProps.RollingRack.Extend(it);
            it.Add(new Rolls
            {
                speed = 8, half = new(1.45f, 0.45f), effects = [EffectWords.Read("Physical 2"), EffectWords.Read("Push 220")],
                sounds = AudioClip.LoadTakes("effects/ropes_run")
            });
            it.Add<RollingRack>();
            Struck.Add(it, _ => it.Get<RollingRack>()!.Push());
        }),

        /// <summary>A coat with an enemy in it, who can be told by his reflection in the polished floor.</summary>
        CoatWithFeet = new("Nyarlathotep/CoatWithFeet", it =>
        {
            NyarlathotepProps.WornCoat.Extend(it);
            it.Layer = Layers.Enemy;
            it.AddHitBox();
            var floor = it.Get<SpriteReflection>()!; // the floor mirrors the enemy in the coat
            floor.shows = new AnimationSet("creatures/stagehand").Find("Idle")!.Clip.Frames[0][0];
            floor.isFloorReflection = false;
            floor.globalReflection = 0.45f;
            it.Add(new Sleeper { wakesWithin = 1.3f });
            it.Add<CoatWearer>();
        }),

        OneWayThrough = new("Nyarlathotep/OneWayThrough", it =>
        {
            var remark = it.FirstTime("GatesKnown", Later(0.8f, Line(Texts.InAtTheLeftOutAtTheRight)));
            foreach (int side in (int[])[-1, 1])
            {
                var gate = it.AddChild("Gate", new(side * ThroughTheGate.HalfDistance, 0.1f));
                gate.Add(new BoxCollider { Size = new(2 * ThroughTheGate.HalfWidth, 0.24f), IsTrigger = true });
                gate.Add(new ThroughTheGate { side = side, remark = remark });
            }
        });
}

/// <summary>Lets a house front fall when the hero is near it and an enemy behind it.</summary>
public sealed class TippingFronts : Component
{
    const float NearDistance = 2.7f, PauseTime = 1.6f;

    Falls[] fronts = [];
    double nextAt;
    bool isSaid;
    Room room => Object.GetAbove<Room>()!;

    protected override void FirstFrame()
    {
        var realDoor = room.Things("RealDoor").First().Position; // the front around it stays
        fronts = [.. room.roomPropsContainer.AllBelow<Falls>().Where(it => Vector2.Distance(it.Position, realDoor) > 1.5f)];
    }

    protected override void Frame()
    {
        if (Time.Now < nextAt || !room.isLiveMonsters || PlayerManager.instancePlayer is not { isDead: false } hero) return;
        var front = Array.Find(fronts, it => it.Exists() && !it.isFallen && IsBefore(it.Position, hero.Position) && IsEnemyBehind(it.Position));
        if (front == null) return;
        nextAt = Time.Now + PauseTime;
        front.Fall();
        if (!isSaid) Line(Texts.HouseIsComingDown).Run(this);
        isSaid = true;
    }

    static bool IsBefore(Vector2 front, Vector2 hero) =>
        MathF.Abs(hero.X - front.X) <= NearDistance && front.Y - hero.Y is >= 0 and <= NearDistance + 0.6f;

    bool IsEnemyBehind(Vector2 front) =>
        room.enemyList.Exists(it => !it.isDead && it.Position.Y > front.Y && MathF.Abs(it.Position.X - front.X) < 2.2f);
}

/// <summary>Clothes on wheels, which roll away from the hero when he hits them, as far as the rail goes, and push all units in their way.</summary>
public sealed class RollingRack : Component
{
    const float RunLength = 4, HalfRail = 2, HalfWidth = 1.4f;

    float left, right;

    protected override void FirstFrame()
    {
        var rail = Object.GetAbove<Room>()!.Things("FloorRail").Where(it => MathF.Abs(it.Position.Y - Position.Y) < 0.5f)
            .Select(it => it.Position.X).DefaultIfEmpty(Position.X).ToArray();
        left = Math.Min(Position.X, rail.Min() - HalfRail + HalfWidth);
        right = Math.Max(Position.X, rail.Max() + HalfRail - HalfWidth);
    }

    public void Push()
    {
        if (PlayerManager.instancePlayer is not { } hero) return;
        int side = hero.Position.X < Position.X ? 1 : -1;
        Get<Rolls>()!.Roll(new(side, 0), Math.Min(RunLength, side > 0 ? right - Position.X : Position.X - left));
    }
}

/// <summary>Chooses the enemy in the coat: a common one of the zone who fights hand to hand, or a stagehand if there is none.</summary>
public sealed class CoatWearer : Component, ITrouble
{
    protected override void FirstFrame()
    {
        var zoneEnemies = ZoneGeneration.ZoneGenerator.Instance?.possibleEnemies?.zonePossibleMonsters ?? [];
        Get<Sleeper>()!.enemy = Array.Find(zoneEnemies,
            it => it.Prototype.Get<UnitEnemy>() is { monsterRole: EnemyRole.Common, monsterType: EnemyType.Melee }) ?? PlayhouseEnemies.Stagehand;
    }
}

/// <summary>Two gates and one way through: a unit or a shot that goes in at one comes out at the other.</summary>
public sealed class ThroughTheGate : Component, IGate
{
    public const float HalfDistance = 6, HalfWidth = 3.3f; // tiles
    const float PauseTime = 0.8f; // seconds

    /// <summary>-1 is the left gate, 1 the right one.</summary>
    public int side;
    public GamePlayEvent remark = null!;

    /// <summary>The units and shots that have just passed, and until when they cannot pass again.</summary>
    static Dictionary<SceneObject, double> passed = [];

    Vector2 Way => new(-side * 2 * HalfDistance, 0);

    public Vector2? ShiftBetween(Vector2 from, Vector2 to)
    {
        bool areOnBothSides = from.Y > Position.Y != to.Y > Position.Y;
        return areOnBothSides && MathF.Abs(to.X - Position.X) < HalfWidth ? Way : null;
    }

    protected override void ContactBegan(Collider mine, Collider other)
    {
        var thing = other.Object.GetAbove<Bullet>()?.Object ?? Feet.Of(other)?.Object;
        if (thing == null || thing.Get<Unit>() is { type: UnitType.Item or UnitType.NPC }) return;
        if (passed.TryGetValue(thing, out double until) && Time.Now < until) return;
        passed[thing] = Time.Now + PauseTime;
        if (thing.Get<Bullet>() is { } shot) shot.Shift(Way);
        else thing.Position += Way;
        if (thing.Get<UnitPlayer>() == null) return;
        SoundManager.PlayAt("effects/curtain", thing.Position, volume: 0.6f);
        Blast.Show(Blast.Dust, thing.Position);
        remark.Run(this);
    }

    protected override void SwitchedOn() => Bullet.gates.Add(this);

    protected override void SwitchedOff()
    {
        Bullet.gates.Remove(this);
        passed.Clear();
    }
}
