namespace LanternsBelow;

/// <summary>A group of people who all become enemies as soon as one of them is hit.</summary>
public class EnemySpot : Component
{
    public EnemyNPC[] enemies = [];
    public Action OnAttack = () => { };

    /// <summary>Called when the fight is over. Scenes save it only then: a player who quits during the fight has to fight again.</summary>
    public Action OnFallen = () => { };
    public bool isRoused; // whether the people attack in the first frame, because the player quit in the middle of their fight

    LastToFall? last;

    protected override void FirstFrame()
    {
        StartEnterHeroInRoo();
        foreach (var it in enemies) it.OnSpawnEnemy += AttackPlayer;
        if (isRoused && Array.Exists(enemies, it => it.Object.Active)) AttackPlayer();
    }

    /// <summary>Called when the hero enters for the first time.</summary>
    protected virtual void StartEnterHeroInRoo() { }

    public void AttackPlayer()
    {
        foreach (var it in enemies) it.OnSpawnEnemy -= AttackPlayer; // otherwise each of them would call the others again
        foreach (var it in enemies)
            if (it.Object.Active) it.SpawnEnemy();
        if (enemies.Length >= SoundManager.minMonstersConfig) ZoneManager.instance!.StartBattleMusic();
        OnAttack();
        last ??= Object.Add(new LastToFall { OnQuiet = _ => OnFallen() });
        last.Begin();
    }
}

/// <summary>A group that finds its people by itself: all below the same parent.</summary>
public sealed class HetterHelper : EnemySpot
{
    public bool isActivated; // whether the people have attacked already

    protected override void StartEnterHeroInRoo()
    {
        if (!isActivated) enemies = [.. Object.Parent!.AllBelow<EnemyNPC>()];
    }
}
