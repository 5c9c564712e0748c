namespace LanternsBelow;

/// <summary>Grease on the floor. A hero who rolls on it gets twice as far. An enemy who leaps onto it slides on, and is dazed.</summary>
public sealed class Grease : Component
{
    const float DistanceFactor = 2; // for the hero's rolls
    const float DazeTime = 1.4f; // seconds
    const float SlipForce = 260;

    RollingHero? sliding; // the hero while he is on the grease, and his rolls are longer
    bool isOnIt; // whether he has touched the grease since the last step of the physics

    protected override void ContactStayed(Collider mine, Collider other)
    {
        if (Feet.Of(other) is not RollingHero { isDead: false } hero) return;
        isOnIt = true;
        if (sliding != null) return;
        sliding = hero;
        hero.distanceFlip *= DistanceFactor;
    }

    protected override void PhysicsStep()
    {
        if (!isOnIt) Leave();
        isOnIt = false;
        if (ZoneManager.instance?.actualRoom is not { } room) return;
        var area = Get<SpriteRenderer>()!.Bounds;
        foreach (var it in room.enemyList)
            if (it.isLeaping && area.Contains(it.Position)) Slip(it);
    }

    static void Slip(UnitEnemy leaper)
    {
        bool isLeft = leaper.spriteRenderer.FlipX;
        SoundManager.PlayAt("effects/slide", leaper.Position);
        leaper.Daze(DazeTime);
        leaper.body?.AddForce(new(isLeft ? -SlipForce : SlipForce, 0));
    }

    void Leave()
    {
        sliding?.distanceFlip /= DistanceFactor; // where two patches touch, each must take back only its own factor
        sliding = null;
    }

    protected override void SwitchedOff() => Leave();
}
