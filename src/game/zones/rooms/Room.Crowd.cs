using System.Runtime.InteropServices;

namespace LanternsBelow;

/// <summary>Keeps the enemies of a room apart, so that each of a crowd can be seen, and moves those aside who cover the hero.</summary>
public sealed partial class Room
{
    const float ElbowRoom = 1.25f; // tiles that an enemy wants around it at least
    const float WidthFactor = 1.6f, HeightFactor = 0.9f; // a large enemy wants so many times its own size
    const float PushInFight = 20, PushInPeace = 5; // the force with which enemies push each other away

    // an enemy at the edge of its reach, which can only just hit the hero
    const float EdgePart = 0.9f; // he is at least at this part of its reach
    const float Approach = 1; // and at most so many tiles beyond it
    const float InwardsPart = 0.4f; // part of a push that brings it nearer to him, so that it does not slide away

    // an enemy that covers the hero
    const float HeroHalf = 0.35f; // half his width, in tiles
    const float LeastCover = 0.4f; // tiles of his height that it may cover without being moved

    /// <summary>An enemy as it stands in this step.</summary>
    /// <param name="Half">half the width and height of the space that it wants around it</param>
    /// <param name="Push">the force that moves it; 0 for a boss, who stays where he is</param>
    /// <param name="Top">how high its picture reaches above its feet</param>
    /// <param name="Reach">of its blows: it is never moved further aside than that</param>
    /// <param name="Away">the way from the hero to an enemy at the edge of its reach; zero for all others, who may be pushed anywhere</param>
    readonly record struct Member(Body Body, Vector2 Place, Vector2 Half, float Push, float Top, float Reach, Vector2 Away)
    {
        /// <summary>Pushes it. An enemy at the edge of its reach is pushed round the hero and a little towards him, never away from him.</summary>
        public void BePushed(Vector2 force)
        {
            float outwards = Vector2.Dot(force, Away); // the part of the force that points away from the hero
            float allowed = Math.Min(outwards, -InwardsPart * force.Length());
            Body.AddForce(Push * (force + (allowed - outwards) * Away));
        }
    }

    readonly List<Member> crowd = [];

    protected override void PhysicsStep()
    {
        var hero = PlayerManager.instancePlayer;
        Gather(hero);
        WatchHero(hero);
        var all = CollectionsMarshal.AsSpan(crowd);
        for (int i = 1; i < all.Length; i++)
            for (int k = 0; k < i; k++) PushApart(all[i], all[k]);
        bool isDuel = crowd.Count == 1 && hero is { isDead: false }; // then the only enemy may stand before the hero
        if (hero != null && !isDuel) ClearTheView(hero.Position);
    }

    /// <summary>PERF: there are many pairs, so each enemy is looked at once.</summary>
    void Gather(UnitPlayer? hero)
    {
        crowd.Clear();
        foreach (var enemy in enemyList)
            if (enemy.body.Living() is { IsKinematic: false } body) crowd.Add(LookAt(enemy, body, hero));
    }

    static Member LookAt(UnitEnemy enemy, Body body, UnitPlayer? hero)
    {
        var size = enemy.damageReciever is BoxCollider box ? box.Size : default;
        var space = Vector2.Max(new(ElbowRoom), size * new Vector2(WidthFactor, HeightFactor));
        bool isHeroAlive = hero is { isDead: false };
        bool isAtPeace = enemy.currentState is Distracted || isHeroAlive && !enemy.IsPlayerSeen();
        float push = enemy.monsterRole == EnemyRole.BigBoss ? 0 : body.Mass * (isAtPeace ? PushInPeace : PushInFight);
        float reach = enemy.meleeParams.allDamage.Count > 0 ? enemy.meleeParams.AtkRange : float.MaxValue;
        var away = isHeroAlive && !isAtPeace ? AwayAtEdge(body.Position - hero!.Position, reach) : default;
        return new(body, body.Position, space / 2, push, Top: size.Y, reach, away);
    }

    static Vector2 AwayAtEdge(Vector2 fromHero, float reach)
    {
        float distance = fromHero.Length();
        bool isAtEdge = distance > EdgePart * reach && distance < reach + Approach;
        return isAtEdge ? fromHero.Normalized() : default;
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
}
