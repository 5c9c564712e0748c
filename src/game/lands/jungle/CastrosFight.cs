namespace LanternsBelow;

/// <summary>Old Castro's words during his fight, and the jars of fireflies that light it: two go out with each phase, until the hero comes near them.</summary>
public sealed class CastrosFight : Component
{
    const float LightDistance = 1.3f, NearDistance = 2, FarDistance = 6; // tiles
    const float PauseTime = 8; // seconds between two complaints

    static readonly Colour voice = new(0.95f, 0.86f, 0.6f), dusk = new(0.12f, 0.16f, 0.24f), darkGlass = new(0.4f, 0.45f, 0.45f);

    /// <summary>What Castro says when the hero is near, and when he is far away, each once.</summary>
    readonly Queue<int> nearWords = new([Texts.StepBackSir, Texts.ICannotThinkAtTwoPaces]), farWords = new([Texts.IKnewYourGrandfather]);
    double nextWordAt;
    Room room => Object.GetAbove<Room>()!;

    public SceneObject[] jars => field ??= [.. room.Things(JungleProps.FireflyJar.Name)];
    public UnitEnemy? castro { get; private set; } // null until he fights

    public void Begin(UnitEnemy castro)
    {
        this.castro = castro;
        castro.alwaysSeePlayer = true;
        castro.Get<BossPhases>()!.OnPhase += Darken;
        castro.OnDie += End;
        nextWordAt = Time.Now + PauseTime / 2;
    }

    public void Say(int text, SceneObject speaker)
    {
        GameUIMessages.DisplayUnitText(text, voice, speaker);
        nextWordAt = Time.Now + PauseTime;
    }

    void Darken(int phase)
    {
        foreach (var it in jars.Where(IsLit).Take(2).ToArray()) SetLit(it, false);
        SoundManager.PlayAt("effects/candle", Position);
        Say(phase == 1 ? Texts.IHadThatAnswerAMomentAgo : Texts.WhatDidIAskOfThemAll, castro!.Object);
        Lamp.Ambient = Colour.Mix(room.AmbientLight, dusk, 0.3f * phase);
    }

    protected override void Frame()
    {
        if (castro is not { isDead: false } || PlayerManager.instancePlayer is not { isDead: false } hero) return;
        foreach (var it in jars)
            if (!IsLit(it) && Vector2.Distance(it.Position, hero.Position) < LightDistance)
            {
                SetLit(it, true);
                SoundManager.PlayAt("effects/touch_glass", it.Position, volume: 0.6f);
            }
        if (Time.Now >= nextWordAt) Complain(castro.GetDistanceToPlayer());
    }

    void Complain(float distance)
    {
        if (distance is > NearDistance and < FarDistance) return;
        var words = distance >= FarDistance ? farWords : nearWords;
        if (words.TryDequeue(out int word)) Say(word, castro!.Object);
    }

    void End()
    {
        Say(Texts.AskMeAgain, castro!.Object);
        Lamp.Ambient = room.AmbientLight;
        foreach (var it in jars) SetLit(it, true);
    }

    static bool IsLit(SceneObject jar) => jar.GetBelow<Lamp>()!.Enabled;

    public static void SetLit(SceneObject jar, bool isLit)
    {
        jar.GetBelow<Lamp>()!.Enabled = isLit;
        jar.Get<SpriteRenderer>()!.Colour = isLit ? Colour.White : darkGlass;
    }
}
