using LanternsBelow.GamePlayEvents;
using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>
/// An ambush: when the hero reaches the middle of the hall, the drawers open behind him. Enemies step out of all but one, which holds a chest.
/// </summary>
public static class DrawersBehindYou
{
    public static readonly Template Template = new("Catacombs/DrawersBehindYou", it =>
    {
        var chest = it.AddChild("In a drawer");
        chest.Active = false;
        chest.AddChild("Chest").Add<RandomChest>();
        CollisionEventTrigger middle = new() { isOneCallEvent = true };
        middle.gamePlayEvents =
        [
            it.Once(() =>
            {
                middle.isUsed = true;
                Open();
            }),
            Sound("effects/door_open"), Shake(), Line(Texts.ICouldHaveSworn),
            Do(() =>
            {
                foreach (var drawers in Open().Skip(1))
                    MonsterSpawnPoint.Any.Instantiate<MonsterSpawnPoint>(drawers + new Vector2(0, -1.2f), parent: it).Spawn(it.GetAbove<Room>()!);
            }),
        ];
        it.Add(new BoxCollider { Size = new(2, 9), IsTrigger = true });
        it.Add(middle);

        // returns where they stand, the one with the chest first
        List<Vector2> Open()
        {
            var pictures = Sheet.Load("world/catacombs").Sprites;
            List<Vector2> opened = [];
            foreach (var furniture in it.Parent!.Children)
                if (furniture.Get<SpriteRenderer>() is { } picture && picture.Sprite == pictures["drawers"])
                {
                    picture.Sprite = pictures["drawers_open"];
                    opened.Add(furniture.Position);
                }
            if (opened.Count > 0) chest.Position = opened[0] + new Vector2(0, -0.7f);
            chest.Active = true;
            return opened;
        }
    });
}
