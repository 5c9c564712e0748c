using static LanternsBelow.MothersFigure;

namespace LanternsBelow;

/// <summary>Shub-Niggurath sleeps.</summary>
public sealed class ShubNiggurathSleep(ShubNiggurath goddess) : EnemyState(goddess)
{
    public override void Start() => goddess.figure.Show(Mood.Sleep);
}

/// <summary>Shub-Niggurath wakes up.</summary>
public sealed class ShubNiggurathAwake(ShubNiggurath goddess) : EnemyState(goddess)
{
    public override void Start()
    {
        goddess.figure.Show(Mood.Awake);
        enemy.sfx?.PlaySound(SoundClipType.Special);
    }

    public override void Update()
    {
        if (!goddess.figure.isDone) return;
        goddess.OnFullyAwaken();
        ChangeStateIfPossible();
    }
}

/// <summary>Shub-Niggurath breathes, laughs or cries. She laughs and cries only when she is told to, and may laugh several times.</summary>
public sealed class ShubNiggurathCycle(ShubNiggurath goddess, Mood mood) : EnemyState(goddess)
{
    float time; // seconds since the last breath, laugh or cry began
    int done; // how many are over

    public override bool isCanTransition => mood == Mood.Idle || mood == Mood.Special && RandomHelper.Dice(enemy.specialAnimationChance);

    public override void Start()
    {
        time = 0;
        done = 0;
        goddess.figure.Show(mood);
        if (mood != Mood.Idle) enemy.sfx?.PlaySound(SoundClipType.Special);
    }

    public override void Update()
    {
        time += Time.Delta;
        if (time <= goddess.animCycleTime) return;
        time = 0;
        done++;
        if (done >= goddess.laughTimes) ChangeStateIfPossible();
    }

    public override void Finish()
    {
        if (mood == Mood.Laugh) goddess.laughTimes = 1;
    }
}

/// <summary>Shub-Niggurath withdraws into the wood.</summary>
public sealed class ShubNiggurathDie(ShubNiggurath goddess) : EnemyState(goddess)
{
    public override void Start()
    {
        goddess.figure.Show(Mood.Die);
        enemy.sfx?.PlaySound(SoundClipType.Die);
    }

    public override void Update()
    {
        if (goddess.diedCompletely || !goddess.figure.isDone) return;
        goddess.SetLastDieAnimFrame();
        goddess.OnFullyDied();
    }

    /// <summary>Called if the hero has left the room meanwhile.</summary>
    public override void OnDeathEnd() => goddess.SetLastDieAnimFrame();
}
