namespace LanternsBelow;

/// <summary>A burning skull over a door that leads to a boss.</summary>
public sealed class DoorBossSign : Component
{
    const float FadeSeconds = 0.5f, SecondsPerPicture = 0.15f;

    SpriteRenderer sign = null!;

    protected override void Wake()
    {
        sign = Object.Add(new SpriteRenderer { Sprite = Sheet.Load("world/doors").Sprites["boss_sign"], SortingLayer = Sorting.Walls, Order = 9, Glow = 0.6f });
        Object.AddFlames("doors", "boss_sign");
        Get<Flickering>()!.picturesPerSecond = 1 / SecondsPerPicture;
    }

    protected override void SwitchedOn()
    {
        sign.Enabled = Object.GetAbove<Door>()!.connectedDoor is { props.room.isBoss: true };
        if (sign.Enabled) StartRoutine(Appear());

        IEnumerator<Wait> Appear()
        {
            yield return Wait.During(FadeSeconds, t => sign.Colour = new(1, 1, 1, t));
        }
    }
}
