using LanternsBelow;

/// <summary>Spells that enemies cast at the hero.</summary>
public sealed class SpellTests : FreshWorld
{
    static IEnumerable<TestCaseData> Spells()
    {
        static TestCaseData Case(string name, Func<NewSpell> make, float health, float mind) => new TestCaseData(make, health, mind).SetArgDisplayNames(name);

        yield return Case("a hymn takes mind", () => EnemySpells.Hymn(), health: 0f, mind: 6f);
        yield return Case("an ember hurts and burns on", () => EnemySpells.Ember(), health: 4.5f, mind: 0f);
        yield return Case("venom hurts", EnemySpells.Venom, health: 4f, mind: 0f);
        yield return Case("a root strikes once a hero who stays", EnemySpells.Root, health: 3.5f, mind: 0f);
        yield return Case("a hero's own spell does not hurt him", () => new CastGroundNeedle { isPlayerSpell = true, allDamage = [new(DamageType.Physical, 3.5f)] }, 0f, mind: 0f);
    }

    [TestCaseSource(nameof(Spells))]
    public void ASpellTakesHealthOrMind(Func<NewSpell> make, float health, float mind)
    {
        Play();
        var spell = Dummy.InTheWay().Object.Add(make());
        var stats = Hero.playerStatsManager;
        float fullMind = stats.mind.Value;
        spell.Execute(spell.Position + UnitParts.Chest);
        Steps(500);
        Assert.That(stats.healthLimit.Value - stats.health.Value, Is.EqualTo(health).Within(0.01f));
        Assert.That(fullMind - stats.mind.Value, Is.EqualTo(mind).Within(0.01f));
    }

    [Test]
    public void ASpellThatCallsEnemiesCannotBeCastWhileThereAreEnough()
    {
        Play();
        var dummy = Dummy.InTheWay();
        var spell = dummy.Object.Add(EnemySpells.Call(Dummy.Template, limit: 2));
        for (int i = 0; i < 5; i++)
            if (spell.isCanCast) spell.Execute(dummy.Position);
        var called = dummy.room.enemyList.FindAll(it => it.Exists() && it != dummy);
        Assert.That(called, Has.Count.EqualTo(2));
        Assert.That(spell.isCanCast, Is.False);

        called[0].Die();
        Assert.That(spell.isCanCast);
    }
}
