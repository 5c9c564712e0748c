namespace LanternsBelow;

/// <summary>A blind of reeds between two posts. When the hero pulls its cord it comes down for ten seconds, and stops feet and shots.</summary>
public sealed class ReedBlind : Component, IInteractiveItem
{
    const float Width = 2.9f; // tiles
    const float DownTime = 10, FallTime = 0.18f, FlashTime = 0.2f; // seconds; the time down begins after the fall
    const int Flashes = 6; // before it goes up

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

    public void Use(UnitPlayer player)
    {
        this.Outline(false);
        StartRoutine(Hang());
        OnDown?.Invoke();
    }

    IEnumerator<Wait> Hang()
    {
        SoundManager.PlayAt("effects/rope", Position);
        SetDown(true);
        yield return Wait.Seconds(FallTime);
        SoundManager.PlayAt("effects/hit_wood", Position, volume: 0.5f);
        yield return Wait.Seconds(DownTime - Flashes * FlashTime);
        for (int i = 0; i < Flashes; i++)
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

    protected override void SwitchedOff() => SetDown(false);

    /// <summary>Tells whether it is down and in the way from one place to the other.</summary>
    public bool IsBetween(Vector2 from, Vector2 to)
    {
        bool isOnOneSide = from.Y == to.Y || (from.Y - Position.Y) * (to.Y - Position.Y) > 0;
        if (!isDown || isOnOneSide) return false;
        float part = (Position.Y - from.Y) / (to.Y - from.Y); // of the way, up to the line of the blind
        float crossing = from.X + part * (to.X - from.X);
        return MathF.Abs(crossing - Position.X) <= Width / 2 + 0.1f;
    }
}
