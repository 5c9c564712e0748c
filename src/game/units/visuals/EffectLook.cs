using static LanternsBelow.ColorHelper;
using Kind = LanternsBelow.EffectVisualType;

namespace LanternsBelow;

/// <summary>How a kind of effect looks and sounds. Kinds that are not listed here are shown by other code, or not at all.</summary>
/// <param name="Clip">the clip that is played on the unit</param>
/// <param name="Sign">its icon in the list of the hero's effects</param>
/// <param name="Light">the colour of its light</param>
/// <param name="Tint">the colour of the unit meanwhile</param>
/// <param name="EndsWithLife">whether it is not shown on dead units</param>
public sealed record EffectLook(Kind Kind, string Sound, string? Clip, string? Sign, Colour? Light = null, Colour? Tint = null, bool EndsWithLife = false)
{
    public static readonly EffectLook[] All =
    [
        new(Kind.Acid, "acid_hiss", "acid", "acid", Tint: Lime),
        new(Kind.Fire, "ignite", "fire", "fire", Light: new(1.5f, 0.75f, 0.25f), Tint: Orange),
        new(Kind.Poison, "sicken", "poison", "poison", Tint: Green),
        new(Kind.Mental, "mind_slips", "mental", "mental", EndsWithLife: true),
        new(Kind.Electrical, "current", "electrical", "electrical", Light: new(0.4f, 1.2f, 1.1f)),
        new(Kind.Ice, "chill", "ice", "ice"),
        new(Kind.Debuff, "weaken", "debuff", "debuff", EndsWithLife: true),
        new(Kind.Bleeding, "bleed", "bleeding", "bleeding", Tint: Red),
        new(Kind.Stun, "daze", null, "stun"),
        new(Kind.Freeze, "freeze", null, "freeze", Tint: Navy),
        new(Kind.Heal, "heal", "heal", "heal", EndsWithLife: true),
        new(Kind.Improvement, "strengthen", "improvement", "improvement", EndsWithLife: true),
        new(Kind.Invulnerability, "shield_up", "invulnerable", "invulnerability", EndsWithLife: true),
        new(Kind.Invisibility, "vanish", null, "invisibility"),
        new(Kind.Teleport, "teleport", "teleport", null, Light: new(0.3f, 1.2f, 0.9f)),
    ];

    public static EffectLook? Of(Kind kind) => Array.Find(All, it => it.Kind == kind);
}
