using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>Things of the fights in the playhouse, the first zone of the Thief. Each fight teaches one of her abilities.</summary>
public static class PlayhouseFights
{
    const float WhisperTime = 1.5f; // seconds for which a whisper is shown, since the next one comes soon

    public static readonly Template
        /// <summary>A mirror that shows all units near it, also invisible ones. When it is hit, the Thief's reflection steps out.</summary>
        TallMirror = new("Playhouse/TallMirror", it => PlayhouseProps.TallMirror.With(mirror => mirror.Add<LookingGlass>()).Extend(it)),

        /// <summary>A duel of the Thief with her own reflection. It makes itself invisible, but is seen in the mirrors.</summary>
        OtherDot = new("Playhouse/OtherDot", it =>
        {
            it.Add(new Latecomers
            {
                beginsWithin = 5.6f, coming = [new(when: 2.6f, LanternsBelow.OtherDot.Double, new Vector2(0, -1.2f))], warning = 2.4f,
                OnOver = () => Help(HelpPage.Abilities).Run(),
            });
            it.Add<OtherDot>();
        }),

        /// <summary>Sandbags, which teach the roll: they fall where a whisper says.</summary>
        FlyCues = new("Playhouse/FlyCues", it =>
        {
            PlayhouseProps.CueWhisper.Extend(it);
            it.Add(new Rhythm { beat = 1.5f, rest = 1.5f, sameTurnWithin = 3.1f, OnWarn = where => Whisper(it, where) });
        }),

        /// <summary>The conductor's stand, which teaches the knives: the band attacks on each fourth beat, as long as he is not hit.</summary>
        Podium = new("Playhouse/Podium", it => PlayhouseProps.Podium.With(stand => stand.Add<PitBand>()).Extend(it)),

        /// <summary>A trapdoor that carries the hero to another one.</summary>
        StarTrap = new("Playhouse/StarTrap", it => PlayhouseProps.StarTrap.With(trap => trap.Add<StarTrap>()).Extend(it));

    /// <summary>Whispers where something will fall, a second before: left, middle or right, as the audience sees it.</summary>
    internal static void Whisper(SceneObject middle, Vector2 where)
    {
        var (sound, text) = (where.X - middle.Position.X) switch
        {
            < -3 => ("effects/cue_left", Texts.Left),
            < 3 => ("effects/cue_middle", Texts.Left + 1), // "Middle."
            _ => ("effects/cue_right", Texts.Left + 2), // "Right."
        };
        SoundManager.PlayAt(sound, where);
        var voice = middle.AddChild("Whisper", where - middle.Position);
        voice.DestroyAfter(WhisperTime);
        GameUIMessages.DisplayUnitText(text, new(0.95f, 0.9f, 0.75f), voice);
    }
}
