namespace LanternsBelow;

/// <summary>One of the small signs round a locked door: it draws itself, burns for a while, goes out, and comes back elsewhere.</summary>
public sealed class DoorPentagram : Component
{
    public static readonly string[] Frames = ["pentagram_0", "pentagram_1", "pentagram_2", "pentagram_3"];

    SpriteRenderer view = null!;
    float age; // seconds for which it has burned
    float lifetime; // seconds for which it burns in all, with the time in which it draws itself and goes out
    float frameTime; // seconds for which each picture is seen while it draws itself

    public int Anchor { get; private set; } // the number of the place where it burns, among those of its door
    public bool IsBurning { get; private set; }

    protected override void Wake() => view = Get<SpriteRenderer>()!;
    protected override void SwitchedOff() => PutOut();

    /// <summary>Lets it begin to burn.</summary>
    /// <param name="speed">pictures a second with which it draws itself</param>
    /// <param name="lifetime">seconds until it is gone</param>
    public void StartAnim(int anchor, Vector2 at, float speed, float lifetime)
    {
        Anchor = anchor;
        Object.LocalPosition = at;
        frameTime = 1 / speed;
        this.lifetime = lifetime;
        age = 0;
        IsBurning = true;
    }

    /// <summary>Lets it go out at once, as fast as it has drawn itself.</summary>
    public void FinishAnim()
    {
        float timeToGoOut = Math.Min(age, Frames.Length * frameTime);
        age = Math.Max(age, lifetime - timeToGoOut);
    }

    /// <summary>Burns on for a frame. The lock calls this.</summary>
    public void Show(float brightness)
    {
        if (!IsBurning) return;
        age += Time.Delta;
        if (age >= lifetime)
        {
            PutOut();
            return;
        }
        int frame = (int)(Math.Min(age, lifetime - age) / frameTime); // first up to the last picture, and back at the end
        view.Sprite = Sheet.Load("world/doors").Sprites[Frames[Math.Min(frame, Frames.Length - 1)]];
        view.Colour = new(1, 1, 1, brightness);
    }

    void PutOut()
    {
        IsBurning = false;
        view.Sprite = null;
    }
}
