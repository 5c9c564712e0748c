namespace LanternsBelow;

/// <summary>A blind of reeds between two posts. When the hero pulls its cord it closes for ten seconds, and stops feet and shots.</summary>
public sealed class ReedBlind : Component, IInteractiveItem
{
    const float ClosedTime = 10, Width = 2.9f, FallTime = 0.18f;

    public static readonly Template Template = new("Desert/ReedBlind", it =>
    {
        DesertProps.ReedBlind.Extend(it);
        it.Add<SpriteOutline>();
        it.Add(new BoxCollider { Size = new(3, 1.5f), IsTrigger = true });
        var cloth = it.AddChild("Cloth");
        cloth.Layer = Layers.Item;
        cloth.Add<RoomItem>();
        cloth.Add(new BoxCollider { Size = new(Width, 0.3f) });
        cloth.Active = false;
        it.Add<ReedBlind>();
    });

    SpriteRenderer picture = null!;
    Sprite up = null!;
    SceneObject cloth = null!;

    /// <summary>Called when the hero has let it down.</summary>
    public event Action? OnDown;

    public bool isDown => cloth.Active;
    public bool isActivate => isDown;

    /// <summary>Tells whether it is down and in the way from one place to the other.</summary>
    public bool IsBetween(Vector2 from, Vector2 to)
    {
        if (!isDown || (from.Y - Position.Y) * (to.Y - Position.Y) > 0 || from.Y == to.Y) return false;
        float x = from.X + (to.X - from.X) * (Position.Y - from.Y) / (to.Y - from.Y);
        return MathF.Abs(x - Position.X) <= Width / 2 + 0.1f;
    }

    public void Use(UnitPlayer player)
    {
        this.Outline(false);
        StartRoutine(Hang());
        OnDown?.Invoke();
    }

    protected override void Wake()
    {
        picture = Get<SpriteRenderer>()!;
        cloth = Object.Find("Cloth")!;
        up = picture.Sprite!;
    }

    protected override void SwitchedOff() => Set(false);

    IEnumerator<Wait> Hang()
    {
        SoundManager.PlayAt("effects/rope", Position);
        Set(true);
        yield return Wait.Seconds(FallTime);
        SoundManager.PlayAt("effects/hit_wood", Position, 0.5f);
        yield return Wait.Seconds(ClosedTime - 1.2f);
        for (int i = 0; i < 6; i++) // it flashes before it goes up
        {
            picture.Flash = i % 2 == 0 ? 0.25f : 0;
            yield return Wait.Seconds(0.2f);
        }
        SoundManager.PlayAt("effects/rope", Position, 0.6f);
        Set(false);
    }

    void Set(bool isHanging)
    {
        if (isHanging == isDown) return;
        cloth.Active = isHanging;
        picture.Sprite = isHanging ? StoryThings.Picture("desert/reed_blind_down") : up;
        picture.Flash = 0;
        if (Object.Active) ZoneManager.instance?.AdjustNavMaps();
    }
}
