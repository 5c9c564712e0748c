namespace LanternsBelow;

/// <summary>A vial for health or energy: its height shows the limit, its liquid the present value, which changes smoothly.</summary>
public sealed class StatFlaskManager : Component
{
    const float MaxSizeMultiplier = 28; // height of the vial for every two points of the limit
    const int LeastHeight = 24; // pixels of the interface, each as large as Canvas.Pixel
    const float Neck = 8 * Canvas.Pixel; // height of the cork and the neck, above the liquid
    const float Bottom = 2 * Canvas.Pixel; // height of the glass below the liquid

    const float BlinkSeconds = 0.5f;

    static readonly Colour Warning = new(2.2f, 1.6f, 1.2f);

    public float timeChangeFilling = 0.2f;
    public Image fillBar = null!;
    public Rect flask = null!;
    public GaugeName name = null!;

    public float valueLimit { get; private set; }
    public float currentValue { get; private set; }
    public float targetFillValue { get; private set; }

    /// <summary>The part of the glass that is full at this moment, on the way to <see cref="targetFillValue"/>.</summary>
    public float Level { get; private set; }

    float startFillValue;
    double startTimeFilling, blinkEnd;
    bool isChanging;

    /// <param name="liquid">the full vial, drawn over the empty one</param>
    public static StatFlaskManager Build(SceneObject above, string liquid, float x)
    {
        var glass = above.AddImage("Vial", Panels.Piece("vial"), Rect.At(new(0, 1), new(x, -24), new(60, 96)));
        var full = glass.Object.AddImage("Liquid", Panels.Piece(liquid), Rect.Fill());
        glass.Border = full.Border = 7;
        return glass.Object.Add(new StatFlaskManager { fillBar = full, flask = glass.Rect });
    }

    public void ChangeMaxAmount(float newMaxValue)
    {
        if (newMaxValue == valueLimit) return;
        valueLimit = newMaxValue;
        float pixels = MathF.Round(valueLimit * MaxSizeMultiplier / 2 / Canvas.Pixel);
        flask.Size = new(flask.Size.X, Math.Max(LeastHeight, pixels) * Canvas.Pixel);
        HardChangeCurentAmount(currentValue);
    }

    public void ChangeCurrentAmount(float newValue)
    {
        if (newValue < currentValue) name.ShowOnce();
        if (newValue != currentValue) HardChangeCurentAmount(newValue);
    }

    /// <summary>Starts to move the liquid from its present level to that of a value.</summary>
    public void HardChangeCurentAmount(float newValue)
    {
        currentValue = newValue;
        startTimeFilling = Time.Now;
        startFillValue = Level;
        targetFillValue = valueLimit > 0 ? newValue / valueLimit : 0;
        isChanging = true;
    }

    /// <summary>Makes the vial blink for a moment, to show that there is too little in it.</summary>
    public void Blink()
    {
        if (Time.Now >= blinkEnd) blinkEnd = Time.Now + BlinkSeconds;
    }

    protected override void Frame()
    {
        bool isLit = Time.Now < blinkEnd && (int)((blinkEnd - Time.Now) * 8) % 2 == 1; // in every other eighth of a second
        Get<Image>()!.Tint = isLit ? Warning : Colour.White;
        if (!isChanging) return;
        float part = Math.Clamp((float)(Time.Now - startTimeFilling) / timeChangeFilling, 0, 1);
        Level = startFillValue + (targetFillValue - startFillValue) * part;
        isChanging = part < 1;
        float height = flask.Size.Y;
        fillBar.Fill = Level <= 0 ? 0 : (Bottom + (height - Neck - Bottom) * Math.Min(Level, 1)) / height;
    }
}
