namespace LanternsBelow;

/// <summary>Whoever rolls or leaps on it does not stop where he wanted.</summary>
public sealed class Grease : Component
{
    const float Farther = 2, Confusion = 1.4f;

    RollingHero? sliding;
    bool isOnIt;

    protected override void ContactStayed(Collider mine, Collider other)
    {
        if (!other.IsTrigger && other.Object.Get<RollingHero>() is { isDead: false } hero)
        {
            isOnIt = true;
            if (sliding != null) return;
            sliding = hero;
            hero.distanceFlip *= Farther;
        }
    }

    protected override void PhysicsStep()
    {
        if (!isOnIt) Leave();
        isOnIt = false;
        if (ZoneManager.instance?.actualRoom is not { } room) return;
        var area = Get<SpriteRenderer>()!.Bounds;
        foreach (var it in room.enemyList)
            if (it.currentState is CommonJumpingMeleeAttack { hasLeapt: true } && area.Overlaps(new(it.Position, it.Position))) Slip(it);
    }

    /// <summary>He slides on, and shows his back.</summary>
    static void Slip(UnitEnemy leaper)
    {
        bool isLeft = leaper.spriteRenderer.FlipX;
        SoundManager.PlayAt("effects/slide", leaper.Position);
        leaper.Baffle(Confusion);
        leaper.body?.AddForce(new(isLeft ? -260 : 260, 0));
    }

    void Leave()
    {
        sliding?.distanceFlip /= Farther; // two patches may touch
        sliding = null;
    }

    protected override void SwitchedOff() => Leave();
}
