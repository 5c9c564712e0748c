namespace Engine;

/// <summary>Collects what fingers do on a touch screen between two frames. Even a tap that is over before the next frame is seen in it.</summary>
public sealed class FingerChanges
{
    sealed class Finger
    {
        public long Id; // by the system
        public int Number; // for the game: the lowest that is free
        public Vector2 Place;
        public bool IsSeen; // by a frame
        public bool IsGone; // from the screen
    }

    readonly List<Finger> fingers = [];

    public void Down(long id, Vector2 place)
    {
        int number = 0;
        while (fingers.Exists(it => it.Number == number)) number++;
        fingers.Add(new() { Id = id, Number = number, Place = place });
    }

    public void Move(long id, Vector2 place) => Find(id)?.Place = place;
    public void Up(long id) => Find(id)?.IsGone = true;

    /// <summary>The fingers that are on the screen in this frame; null for none.</summary>
    public Touch[]? Next()
    {
        fingers.RemoveAll(it => it is { IsGone: true, IsSeen: true });
        if (fingers.Count == 0) return null;
        foreach (var finger in fingers) finger.IsSeen = true;
        return [.. fingers.Select(it => new Touch(it.Number, it.Place))];
    }

    public void Clear() => fingers.Clear();

    Finger? Find(long id) => fingers.Find(it => it.Id == id && !it.IsGone);
}
