namespace LanternsBelow;

/// <summary>How each kind of effect looks and sounds. Kinds that are missing here show themselves in another way, or not at all.</summary>
public static class StatusClips
{
    const float FramesPerSecond = 14;

    public static readonly (EffectVisualType Type, string? Name, string Sound)[] All =
    [
        (EffectVisualType.Acid, "acid", "acid_hiss"), (EffectVisualType.Fire, "fire", "ignite"), (EffectVisualType.Poison, "poison", "sicken"),
        (EffectVisualType.Mental, "mental", "mind_slips"), (EffectVisualType.Electrical, "electrical", "current"), (EffectVisualType.Ice, "ice", "chill"),
        (EffectVisualType.Debuff, "debuff", "weaken"), (EffectVisualType.Bleeding, "bleeding", "bleed"), (EffectVisualType.Stun, null, "daze"),
        (EffectVisualType.Heal, "heal", "heal"), (EffectVisualType.Improvement, "improvement", "strengthen"), (EffectVisualType.Invulnerability, "invulnerable", "shield_up"),
        (EffectVisualType.Teleport, "teleport", "teleport"), (EffectVisualType.Freeze, null, "freeze"), (EffectVisualType.Invisibility, null, "vanish"),
    ];

    public static Colour? LightOf(EffectVisualType type) => type switch
    {
        EffectVisualType.Fire => new(1.5f, 0.75f, 0.25f),
        EffectVisualType.Electrical => new(0.4f, 1.2f, 1.1f),
        EffectVisualType.Teleport => new(0.3f, 1.2f, 0.9f),
        _ => null,
    };

    /// <summary>Numbered pictures of an atlas, as a clip that is the same from all sides.</summary>
    public static Clip Load(string sheet, string name, float framesPerSecond = FramesPerSecond, bool isLoop = false)
    {
        var sprites = Sheet.Load(sheet).Sprites;
        List<Sprite> frames = [];
        while (sprites.TryGetValue($"{name}_{frames.Count}", out var sprite)) frames.Add(sprite);
        Sprite[] all = [.. frames];
        return new(name, framesPerSecond, isLoop, [], new() { [0] = all, [1] = all, [-1] = all }, null, false);
    }
}
