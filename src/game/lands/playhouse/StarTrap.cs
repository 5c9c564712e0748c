namespace LanternsBelow;

/// <summary>
/// A trapdoor that carries the hero to another one when she stands on it for a moment: to the one nearest to the boss of the room, or, without a boss, to the
/// one above or below it.
/// </summary>
public sealed class StarTrap : Component
{
    const float StandTime = 0.5f, JourneyTime = 0.35f, RestTime = 3; // seconds

    bool isStoodOn; // in this step of the physics
    float stoodFor; // seconds
    double readyAt;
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
        bool isReady = !hasArrived && Time.Now >= readyAt;
        stoodFor = isStoodOn && isReady ? stoodFor + Time.Step : 0;
        isStoodOn = false;
        var picture = Get<SpriteRenderer>()!;
        picture.Colour = isReady ? Colour.White : new(0.6f, 0.6f, 0.6f);
        picture.Flash = stoodFor;
        if (stoodFor >= StandTime && FindOther() is { } other) StartRoutine(Carry(PlayerManager.instancePlayer!, other));
    }

    StarTrap? FindOther()
    {
        var room = Object.GetAbove<Room>()!;
        var others = room.Object.AllBelow<StarTrap>().FindAll(it => it != this);
        var boss = room.enemyList.Find(it => it is { isDead: false, monsterRole: EnemyRole.BigBoss });
        return others.MinBy(it => boss != null ? Vector2.Distance(it.Position, boss.Position) : Math.Abs(it.Position.X - Position.X));
    }

    IEnumerator<Wait> Carry(UnitPlayer hero, StarTrap other)
    {
        carried = hero;
        stoodFor = 0;
        readyAt = other.readyAt = Time.Now + RestTime;
        hero.unhurtBy.Set(this, true);
        hero.mainSprite.Enabled = false;
        SoundManager.PlayAt("effects/trapdoor", Position);
        Blast.Show(Blast.Dust, Position);
        yield return Wait.Seconds(JourneyTime);
        hero.Position = other.Position;
        other.hasArrived = true;
        Blast.Show(Blast.Dust, other.Position);
        SoundManager.PlayAt("effects/trapdoor", other.Position);
        ShowHero();
    }

    void ShowHero()
    {
        if (!carried.Exists()) return;
        carried.mainSprite.Enabled = true;
        carried.unhurtBy.Set(this, false);
        carried = null;
    }

    protected override void SwitchedOff()
    {
        ShowHero();
        hasArrived = false;
    }
}
