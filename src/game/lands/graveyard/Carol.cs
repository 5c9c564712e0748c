using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>The song of the guests on the lawn, which lacks its last line. The right line is rewarded; any other is sung from then on.</summary>
public sealed class Carol : Component, ISavedThing
{
    const float LineTime = 4.5f; // seconds

    static readonly Colour Song = new(1, 0.86f, 0.62f);

    public static readonly Template SongSheet = new("Graveyard/SongSheet", it =>
    {
        it.BeUsable(GraveyardProps.Lectern);
        it.Add(new MiniQuestHelper { templateName = "MissingVerse" });
        var carol = it.Add<Carol>();
        it.Asks(Talk(Texts.SongSheet, "", Texts.WeLaidAPlaceWeLitTheFireWeSang,
            Answer(Texts.ForSomebodyWeUsedToKnow, Sound("effects/carol"), ChangeStats("Mind+10"), Line(Texts.TheyBowOneOfThemHasBegun)).Ends(),
            Wrong(Texts.AndThenHadSecondsInTheSnow),
            Wrong(Texts.ForNobody)));

        AnswerItem Wrong(int line) => Answer(line, Do(() => carol.wrongLine = line), Line(Texts.TheyAreSingingThatOneNow)).Ends();
    });

    int wrongLine; // the text that the hero has chosen as the last line; 0 if none
    int linesSung; // counts the pause after each verse, too
    float untilNextLine = 2; // seconds

    public string[] savedState
    {
        get => [wrongLine.ToString()];
        set => wrongLine = value is [var text] && int.TryParse(text, out int number) ? number : 0;
    }

    /// <summary>Burns the song sheet as soon as one of the singers becomes an enemy.</summary>
    protected override void FirstFrame()
    {
        foreach (var singer in Object.GetAbove<Room>()!.Object.AllBelow<EnemyNPC>()) singer.OnSpawnEnemy += Burn;
    }

    public void Burn()
    {
        Get<QuestCloseObject>()!.SetOpentStatus();
        Get<SpriteRenderer>()!.Colour = new(0.35f, 0.3f, 0.3f);
    }

    /// <summary>Lets the guests sing the song, each of them a line in turn, except in a fight.</summary>
    protected override void Frame()
    {
        untilNextLine -= Time.Delta;
        if (untilNextLine > 0 || Object.GetAbove<Room>() is not { isLiveMonsters: false } room) return;
        untilNextLine = LineTime;
        var singers = room.Object.AllBelow<EnemyNPC>();
        if (singers.Count == 0) return;
        int[] song = [Texts.WeLaidAPlaceWeLitTheFire, Texts.WeSangAsHighAsWeCouldGo];
        if (wrongLine > 0) song = [.. song, wrongLine];
        int line = linesSung % (song.Length + 1);
        linesSung++;
        if (line == song.Length) return; // a pause after the last line
        GameUIMessages.DisplayUnitText(song[line], Song, singers[linesSung % singers.Count].Object);
        if (line == 0) SoundManager.PlayAt("effects/carol", Position, volume: 0.5f);
    }
}
