namespace LanternsBelow;

/// <summary>
/// The hero's game of hide-and-seek with Shub-Niggurath. First four of her young hide: three among trees that are sleeping enemies, the fourth behind him.
/// Then the hero hides, and then she does. When he finds her before he has looked at two other places, it does not count.
/// </summary>
public sealed class HideAndSeek : Component
{
    const float Near = 2.4f; // tiles from a place at which the hero looks there
    const int PolitePlaces = 2; // places where the hero has to look before he finds Shub-Niggurath

    public SceneObject lap = null!; // the place before Shub-Niggurath, to which her young return

    public Action<LittleOne> OnFound = _ => { }, OnStruck = _ => { }; // called when the hero has found one of her young, and when he has hit it
    public Action<Vector2, int> OnLooked = (_, _) => { }; // called when he has looked where she is not, with the place and the text that he says there
    public Action OnRude = () => { }, OnOver = () => { }; // called when he has found her too soon, and when he has found her after looking elsewhere

    enum Part { YoungHide, SheHides, Over }

    readonly List<LittleOne> young = [];
    Part part;
    int looked; // places where the hero has looked for Shub-Niggurath in vain

    /// <summary>The three places where Shub-Niggurath is not, and the texts that the hero says there. He looks at each of them only once.</summary>
    public List<(Vector2 Place, int Text)> elsewhere { get; } = [];

    /// <summary>The place where the hero should look for Shub-Niggurath now, or null.</summary>
    public Vector2? next
    {
        get
        {
            if (part != Part.SheHides) return null;
            return looked < PolitePlaces ? elsewhere[0].Place : lap.Position;
        }
    }

    public bool isOver => part == Part.Over; // whether Shub-Niggurath has been found
    public IEnumerable<LittleOne> missing => young.Where(it => !it.isFound); // Shub-Niggurath's young that the hero has not found yet

    /// <summary>Adds Shub-Niggurath's young at both sides of her.</summary>
    public void Gather()
    {
        foreach (float seat in (float[])[-4.4f, -3.4f, 3.4f, 4.4f])
        {
            var child = LittleOne.Template.Instantiate<LittleOne>(lap.Position + new Vector2(seat, -0.2f), parent: Object);
            child.OnFound = Find;
            child.OnStruck = OnStruck;
            young.Add(child);
        }
    }

    /// <summary>Lets the young hide, and plants sleeping enemies at the other hiding places.</summary>
    public void Scatter()
    {
        foreach (var (child, hollow) in young.Zip(TheOldestWood.Hollows)) // three pairs: the fourth child has no hollow
        {
            bool isRight = RandomHelper.Coin();
            var hidingPlace = hollow.Corners[Rng.Int(0, hollow.Corners.Length)];
            foreach (var corner in hollow.Corners)
                if (corner != hidingPlace) TheOldestWood.Snorer.Instantiate(Position + TheOldestWood.Side(corner, isRight), parent: Object);
            child.Hide(Position + TheOldestWood.Side(hidingPlace, isRight), Position + TheOldestWood.Side(hidingPlace, !isRight));
        }
        young[^1].isShadow = true; // it hides behind the hero instead
        ZoneManager.instance!.AdjustNavMaps();
    }

    void Find(LittleOne child)
    {
        if (missing.Count() == 1) young[^1].canBeFound = true; // the child behind the hero can only be found last
        OnFound(child);
    }

    /// <summary>Sends the young to the place where the hero hides.</summary>
    public void Seek(Vector2 place)
    {
        for (int i = 0; i < young.Count; i++) young[i].Run(place + new Vector2(i - 1.5f, -1.2f));
    }

    public void GoHome() => young.ForEach(it => it.Run(it.seat));

    /// <summary>Begins Shub-Niggurath's turn to hide.</summary>
    public void LookForHer() => part = Part.SheHides;

    protected override void Frame()
    {
        if (part != Part.SheHides) return;
        if (PlayerManager.IsHeroWithin(lap.Position, Near)) FindHer();
        int there = elsewhere.FindIndex(it => PlayerManager.IsHeroWithin(it.Place, Near));
        if (there < 0) return;
        var (place, text) = elsewhere[there];
        elsewhere.RemoveAt(there);
        looked++;
        OnLooked(place, text);
    }

    void FindHer()
    {
        if (looked < PolitePlaces) OnRude();
        else
        {
            part = Part.Over;
            OnOver();
        }
    }
}
