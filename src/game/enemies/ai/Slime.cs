namespace LanternsBelow;

/// <summary>An enemy that waits under the floor, comes up when it sees the hero, and sinks again without him. Kinds differ in their blow and death.</summary>
public abstract class Slime : UnitEnemy
{
    public float maxHideTime = 10; // seconds under the floor after which it comes up even if it does not see the hero

    protected override void InitStates()
    {
        var awaitSpawn = new SlimeAwaitSpawn(this);
        var spawn = new SlimeRespawn(this);
        var stray = new SlimeStray(this);
        var hidden = new SlimeHidden(this, spawn, maxHideTime);
        var move = new SlimeMove(this);
        var attack = MakeAttack();
        AddCommonStates(MakeDeath(), new SlimeHidden(this, spawnState: null, maxHideTime));
        // the states that may follow each state, in the order in which they are tried
        awaitSpawn.AddLinks(spawn);
        spawn.AddLinks(stray, attack, move);
        stray.AddLinks(attack, move);
        hidden.AddLinks(spawn);
        move.AddLinks(attack, hidden);
        attack.AddLinks(attack, move, hidden);
        hit.AddLinks(move, attack, SinksAfterHit ? hidden : stray);
        endGame.AddLinks(spawn);
        Begin(awaitSpawn);
    }

    protected virtual bool SinksAfterHit => true;
    protected virtual UnitState MakeAttack() => new SlimeAttack(this);
    protected virtual UnitState MakeDeath() => new SlimeDeath(this);
}
