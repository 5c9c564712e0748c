namespace LanternsBelow;

/// <summary>A wall of painted tiles. During a fight, a shot that hits it knocks one off, and an enemy who was painted there steps down.</summary>
public sealed class WallThatTells : Component
{
    const float PauseTime = 5, WarningTime = 0.9f; // seconds from one enemy to the next, and for which a tile glows before one
    const int MostEnemies = 3;
    static readonly Vector2[] pictures = [new(-8.4f, 0), new(-3.3f, 2), new(3.3f, 2), new(8.4f, 0)]; // seen from the middle of the wall

    Room room => field ??= Object.GetAbove<Room>()!;
    double nextAt;
    int steppedDown;

    public static readonly Template Template = new("IceCity/WallThatTells", it =>
    {
        WallThatTells wall = new();
        foreach (var foot in pictures)
        {
            var strip = it.AddChild("Tiles", foot);
            strip.Layer = Layers.Item;
            strip.Add(new BoxCollider { Size = new(3, 0.3f), Offset = new(0, 0.05f), IsTrigger = true });
            strip.Add(new Struck { OnStruck = _ => wall.LoseTile(strip.Position) });
        }
        it.Add(wall);
    });

    void LoseTile(Vector2 foot)
    {
        SoundManager.PlayAt("effects/break_stone", foot);
        Blast.Show(Blast.Dust, foot);
        if (!room.isLiveMonsters || steppedDown == MostEnemies || Time.Now < nextAt) return;
        steppedDown++;
        nextAt = Time.Now + PauseTime;
        StartRoutine(StepDown(foot + new Vector2(0, -0.7f)));
    }

    IEnumerator<Wait> StepDown(Vector2 place)
    {
        var tile = Object.AddChild("Tile");
        tile.Position = place;
        tile.Add(new SpriteRenderer { Sprite = StoryThings.Picture("icecity/fallen_tile"), SortingLayer = Sorting.Floor, Order = 60 });
        tile.Add(new Lamp { Colour = IceCityProps.starlight, Radius = 2.6f, Height = 0.5f, Flicker = 0.4f, HasShadows = false });
        yield return Wait.Seconds(WarningTime);
        tile.Destroy();
        if (room.isLiveMonsters) room.AddRandomEnemy(MonsterSpawnPoint.Melee, place);
    }
}
