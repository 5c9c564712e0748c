namespace LanternsBelow;

/// <summary>Sends six penguins across the room in single file, every few seconds. They stop shots, and cannot be hurt.</summary>
public sealed class Crossing : Component
{
    const float Interval = 8, TimeBetween = 0.85f, WalkSpeed = 1.7f;
    const int FileLength = 6;

    /// <summary>Where they come up and where they go down, seen from the middle of their way.</summary>
    static readonly Vector2 from = new(0, 4.7f), to = new(0, -4.1f);

    readonly List<SceneObject> walking = [];
    float time = Interval - 2; // the first ones come after two seconds
    int toCome;

    public static readonly Template Template = new("IceCity/Crossing", it => it.Add<Crossing>());

    public static readonly Template Pedestrian = new("Critters/Pedestrian", it =>
    {
        it.AddStandingSprite();
        it.Add(new Animator(new("creatures/pedestrian")));
        it.AddHitBox(at: new(0, 0.5f), size: new(0.8f, 1.1f), Layers.Item);
        it.Add(new Struck { OnStruck = _ => SoundManager.PlayAt("effects/penguin", it.Position, volume: 0.6f) });
    });

    protected override void Frame()
    {
        if (Time.Scale == 0) return;
        time += Time.Delta;
        if (time > Interval)
        {
            time = 0;
            toCome = FileLength;
        }
        bool isNextDue = time >= (FileLength - toCome) * TimeBetween;
        if (toCome > 0 && isNextDue) Come();
        for (int i = walking.Count - 1; i >= 0; i--)
        {
            var it = walking[i];
            it.Position -= new Vector2(0, WalkSpeed * Time.Delta);
            if (it.Position.Y > Position.Y + to.Y) continue;
            it.Destroy();
            walking.RemoveAt(i);
        }
    }

    /// <summary>Hands over the six penguins, or none if not all are on their way yet, and sends no others until this is switched on again.</summary>
    public SceneObject[] Lend()
    {
        if (toCome > 0 || walking.Count < FileLength) return [];
        SceneObject[] file = [.. walking];
        walking.Clear();
        Enabled = false;
        return file;
    }

    void Come()
    {
        if (toCome == FileLength) SoundManager.PlayAt("effects/penguin", Position + from);
        toCome--;
        var one = Pedestrian.Instantiate(Position + from, parent: Object);
        one.Get<Animator>()!.SetBool("Move", true);
        walking.Add(one);
    }

    protected override void SwitchedOff()
    {
        foreach (var it in walking) it.Destroy();
        walking.Clear();
    }
}
