namespace LanternsBelow;

/// <summary>A sheet of paper about the hero and his story, on the screens of the pause and of his death.</summary>
public sealed class HeroNote : Component
{
    const float BelowLine = 320; // distance from the top, below the line that ends the heading
    static readonly Vector2 Corner = new(480, 240); // size of the lower right corner, where the pictures of the hero's killers stand

    // The heading
    public Label chapterView = null!, heroNameview = null!, zoneName = null!;
    public Image heroPortret = null!;

    // Below its line
    public Label? purpose; // what the hero has to do in this zone; null on the screen of his death
    public Label causeDieView = null!; // the cause of his death; empty on the pause
    public Label commonHeroMessageView = null!; // advice, or a remark of his
    public Label zoneInfo = null!; // what was found in the zone so far
    SceneObject? killers;

    /// <param name="offset">from the anchor</param>
    /// <param name="hasCause">whether the sheet shows the cause of death in place of the purpose</param>
    public static HeroNote Build(SceneObject screen, Vector2 anchor, Vector2 offset, bool hasCause = false)
    {
        var paper = screen.AddPaper(Rect.At(anchor, offset, new(992, hasCause ? 744 : 864)));
        var note = new HeroNote
        {
            chapterView = paper.AddWords("", FromTop(56), Tone.Note),
            heroNameview = paper.AddTitle("", FromTop(108, width: 680, height: 48), Tone.Written),
            zoneName = paper.AddWords("", FromTop(192), Tone.Note),
            causeDieView = paper.AddTitle("", FromTop(BelowLine, width: 864, height: 48), Tone.Stamp),
            purpose = hasCause ? null : paper.AddWords("", FromTop(BelowLine, width: 864, height: 140), Tone.Written),
            commonHeroMessageView = paper.AddWords("", FromTop(BelowLine + 88, width: 864, height: 140), Tone.Written),
            zoneInfo = paper.AddWords("", Rect.At(Vector2.Zero, new(64, 56), new(864, 0)), Tone.Note),
            heroPortret = paper.AddPiece("mind_detective_0", Vector2.One, new(-48, -48)),
        };
        paper.AddLine(FromTop(280, width: 864, height: 4), Tone.PaperEdge);
        note.zoneInfo.Rect.FitsHeight = true;
        return paper.Add(note);

        static Rect FromTop(float y, float width = 600, float height = 28) => Rect.At(new(0, 1), new(64, -y), new(width, height));
    }

    /// <summary>Shows the chapter, the hero's name, the zone, what he has to do there, and what was found in it so far.</summary>
    public void ShowStory()
    {
        if (StoryController.currentStory is { } story)
        {
            int chapter = story.caseData.zoneList.toldChapter;
            chapterView.Text = chapter >= 0 ? LocalizationManager.GetText(Texts.Chapter).Fill(chapter + 1) : LocalizationManager.GetText(Texts.Prologue);
        }
        var hero = HeroPropertyManager.GetCurrenStorytHero();
        heroNameview.Text = LocalizationManager.GetText(hero.fullName);
        heroPortret.Sprite = hero.dialogPortret;
        var zone = ZoneManager.instance!.zoneConfig;
        zoneName.Text = LocalizationManager.GetText(Texts.Place).Fill(LocalizationManager.GetText(zone.localizationZoneName));
        zoneInfo.Text = ZoneManager.instance.playStatistic.GetZonePlayStatistic();
        if (purpose == null) return;
        purpose.Text = ZoneManager.instance.playStatistic.GetPurpose();
        commonHeroMessageView.Rect.Offset = new(64, -BelowLine - purpose.PreferredHeight - 28);
    }

    /// <summary>Types advice for the fight in which the hero has died. If there is none, types one of his remarks.</summary>
    public void TypeAdvice()
    {
        var writer = commonHeroMessageView.Get<CitationDisplayManager>()
            ?? commonHeroMessageView.Object.Add(new CitationDisplayManager { citation = commonHeroMessageView });
        writer.StopRoutines();
        int advice = NightNote.AdviceText();
        writer.StartRoutine(writer.ShowCitationTypewrite(advice > 0 ? HeroRemarks.Quote(advice) : HeroRemarks.Next()));
    }

    /// <summary>Shows the cause of the hero's death, and the pictures of his killers, as many as fit beside each other.</summary>
    public void ShowCause(DeathReasons reason, IEnumerable<Sprite> assailants)
    {
        causeDieView.Text = LocalizationManager.GetText(LocalizationInterface.GetDeathReasonTextId(reason));
        commonHeroMessageView.Text = "";
        killers?.Destroy();
        killers = Object.AddElement("Assailants", Rect.At(new(1, 0), new(-64, 56), Corner));
        float taken = 0; // width, from the right edge of the corner
        foreach (var picture in assailants)
        {
            var size = Canvas.SizeOf(picture);
            size *= Math.Min(1, Corner.Y / size.Y);
            if (taken + size.X > Corner.X) continue;
            killers.AddImage("Assailant", picture, Rect.At(new(1, 0), new(-taken, 0), size));
            taken += size.X;
        }
    }
}
