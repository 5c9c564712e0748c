namespace LanternsBelow;

/// <summary>The texts that are shown at the start of the program, one after the other. Any key goes on to the next.</summary>
public sealed class UIStartGameScreen : Component, IScreenShow, IScreenDisable
{
    public SceneObject[] logos = [];
    public float timeWait = 2.6f;
    public AudioClip music = null!;

    int currentIndex;
    AudioSourceObject? heard;

    public static void Build(SceneObject it)
    {
        it.AddDark(1);
        it.Add(new UIStartGameScreen
        {
            logos = [AddCard(it, "headphones", Texts.LightsLow), AddCard(it, "foghorn", Texts.WhenAFoghornSoundsTheLamp)],
            music = AudioClip.Load("effects/night_sea_1"),
        });
    }

    static SceneObject AddCard(SceneObject it, string sign, int text)
    {
        var card = it.AddElement("Logo", new() { Size = new(1200, 0), FitsHeight = true });
        card.Add(new Column { Spacing = 64, Align = new(0.5f, 1) });
        var sprite = Sheet.Load("interface/front").Sprites[sign];
        card.AddImage(sign, sprite, new() { Size = Canvas.SizeOf(sprite) });
        card.AddParagraph(text).Align = new(0.5f, 1);
        card.Active = false;
        return card;
    }

    public void StartShow()
    {
        currentIndex = 0;
        StopRoutines();
        UIFade.Instance!.FadeIn(Colour.Black, () => StartRoutine(ShowLogo()), 0);
        heard = SoundManager.Instance?.GetAudioSource()?.SetClip(music).SetType(AudioType.UI).SetPosition(Camera.Main?.Position ?? default).Play();
    }

    public void Disable()
    {
        StopRoutines();
        heard?.FadeOutAndStop(1);
    }

    IEnumerator<Wait> ShowLogo()
    {
        Log.Message("ShowLogo");
        for (int i = 0; i < logos.Length; i++) logos[i].Active = i == currentIndex;
        currentIndex++;
        UIFade.Instance!.FadeOut(null);
        yield return Wait.Frame;
        for (float waited = 0; waited < timeWait && !Input.IsAnythingPressed; waited += Time.Step) yield return Wait.Frame;
        UIFade.Instance.FadeIn(Colour.Black, () =>
        {
            if (currentIndex < logos.Length) StartRoutine(ShowLogo());
            else EndShowLogos();
        }, UIFade.TransitionTime);
    }

    static void EndShowLogos()
    {
        MainMenuManager.Instance!.ShowUIElement(MainMenuUI.IntroScreen);
        UIFade.Instance!.FadeOut(null);
    }
}
