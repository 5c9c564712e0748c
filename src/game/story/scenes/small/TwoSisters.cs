using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>Two of the Consoled with one umbrella. It does not rain down here. They are harmless, until they get wet.</summary>
public static class TwoSisters
{
    public static readonly Template Template = new("SmallStories/TwoSisters", it =>
    {
        var (one, other) = (Sister("SisterWithUmbrella", -0.45f), Sister("Sister", 0.5f));
        it.MetOnce(3, one.Says(22902), Later(3, other.Says(22903)), Later(7, one.Says(22904)), Later(10, other.Says(22905)));

        var both = it.Add(new EnemySpot { enemies = [one.Get<EnemyNPC>()!, other.Get<EnemyNPC>()!] });
        var gone = it.Once(() => (one.Active, other.Active) = (false, false));
        both.OnAttack = gone.Run;

        one.Asks(Talk(11880, "", 11881,
            Answer(11882, Feel("Mind+10"), Line(11885)).Ends(),
            Answer(11883, Find(items: "Sword Umbrella"), Line(11886), Later(1.5f, Do(both.AttackPlayer))).Ends(),
            Answer(11884)));

        SceneObject Sister(string name, float x)
        {
            var sister = it.AddChild(name, at: new(x, 0));
            sister.AddPerson(name.ToLowerInvariant(), isTarget: true);
            sister.Add<AnimationDelay>();
            sister.Add(new EnemyNPC { enemy = NewCultistMelee.Template });
            return sister;
        }
    });
}
