namespace LanternsBelow;

/// <summary>Shows pictures in turn on the image of its object, also while the game is paused.</summary>
public sealed class UIImageAnimation : Component
{
    public Sprite[] sprites = [];
    public float timeDelay = 0.25f;
    public bool isRandomStartIndex, isCallFinishAnimation;
    public Action OnFinishAnimation = () => { };

    Image _renderer = null!;
    int currentSprite;
    double lastTime;

    protected override void FirstFrame()
    {
        _renderer = Get<Image>()!;
        // not Rng: an open menu must not change the rest of the game
        currentSprite = isRandomStartIndex ? ShowDice.Int(0, sprites.Length) : 0;
        lastTime = Time.RealNow;
        _renderer.Sprite = sprites[currentSprite];
    }

    protected override void Frame()
    {
        if (Time.RealNow - lastTime < timeDelay) return;
        lastTime = Time.RealNow;
        currentSprite++;
        if (currentSprite >= sprites.Length)
        {
            currentSprite = 0;
            if (isCallFinishAnimation) OnFinishAnimation();
        }
        _renderer.Sprite = sprites[currentSprite];
    }
}
