using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>Nothing in the playhouse comes without its cue, and each of its fights asks for one thing that Dot Malloy can do.</summary>
public static class PlayhouseFights
{
    static readonly Colour whisper = new(0.95f, 0.9f, 0.75f);

    public static readonly Template
        /// <summary>It shows whoever is near, unseen or not. Struck, it lets out whoever is in it.</summary>
        TallMirror = new("Playhouse/TallMirror", it =>
        {
            PlayhouseProps.TallMirror.Extend(it);
            it.Add<LookingGlass>();
        }),

        /// <summary>A duel: in the middle mirror she is a beat late, and then she is not in it any more.</summary>
        OtherDot = new("Playhouse/OtherDot", it =>
        {
            it.Add(new Latecomers
            {
                beginsWithin = 5.6f, coming = [new(1.4f, LanternsBelow.OtherDot.Double, new Vector2(0, -1.2f))], warning = 1.2f, OnOver = () => Help(HelpPage.Abilities).Run(),
            });
            it.Add<OtherDot>();
        }),

        /// <summary>The roll: sandbags fall where the whisper says, and the stagehands go round.</summary>
        FlyCues = new("Playhouse/FlyCues", it =>
        {
            PlayhouseProps.CueWhisper.Extend(it);
            it.Add(new Rhythm { beat = 1.5f, rest = 1.5f, together = 3.1f, OnWarn = where => Whisper(it, where) });
        }),

        /// <summary>Knives: five bows come down on the fourth beat, for as long as there is somebody to count.</summary>
        Podium = new("Playhouse/Podium", it =>
        {
            PlayhouseProps.Podium.Extend(it);
            it.Add<PitBand>();
        }),

        StarTrap = new("Playhouse/StarTrap", it =>
        {
            PlayhouseProps.StarTrap.Extend(it);
            it.Add<StarTrap>();
        });

    /// <summary>Left, middle or right, as it is seen from the house, and a second before.</summary>
    internal static void Whisper(SceneObject middle, Vector2 where)
    {
        int cue = where.X < middle.Position.X - 3 ? 0 : where.X < middle.Position.X + 3 ? 1 : 2;
        SoundManager.PlayAt(cue switch { 0 => "effects/cue_left", 1 => "effects/cue_middle", _ => "effects/cue_right" }, where);
        GameUIMessages.DisplayVFXText(Texts.Left + cue, whisper, where + new Vector2(0, 1));
    }
}
