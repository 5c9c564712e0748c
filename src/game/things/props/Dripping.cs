namespace LanternsBelow;

/// <summary>Drops from a ceiling, one after another, each in another place of the room. The places follow from the time, without dice.</summary>
public sealed class Dripping : Component
{
    const float Height = 3.4f, FallTime = 0.26f; // tiles and seconds of the fall
    const float PicturesPerSecond = 15; // of the splash

    static readonly Sprite[] splash = [.. Enumerable.Range(0, 5).Select(i => Sheet.Load("world/effects").Sprites[$"drip_{i}"])];

    public float seconds = 2; // between two drops

    SpriteRenderer drop = null!, ring = null!;
    Room? room;

    protected override void Wake()
    {
        drop = Object.AddChild("Falling")
            .Add(new SpriteRenderer
            {
                Sprite = Sheet.Load("world/bits").Sprites["rain"], SortingLayer = Sorting.Effects, Colour = new(0.8f, 0.95f, 1.1f, 0.6f),
            });
        ring = Object.AddChild("Ring").Add(new SpriteRenderer { SortingLayer = Sorting.Floor, Order = 210 });
        drop.Object.LocalScale = new(1, 0.5f);
        room = Object.GetAbove<Room>();
    }

    protected override void Frame()
    {
        if (room == null) return;
        float drops = (float)(Time.Now / seconds % 10000); // 7.25: drop 7 began to fall a quarter of `seconds` ago
        float number = MathF.Floor(drops);
        float since = (drops - number) * seconds; // this drop has begun to fall
        Vector2 place = new(Part(number * 1.37f + seconds) * room.conf.area.width, Part(number * 2.71f + seconds * 5) * room.conf.area.height);
        int picture = (int)((since - FallTime) * PicturesPerSecond);
        bool isFloor = room.conf.area.IsFloor((int)place.X, (int)place.Y);
        drop.Enabled = isFloor && since < FallTime;
        ring.Enabled = isFloor && since >= FallTime && picture < splash.Length;
        Object.Position = room.Position + place;
        if (drop.Enabled) drop.Object.LocalPosition = new(0, Height * (1 - since / FallTime));
        if (ring.Enabled) ring.Sprite = splash[picture];
    }

    /// <summary>A number from 0 to 1 that looks random.</summary>
    static float Part(float at) => MathF.Abs(MathF.Sin(at * 12.9898f) * 437.585f) % 1;
}
