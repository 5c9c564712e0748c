namespace LanternsBelow;

/// <summary>Casts one spell of several, as soon as all are ready.</summary>
/// <param name="spells">each with the clip in which it is cast</param>
public sealed class RandomCastState(UnitEnemy enemy, float chanceToCast, List<BlackPharaoh.CastProperty> spells, SceneObject? glow = null) : MageCast(enemy)
{
    BlackPharaoh.CastProperty randomSpell = null!; // the one that it casts this time

    protected override SceneObject? Glow => glow;
    protected override string Clip => randomSpell.animActivateKey;
    public override ClipEvents[] WaitsFor => [.. spells.Select(it => (it.animActivateKey, new[] { "CastTrigger", "OnCastEnd" }))];

    public override bool isCanTransition => AreSpellsReady && IsHeroInSight && RandomHelper.Dice(chanceToCast);
    bool AreSpellsReady => spells.TrueForAll(it => it.spell.isCanCast);

    public override void Start()
    {
        randomSpell = spells[Rng.Int(0, spells.Count)];
        base.Start();
    }

    protected override void Cast(Vector2 castPosition)
    {
        randomSpell.spell.Execute(castPosition);
        if (randomSpell.enemyTeleport is { } teleport) ZoneManager.instance!.pool.GetObject(teleport).Position = castPosition;
    }
}
