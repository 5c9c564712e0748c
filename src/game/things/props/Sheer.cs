namespace LanternsBelow;

/// <summary>Makes a tall thing transparent while the hero or an enemy is right behind it.</summary>
public sealed class Sheer : Component
{
    const float FadeSpeed = 4, HeadHeight = 1;

    /// <summary>Its opacity then. With less, flames would be too dark.</summary>
    public float opacity = 0.42f;

    SpriteRenderer picture = null!;
    Room? room;
    float whole, half, near;

    protected override void Wake()
    {
        picture = Get<SpriteRenderer>()!;
        room = Object.GetAbove<Room>();
        whole = picture.Colour.A;
        half = picture.Sprite!.Bounds.Size.X / 2;
        near = Math.Min(picture.Sprite.Bounds.Max.Y, Math.Max(2, picture.Sprite.Bounds.Max.Y - HeadHeight));
    }

    protected override void Frame()
    {
        float now = picture.Colour.A, step = FadeSpeed * Time.Delta;
        picture.Colour = picture.Colour with { A = IsBeforeFight() ? Math.Max(opacity * whole, now - step) : Math.Min(whole, now + step) };
    }

    bool IsBeforeFight()
    {
        if (PlayerManager.instancePlayer is { } hero && IsBefore(hero)) return true;
        if (room == null) return false;
        foreach (var enemy in room.enemyList)
            if (!enemy.isDead && IsBefore(enemy)) return true;
        return false;
    }

    bool IsBefore(Unit who) => who.Position.Y - Position.Y is > 0 and var behind && behind < near && MathF.Abs(who.Position.X - Position.X) < half;
}
