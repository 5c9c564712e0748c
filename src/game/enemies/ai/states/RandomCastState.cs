namespace LanternsBelow;

/// <summary>Casts one spell of several, as soon as all are ready.</summary>
public sealed class RandomCastState(UnitEnemy enemy, float chanceToCast, List<BlackPharaoh.CastProperty> spells, SceneObject? glow = null) : MageCast(enemy)
{
    BlackPharaoh.CastProperty? randomSpell;

    protected override SceneObject? Glow => glow;
    public override (string Parameter, string[] Events)[] WaitsFor => [.. spells.Select(it => (it.animActivateKey, new[] { "CastTrigger", "OnCastEnd" }))];
    public override bool isCanTransition =>
        spells.TrueForAll(it => it.spell.isCanCast) && enemy.IsPlayerSeen() && enemy.isInPicture && RandomHelper.Dice(chanceToCast);

    protected override void PlayClip()
    {
        randomSpell = spells[Rng.Int(0, spells.Count)];
        enemy.anim.SetBool(randomSpell.animActivateKey, true);
    }

    protected override void Cast(Vector2 castPosition)
    {
        if (randomSpell == null) return;
        randomSpell.spell.Execute(castPosition);
        if (randomSpell.enemyTeleport is { } teleport) ZoneManager.instance!.pool.GetObject(teleport).Position = castPosition;
    }

    protected override void StopClips()
    {
        foreach (var it in spells) enemy.anim.SetBool(it.animActivateKey, false);
    }
}
