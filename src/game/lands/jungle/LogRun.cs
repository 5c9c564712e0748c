namespace LanternsBelow;

/// <summary>A stack of logs. During a fight, each time that its turn comes, one log rolls down the room and hurts all units on its way.</summary>
public sealed class LogRun : Component, ITakesTurns
{
    const float RunLength = 16;

    public static readonly Vector2 Start = new(0, -0.9f);

    public Rolls log = null!;

    Vector2? shakenFrom;

    public bool isLed { get; set; } // not read here: only a Rhythm ever starts the logs

    bool isFight => Object.GetAbove<Room>() is { isLiveMonsters: true };

    public void Warn()
    {
        if (!isFight) return;
        Frogs.Hush(Object.GetAbove<Room>()!); // the silence warns the player, Frogs.LeadTime before the log rolls
        Frogs.BendPlants(Object.GetAbove<Room>()!, Position, new(0, -RunLength));
        StartRoutine(Creak());
    }

    public void TakeTurn()
    {
        if (!isFight || log.isRolling) return;
        log.Object.LocalPosition = Start;
        log.Object.Active = true;
        log.Roll(new(0, -1), RunLength);
    }

    protected override void Wake() => log.OnStop = () =>
    {
        if (!log.Object.IsActiveInScene) return;
        SoundManager.PlayAt("effects/break_wood", log.Position);
        Blast.Show(HitEffects.Splinters, log.Position + new Vector2(0, 0.3f));
        log.Object.Active = false;
    };

    protected override void SwitchedOff()
    {
        log.Object.Active = false;
        Settle();
    }

    /// <summary>Shakes the stack before it lets go of a log.</summary>
    IEnumerator<Wait> Creak()
    {
        SoundManager.PlayAt("effects/creak", Position);
        var place = Object.LocalPosition;
        shakenFrom = place;
        yield return Wait.During(Frogs.LeadTime, t => Object.LocalPosition = place + PixelHelper.SnapToPixel(new(0.05f * MathF.Sin(40 * t), 0)));
        Settle();
    }

    /// <summary>Puts the stack back into its place, also when the room was left meanwhile.</summary>
    void Settle()
    {
        if (shakenFrom is { } it) Object.LocalPosition = it;
        shakenFrom = null;
    }
}
