namespace LanternsBelow;

/// <summary>The table on which a boss, Number Nineteen, lies until the hero comes in.</summary>
public sealed class OperatingTable : Component
{
    const float SitUpTime = 0.75f, StepDownTime = 0.55f; // seconds
    const int OrderOnTable = 30; // in front of the table

    static readonly Vector2 Top = new(0, 0.62f), Floor = new(0, -0.9f); // where he lies, and where he steps down

    public static readonly Template Template = new("Catacombs/OperatingTable", it =>
    {
        CatacombsProps.Slab.Extend(it);
        var table = it.Add<OperatingTable>();
        BossMeeting.Add(it, _ => table.StartRoutine(table.GetUp()));
    });

    ZombieBossOctopus? patient;
    Awaited? lying; // his state until he gets up

    protected override void FirstFrame()
    {
        patient = Object.GetAbove<Room>()!.enemiesContainer.GetBelow<ZombieBossOctopus>();
        if (patient is not { isDead: false }) return;
        lying = new(patient, lyingClip: "Lie");
        patient.ChangeState(lying);
        patient.Position = Position + Top;
        patient.spriteOrder.sortingOrderTweak = OrderOnTable;
    }

    IEnumerator<Wait> GetUp()
    {
        SoundManager.PlayAt("effects/touch_cloth", Position);
        lying?.Rise();
        yield return Wait.Seconds(SitUpTime);
        yield return Wait.During(StepDownTime, t => patient!.Position = Position + Vector2.Lerp(Top, Floor, t));
        patient!.spriteOrder.sortingOrderTweak = 0;
    }

    /// <summary>No longer draws him in front of the table. Needed if the hero leaves while he gets up.</summary>
    protected override void SwitchedOff() => patient?.spriteOrder.sortingOrderTweak = 0;
}
