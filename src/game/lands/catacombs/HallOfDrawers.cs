using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>What happens in the Hall of Drawers, where the dead lie in the wall.</summary>
public static class HallOfDrawers
{
    const int EnemyCount = 5;

    public static readonly Template
        /// <summary>An ambush in the middle of the hall: drawers open behind the hero. One holds a chest, enemies step out of the others.</summary>
        DrawersBehindYou = new("Catacombs/DrawersBehindYou", it =>
        {
            var chest = it.AddChild("In a drawer");
            chest.Active = false;
            chest.AddChild("Chest").Add<RandomChest>();
            CollisionEventTrigger middle = new() { isOneCallEvent = true };
            middle.gamePlayEvents = [it.MarkDone(Restore), Sound("effects/door_open"), Shake(), Line(Texts.ICouldHaveSworn), Do(Ambush)];
            it.Add(new BoxCollider { Size = new(2, 9), IsTrigger = true });
            it.Add(middle);

            void Restore()
            {
                middle.isUsed = true;
                OpenAll();
            }

            void Ambush()
            {
                var withoutChest = Drawers("drawers").Skip(1);
                SceneObject[] exits = [.. withoutChest.Concat(Drawers("drawers_open")).Take(EnemyCount)];
                OpenAll();
                foreach (var drawer in exits)
                    MonsterSpawnPoint.Any.Instantiate<MonsterSpawnPoint>(drawer.Position + new Vector2(0, -1.2f), parent: it).Spawn(it.GetAbove<Room>()!);
            }

            // opens all drawers, and shows the chest before the first of those that were shut
            void OpenAll()
            {
                var shut = Drawers("drawers");
                foreach (var drawer in shut) drawer.Get<SpriteRenderer>()!.Sprite = StoryThings.Picture("catacombs/drawers_open");
                if (shut.Count > 0) chest.Position = shut[0].Position + new Vector2(0, -0.7f);
                chest.Active = true;
            }

            List<SceneObject> Drawers(string picture) =>
                [.. it.Parent!.Children.Where(thing => thing.Get<SpriteRenderer>()?.Sprite == StoryThings.Picture("catacombs/" + picture))];
        }),

        /// <summary>Two drawers that lead to each other: a quick way out of a bad corner.</summary>
        ThroughDrawers = new("Catacombs/ThroughDrawers", it =>
        {
            var way = it.Add<QuestChangePlayerPosition>();
            way.points = [AddDrawer("This drawer", default, leadsTo: 1), AddDrawer("That drawer", new(15.4f, -2.6f), leadsTo: 0)];

            // returns the place before the drawer, where the hero comes out
            SceneObject AddDrawer(string name, Vector2 at, int leadsTo)
            {
                var drawer = it.AddChild(name, at);
                drawer.BeUsable("drawer_way", new(0.9f, 0.5f));
                drawer.Get<RoomItem>()!.isQuestObject = false;
                drawer.Add(new RoomObjectTrigger
                {
                    isReusable = true, gamePlayEvents = [Sound("effects/door_shut"), Do(() => way.SetPosition(leadsTo)), Sound("effects/door_open")],
                });
                return drawer.AddChild("Before it", new(0, -0.9f));
            }
        });
}
