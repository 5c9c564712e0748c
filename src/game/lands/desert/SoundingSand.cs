using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>Sand that listens to feet: while a fight lasts, something rises beside whoever has stood on it for too long. Boards make no sound down there.</summary>
public sealed class SoundingSand : Component
{
    const float Patience = 2.5f, Warning = 0.7f, Daze = 0.8f, Beside = 1.3f;
    const int Most = 6;

    SceneObject[] boards = [];
    Room room = null!;
    float heard;
    int risen;

    protected override void Wake() => DesertBug.Template.Foresee();

    protected override void FirstFrame()
    {
        room = Object.GetAbove<Room>()!;
        boards = [.. room.Things(DesertProps.SandPlanks.Name)];
    }

    protected override void Frame()
    {
        if (risen == Most || !room.isLiveMonsters || PlayerManager.instancePlayer is not { isDead: false } hero || IsOnBoards(hero.Position)) return;
        if ((heard += Time.Delta) < Patience) return;
        heard = 0;
        risen++;
        var side = AngleHelper.GetPos(hero.Position, Rng.Int(0, 8) * 45, Beside);
        StartRoutine(Rise(room.IsPointWithinRoom(side) ? side : hero.Position));
    }

    bool IsOnBoards(Vector2 feet)
    {
        foreach (var it in boards)
            if (it.Get<SpriteRenderer>()!.Bounds.Contains(feet)) return true;
        return false;
    }

    IEnumerator<Wait> Rise(Vector2 place)
    {
        SoundManager.PlayAt("effects/rise", place);
        for (int i = 0; i < 3; i++)
        {
            Blast.Show(Hazards.Dust, place);
            yield return Wait.Seconds(Warning / 3);
        }
        var one = room.AddEnemy(DesertBug.Template, place);
        one.alwaysSeePlayer = true;
        one.Baffle(Daze);
        if (risen == 1) Line(Texts.ItWasListeningToMyFeet).Run();
    }
}

/// <summary>While it blows there is more sand than air. When nobody fights any more it lies down.</summary>
public sealed class SandInTheAir : Component
{
    const float Thick = 0.7f, Seconds = 0.6f;

    static readonly Colour dust = Colour.White;

    public Drift wind = null!;
    public SpriteRenderer veil = null!;

    Room room = null!;
    float density;

    protected override void Wake() => room = Object.GetAbove<Room>()!;

    protected override void Frame()
    {
        if (room.isLiveMonsters) wind.Activate();
        else wind.Deactivate();
        density = Math.Clamp(density + (wind.isBlowing ? Time.Delta : -Time.Delta) / Seconds, 0, 1);
        veil.Colour = dust with { A = Thick * density };
    }
}
