using LanternsBelow;

public sealed class SpellTests : FreshWorld
{
    static IEnumerable<TestCaseData> Spells()
    {
        static TestCaseData Case(string name, Func<NewSpell> make, float health, float mind) => new TestCaseData(make, health, mind).SetName(name);

        yield return Case("a hymn takes mind", () => EnemySpells.Hymn(), 0f, 6f);
        yield return Case("an ember hurts and burns on", () => EnemySpells.Ember(), 4.5f, 0f);
        yield return Case("venom", EnemySpells.Venom, 4f, 0f);
        yield return Case("a root strikes once who stays", EnemySpells.Root, 3.5f, 0f);
        yield return Case("what belongs to heroes", () => new CastGroundNeedle { isPlayerSpell = true, allDamage = [new(DamageType.Physical, 3.5f)] }, 0f, 0f);
    }

    [TestCaseSource(nameof(Spells))]
    public void WhatASpellTakes(Func<NewSpell> make, float health, float mind)
    {
        Play();
        var spell = Dummy.InTheWay().Object.Add(make());
        float fullMind = Hero.playerStatsManager.mind.Value;
        spell.Execute(spell.Position + UnitParts.Chest);
        Steps(500);
        var stats = Hero.playerStatsManager;
        Assert.That((stats.healthLimit.Value - stats.health.Value, fullMind - stats.mind.Value),
            Is.EqualTo((health, mind)).Using<(float, float)>((a, b) => MathF.Abs(a.Item1 - b.Item1) + MathF.Abs(a.Item2 - b.Item2) < 0.01f));
    }

    [Test]
    public void ACallerStopsWhenThereAreEnough()
    {
        Play();
        var dummy = Dummy.InTheWay();
        var spell = dummy.Object.Add(EnemySpells.Call(Dummy.Template, limit: 2));
        for (int i = 0; i < 5; i++)
            if (spell.isCanCast) spell.Execute(dummy.Position);
        var called = dummy.room.enemyList.FindAll(it => it.Exists() && it != dummy);
        Assert.That((called.Count, spell.isCanCast), Is.EqualTo((2, false)));
        called[0].Die();
        Assert.That(spell.isCanCast);
    }
}
