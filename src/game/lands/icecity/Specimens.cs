using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>Members of the expedition in blocks of ice, with labels. A member who is shot free attacks the nearest unit, also other enemies.</summary>
public static class Specimens
{
    public static readonly Template
        Carpenter = Make("Carpenter", Texts.Carpenter, () => IceCityEnemies.Carpenter, Texts.IsItThursday),
        Cook = Make("Cook", Texts.CookCompleteButForTheHat, () => IceCityEnemies.Cook, Texts.WhoLetTheStoveOut),
        Dog = new("IceCity/Dog", it =>
        {
            it.BeUsable(IceCityProps.SpecimenIceEmpty);
            it.UsedOnce(Sound("effects/touch_glass"), Line(Texts.DogTheIceIsEmpty));
        });

    static Template Make(string name, int label, Func<Template> who, int says) => new("IceCity/" + name, it =>
    {
        IceCityProps.SpecimenIce.Breakable(10, "glass").Extend(it);
        it.Add<SpriteOutline>();
        it.UsedOnce(Sound("effects/touch_glass"), Line(label));
        it.Add(new Freed { template = who(), says = says });
        it.Add<StaysBroken>();
    });
}

/// <summary>Lets an enemy out when the ice around him breaks.</summary>
public sealed class Freed : Component
{
    public Template template = null!;
    public int says;

    protected override void Wake() => Get<RoomProperty>()!.OnDestroy += GetUp;

    void GetUp()
    {
        var one = Object.GetAbove<Room>()!.AddEnemy(template, Position);
        one.Object.Add<NobodysFriend>();
        GameUIMessages.DisplayUnitText(says, new(0.7f, 0.88f, 1), one.Object);
    }
}

/// <summary>Makes an enemy strike other enemies while they are nearer than the hero.</summary>
public sealed class NobodysFriend : Component
{
    const float Reach = 1.5f, Interval = 1.2f, BlowDamage = 6; // tiles, seconds, health

    UnitEnemy self = null!;
    double nextAt;

    protected override void FirstFrame() => self = Get<UnitEnemy>()!;

    protected override void Frame()
    {
        if (self.isDead || self.isFrozen || Time.Now < nextAt) return;
        nextAt = Time.Now + Interval;
        var other = self.room.enemyList.Where(it => it != self && !it.isDead && it.damageReciever.Enabled).MinBy(it => Vector2.Distance(it.Position, Position));
        if (other == null) return;
        float distance = Vector2.Distance(other.Position, Position);
        if (distance > Reach || distance > self.GetDistanceToPlayer()) return;
        self.PlayAttackSound();
        other.SetDamage(new(DamageType.Physical, BlowDamage, DamageMethod.Melee), Position);
    }
}
