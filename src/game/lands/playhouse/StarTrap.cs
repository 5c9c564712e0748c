using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>Stand on the star, and the play will do the rest: up through the next one, and near whoever has the leading part.</summary>
public sealed class StarTrap : Component
{
    const float Patience = 0.5f, Journey = 0.35f, Rest = 3;

    float stood;
    double readyTime;
    bool isStoodOn;

    protected override void ContactStayed(Collider mine, Collider other)
    {
        if (!other.IsTrigger && other.Object.Get<UnitPlayer>() is { isDead: false }) isStoodOn = true;
    }

    protected override void PhysicsStep()
    {
        stood = isStoodOn && Time.Now >= readyTime ? stood + Time.Step : 0;
        isStoodOn = false;
        Get<SpriteRenderer>()!.Colour = Time.Now < readyTime ? new(0.6f, 0.6f, 0.6f) : Colour.White;
        Get<SpriteRenderer>()!.Flash = stood;
        if (stood >= Patience && Next() is { } next) StartRoutine(Carry(PlayerManager.instancePlayer!, next));
    }

    /// <summary>The one behind her; without her, the one that is in line with this.</summary>
    StarTrap? Next()
    {
        var room = Object.GetAbove<Room>()!;
        var others = room.Object.AllBelow<StarTrap>().FindAll(it => it != this);
        var star = room.enemyList.Find(it => it is { isDead: false, monsterRole: EnemyRole.BigBoss });
        return others.MinBy(it => star != null ? Vector2.Distance(it.Position, star.Position) : 100 * Math.Abs(it.Position.X - Position.X) + Math.Abs(it.Position.Y - Position.Y));
    }

    IEnumerator<Wait> Carry(UnitPlayer hero, StarTrap next)
    {
        (stood, readyTime, next.readyTime) = (0, Time.Now + Rest, Time.Now + Rest);
        hero.unhurtBy.Set(this, true);
        hero.mainSprite.Enabled = false;
        SoundManager.PlayAt("effects/trapdoor", Position);
        Blast.Show(Hazards.Dust, Position);
        yield return Wait.Seconds(Journey);
        hero.Position = next.Position;
        Blast.Show(Hazards.Dust, next.Position);
        SoundManager.PlayAt("effects/trapdoor", next.Position);
        Arrive(hero);
    }

    void Arrive(UnitPlayer hero)
    {
        hero.mainSprite.Enabled = true;
        hero.unhurtBy.Set(this, false);
    }

    protected override void SwitchedOff()
    {
        if (PlayerManager.instancePlayer is { } hero && Time.Now < readyTime - Rest + Journey) Arrive(hero);
    }
}
