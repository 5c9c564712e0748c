namespace LanternsBelow;

/// <summary>A tentacle that comes up out of the water in a ring of bubbles, strikes the units there once, and is gone.</summary>
public sealed class TideArm : Component
{
    const float BlowAt = 0.8f, EndAt = 2.2f; // seconds after the first bubble
    const float HalfWidth = 0.75f; // tiles of the water in which it strikes

    static readonly EffectContainer[] blow = [EffectWords.Read("Physical 3")];

    static readonly Template template = new("Effects/TideArm", it =>
    {
        it.Add(new SpriteRenderer { Sprite = Sheet.Load("world/innsmouth").Sprites["bubbles"], SortingLayer = Sorting.Floor, Order = 70 });
        it.Add(new Lamp { Colour = new(0.35f, 1.15f, 0.9f), Radius = 2.6f, Height = 0.4f, HasShadows = false });
        var arm = it.AddChild("Arm");
        arm.Add(new SpriteRenderer { SortingLayer = Sorting.Player });
        arm.Add<SpriteOrder>();
        arm.Add(new Animator(new("creatures/tentacletrap")));
        arm.Active = false;
        it.Add<TideArm>();
    });

    float time;
    bool hasStruck;

    public static void Reach(Room room, Vector2 at)
    {
        template.Instantiate(at, parent: room.Object);
        SoundManager.PlayAt("effects/gurgle", at, volume: 0.5f);
    }

    protected override void Frame()
    {
        time += Time.Delta;
        Get<SpriteRenderer>()!.Colour = Colour.White with { A = Math.Clamp(Math.Min(3 * time, EndAt - time), 0, 1) };
        if (time >= EndAt) Object.Destroy();
        if (hasStruck || time < BlowAt) return;
        hasStruck = true;
        var arm = Object.Find("Arm")!;
        arm.Active = true;
        arm.Get<Animator>()!.SetInt("Hit", 1);
        Vector2 reach = new(HalfWidth, HalfWidth * 0.7f);
        foreach (var unit in Feet.Within(new(Position - reach, Position + reach), Layers.Player | Layers.Enemy))
            if (unit is not UnitPlayer hero || Tide.CanMove(hero)) unit.SetEffects(blow, this); // a hero who could not get away is spared
    }

    protected override void SwitchedOff() => Object.Destroy();
}
