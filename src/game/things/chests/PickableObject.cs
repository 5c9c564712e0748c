namespace LanternsBelow;

/// <summary>Something that lies on the floor until the hero takes it.</summary>
public abstract class PickableObject : DroppableObject, IInteractiveItem
{
    const int OrderWhenChosen = 50; // sorting order

    public AudioClip[] pickUpSounds = [];
    public Template? pickUpParticles;

    bool picked;

    public bool isActivate => picked;

    /// <summary>Gives the thing to the hero and returns what the player reads about it; null if there is no room for it.</summary>
    protected abstract string? Take();

    /// <summary>Marks the thing as chosen, and draws it above the others of a heap.</summary>
    public void ShowOutline(bool isShow)
    {
        if (picked) return;
        Get<SpriteOutline>()?.SetActive(isShow);
        if (Get<SpriteOrder>() is not { } order) return;
        order.sortingOrderTweak = isShow ? OrderWhenChosen : 0;
        order.SetOrder();
    }

    public void Use(UnitPlayer player)
    {
        if (picked) return;
        var overHead = player.Position + UnitParts.OverHead; // at the thing, which lies at his feet, the words would cover the hero
        if (Take() is not { } words)
        {
            GameUIMessages.DisplayBubbleText(Texts.YourPocketsAreFull, overHead);
            return;
        }
        picked = true;
        Room.UseUp(Object);
        GameUIMessages.DisplayBubbleText(words, overHead);
        SoundManager.PlayAt(pickUpSounds, Position);
        Blast.Show(pickUpParticles, Position);
        Object.Destroy();
    }

    protected static Template Make<T>(string name, string sound, Func<Template> glitter) where T : PickableObject, new() =>
        new("Data/TemplateItems/" + name, it =>
        {
            it.Add(new SpriteRenderer { Sprite = Sheet.Load("world/treasure").Sprites["parcel"], SortingLayer = Sorting.Player });
            it.Add<SpriteOrder>();
            it.Add<SpriteOutline>();
            it.Add(new CircleCollider { Radius = 0.25f, IsTrigger = true });
            it.Add(new T { pickUpSounds = AudioClip.LoadTakes("effects/" + sound), pickUpParticles = glitter() });
        });

    /// <summary>Shows the picture of the first step that the amount does not exceed.</summary>
    protected void ShowAmount(string picture, int amount, params ReadOnlySpan<int> steps)
    {
        int step = 0;
        while (step < steps.Length && amount > steps[step]) step++;
        Get<SpriteRenderer>()!.Sprite = Sheet.Load("world/treasure").Sprites[$"{picture}_{step}"];
    }
}
