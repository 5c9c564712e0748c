using LanternsBelow.Sounds;

namespace LanternsBelow;

public sealed class ShubNiggurathSleep(ShubNiggurath goddess) : EnemyState(goddess)
{
    public override void Start() => goddess.HideBody(goddess.awakeClipObj);
}

public sealed class ShubNiggurathAwake(ShubNiggurath goddess) : EnemyState(goddess)
{
    bool isAwakened;

    public override void Start()
    {
        isAwakened = false;
        goddess.HideBody(goddess.awakeClipObj);
        var figure = goddess.awakeClipObj.Get<Animator>()!;
        figure.Raised += Hear;
        figure.SetTrigger("Awake");
        enemy.sfx?.PlaySound(SoundClipType.Special);
    }

    public override void Update()
    {
        if (isAwakened) ChangeStateIfPossible();
    }

    public override void Finish() => goddess.awakeClipObj.Get<Animator>()!.Raised -= Hear;

    void Hear(string it)
    {
        if (it != "OnFullyAppear") return;
        isAwakened = true;
        goddess.TellAwake();
    }
}

/// <summary>Breathes, laughs or cries, so many times.</summary>
public sealed class ShubNiggurathCycle(ShubNiggurath goddess, string clip, Func<bool> isWished, Func<int> times) : EnemyState(goddess)
{
    float time;
    int done;

    public override bool isCanTransition => isWished();

    public override void Start()
    {
        (time, done) = (0, 0);
        goddess.ShowBody();
        goddess.Play(clip, true);
        if (clip != "Idle") enemy.sfx?.PlaySound(SoundClipType.Special);
    }

    public override void Update()
    {
        if ((time += Time.Delta) <= goddess.animCycleTime) return;
        time = 0;
        if (++done >= times()) ChangeStateIfPossible();
    }

    public override void Finish()
    {
        goddess.Play(clip, false);
        if (clip == "Laugh") goddess.laughTimes = 1;
    }
}

public sealed class ShubNiggurathDie(ShubNiggurath goddess, Action onDied) : EnemyState(goddess)
{
    public override void Start()
    {
        goddess.HideBody(goddess.dieClipObj);
        var figure = goddess.dieClipObj.Get<Animator>()!;
        figure.Raised += Hear;
        figure.SetTrigger("Die");
        enemy.sfx?.PlaySound(SoundClipType.Die);
    }

    void Hear(string it)
    {
        if (it != "OnFullyDied") return;
        goddess.dieClipObj.Get<Animator>()!.Raised -= Hear;
        goddess.SetLastDieAnimFrame();
        onDied();
    }

    /// <summary>The room was left meanwhile.</summary>
    public override void OnDeathEnd() => goddess.SetLastDieAnimFrame();
}
