namespace LanternsBelow;

/// <summary>A trapdoor that carries the hero to another one when she stands on it for a moment. In the master's room that is the one nearest to him.</summary>
public sealed class StarTrap : Component
{
    const float StandTime = 0.5f, JourneyTime = 0.35f, RestTime = 3; // seconds

    float stood;
    double readyTime;
    bool isStoodOn;
    bool hasArrived; // the hero has come up here, and not stepped off yet: who only stands still is carried once, and not to and fro
    UnitPlayer? carried; // the hero on her way to the other trapdoor

    protected override void ContactStayed(Collider mine, Collider other)
    {
        if (Feet.Of(other) is UnitPlayer { isDead: false }) isStoodOn = true;
    }

    protected override void ContactEnded(Collider mine, Collider other)
    {
        if (Feet.Of(other) is UnitPlayer) hasArrived = false;
    }

    protected override void PhysicsStep()
    {
        bool isReady = !hasArrived && Time.Now >= readyTime;
        stood = isStoodOn && isReady ? stood + Time.Step : 0;
        isStoodOn = false;
        Get<SpriteRenderer>()!.Colour = isReady ? Colour.White : new(0.6f, 0.6f, 0.6f);
        Get<SpriteRenderer>()!.Flash = stood;
        if (stood >= StandTime && Next() is { } next) StartRoutine(Carry(PlayerManager.instancePlayer!, next));
    }

    /// <summary>Returns the trapdoor nearest to the master; without a master, the one above or below this.</summary>
    StarTrap? Next()
    {
        var room = Object.GetAbove<Room>()!;
        var others = room.Object.AllBelow<StarTrap>().FindAll(it => it != this);
        var master = room.enemyList.Find(it => it is { isDead: false, monsterRole: EnemyRole.BigBoss });
        if (master != null) return others.MinBy(it => Vector2.Distance(it.Position, master.Position));
        return others.MinBy(it => Math.Abs(it.Position.X - Position.X));
    }

    IEnumerator<Wait> Carry(UnitPlayer hero, StarTrap next)
    {
        carried = hero;
        stood = 0;
        readyTime = next.readyTime = Time.Now + RestTime;
        hero.unhurtBy.Set(this, true);
        hero.mainSprite.Enabled = false;
        SoundManager.PlayAt("effects/trapdoor", Position);
        Blast.Show(Blast.Dust, Position);
        yield return Wait.Seconds(JourneyTime);
        hero.Position = next.Position;
        next.hasArrived = true;
        Blast.Show(Blast.Dust, next.Position);
        SoundManager.PlayAt("effects/trapdoor", next.Position);
        Arrive();
    }

    void Arrive()
    {
        if (!carried.Exists()) return;
        carried.mainSprite.Enabled = true;
        carried.unhurtBy.Set(this, false);
        carried = null;
    }

    protected override void SwitchedOff()
    {
        Arrive();
        hasArrived = false;
    }
}
