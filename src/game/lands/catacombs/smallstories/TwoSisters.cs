using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>Two sisters with an umbrella, which may be shared. Whoever borrows it has to fight them.</summary>
public static class TwoSisters
{
    public static readonly Template Template = new("SmallStories/TwoSisters", it =>
    {
        var (one, other) = (Sister("SisterWithUmbrella", -0.45f), Sister("Sister", 0.5f));
        it.MetOnce(3, one.Says(Texts.ItNeverRainsDownHere), Later(3, other.Says(Texts.ThatIsWhyWeBringIt)), Later(7, one.Says(Texts.DidWeComeWithSomebody)),
            Later(10, other.Says(Texts.ThereIsRoomForThree)));

        var both = it.Add(new EnemySpot { enemies = [one.Get<EnemyNPC>()!, other.Get<EnemyNPC>()!] });
        var gone = it.MarkDone(() => (one.Active, other.Active) = (false, false));
        both.OnFallen = gone.Run;

        one.Asks(Talk(Texts.TwoSisters, "", Texts.ThereIsRoomForThreeSays,
            Answer(Texts.StandUnderIt, ChangeStats("Mind+10"), Line(Texts.ItDoesRainUnderThere)).Ends(),
            Answer(Texts.MayIBorrowIt, Drop(items: "Sword Umbrella"), Line(Texts.NowTheyAreGettingWet), Later(1.5f, Do(both.AttackPlayer))).Ends(),
            Answer(Texts.GoodEveningLadies)));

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
