namespace LanternsBelow;

/// <summary>A stack of logs. During a fight, each time that its turn comes, one log rolls down the room and hurts all units on its way.</summary>
public sealed class LogRun : Component, ITakesTurns
{
    const float RunLength = 16; // tiles

    static readonly Vector2 start = new(0, -0.9f); // of the log, seen from the stack
    static readonly Vector2 way = new(0, -RunLength);

    public static readonly Template
        Template = new("Jungle/LogRun", it =>
        {
            JungleProps.LogRun.Extend(it);
            var log = it.AddChild("Log", start);
            Sprite[] pictures = [.. Enumerable.Range(0, 4).Select(i => StoryThings.Picture($"jungle/log_{i}"))];
            log.Add(new SpriteRenderer { Sprite = pictures[0], SortingLayer = Sorting.Player });
            log.Add(new SpriteOrder { isStatic = false });
            log.Add(new Flickering { pictures = pictures, order = [3, 2, 1, 0], picturesPerSecond = 14 });
            log.Active = false;
            Rolls rolls = new()
            {
                speed = 6.5f, half = new(0.9f, 0.35f), effects = [EffectWords.Read("Physical 6"), EffectWords.Read("Push 300")],
                sounds = AudioClip.LoadTakes("effects/log_roll"), beginsAnew = true,
            };
            it.Add(new LogRun { log = log.Add(rolls) });
        }),

        /// <summary>Gives the stacks of the room their turns, one every two seconds.</summary>
        Turns = new("Jungle/Logs", it => it.Add(new Rhythm { beat = 2, rest = 1.4f, warning = Frogs.LeadTime, leads = trap => trap is LogRun }));

    Rolls log = null!;
    Vector2? shakenFrom; // where the stack belongs, while it shakes
    Room room => Object.GetAbove<Room>()!;

    public bool isLed { get; set; } // not read here: only a Rhythm ever starts the logs

    protected override void Wake() => log.OnStop = () =>
    {
        if (!log.Object.IsActiveInScene) return;
        SoundManager.PlayAt("effects/break_wood", log.Position);
        Blast.Show(HitEffects.Splinters, log.Position + new Vector2(0, 0.3f));
        log.Object.Active = false;
    };

    /// <summary>Warns the player before a log rolls: frogs fall silent, soft plants on its way bend, and the stack creaks.</summary>
    public void Warn()
    {
        if (!room.isLiveMonsters) return;
        Frogs.Hush(room);
        Frogs.BendPlants(room, Position, way);
        StartRoutine(Creak());
    }

    IEnumerator<Wait> Creak()
    {
        SoundManager.PlayAt("effects/creak", Position);
        var place = Object.LocalPosition;
        shakenFrom = place;
        yield return Wait.During(Frogs.LeadTime, t => Object.LocalPosition = place + PixelHelper.SnapToPixel(new(0.05f * MathF.Sin(40 * t), 0)));
        Settle();
    }

    public void TakeTurn()
    {
        if (!room.isLiveMonsters || log.isRolling) return;
        log.Object.LocalPosition = start;
        log.Object.Active = true;
        log.Roll(new(0, -1), RunLength);
    }

    /// <summary>Puts the stack back into its place.</summary>
    void Settle()
    {
        if (shakenFrom is { } place) Object.LocalPosition = place;
        shakenFrom = null;
    }

    protected override void SwitchedOff()
    {
        log.Object.Active = false;
        Settle();
    }
}
