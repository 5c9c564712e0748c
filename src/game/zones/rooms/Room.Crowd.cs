using System.Runtime.InteropServices;

namespace LanternsBelow;

/// <summary>
/// Keeps the enemies of a room apart, so that each of a crowd can be seen, and moves those aside who cover the hero. In each physics step they get forces for
/// that, beside those by which they walk.
/// </summary>
public sealed partial class Room
{
    // The space that an enemy wants for itself: a rectangle around its feet
    const float ElbowRoom = 1.25f; // tiles, the least width and height of it
    const float WidthFactor = 1.6f, HeightFactor = 0.9f; // for a large enemy it is so many times as wide and as high as he

    const float ForceInFight = 20, ForceInPeace = 5; // the force of a full push, for each unit of an enemy's mass

    // An enemy "at the edge" can only just hit the hero. It must not be pushed out of reach
    const float EdgePart = 0.9f; // it is further from the hero than this part of its reach
    const float Approach = 1; // or not yet within reach, by so many tiles at most
    const float InwardsPart = 0.4f; // this part of each push brings it nearer to the hero, so that it does not slide away

    // An enemy that covers the hero
    const float HalfHeroWidth = 0.35f; // tiles
    const float LeastCover = 0.4f; // how far its picture may reach above his feet without covering him, in tiles

    /// <summary>An enemy as it stands in this step.</summary>
    /// <param name="Half">half the width and height of the space that it wants</param>
    /// <param name="Force">the force of a full push; 0 for a boss, who stays where he is</param>
    /// <param name="Top">how high its picture reaches above its feet, in tiles</param>
    /// <param name="Reach">how far its blows reach, in tiles</param>
    /// <param name="Away">for an enemy at the edge, the direction from the hero to it; zero for all others, who may be pushed anywhere</param>
    readonly record struct Member(Body Body, Vector2 Place, Vector2 Half, float Force, float Top, float Reach, Vector2 Away)
    {
        /// <summary>Pushes it. An enemy at the edge is pushed round the hero and a little towards him, never away from him.</summary>
        /// <param name="push">a full push has the length 1</param>
        public void BePushed(Vector2 push)
        {
            float outwards = Vector2.Dot(push, Away); // the part of the push that points away from the hero
            float allowed = Math.Min(outwards, -InwardsPart * push.Length());
            Body.AddForce(Force * (push + (allowed - outwards) * Away));
        }
    }

    readonly List<Member> crowd = []; // all enemies of the room that can be pushed

    protected override void PhysicsStep()
    {
        var hero = PlayerManager.instancePlayer;
        Gather(hero);
        WatchHero(hero);
        var all = CollectionsMarshal.AsSpan(crowd);
        for (int i = 1; i < all.Length; i++)
            for (int k = 0; k < i; k++) PushApart(all[i], all[k]);
        bool isDuel = crowd.Count == 1 && hero is { isDead: false }; // a single enemy may stand before the hero: the player knows where both are
        if (hero != null && !isDuel) ClearTheView(hero.Position);
    }

    /// <summary>Fills the list of this step. PERF: each enemy is measured once, not anew in each of its pairs.</summary>
    void Gather(UnitPlayer? hero)
    {
        crowd.Clear();
        foreach (var enemy in enemyList)
            if (enemy.body.Living() is { IsKinematic: false } body) crowd.Add(Measure(enemy, body, hero));
    }

    static Member Measure(UnitEnemy enemy, Body body, UnitPlayer? hero)
    {
        var size = enemy.damageReciever is BoxCollider hitBox ? hitBox.Size : default;
        var space = Vector2.Max(new(ElbowRoom), size * new Vector2(WidthFactor, HeightFactor));
        bool isHeroAlive = hero is { isDead: false };
        bool isAtPeace = enemy.currentState is Distracted || isHeroAlive && !enemy.IsPlayerSeen();
        float force = enemy.monsterRole == EnemyRole.BigBoss ? 0 : body.Mass * (isAtPeace ? ForceInPeace : ForceInFight);
        bool hasBlow = enemy.meleeParams.allDamage.Count > 0;
        float reach = hasBlow ? enemy.meleeParams.AtkRange : float.MaxValue;
        Vector2 away = default;
        if (isHeroAlive && !isAtPeace)
        {
            var fromHero = body.Position - hero!.Position;
            float distance = fromHero.Length();
            bool isAtEdge = distance > EdgePart * reach && distance < reach + Approach;
            if (isAtEdge) away = fromHero.Normalized();
        }
        return new(body, body.Position, space / 2, force, Top: size.Y, reach, away);
    }

    /// <summary>Pushes two enemies apart whose spaces overlap: the harder, the nearer they are.</summary>
    static void PushApart(in Member one, in Member other)
    {
        var between = one.Place - other.Place;
        var wanted = one.Half + other.Half;
        if (!Vector2.LessThanAll(Vector2.Abs(between), wanted)) return; // most enemies stand far apart
        var way = between / wanted;
        float distance = way.Length(); // 0 if they stand in the same place, 1 if each has its space
        if (distance >= 1) return;
        if (MathF.Abs(way.X) < MathF.Abs(way.Y)) way.X = MathF.CopySign(way.Y, way.X); // also to the sides, or one would go on covering the other
        var push = distance > 0 ? way.Normalized() * (1 - distance) : Vector2.UnitX;
        one.BePushed(push);
        other.BePushed(-push);
    }

    /// <summary>Moves enemies aside that cover the hero, also when he lies dead: those that stand lower on the screen, and are drawn over him.</summary>
    void ClearTheView(Vector2 hero)
    {
        foreach (var enemy in crowd)
        {
            var fromHero = enemy.Place - hero;
            float clearance = Math.Min(enemy.Half.X + HalfHeroWidth, EdgePart * enemy.Reach); // how far aside it has to go: never further than it can strike
            bool isFighting = enemy.Force >= ForceInFight;
            bool isBefore = fromHero.Y <= 0 && fromHero.Y + enemy.Top >= LeastCover;
            bool coversHero = isBefore && MathF.Abs(fromHero.X) < clearance;
            if (!isFighting || !coversHero) continue;
            float push = Math.Min(1, 3 * (1 - MathF.Abs(fromHero.X) / clearance)); // a full push, which gets weaker in the last third of the way
            enemy.BePushed(new(fromHero.X < 0 ? -push : push, 0));
        }
    }
}
