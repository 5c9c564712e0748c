using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>Four bars, and everybody waits for the fifth.</summary>
public static class MusicBox
{
    public static readonly Template Template = new("SmallStories/MusicBox", it =>
    {
        it.BeUsable("music_box", new(0.5f, 0.4f));
        it.MetOnce(2.2f, Line(11820));
        var slow = it.Add(new SlowTime { timScaleEffect = 0.4f });
        it.Asks(All(
            Sound("effects/music_box"), it.Finish(),
            InAFight(All(Do(slow.Activate), Later(0.3f, Line(11821)), Later(3.2f, Do(slow.Stop))), All(Feel("Mind+8"), Line(11822)))), picture: "music_box_open");
    });
}
