namespace LanternsBelow;

/// <summary>A mouth, or a pair of eyes, on a locked door: it opens and closes again and again. Each lock gets a new one.</summary>
public sealed class DoorSpellElement : Component
{
    const float LidSpeed = 3; // it needs a third of a second to open or close

    public static readonly Template[] All = [Make("Mouth"), Make("Eyes")];

    public Sprite[] pictures = []; // from shut to wide open

    SpriteRenderer view = null!;
    float opened; // how far it is open, from 0 to 1
    bool isDying; // whether it closes for good

    static Template Make(string name) => new("Doors/" + name, it =>
    {
        it.Add(new SpriteRenderer { SortingLayer = Sorting.Walls, Order = 9 });
        it.Add(new DoorSpellElement
        {
            pictures = [.. Enumerable.Range(0, 3).Select(i => Sheet.Load("world/doors").Sprites[$"{name.ToLowerInvariant()}_{i}"])],
        });
    });

    protected override void Wake() => view = Get<SpriteRenderer>()!;
    protected override void SwitchedOff() => Object.Destroy();

    public void Disappear() => isDying = true;

    protected override void Frame()
    {
        float wanted = isDying ? 0 : Math.Clamp(MathF.Sin((float)Time.Now * 1.3f + Position.X) + 0.3f, 0, 1);
        float step = LidSpeed * Time.Delta;
        opened += Math.Clamp(wanted - opened, -step, step);
        view.Sprite = opened switch { 0 => null, < 0.1f => pictures[0], < 0.3f => pictures[1], _ => pictures[2] };
        if (isDying && opened == 0) Object.Destroy();
    }
}
