using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>Plays the brass lines of a room in turn, as a warning. Then three enemies come in, and the lines go on during the fight.</summary>
public sealed class Tuning : Component, IBlockerDoor, ISavedThing
{
    const float WarningInterval = 0.9f, FightInterval = 3.4f; // seconds between two notes

    static readonly Vector2[] entries = [new(-5, 4.6f), new(0, 4.8f), new(5, 4.5f)];

    public static readonly Template Template = new("Nyarlathotep/Tuning", it => it.Add<Tuning>());

    bool isBegun, areEnemiesIn;
    Room room => Object.GetAbove<Room>()!;

    public bool isBlocked => isBegun && !areEnemiesIn;

    public string[] savedState
    {
        get => areEnemiesIn && !room.isLiveMonsters ? ["tuned"] : [];
        set => isBegun = areEnemiesIn = value is ["tuned"];
    }

    protected override void Frame()
    {
        if (isBegun || !PlayerManager.IsHeroWithin(Position, 30)) return; // 30 tiles: anywhere in the room
        isBegun = true;
        room.CheckComplete();
        StartRoutine(TuneUp());
    }

    IEnumerator<Wait> TuneUp()
    {
        var lines = BrassLines.Of(room);
        yield return Wait.Seconds(1);
        Line(Texts.BrassSings).Run(this);
        for (int i = 0; i < lines.Count; i++)
        {
            lines.Play(i, i % 2 == 0);
            yield return Wait.Seconds(WarningInterval);
        }
        ZoneManager.instance!.StartBattleMusic();
        foreach (var entry in entries)
        {
            Blast.Show(Blast.Dust, Position + entry);
            room.AddRandomEnemy(entry == entries[^1] ? MonsterSpawnPoint.Shooter : MonsterSpawnPoint.Any, Position + entry);
            yield return Wait.Seconds(0.3f);
        }
        areEnemiesIn = true;
        if (!room.isLiveMonsters) room.CheckComplete();
        for (int i = 0; room.isLiveMonsters; i = (i + 2) % lines.Count)
        {
            yield return Wait.Seconds(FightInterval);
            lines.Play(i, i % 2 == 0);
        }
    }

    /// <summary>Lets the lines begin anew if the hero left before the enemies came in.</summary>
    protected override void SwitchedOff() => isBegun = areEnemiesIn;
}
