namespace LanternsBelow;

/// <summary>A group that rises as one: whoever is struck first, all of them are enemies.</summary>
public class EnemySpot : Component
{
    public EnemyNPC[] enemies = [];

    /// <summary>Called when they rise, for whoever else has to do with it.</summary>
    public Action OnAttack = () => { };

    /// <summary>Called when the fight is over. Only then is it kept that there was one: whoever saves before has it still before him.</summary>
    public Action OnFallen = () => { };

    /// <summary>Whether what roused them has happened. Who left the game in the middle of their fight finds them rising as soon as he is there.</summary>
    public bool isRoused;

    LastToFall? last;

    protected override void FirstFrame()
    {
        StartEnterHeroInRoo();
        foreach (var it in enemies) it.OnSpawnEnemy += AttackPlayer;
        if (isRoused && Array.Exists(enemies, it => it.Object.Active)) AttackPlayer();
    }

    /// <summary>Called when the hero is there for the first time.</summary>
    protected virtual void StartEnterHeroInRoo() { }

    public void AttackPlayer()
    {
        foreach (var it in enemies) it.OnSpawnEnemy -= AttackPlayer; // or each of them would call the others again
        foreach (var it in enemies)
            if (it.Object.Active) it.SpawnEnemy();
        if (enemies.Length >= SoundManager.minMonstersConfig) ZoneManager.instance!.StartBattleMusic();
        OnAttack();
        last ??= Object.Add(new LastToFall { OnQuiet = _ => OnFallen() });
        last.Begin();
    }
}

/// <summary>A group of all who stand where it is placed.</summary>
public sealed class HetterHelper : EnemySpot
{
    /// <summary>Whether they have risen already.</summary>
    public bool isActivated;

    protected override void StartEnterHeroInRoo()
    {
        if (!isActivated) enemies = [.. Object.Parent!.AllBelow<EnemyNPC>()];
    }
}
