namespace LanternsBelow;

/// <summary>Sends six penguins across the room in single file, every few seconds. They stop shots, and cannot be hurt.</summary>
public sealed class Crossing : Component
{
    const int FileLength = 6;
    const float Interval = 8, TimeBetween = 0.85f; // seconds from one file to the next, and from one penguin to the next
    const float WalkSpeed = 1.7f; // tiles a second

    static readonly Vector2 from = new(0, 4.7f), to = new(0, -4.1f); // where they come up and go down, seen from this object

    public static readonly Template Template = new("IceCity/Crossing", it => it.Add<Crossing>());

    public static readonly Template Pedestrian = new("Critters/Pedestrian", it =>
    {
        it.AddStandingSprite();
        it.Add(new Animator(new("creatures/pedestrian")));
        it.AddHitBox(at: new(0, 0.5f), size: new(0.8f, 1.1f), Layers.Item);
        it.Add(new Struck { OnStruck = _ => SoundManager.PlayAt("effects/penguin", it.Position, volume: 0.6f) });
    });

    readonly List<SceneObject> walking = [];
    float sinceFile = Interval - 2; // seconds since the last file set out; so the first one does after two seconds
    int toCome; // penguins of the present file that have not come up yet

    protected override void Frame()
    {
        if (Time.Scale == 0) return;
        sinceFile += Time.Delta;
        if (sinceFile > Interval)
        {
            sinceFile = 0;
            toCome = FileLength;
        }
        bool isNextDue = sinceFile >= (FileLength - toCome) * TimeBetween;
        if (toCome > 0 && isNextDue) ComeUp();
        Walk();
    }

    void ComeUp()
    {
        if (toCome == FileLength) SoundManager.PlayAt("effects/penguin", Position + from);
        toCome--;
        var it = Pedestrian.Instantiate(Position + from, parent: Object);
        it.Get<Animator>()!.SetBool("Move", true);
        walking.Add(it);
    }

    void Walk()
    {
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

    protected override void SwitchedOff()
    {
        foreach (var it in walking) it.Destroy();
        walking.Clear();
    }
}
