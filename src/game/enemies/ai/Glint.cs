namespace LanternsBelow;

/// <summary>A flash at an enemy's weapon that warns the player shortly before a blow.</summary>
public sealed class Glint : Component
{
    public const float Lead = 0.3f; // seconds between the flash and the blow: enough to get out of the way
    public const float MinLead = 0.2f; // if a blow comes in fewer seconds, there is no flash: it would be too late for the player
    const float FrameTime = 0.05f; // seconds for which each picture is shown

    public static readonly Template Template = new("Effects/Glint", it =>
    {
        it.Add(new SpriteRenderer { SortingLayer = Sorting.Effects });
        it.Add<Glint>();
    });

    static Sprite[] Frames => field ??= [.. Enumerable.Range(0, 4).Select(i => Sheet.Load("world/tells").Sprites[$"glint_{i}"])];

    SpriteRenderer sprite = null!;
    UnitEnemy enemy = null!;
    float time; // seconds since the flash began

    public static void Show(UnitEnemy enemy)
    {
        var glint = ZoneManager.instance!.pool.GetObject<Glint>(Template);
        glint.enemy = enemy;
        glint.time = 0;
        glint.Follow();
    }

    protected override void Wake() => sprite = Get<SpriteRenderer>()!;

    protected override void LateFrame()
    {
        time += Time.Delta;
        if (time >= FrameTime * Frames.Length || !enemy.IsRunning) ZoneManager.instance!.pool.ReturnObject(Object);
        else Follow();
    }

    void Follow()
    {
        Position = enemy.GetPoint("muzzle", enemy.spriteRenderer.FlipX);
        sprite.Sprite = Frames[(int)(time / FrameTime)];
    }
}
