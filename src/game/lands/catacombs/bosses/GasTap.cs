namespace LanternsBelow;

/// <summary>A gas tap on the wall. When it is turned, it burns for some seconds, and shows the Creditor, a boss who is invisible.</summary>
public sealed class GasTap : Component, IInteractiveItem
{
    const float BurnTime = 9; // seconds

    public static readonly Template Template = Tap("GasTap", isLit: false), Lit = Tap("GasTapLit", isLit: true);

    /// <summary>Makes a tap. A lit one burns during the Creditor's entrance, to show the player what taps are for.</summary>
    static Template Tap(string name, bool isLit) => new("Props/" + name, it =>
    {
        it.Add(new SpriteRenderer { Sprite = Sheet.Load("world/catacombs").Sprites["wall_lamp"], SortingLayer = Sorting.Walls, Order = 5 });
        it.Add<SpriteOutline>();
        it.Add(new BoxCollider { Size = new(1.2f, 2.4f), Offset = new(0, -1), IsTrigger = true });
        var flame = it.AddChild("Flame", at: new(0, 0.2f));
        flame.Add(new Lamp { Colour = new(0.9f, 1.3f, 1.1f), Radius = 11, Height = 1.6f, Flicker = 0.1f });
        flame.Active = false;
        it.AddChild("Pilot", at: new(0, 0.1f)).Add(new Lamp { Colour = new(0.3f, 0.5f, 1), Radius = 1.6f, Height = 0.6f, Flicker = 0.2f });
        var tap = it.Add(new GasTap { flame = flame });
        // lit again when the fight begins, so that it burns for its whole time then
        if (isLit) BossMeeting.Add(it, _ => tap.Burn(), seconds: 2.4f).OnAttack = _ => tap.Burn();
    });

    SceneObject flame = null!;
    Routine? burning;

    public bool isActivate => flame.Active; // true: cannot be used

    protected override void SwitchedOn() => flame.Active = false;

    public void Use(UnitPlayer player) => Burn();

    void Burn()
    {
        SoundManager.PlayAt("effects/fire_bolt", Position);
        ZoneManager.instance!.objectsStatus.SetStatus(EldrichHorrorColorController.Hash, isActive: true); // shows the Creditor, who fades again by himself
        flame.Active = true;
        burning?.Stop();
        burning = After(BurnTime, () => flame.Active = false);
    }
}
