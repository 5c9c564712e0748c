using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>Sand that listens during a fight: beside a hero who has walked on it for too long an enemy rises. Boards on it are safe.</summary>
public sealed class SoundingSand : Component
{
    const float ListenTime = 2.5f, WarningTime = 0.7f, DazeTime = 0.8f; // seconds
    const float RiseDistance = 1.3f; // tiles from the hero
    const int MostRisen = 6;

    public static readonly Template Template = new("Desert/SoundingSand", it => it.Add<SoundingSand>());

    SceneObject[] boards = [];
    Room room => field ??= Object.GetAbove<Room>()!;
    float heardFor; // seconds for which the hero has been on the sand since the last enemy rose
    int risen;

    protected override void Wake() => DesertBug.Template.Preload();

    protected override void FirstFrame() => boards = [.. room.Things(DesertProps.SandPlanks.Name)];

    protected override void Frame()
    {
        bool isListening = risen < MostRisen && room.isLiveMonsters;
        if (!isListening || PlayerManager.instancePlayer is not { isDead: false } hero || IsOnBoards(hero.Position)) return;
        heardFor += Time.Delta;
        if (heardFor < ListenTime) return;
        heardFor = 0;
        risen++;
        int direction = 45 * Rng.Int(0, 8); // degrees
        var place = AngleHelper.GetPos(hero.Position, direction, RiseDistance);
        StartRoutine(Rise(room.IsPointWithinRoom(place) ? place : hero.Position));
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
        var bug = room.AddEnemy(DesertBug.Template, place);
        bug.alwaysSeePlayer = true;
        bug.Daze(DazeTime);
        if (risen == 1) Line(Texts.ItWasListeningToMyFeet).Run();
    }
}
