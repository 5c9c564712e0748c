namespace LanternsBelow;

/// <summary>Plays the animation and the sound of an effect on a unit.</summary>
public sealed class EffectSpawner : Component
{
    const int PoolSize = 50;
    const float VolumeOfOthers = 0.5f; // of effects on enemies and things; those on the hero have 1

    public static EffectSpawner? Instance => field.Living() ?? (field = Scene.Find<EffectSpawner>());

    /// <summary>The clips of an effect. A short one plays Initial; a lasting one plays Opening, which is the first half of that, and then Loop.</summary>
    sealed record Clips(Clip Initial, Clip Opening, Clip Loop);

    readonly Dictionary<EffectVisualType, Clips> playerEffects = [], enemyEffects = [], objectEffects = [];
    readonly Dictionary<EffectVisualType, AudioClip[]> effectSounds = [];

    /// <summary>Loads sounds and clips, once in each scene, before the first fight.</summary>
    public void Initialize()
    {
        foreach (var look in EffectLook.All)
        {
            effectSounds[look.Kind] = AudioClip.LoadTakes("effects/" + look.Sound);
            if (look.Clip == null) continue;
            playerEffects[look.Kind] = Load(look.Clip);
            enemyEffects[look.Kind] = Load("enemy_" + look.Clip);
            objectEffects[look.Kind] = Load("thing_" + look.Clip);
        }
        ZoneManager.instance?.pool.InitializeNewPool(EffectAnim.Template, PoolSize);
    }

    static Clips Load(string name)
    {
        var initial = StatusClips.Load("world/statuses", name);
        var frames = initial.Frames[0];
        var firstHalf = frames[..(frames.Length / 2)]; // it ends where the effect is largest
        var loop = StatusClips.Load("world/statuses", name + "_loop", isLoop: true);
        return new(initial, Opening: initial with { Frames = new() { [0] = firstHalf } }, loop);
    }

    /// <summary>Plays the clips of an effect on a unit.</summary>
    /// <returns>null for effects without clips</returns>
    public EffectAnim? SpawnEffect(Unit unit, ISpecialEffect effect, bool reverse = false)
    {
        var effects = unit.type switch { UnitType.Player => playerEffects, UnitType.Enemy => enemyEffects, _ => objectEffects };
        if (!effects.TryGetValue(effect.GetEffectVisualType(), out var clips)) return null;
        var anim = effect.GetEffectAnimType() switch
        {
            EffectAnimType.InitOnly => SpawnEffect(unit, clips.Initial, null, reverse),
            EffectAnimType.LoopOnly => SpawnEffect(unit, null, clips.Loop, reverse),
            _ => SpawnEffect(unit, clips.Opening, clips.Loop, reverse),
        };
        if (anim == null) return null;
        var look = EffectLook.Of(effect.GetEffectVisualType())!;
        anim.SetLight(look.Light);
        if (effect.GetEffectAnimType() != EffectAnimType.InitOnly && !look.EndsWithLife) anim.lyingClip = objectEffects[look.Kind].Loop;
        return anim;
    }

    public EffectAnim? SpawnEffect(Unit unit, Clip? initialClip, Clip? loopClip, bool reverse = false)
    {
        if (initialClip == null && loopClip == null || ZoneManager.instance is not { } zone) return null;
        var anim = zone.pool.GetObject<EffectAnim>(EffectAnim.Template);
        anim.SetClip(initialClip, loopClip, reverse);
        anim.SetLight(null);
        anim.SetPosition(unit);
        return anim;
    }

    /// <returns>null for effects without a sound</returns>
    public AudioSourceObject? PlayEffectSound(Unit unit, ISpecialEffect effect)
    {
        if (!effectSounds.TryGetValue(effect.GetEffectVisualType(), out var sounds)) return null;
        float volume = unit.type == UnitType.Player ? 1 : VolumeOfOthers;
        return SoundManager.Instance?.GetAudioSource()?.SetClip(sounds).SetVolume(volume).SetPosition(unit.Position).Play();
    }
}
