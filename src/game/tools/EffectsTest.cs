namespace LanternsBelow;

/// <summary>For developers: T applies an effect to some units and counts its seconds above them, Y ends it, U shows a stopwatch over the hero.</summary>
public sealed class EffectsTest : Component
{
    public enum UnitType { Player, Enemy, Furniture }

    /// <summary>The template for the file of a test room. Change the effect here.</summary>
    public static readonly Template Template = new("Tools/EffectsTest", it => it.Add(new EffectsTest
    {
        showLength = true,
        effect = new() { effectFactory = new() { effectType = SpecialEffectType.ModifyStat, stat = UnitStat.MovementSpeed, value = 2, duration = 5 } },
    }));

    public EffectContainer effect = new();
    public UnitType unitType;
    public bool showLength, multistart;
    public int playerTimer = 10;

    readonly Dictionary<Unit, Routine> effectTimers = [];
    ISpecialEffect? curEffect; // the one of the last unit: all have the same kind
    Routine? stopwatch;
    int finishedCount;
    bool isStarted;

    protected override void Frame()
    {
        if (PlayerManager.instancePlayer is not { } player) return;
        if (Input.IsPressed(Key.U) && stopwatch is not { IsRunning: true }) stopwatch = StartRoutine(Count(player, "0", playerTimer, "").GetEnumerator());
        if (!isStarted || multistart)
        {
            if (Input.IsPressed(Key.T)) Begin();
        }
        else if (Input.IsPressed(Key.Y)) End();
    }

    List<Unit> GetUnits() => unitType switch
    {
        UnitType.Player => [PlayerManager.instancePlayer!],
        UnitType.Enemy => [.. ZoneManager.instance!.actualRoom!.enemiesContainer.AllBelow<UnitEnemy>()],
        _ => ZoneManager.instance!.actualRoom!.roomPropsContainer.AllBelow<Unit>(),
    };

    void Begin()
    {
        finishedCount = 0;
        isStarted = true;
        effectTimers.Clear();
        foreach (var unit in GetUnits())
        {
            curEffect = effect.effectFactory.GetEffect();
            unit.SetEffect(curEffect!, unit.Position);
            effectTimers[unit] = StartRoutine(CountEffect(unit));
        }
    }

    void End()
    {
        foreach (var (unit, timer) in effectTimers)
        {
            if (curEffect != null) unit.GetEffectManager()?.RemoveCommonEffect(curEffect.GetEffectVisualType(), removeAll: false);
            timer.Stop();
        }
        isStarted = false;
    }

    IEnumerator<Wait> CountEffect(Unit unit)
    {
        if (effect.effectFactory.duration > 0)
            foreach (var it in Count(unit, "Start", effect.effectFactory.duration, "End")) yield return it;
        finishedCount++;
        isStarted = finishedCount < effectTimers.Count;
    }

    IEnumerable<Wait> Count(Unit unit, string first, int seconds, string last)
    {
        Say(unit, first);
        for (int i = 1; i <= seconds; i++)
        {
            yield return Wait.Seconds(1);
            Say(unit, i < seconds || last == "" ? $"{i}" : last);
        }
    }

    void Say(Unit unit, string text)
    {
        if (showLength && unit.Exists()) GameUIMessages.DisplayBubbleText(text, unit.Position);
    }
}
