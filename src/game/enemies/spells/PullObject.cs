namespace LanternsBelow;

/// <summary>Pulls a unit to a point, and holds it there until the spell is disabled.</summary>
public sealed class PullObject : NewSpell
{
    public Unit? target; // the caster sets it before each spell, and the point too
    public Vector2 pullPoint;
    public float speed = 6; // tiles a second
    public Clip? initalAnim, loopAnim; // shown on the unit: one at the beginning, and the other until the end

    EffectAnim? animInstance;
    Vector2 startPos; // where the unit was
    float totalTime; // seconds that its way takes
    float time; // the part of its way that is over, from 0 to 1
    bool started; // until Disable is called

    public override void Execute()
    {
        if (!target.Exists()) return;
        started = true;
        time = 0;
        startPos = target.Position;
        totalTime = Vector2.Distance(startPos, pullPoint) / speed;
        animInstance = EffectSpawner.Instance?.SpawnEffect(target, initalAnim, loopAnim);
    }

    public override void Disable()
    {
        started = false;
        if (animInstance.Exists()) ZoneManager.instance?.pool.ReturnObject(animInstance.Object);
        animInstance = null;
    }

    protected override void Frame()
    {
        if (!started || !target.Exists() || Time.Delta == 0) return;
        time = totalTime > 0 ? Math.Min(1, time + Time.Delta / totalTime) : 1;
        target.Position = Vector2.Lerp(startPos, pullPoint, time);
    }
}
