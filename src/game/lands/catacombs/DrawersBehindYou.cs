using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>
/// An ambush: when the hero reaches the middle of the hall, the drawers open behind him. One holds a chest; out of the others, and out of those that stood
/// open before, step enemies.
/// </summary>
public static class DrawersBehindYou
{
    const int EnemyCount = 5;

    public static readonly Template Template = new("Catacombs/DrawersBehindYou", it =>
    {
        var chest = it.AddChild("In a drawer");
        chest.Active = false;
        chest.AddChild("Chest").Add<RandomChest>();
        CollisionEventTrigger middle = new() { isOneCallEvent = true };
        middle.gamePlayEvents =
        [
            it.MarkDone(() =>
            {
                middle.isUsed = true;
                Open();
            }),
            Sound("effects/door_open"), Shake(), Line(Texts.ICouldHaveSworn),
            Do(() =>
            {
                var stoodOpen = Drawers("drawers_open").ConvertAll(it => it.Position);
                foreach (var drawers in Open().Skip(1).Concat(stoodOpen).Take(EnemyCount))
                    MonsterSpawnPoint.Any.Instantiate<MonsterSpawnPoint>(drawers + new Vector2(0, -1.2f), parent: it).Spawn(it.GetAbove<Room>()!);
            }),
        ];
        it.Add(new BoxCollider { Size = new(2, 9), IsTrigger = true });
        it.Add(middle);

        List<SpriteRenderer> Drawers(string picture) => [.. it.Parent!.Children.Select(it => it.Get<SpriteRenderer>()).OfType<SpriteRenderer>()
            .Where(it => it.Sprite == Sheet.Load("world/catacombs").Sprites[picture])];

        // returns where they stand, the one with the chest first
        List<Vector2> Open()
        {
            var opened = Drawers("drawers");
            foreach (var drawers in opened) drawers.Sprite = Sheet.Load("world/catacombs").Sprites["drawers_open"];
            if (opened.Count > 0) chest.Position = opened[0].Position + new Vector2(0, -0.7f);
            chest.Active = true;
            return opened.ConvertAll(it => it.Position);
        }
    });
}
