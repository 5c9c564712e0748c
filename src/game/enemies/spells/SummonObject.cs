namespace LanternsBelow;

/// <summary>Adds enemies to the room, as long as not too many of those that it has added before are alive.</summary>
public sealed class SummonObject : NewSpell
{
    public int limitAliveEnemies = 3; // how many of its enemies may live at the same time
    public List<SceneObjectGroup> unitsToSummon = [];

    /// <summary>Returns where they appear, if not at the caster's hand. While it returns null the spell cannot be cast.</summary>
    public Func<Vector2?>? source;

    readonly List<UnitEnemy> aliveEnemys = new(10); // dead ones stay in the list, but isCanCast does not count them
    readonly AudioClip[] callSound = AudioClip.LoadTakes("effects/teleport");

    public override bool isCanCast => aliveEnemys.Count(it => it.Exists() && !it.isDead) < limitAliveEnemies && HasPlace;
    bool HasPlace => source == null || source() != null;

    public override void Execute(Vector2 castPosition)
    {
        castPosition = source?.Invoke() ?? castPosition;
        var room = Object.GetAbove<Room>() ?? ZoneManager.instance!.actualRoom!;
        foreach (var group in unitsToSummon)
        {
            if (!RandomHelper.Dice(group.probability)) continue;
            if (PercentHelper.GetRandomObject(group.items) is not { } template) continue;
            var called = template.Instantiate(castPosition, parent: room.enemiesContainer);
            if (called.Get<UnitEnemy>() is not { } enemy) continue;
            room.AddEnemy(enemy);
            SoundManager.PlayAt(callSound, castPosition);
            aliveEnemys.Add(enemy);
        }
    }
}

/// <summary>Templates of which a <see cref="SummonObject"/> adds one at most.</summary>
public sealed class SceneObjectGroup
{
    public int probability = 100; // percent: the chance that it adds one
    public SceneObjectListPosition[] items = [];
}
