using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>During a fight, an enemy rises beside a hero who has stood on this sand for too long. Boards on it are safe.</summary>
public sealed class SoundingSand : Component
{
    const float ListenTime = 2.5f, WarningTime = 0.7f, DazeTime = 0.8f, RiseDistance = 1.3f;
    const int MostRisen = 6;

    SceneObject[] boards = [];
    Room room => field ??= Object.GetAbove<Room>()!;
    float sinceListened;
    int risen;

    protected override void Wake() => DesertBug.Template.Preload();

    protected override void FirstFrame() => boards = [.. room.Things(DesertProps.SandPlanks.Name)];

    protected override void Frame()
    {
        if (risen == MostRisen || !room.isLiveMonsters || PlayerManager.instancePlayer is not { isDead: false } hero || IsOnBoards(hero.Position)) return;
        sinceListened += Time.Delta;
        if (sinceListened < ListenTime) return;
        sinceListened = 0;
        risen++;
        // in one of eight directions
        var side = AngleHelper.GetPos(hero.Position, Rng.Int(0, 8) * 45, RiseDistance);
        StartRoutine(Rise(room.IsPointWithinRoom(side) ? side : hero.Position));
    }

    bool IsOnBoards(Vector2 feet) => Array.Exists(boards, it => it.Get<SpriteRenderer>()!.Bounds.Contains(feet));

    IEnumerator<Wait> Rise(Vector2 place)
    {
        SoundManager.PlayAt("effects/rise", place);
        for (int i = 0; i < 3; i++)
        {
            Blast.Show(Blast.Dust, place);
            yield return Wait.Seconds(WarningTime / 3);
        }
        var one = room.AddEnemy(DesertBug.Template, place);
        one.alwaysSeePlayer = true;
        one.Daze(DazeTime);
        if (risen == 1) Line(Texts.ItWasListeningToMyFeet).Run();
    }
}

/// <summary>Lets the wind blow only while there is a fight, and fills the air with sand meanwhile.</summary>
public sealed class SandInTheAir : Component
{
    const float MostAlpha = 0.7f, FadeTime = 0.6f;

    public Drift wind = null!;
    public SpriteRenderer veil = null!;

    Room room => field ??= Object.GetAbove<Room>()!;
    float density;

    protected override void Frame()
    {
        if (room.isLiveMonsters) wind.Activate();
        else wind.Deactivate();
        density = Math.Clamp(density + (wind.isBlowing ? Time.Delta : -Time.Delta) / FadeTime, 0, 1);
        veil.Colour = Colour.White with { A = MostAlpha * density };
    }
}
