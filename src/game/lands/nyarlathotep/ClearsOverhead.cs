namespace LanternsBelow;

/// <summary>A roof that turns clear while a unit is under it.</summary>
public sealed class ClearsOverhead : Component
{
    const float ClearAlpha = 0.32f, FadeSpeed = 4, LookInterval = 0.15f; // of 1, of 1 a second, seconds

    public Vector2 size;
    public Sprite? roof;

    SpriteRenderer? picture;
    float timeToLook;
    bool isUnitBelow, coversHero;

    protected override void FirstFrame() => // sorted by its front edge
        picture = Object.Add(new SpriteRenderer { Sprite = roof, SortingLayer = Sorting.Player, Order = SpriteOrder.OrderAt(Position.Y - size.Y / 2 - 0.1f) });

    protected override void Frame()
    {
        timeToLook -= Time.Delta;
        if (timeToLook < 0)
        {
            timeToLook = LookInterval;
            isUnitBelow = Scene.All<Unit>().Exists(it => it.type != UnitType.Item && !it.isDead && Covers(it.Position));
            TellHero();
        }
        float now = picture!.Colour.A, step = FadeSpeed * Time.Delta;
        picture.Colour = picture.Colour with { A = isUnitBelow ? Math.Max(ClearAlpha, now - step) : Math.Min(1, now + step) };
    }

    protected override void SwitchedOff() => PlayerManager.instancePlayer?.isUnderRoof = false;

    /// <summary>Tells the hero only when he comes under this roof or leaves it: in between, another roof may have told him that he is under it.</summary>
    void TellHero()
    {
        if (PlayerManager.instancePlayer is not { } hero || coversHero == Covers(hero.Position)) return;
        coversHero = !coversHero;
        hero.isUnderRoof = coversHero;
    }

    bool Covers(Vector2 place) => MathF.Abs(place.X - Position.X) < size.X / 2 && MathF.Abs(place.Y - Position.Y) < size.Y / 2 + 0.2f;
}
