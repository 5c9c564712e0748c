namespace LanternsBelow;

/// <summary>Makes a tall thing transparent while the hero or an enemy is right behind it.</summary>
public sealed class Sheer : Component
{
    const float FadeSpeed = 4; // by how much the opacity changes in a second
    const float HeadHeight = 1; // tiles

    public float opacity = 0.42f; // while it covers somebody; with less, flames would be too dark

    SpriteRenderer picture = null!;
    Room? room;
    float fullOpacity, halfWidth;
    float depth; // tiles behind the thing within which it covers a unit

    protected override void Wake()
    {
        picture = Get<SpriteRenderer>()!;
        room = Object.GetAbove<Room>();
        fullOpacity = picture.Colour.A;
        halfWidth = picture.Sprite!.Bounds.Size.X / 2;
        float height = picture.Sprite.Bounds.Max.Y;
        depth = Math.Min(height, Math.Max(2, height - HeadHeight)); // further back, the head of the unit is seen above the thing
    }

    protected override void Frame()
    {
        float now = picture.Colour.A, step = FadeSpeed * Time.Delta;
        picture.Colour = picture.Colour with { A = CoversAnyUnit() ? Math.Max(opacity * fullOpacity, now - step) : Math.Min(fullOpacity, now + step) };
    }

    bool CoversAnyUnit()
    {
        if (PlayerManager.instancePlayer is { } hero && Covers(hero)) return true;
        return room != null && room.enemyList.Exists(it => !it.isDead && Covers(it));
    }

    bool Covers(Unit unit)
    {
        var offset = unit.Position - Position;
        return offset.Y > 0 && offset.Y < depth && MathF.Abs(offset.X) < halfWidth;
    }
}
