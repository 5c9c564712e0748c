namespace LanternsBelow;

/// <summary>
/// Lets the enemies of a room fight like a band: their conductor, the Maestro, counts, and on each fourth beat all others rush forward. When he is hit, they
/// lose their place, and stand dazed for a moment.
/// </summary>
public sealed class PitBand : Component
{
    const float BeatTime = 0.62f, DazeTime = 3; // seconds
    const float RestTime = 1; // seconds after a daze in which a hit does not daze them again

    static readonly EffectContainer rush = EffectWords.Read("MovementSpeed+2.6~1"); // faster for a second

    UnitEnemy? maestro;
    float time; // seconds since the last beat
    int count; // of the beats, from 0 to 3
    double lostUntil; // when the dazed band plays on

    protected override void Frame()
    {
        if (ZoneManager.instance?.actualRoom is not { } room || room != Object.GetAbove<Room>()) return;
        if (maestro == null)
        {
            maestro = room.enemyList.Find(it => it.Object.Name.StartsWith("Maestro", StringComparison.Ordinal));
            maestro?.unitStatsManager.OnGetDamage += LosePlace;
        }
        if (maestro is not { isDead: false } || Time.Now < lostUntil) return;
        time += Time.Delta;
        if (time < BeatTime) return;
        time -= BeatTime;
        count = (count + 1) % 4;
        if (count != 0)
        {
            SoundManager.PlayAt("effects/metronome", Position, volume: 0.4f);
            return;
        }
        SoundManager.PlayAt("effects/brass_line", Position, volume: 0.7f);
        foreach (var it in room.enemyList)
            if (!it.isDead && it != maestro) it.SetEffects([rush], this);
    }

    void LosePlace()
    {
        if (Time.Now < lostUntil + RestTime) return;
        lostUntil = Time.Now + DazeTime;
        count = 0;
        time = 0;
        var musicians = ZoneManager.instance!.actualRoom!.enemyList.FindAll(it => !it.isDead && it != maestro);
        foreach (var it in musicians) it.Daze(DazeTime);
        if (musicians is [var first, ..]) GameUIMessages.DisplayUnitText(Texts.WhereWereWePlaying, new(0.85f, 0.86f, 0.95f), first.Object);
    }
}
