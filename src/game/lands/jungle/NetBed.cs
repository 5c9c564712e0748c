namespace LanternsBelow;

/// <summary>A bed under a net. No insect sees a hero who stands in it, even if he attacks. The net does not stop shots.</summary>
public sealed class NetBed : Component
{
    const float HideTime = 0.2f; // seconds; renewed in each step in which he stands there

    public static readonly Template Template = new("Jungle/NetBed", it =>
    {
        it.Add(new SpriteRenderer { Sprite = StoryThings.Picture("jungle/net_bed"), SortingLayer = Sorting.Floor, Order = 95 });
        it.Add(new BoxCollider { Size = new(2, 1.1f), Offset = new(0, 0.25f), IsTrigger = true });
        it.Add<Furniture>();
        it.AddThing("Net", "jungle/net_front", at: new(0, -0.32f));
        it.Add<NetBed>();
    });

    double hiddenUntil;

    protected override void ContactStayed(Collider mine, Collider other)
    {
        if (Feet.Of(other) is not UnitPlayer hero) return;
        if (Time.Now > hiddenUntil) SoundManager.PlayAt("effects/touch_cloth", Position);
        hiddenUntil = Time.Now + HideTime;
        hero.Hide("net", HideTime, it => it is Insects, evenAfterAttack: true);
        hero.mainSprite.ShowsThrough = 0; // no outline is drawn over the net
    }

    protected override void Frame()
    {
        if (Time.Now >= hiddenUntil) ShowHero();
    }

    protected override void SwitchedOff() => ShowHero();

    void ShowHero()
    {
        if (hiddenUntil > 0) PlayerManager.instancePlayer?.mainSprite.ShowsThrough = UnitParts.ShowsThrough;
        hiddenUntil = 0;
    }
}
