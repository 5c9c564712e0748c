namespace LanternsBelow;

/// <summary>A fight against a sleeping god. How far it has gone decides which enemies a <see cref="BossEnemySpawner"/> sends.</summary>
public abstract class BossProgress : CutScene
{
    /// <summary>The part of the fight's time that has passed, from 0 to 1.</summary>
    public abstract float getProgrees { get; }
}
