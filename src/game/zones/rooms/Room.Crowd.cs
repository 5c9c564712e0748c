using System.Runtime.InteropServices;

namespace LanternsBelow;

/// <summary>Keeps the enemies in a room apart, moves those aside who cover the hero, and lets scenes call them.</summary>
public sealed partial class Room
{
    const float ElbowRoom = 1.25f; // tiles that an enemy wants around it at least
    const float WidthFactor = 1.6f, HeightFactor = 0.9f; // a large enemy wants so many times its own size
    const float PushInFight = 20, PushInPeace = 5; // the force with which enemies push each other away
    const float HeroHalf = 0.35f; // half the hero's width
    const float LeastCover = 0.4f; // tiles of the hero that an enemy may cover without being moved
    const float EdgePart = 0.9f; // an enemy is at the edge of its reach if the hero is at least at this part of it
    const float Approach = 1; // tiles by which the hero may be beyond that edge
    const float InwardsPart = 0.4f; // part of a push that brings an enemy at the edge nearer to the hero, so that it does not slide away from him
    const int CrowdCount = 3; // enemies near the hero that are a crowd
    const float CrowdDistance = 5; // tiles from the hero within which enemies are counted
    const float SecondsToBeSafe = 6.5f; // a hero who stands still counts as safe after so long without harm
    const float VisitSeconds = 2; // for which an enemy goes to a hero who counts as safe

    /// <param name="Half">half the width and height of the space that the enemy wants around it</param>
    /// <param name="Top">how high its picture reaches above its feet</param>
    /// <param name="Reach">of its blows: it is never moved further aside than that</param>
    /// <param name="Away">the way from the hero to an enemy that can just reach him; zero for all others, who may be pushed anywhere</param>
    readonly record struct Member(Body Body, Vector2 Place, Vector2 Half, float Push, float Top, float Reach, Vector2 Away)
    {
        /// <summary>Pushes it. An enemy that can just reach the hero is pushed round him and a little towards him, never away from him.</summary>
        public void BePushed(Vector2 force)
        {
            float outwards = Vector2.Dot(force, Away); // the part of the force that points away from the hero
            float allowed = Math.Min(outwards, -InwardsPart * force.Length());
            Body.AddForce(Push * (force + (allowed - outwards) * Away));
        }
    }

    readonly List<Member> crowd = [];
    float unhurt; // seconds
    float health; // the hero's, in the last step

    /// <summary>Whether the hero stands where no shot reaches him, so that an enemy has to go there.</summary>
    public bool isHeroSafe => unhurt > SecondsToBeSafe;

    /// <summary>Whether three or more enemies are near the hero, so that the player has no time for anything else.</summary>
    public bool isHeroInACrowd { get; private set; }

    /// <summary>Moves the enemies apart, so that each of a crowd can be seen.</summary>
    protected override void PhysicsStep()
    {
        var hero = PlayerManager.instancePlayer;
        Gather(hero);
        var all = CollectionsMarshal.AsSpan(crowd);
        for (int i = 1; i < all.Length; i++)
            for (int k = 0; k < i; k++) PushApart(all[i], all[k]);
        bool isDuel = crowd.Count == 1 && hero is { isDead: false }; // then the only enemy may stand before the hero
        if (hero != null && !isDuel) ClearTheView(hero.Position);
    }

    /// <summary>Notes where each enemy is and how much space it wants, and counts those around the hero. Bosses are not pushed.</summary>
    void Gather(UnitPlayer? hero)
    {
        WatchHealth(hero);
        int around = 0;
        crowd.Clear(); // PERF: there are many pairs, so each place is asked for once
        foreach (var enemy in enemyList)
            if (enemy.body.Living() is { IsKinematic: false } body)
            {
                var seen = enemy.damageReciever is BoxCollider it ? it.Size * new Vector2(WidthFactor, HeightFactor) : default;
                bool isAtPeace = enemy.currentState is Distracted || hero is { isDead: false } && !enemy.IsPlayerSeen();
                float push = enemy.monsterRole == EnemyRole.BigBoss ? 0 : body.Mass * (isAtPeace ? PushInPeace : PushInFight);
                var space = Vector2.Max(new(ElbowRoom), seen);
                var way = hero == null ? new(float.MaxValue) : body.Position - hero.Position;
                float distance = way.Length(), reach = enemy.meleeParams.allDamage.Count > 0 ? enemy.meleeParams.AtkRange : float.MaxValue;
                if (distance < CrowdDistance) around++;
                bool isAtEdge = hero is { isDead: false } && !isAtPeace && distance > EdgePart * reach && distance < reach + Approach;
                crowd.Add(new(body, body.Position, space / 2, push, seen.Y / HeightFactor, reach, isAtEdge ? way.Normalized() : default));
            }
        isHeroInACrowd = around >= CrowdCount;
    }

    /// <summary>Counts the seconds for which the hero has stood still without harm. After the visit of an enemy they begin anew.</summary>
    void WatchHealth(UnitPlayer? hero)
    {
        bool isStanding = hero is { isDead: false } && hero.body.Velocity.LengthSquared() < 1;
        float healthBefore = health;
        health = hero?.playerStatsManager.health.Value ?? 0;
        if (!isStanding || health < healthBefore || unhurt >= SecondsToBeSafe + VisitSeconds) unhurt = 0;
        else unhurt += Time.Step;
    }

    static void PushApart(in Member one, in Member other)
    {
        var apart = one.Place - other.Place;
        var reach = one.Half + other.Half;
        if (!Vector2.LessThanAll(Vector2.Abs(apart), reach)) return; // most units stand far apart
        var way = apart / reach;
        float distance = way.Length();
        if (distance >= 1) return;
        if (MathF.Abs(way.X) < MathF.Abs(way.Y)) way.X = MathF.CopySign(way.Y, way.X); // also to the sides, or one would go on covering the other
        var push = distance > 0 ? way.Normalized() * (1 - distance) : Vector2.UnitX;
        one.BePushed(push);
        other.BePushed(-push);
    }

    /// <summary>Moves enemies aside that cover the hero, also when he lies dead.</summary>
    void ClearTheView(Vector2 hero)
    {
        foreach (var enemy in crowd)
        {
            var way = enemy.Place - hero;
            float side = Math.Min(enemy.Half.X + HeroHalf, EdgePart * enemy.Reach);
            bool isFighting = enemy.Push >= PushInFight;
            bool coversHero = way.Y <= 0 && way.Y + enemy.Top >= LeastCover && MathF.Abs(way.X) < side;
            if (!isFighting || !coversHero) continue;
            float aside = Math.Min(1, 3 * (1 - MathF.Abs(way.X) / side));
            enemy.BePushed(new(way.X < 0 ? -aside : aside, 0));
        }
    }

    /// <summary>Makes enemies stop and turn to a place for a while, as when a bell rings, or go and line up there. Those that cannot be hit do not.</summary>
    /// <param name="apart">the way from each to the next in the line; null if they only turn</param>
    public void CallEnemies(Predicate<UnitEnemy> who, float seconds, Vector2 place, Vector2? apart = null)
    {
        int number = 0;
        foreach (var enemy in enemyList.ToArray())
        {
            if (enemy.isDead || enemy.currentState == null || !enemy.damageReciever.Enabled || !who(enemy)) continue;
            number++;
            Distracted.Of(enemy).TurnTo(place, apart is { } step ? place + number * step : null, seconds);
        }
    }
}
