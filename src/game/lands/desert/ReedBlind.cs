namespace LanternsBelow;

/// <summary>A blind of reeds between two posts. When the hero pulls its cord it closes for ten seconds, and stops feet and shots.</summary>
public sealed class ReedBlind : Component, IInteractiveItem
{
    const float ClosedTime = 10, FallTime = 0.18f, FlashTime = 0.2f;
    const float Width = 2.9f;
    const int Flashes = 6;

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

    SpriteRenderer picture => field ??= Get<SpriteRenderer>()!;
    SceneObject cloth => field ??= Object.Find("Cloth")!;

    /// <summary>Called when the hero has let it down.</summary>
    public event Action? OnDown;

    public bool isDown => cloth.Active;
    public bool isActivate => isDown; // true: cannot be used

    /// <summary>Tells whether it is down and in the way from one place to the other.</summary>
    public bool IsBetween(Vector2 from, Vector2 to)
    {
        bool isOnOneSide = (from.Y - Position.Y) * (to.Y - Position.Y) > 0;
        if (!isDown || isOnOneSide || from.Y == to.Y) return false;
        float x = from.X + (to.X - from.X) * (Position.Y - from.Y) / (to.Y - from.Y);
        return MathF.Abs(x - Position.X) <= Width / 2 + 0.1f;
    }

    public void Use(UnitPlayer player)
    {
        this.Outline(false);
        StartRoutine(Hang());
        OnDown?.Invoke();
    }

    protected override void SwitchedOff() => SetDown(false);

    IEnumerator<Wait> Hang()
    {
        SoundManager.PlayAt("effects/rope", Position);
        SetDown(true);
        yield return Wait.Seconds(FallTime);
        SoundManager.PlayAt("effects/hit_wood", Position, volume: 0.5f);
        yield return Wait.Seconds(ClosedTime - Flashes * FlashTime);
        for (int i = 0; i < Flashes; i++) // it flashes before it goes up
        {
            picture.Flash = i % 2 == 0 ? 0.25f : 0;
            yield return Wait.Seconds(FlashTime);
        }
        SoundManager.PlayAt("effects/rope", Position, volume: 0.6f);
        SetDown(false);
    }

    void SetDown(bool isHanging)
    {
        if (isHanging == isDown) return;
        cloth.Active = isHanging;
        picture.Sprite = StoryThings.Picture(isHanging ? "desert/reed_blind_down" : "desert/reed_blind");
        picture.Flash = 0;
        if (Object.Active) ZoneManager.instance?.AdjustNavMaps();
    }
}
