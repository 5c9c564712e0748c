using LanternsBelow;

/// <summary>Scenes of the North End.</summary>
public sealed class NorthEndTests() : LandTests("northend")
{
    /// <summary>On grease a roll leads further.</summary>
    [Test]
    public void AfterTwoPatchesOfGreaseTheHeroRollsAsFarAsBefore()
    {
        Enter("rendering_room");
        Room.KillAllEnemies();
        Hero.isInvulnerable = true;
        var hero = Hero.Get<RollingHero>()!;
        float usual = hero.distanceFlip;
        var patch = Find<Grease>().Position;
        NorthEndFights.Grease.Instantiate(patch + new Vector2(1, 0), parent: Room.roomPropsContainer);
        float farthest = usual;
        for (float x = -4; x < 5; x += 0.1f)
        {
            Hero.Position = patch + new Vector2(x, 0);
            Steps(1);
            farthest = Math.Max(farthest, hero.distanceFlip);
        }
        Assert.That(farthest, Is.GreaterThan(usual));
        Assert.That(hero.distanceFlip, Is.EqualTo(usual));
    }
}
