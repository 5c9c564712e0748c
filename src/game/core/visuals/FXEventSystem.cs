namespace LanternsBelow;

/// <summary>What is seen when a unit is hit, and the tint of what it suffers.</summary>
public sealed class FXEventSystem : Component
{
    SpriteRenderer? mainSprite;

    public void Initialize(SpriteRenderer mainSprite) => this.mainSprite = mainSprite;
    public void AnimateColorBlink(SpriteRenderer mainSprite) => mainSprite.Flash = 1;
    public void ShowHitParticles(Vector2 hitPoint) { }
    public void ShowHitSplash(Vector2 hitPoint) { }
    public void ShowGroundStain(Vector2 hitPoint, Room room) { }
    public void AddEffect(ISpecialEffect effect) { }
    public void RemoveEffect(ISpecialEffect effect) { }

    protected override void Frame()
    {
        if (mainSprite is { Flash: > 0 }) mainSprite.Flash = Math.Max(0, mainSprite.Flash - 5 * Time.Delta);
    }
}
