using System.Runtime.InteropServices;

namespace LanternsBelow;

/// <summary>Makes the enemies in a room make way for each other and for the sight of the hero, and heed what calls them all.</summary>
public sealed partial class Room
{
    /// <param name="Half">of the room that he wants around him</param>
    /// <param name="Top">how high he is seen above his feet</param>
    /// <param name="Reach">of his blows: nobody is sent further aside than that</param>
    readonly record struct Member(Body Body, Vector2 Place, Vector2 Half, float Push, float Top, float Reach);

    /// <summary>
    /// The distance from one enemy to the next: at least so many tiles, or as much of how wide and how high they are seen; and how hard they push for it,
    /// in a fight or in peace.
    /// </summary>
    const float ElbowRoom = 1.25f, WidthFactor = 1.6f, HeightFactor = 0.9f, PushInFight = 20, PushInPeace = 5;
    const float HeroHalf = 0.35f, LeastCover = 0.4f;

    /// <summary>
    /// The tiles between an enemy and its blow within which it belongs to the ring around a hero who stands still; and the part of its
    /// reach at which that ring lies, in which there is a place for each.
    /// </summary>
    const float RingApproach = 1, RingPart = 0.95f;

    /// <summary>How many enemies at the hero leave no place for others in a corner.</summary>
    const int BesetCount = 2;

    /// <summary>How many enemies within how many tiles are a crowd.</summary>
    const int CrowdCount = 3;
    const float CrowdDistance = 5;

    readonly List<Member> crowd = [];
    int inRing;

    /// <summary>Whether the hero stands still, and some are at him already: who comes after them reaches over their shoulders.</summary>
    public bool isHeroBeset { get; private set; }

    /// <summary>Whether three or more are near the hero, who has no eye for anything else then.</summary>
    public bool isHeroInACrowd { get; private set; }

    /// <summary>Moves the enemies apart, so that a crowd is seen as so many people, and not as a heap.</summary>
    protected override void PhysicsStep()
    {
        var hero = PlayerManager.instancePlayer;
        Gather(hero);
        var all = CollectionsMarshal.AsSpan(crowd);
        for (int i = 1; i < all.Length; i++)
            for (int k = 0; k < i; k++) Part(all[i], all[k]);
        if (hero != null && (crowd.Count > 1 || hero.isDead)) ClearTheView(hero.Position);
    }

    /// <summary>Notes where everybody is and what room he wants, and counts those at the hero. Masters give way to nobody.</summary>
    void Gather(UnitPlayer? hero)
    {
        bool isStanding = hero is { isDead: false } && hero.body.Velocity.LengthSquared() < 1;
        float place = isStanding && inRing > 1 ? 2 * RingPart * MathF.Sin(MathF.PI * OpenSides(hero!.Position) / inRing) : float.MaxValue;
        inRing = 0;
        int near = 0, around = 0;
        crowd.Clear(); // PERF: there are many pairs, so each place is asked for once
        foreach (var enemy in enemyList)
            if (enemy.body.Living() is { IsKinematic: false } body)
            {
                var seen = enemy.damageReciever is BoxCollider it ? it.Size * new Vector2(WidthFactor, HeightFactor) : default;
                bool isAtPeace = enemy.currentState is Heeding || hero is { isDead: false } && !enemy.IsPlayerSeen();
                float push = enemy.monsterRole == EnemyRole.BigBoss ? 0 : body.Mass * (isAtPeace ? PushInPeace : PushInFight);
                var room = Vector2.Max(new(ElbowRoom), seen);
                float distance = hero == null ? float.MaxValue : Vector2.Distance(hero.Position, body.Position);
                float gap = distance - enemy.meleeParams.AtkRange;
                if (distance < CrowdDistance) around++;
                if (isStanding && !isAtPeace && gap < RingApproach)
                {
                    room = Vector2.Min(room, new(place * enemy.meleeParams.AtkRange));
                    inRing++;
                    if (gap <= 0) near++;
                }
                crowd.Add(new(body, body.Position, room / 2, push, seen.Y / HeightFactor,
                    enemy.meleeParams.allDamage.Count > 0 ? enemy.meleeParams.AtkRange : float.MaxValue));
            }
        isHeroBeset = near >= BesetCount;
        isHeroInACrowd = around >= CrowdCount;
    }

    /// <summary>The part of a ring around him that is floor: a quarter in a corner.</summary>
    static float OpenSides(Vector2 hero)
    {
        const int Sides = 8;
        int open = 0;
        for (int i = 0; i < Sides; i++)
            if (NavMapManager.Instance?.allObstaclesMap.IsOnFloor(AngleHelper.GetPos(hero, i * 360f / Sides, 1)) != false) open++;
        return (float)Math.Max(1, open) / Sides;
    }

    static void Part(in Member one, in Member other)
    {
        var (apart, reach) = (one.Place - other.Place, one.Half + other.Half);
        if (!Vector2.LessThanAll(Vector2.Abs(apart), reach)) return; // most are
        var way = apart / reach;
        float distance = way.Length();
        if (distance >= 1) return;
        if (MathF.Abs(way.X) < MathF.Abs(way.Y)) way.X = way.X < 0 ? -MathF.Abs(way.Y) : MathF.Abs(way.Y); // one above the other: they are taller than broad
        var push = distance > 0 ? way.Normalized() * (1 - distance) : Vector2.UnitX;
        one.Body.AddForce(push * one.Push);
        other.Body.AddForce(-push * other.Push);
    }

    /// <summary>Moves whoever would cover the hero to one side, so that of several nobody stands before him for long, also when he lies there.</summary>
    void ClearTheView(Vector2 hero)
    {
        foreach (var (body, place, half, push, top, reach) in crowd)
        {
            var way = place - hero;
            float side = Math.Min(half.X + HeroHalf, RingPart * reach);
            if (push < PushInFight || way.Y > 0 || way.Y + top < LeastCover || MathF.Abs(way.X) >= side) continue;
            float aside = Math.Min(1, 3 * (1 - MathF.Abs(way.X) / side));
            body.AddForce(new(way.X < 0 ? -push * aside : push * aside, 0));
        }
    }

    /// <summary>
    /// Calls enemies, as a bell, a gong or manners do. They stop and turn to it; or they go there and stand, each a step further along. Who cannot be hit
    /// does not hear it either.
    /// </summary>
    /// <param name="apart">how far each stands from the one before, for those who go there</param>
    public void CallEnemies(Predicate<UnitEnemy> who, float seconds, Vector2 place, Vector2? apart = null)
    {
        int first = 0;
        foreach (var enemy in enemyList.ToArray())
            if (!enemy.isDead && enemy.currentState != null && enemy.damageReciever.Enabled && who(enemy))
                ((Heeding?)enemy.states.Find(it => it is Heeding) ?? new Heeding(enemy))
                    .Call(place, apart is { } step ? place + ++first * step : null, seconds);
    }
}
