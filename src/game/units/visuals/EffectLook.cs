using static LanternsBelow.ColorHelper;
using Kind = LanternsBelow.EffectVisualType;

namespace LanternsBelow;

/// <summary>How a kind of effect looks and sounds. Kinds that are missing here show themselves in another way, or not at all.</summary>
/// <param name="Clip">plays around whoever it acts on</param>
/// <param name="Sign">its picture among all that acts on the hero</param>
/// <param name="Light">what it sheds</param>
/// <param name="Tint">the colour that whoever suffers it takes on</param>
/// <param name="EndsWithLife">not seen on the dead: they burn and bleed, but nobody is weak any more</param>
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
