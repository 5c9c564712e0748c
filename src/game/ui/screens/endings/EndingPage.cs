using static LanternsBelow.LegenderyInfoItemDatabase;

namespace LanternsBelow;

/// <summary>The page after the fight with a sleeper, one of the five last bosses, won or lost: a text that fades in, and a button.</summary>
public sealed class EndingPage
{
    readonly UISelectionInputGroup selectionGroup;
    readonly Group layoutGroup;
    readonly Label messageView;

    public EndingPage(SceneObject it, Action goOn)
    {
        it.Add(new Canvas { Order = CanvasOrder.CreatedScreen });
        it.AddDark(1);
        selectionGroup = it.Add(UISelectionInputGroup.ForUseAndApply());
        var page = it.AddElement("Page", Rect.At(new(0.5f, 0), new(0, 156), new(1120, 0)));
        page.Get<Rect>()!.FitsHeight = true;
        page.Add(new Column { Spacing = 72, Align = new(0.5f, 1) });
        layoutGroup = page.Add(new Group { Alpha = 0 });
        messageView = page.AddParagraph("");
        messageView.Align = new(0.5f, 1);
        selectionGroup.InitSelectGroup(page.AddButton(Texts.GoOn, new(), goOn));
    }

    /// <param name="x">from the middle of the screen</param>
    public static Image AddSleeper(SceneObject it, BossesType boss, float x)
    {
        var picture = Sheet.Load("interface/opening").Sprites[$"sleeper_{(int)boss}"];
        var sleeper = it.AddImage("Sleeper", picture, Rect.At(new(0.5f, 0), new(x, 560), Canvas.SizeOf(picture)));
        sleeper.TakesPointer = false;
        return sleeper;
    }

    /// <summary>Adds the picture of the world after the fight, transparent at first.</summary>
    /// <param name="outcome">the first part of the picture's name: after, stayed or lost</param>
    public static Image AddAfterwards(SceneObject it, string outcome, BossesType boss)
    {
        string hero = (PlayerManager.instancePlayer?.heroType ?? HeroType.Detective).ToString().ToLowerInvariant();
        var picture = Sheet.Load("interface/afterwards").Sprites[$"{outcome}_{(int)boss}_{hero}"];
        var image = it.AddImage("Afterwards", picture, Rect.At(new(0.5f, 0), new(0, 520), Canvas.SizeOf(picture)));
        image.Tint = Colour.Clear;
        image.TakesPointer = false;
        return image;
    }

    /// <summary>Fades a picture in, and the pictures of sleepers out.</summary>
    public static IEnumerator<Wait> Reveal(Image picture, float wait, float seconds, Image[] sleepers)
    {
        yield return Wait.RealSeconds(wait);
        yield return Wait.DuringReal(seconds, part =>
        {
            picture.Tint = Colour.White with { A = part };
            foreach (var it in sleepers) it.Tint = Colour.White with { A = 1 - part };
        });
    }

    /// <summary>Plays music instead of all other sounds.</summary>
    public static void PlayMusic(SpecialMusicType music, bool isLooped)
    {
        if (SoundManager.Instance is not { } sounds) return;
        sounds.StopAndMuteAllSounds();
        sounds.ChangeMusic(sounds.GetSpecialMusic(music), isLooped);
    }

    public void SetMessage(UILoseScreen.MessageOfBoss[] messages, BossesType boss) =>
        messageView.Text = LocalizationManager.GetText(Array.Find(messages, it => it.bossType == boss).message);

    public IEnumerator<Wait> Show(float wait, float seconds)
    {
        yield return Wait.RealSeconds(wait);
        selectionGroup.EnableGroup();
        yield return Wait.DuringReal(seconds, part => layoutGroup.Alpha = part);
    }

    public void Hide()
    {
        selectionGroup.DisableGroup();
        layoutGroup.Alpha = 0;
    }
}
