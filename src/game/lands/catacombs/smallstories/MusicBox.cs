using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>A music box that slows time for three seconds in a fight. In peace, it restores some of the hero's mind.</summary>
public static class MusicBox
{
    public static readonly Template Template = new("SmallStories/MusicBox", it =>
    {
        it.BeUsable("music_box", new(0.5f, 0.4f));
        it.MetOnce(2.2f, Line(Texts.MusicBoxWoundUpTight));
        var slow = it.Add(new SlowTime { timScaleEffect = 0.4f });
        it.Asks(All(
            Sound("effects/music_box"), it.Finish(),
            InAFight(All(Do(slow.Activate), Later(0.3f, Line(Texts.FourBarsTheyAreAllWaiting)), Later(3.2f, Do(slow.Stop))),
                All(ChangeStats("Mind+8"), Line(Texts.FourBarsICouldNearly)))), picture: "music_box_open");
    });
}
