namespace LanternsBelow;

/// <summary>Number Nineteen is laid out under the great lamp. Whoever comes in looks at him, and then he gets up.</summary>
public sealed class OperatingTable : Component
{
    const float SitsUp = 0.75f, StepsDown = 0.55f;
    const int OnIt = 30;

    static readonly Vector2 Top = new(0, 0.62f), Floor = new(0, -0.9f);

    public static readonly Template Template = new("Catacombs/OperatingTable", it =>
    {
        CatacombsProps.Slab.Extend(it);
        var table = it.Add<OperatingTable>();
        MasterEntrance.Add(it, _ => table.StartRoutine(table.GetUp()));
    });

    ZombieBossOctopus? patient;
    Awaited? awaited;

    protected override void FirstFrame()
    {
        patient = Object.GetAbove<Room>()!.enemiesContainer.GetBelow<ZombieBossOctopus>();
        if (patient is not { isDead: false }) return;
        patient.ChangeState(awaited = new(patient, lies: "Lie"));
        (patient.Position, patient.spriteOrder.sortingOrderTweak) = (Position + Top, OnIt);
    }

    /// <summary>He sits up, and then his feet find the floor.</summary>
    IEnumerator<Wait> GetUp()
    {
        SoundManager.PlayAt("effects/touch_cloth", Position);
        awaited?.Rise();
        yield return Wait.Seconds(SitsUp);
        yield return Wait.During(StepsDown, t => patient!.Position = Position + Vector2.Lerp(Top, Floor, t));
        patient!.spriteOrder.sortingOrderTweak = 0;
    }

    /// <summary>Whoever leaves in the middle of it finds him on his feet.</summary>
    protected override void SwitchedOff() => patient?.spriteOrder.sortingOrderTweak = 0;
}
