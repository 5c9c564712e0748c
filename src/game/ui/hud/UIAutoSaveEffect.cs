namespace LanternsBelow;

/// <summary>Tells the player by a lamp, a word and a foghorn that the story was saved, or warns him while the file cannot be written.</summary>
public sealed class UIAutoSaveEffect : Component
{
    const float SecondsBetweenHorns = 75; // at least; one after each room would be too much
    static readonly AudioClip[] foghorn = AudioClip.LoadTakes("effects/foghorn");

    public Image ico = null!;
    public Label saved = null!, refused = null!;
    public float effectTime = 3; // seconds in which the lamp blinks
    public float length = 1; // seconds in which it lights up, and then goes out again

    double nextHornAt, blinksUntil;

    public static void Build(SceneObject above)
    {
        var sign = above.AddPiece("saved", Vector2.One, new(-28, -240));
        sign.Object.Add(new TouchPlace { anchor = Vector2.One, offset = new(-28, -344) }); // below the small map, which is lower on touch screens
        var saved = above.AddFloatingWords(Rect.At(Vector2.One, new(-76, -244), new(480, Font.Text.Capitals)));
        saved.Object.Add(new TouchPlace { anchor = Vector2.One, offset = new(-76, -348) });
        saved.SetWords(Texts.Saved);
        var refused = above.AddFloatingWords(Rect.At(Vector2.One, new(-28, -240), new(480, 0)));
        refused.Object.Add(new TouchPlace { anchor = Vector2.One, offset = new(-28, -344) });
        refused.SetWords(Texts.YourProgressCannotBeSaved);
        refused.Colour = ColorHelper.Red;
        refused.Enabled = false;
        sign.Object.Add(new UIAutoSaveEffect { ico = sign, saved = saved, refused = refused });
    }

    public void PlaySaveEffect() => StartRoutine(Blink());

    void SoundHorn()
    {
        if (Time.RealNow < nextHornAt) return;
        nextHornAt = Time.RealNow + SecondsBetweenHorns;
        UISoundsManager.Instance?.PlayUISound(UISoundClipType.None, foghorn.FirstOrDefault());
    }

    protected override void Frame() => refused.Enabled = Files.IsRefused;

    protected override void SwitchedOn()
    {
        ico.Tint = Colour.Clear;
        saved.Enabled = false;
    }

    protected override void FirstFrame() => ZoneManager.OnAutoSaveProgressZone += PlaySaveEffect;
    protected override void Destroyed() => ZoneManager.OnAutoSaveProgressZone -= PlaySaveEffect;

    IEnumerator<Wait> Blink()
    {
        yield return Wait.RealSeconds(0.5f);
        SoundHorn();
        saved.Enabled = true;
        double start = Time.Now;
        blinksUntil = start + effectTime;
        while (Time.Now < start + effectTime)
        {
            float phase = (float)(Time.Now - start) % (2 * length);
            ico.Tint = new(1, 1, 1, length - MathF.Abs(phase - length)); // opaque at half of each blink
            yield return Wait.Frame;
        }
        if (Time.Now < blinksUntil) yield break; // the lamp still blinks for a later save
        ico.Tint = Colour.Clear;
        saved.Enabled = false;
    }
}
