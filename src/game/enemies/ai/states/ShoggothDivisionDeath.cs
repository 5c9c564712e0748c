namespace LanternsBelow;

/// <summary>The death of a slime from which, by chance, two smaller ones come.</summary>
public sealed class ShoggothDivisionDeath : SlimeDeath
{
    const float HalvesDistance = 0.6f; // tiles to each side at which the smaller ones appear

    readonly int chanceOfDivision; // percent
    readonly ZoneMonstersList monsterList; // the kinds that may come out of it
    bool isDivision; // whether it divides this time

    public ShoggothDivisionDeath(UnitEnemy enemy, int chanceOfDivision, ZoneMonstersList monsterList) : base(enemy, endEvent: "OnDeathEnd")
    {
        this.chanceOfDivision = chanceOfDivision;
        this.monsterList = monsterList;
        enemy.hasSuccessor = chanceOfDivision > 0; // the room's doors stay shut until the smaller ones are there, or will not come
    }

    public override ClipEvents[] WaitsFor => [("Death", ["OnDeathEnd"]), ("Division", ["OnDivisionEnd"])];

    protected override bool Cries => !isDivision; // there is no cry when it divides

    public override void Start()
    {
        isDivision = RandomHelper.Dice(chanceOfDivision);
        if (!isDivision) enemy.ForgetSuccessor();
        base.Start();
    }

    public override void SetAnimEvent(string eventName) => base.SetAnimEvent(eventName == "OnDivisionEnd" ? "OnDeathEnd" : eventName);

    public override void OnDeathEnd()
    {
        if (isDivision && enemy.IsRunning) Divide(); // not if the room was left meanwhile
        base.OnDeathEnd();
        enemy.ForgetSuccessor();
    }

    protected override void PlayClip()
    {
        if (isDivision) enemy.anim.SetBool("Division", true);
        else enemy.anim.SetTrigger("Death");
    }

    void Divide()
    {
        var kinds = monsterList.zonePossibleMonsters;
        if (kinds.Length == 0) Log.Error($"Необходимо заполнить список монстров: {monsterList.name}"); // the list of enemies must be filled
        else
            foreach (float side in (ReadOnlySpan<float>)[-HalvesDistance, HalvesDistance])
                enemy.SpawnInRoom(kinds[Rng.Int(0, kinds.Length)], enemy.Position + new Vector2(side, 0));
    }
}
