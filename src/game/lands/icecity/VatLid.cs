using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>The lid of a vat that lets enemies out. The hero ends that by putting it on, and has to stand there for a moment.</summary>
public sealed class VatLid : Component, IInteractiveItem
{
    const float LiftTime = 1.5f; // seconds
    const float HoldDistance = 1.4f; // tiles that the hero may be away meanwhile

    static readonly Vector2 Beside = new(-1.1f, -1.25f), OnTop = new(0, 0.35f);
    enum State { Beside, Lifted, On }

    public static readonly Template Template = new("IceCity/VatLid", it =>
    {
        it.Add(new BoxCollider { Size = new(2.6f, 2.2f), Offset = new(0, -0.7f), IsTrigger = true });
        it.Add(new RoomItem());
        it.AddChild("Lid", Beside).Add(new SpriteRenderer { Sprite = StoryThings.Picture("icecity/vat_lid"), SortingLayer = Sorting.Floor, Order = 25 });
        it.Add<VatLid>();
    });

    double liftedAt;
    State state;
    ShoggothGenerator? vat;

    public bool isActivate => state != State.Beside || vat is not { isDead: false }; // true: cannot be used

    public void Use(UnitPlayer player)
    {
        state = State.Lifted;
        liftedAt = Time.Now;
        SoundManager.PlayAt("effects/clank", Position, volume: 0.6f);
    }

    protected override void Frame()
    {
        if (vat == null && Object.GetAbove<Room>() is { isLiveMonsters: true } room)
            vat = room.enemiesContainer.AllBelow<ShoggothGenerator>().MinBy(it => Vector2.Distance(it.Position, Position));
        if (state != State.Lifted || PlayerManager.instancePlayer is not { } hero) return;
        bool hasLeft = Vector2.Distance(hero.Position, Position - new Vector2(0, 1.1f)) > HoldDistance;
        if (hasLeft) state = State.Beside;
        else if (Time.Now > liftedAt + LiftTime) Shut();
    }

    void Shut()
    {
        state = State.On;
        SoundManager.PlayAt("effects/clank", Position);
        Line(Texts.ItKnocksTwiceAndGoes).Run(this);
        vat!.Die();
        var lid = Object.Find("Lid")!;
        lid.LocalPosition = OnTop;
        lid.Get<SpriteRenderer>()!.SortingLayer = Sorting.EnemyBodies;
    }
}
