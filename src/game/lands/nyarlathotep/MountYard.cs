using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>Winged enemies that eat out of their nosebags, and attack when the hero comes near.</summary>
public static class MountYard
{
    public static readonly Template EatingMount = new("Nyarlathotep/EatingMount", it =>
    {
        it.Layer = Layers.Enemy;
        it.AddStandingSprite();
        it.Add(new CircleCollider { Radius = 0.4f });
        it.AddHitBox(size: 1.2f);
        it.Add(new Animator(new("creatures/twistedmount")) { Speed = 0.6f });
        var sleeper = it.Add(new Sleeper { enemy = TwistedMount.Template, wakesWithin = 3.4f });
        sleeper.OnSpawnEnemy += () => Later(1.5f, Line(Texts.ItWillNotFlyUnderARoof)).Run(sleeper);
    });
}
