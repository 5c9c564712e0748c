using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>Two drawers that lead to each other: a quick way out of a bad corner.</summary>
public static class ThroughDrawers
{
    public static readonly Template Template = new("Catacombs/ThroughDrawers", it =>
    {
        var way = it.Add<QuestChangePlayerPosition>();
        way.points = [Drawer("This drawer", default, leadsTo: 1), Drawer("That drawer", new(15.4f, -2.6f), leadsTo: 0)];

        SceneObject Drawer(string name, Vector2 at, int leadsTo)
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
