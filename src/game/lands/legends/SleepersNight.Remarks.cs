using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>What the player reads and hears in a night: the task, advice after a defeat, what the hero says about things, and the parts of the song.</summary>
public abstract partial class SleepersNight
{
    readonly HashSet<int> remarks = []; // the texts that the hero has said in this night
    int musicPart;

    /// <summary>Returns the text that says what the hero has to do now.</summary>
    protected abstract int FindTask();

    public int shownTask => isActive && !isOver ? FindTask() : 0; // the text of the task on the screen, or 0

    /// <summary>The text with advice for the next try, shown if the hero dies now.</summary>
    int lesson => !isOver && PlayerManager.instancePlayer is { playerStatsManager.mind.Value: <= 0 } ? Texts.ItReadMeLikeAMenu : Lessons.After(FindTask());

    /// <summary>Shows a line over the hero's head, but only once a night, and not if it is the task on the screen.</summary>
    protected void Remark(int text)
    {
        if (remarks.Add(text) && text != shownTask) Line(text).Run();
    }

    /// <summary>Lets the hero say what a testimony, an item about this sleeper, tells about this moment. He must have found it.</summary>
    protected void Recall(string testimony, int text)
    {
        if (Item(testimony).isFound) Remark(text);
    }

    protected void RecallLater(float seconds, string testimony, int text) => Later(seconds, Tale.Do(() => Recall(testimony, text))).Run(this);

    protected void EnterMusic(int part)
    {
        if (musicPart == part) return;
        musicPart = part;
        SoundManager.Instance?.EnterMusicPart(part);
    }
}
