namespace LanternsBelow;

/// <summary>Shows one picture after the other, again and again, without an animator.</summary>
public sealed class AnimationLoop : Component
{
    public Sprite[] sprites = [];
    public float timeDelay = 0.1f; // seconds for each picture
    public bool isRandomStartIndex, isCallFinishAnimation;
    public Action OnFinishAnimation = () => { }; // called at each return to the first picture, if wanted
    SpriteRenderer _renderer = null!;
    int currentSprite;
    double lastTime; // when it came

    protected override void Wake() => _renderer = Get<SpriteRenderer>()!;

    protected override void SwitchedOn()
    {
        currentSprite = isRandomStartIndex && sprites.Length > 0 ? ShowDice.Int(0, sprites.Length) : 0;
        lastTime = Time.Now;
        Show();
    }

    protected override void LateFrame()
    {
        if (Time.Now < lastTime + timeDelay || sprites.Length == 0) return;
        lastTime = Time.Now;
        currentSprite = (currentSprite + 1) % sprites.Length;
        if (currentSprite == 0 && isCallFinishAnimation) OnFinishAnimation();
        if (IsRunning) Show();
    }

    void Show()
    {
        if (sprites.Length > 0) _renderer.Sprite = sprites[currentSprite];
    }
}
