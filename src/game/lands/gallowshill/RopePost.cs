namespace LanternsBelow;

/// <summary>A post that holds one of the magistrate's four ropes. Each that is cut lowers and dazes him, and leaves him easier to hurt.</summary>
public sealed class RopePost : Unit, ISavedThing
{
    const float RopeStrength = 12; // damage that cuts a rope while it is slack, which it is while he reads
    const float TautFactor = 0.35f; // on the damage to a taut rope
    const float LoweredPerRope = 0.3f; // tiles
    const float DazedTime = 4; // seconds
    const int ResistPerRope = 12; // percent of damage that the magistrate resists for each rope

    public static readonly Template Template = new("GallowsHill/RopePost", it =>
    {
        GallowsHillProps.RopePost.Extend(it);
        it.AddHitBox(at: new(0, 0.5f), size: new(it.Get<BoxCollider>()!.Size.X, 1), Layers.Item);
        it.Add<RopePost>();
    });

    static readonly Vector2 Knot = new(0, 1.2f), Collar = new(0, 1.3f); // the ends of the rope, seen from the post and from the magistrate

    float strength = RopeStrength;
    bool isCut;
    Line rope = null!;
    Beelzebeth? magistrate; // null in a resumed zone in which he is dead

    public string[] savedState { get => isCut ? ["cut"] : []; set => isCut = value is ["cut"]; }

    protected override void Wake()
    {
        type = UnitType.Item;
        rope = Object.AddChild("Rope", Knot).Add(new Line { Width = 0.06f, SortingLayer = Sorting.Effects, Colour = new(0.72f, 0.58f, 0.4f) });
    }

    protected override void FirstFrame()
    {
        magistrate = Object.GetAbove<Room>()!.enemiesContainer.GetBelow<Beelzebeth>();
        if (magistrate is { isDead: false }) UpdateResistance();
    }

    public override void SetDamage(Damage damage, Vector2 hitPoint)
    {
        if (isCut || magistrate is not { isDead: false }) return;
        strength -= damage.value * (magistrate.isReading ? 1 : TautFactor);
        Get<SpriteRenderer>()!.Flash = 1;
        if (strength <= 0) Cut(magistrate);
    }

    void Cut(Beelzebeth magistrate)
    {
        isCut = true;
        SoundManager.PlayAt("effects/rope_cut", Position);
        magistrate.Position -= new Vector2(0, LoweredPerRope);
        magistrate.Daze(DazedTime);
        UpdateResistance();
        Object.GetAbove<Room>()!.Object.GetBelow<BossWords>()?.Say(Texts.WhoDidThat);
    }

    void UpdateResistance()
    {
        int ropes = Object.GetAbove<Room>()!.Object.AllBelow<RopePost>().Count(it => !it.isCut);
        magistrate!.unitStatsManager.ModifyDamageResists(ResistPerRope * ropes);
    }

    /// <summary>Draws the rope from the post to his collar: slack while he reads, and gone when he is dead.</summary>
    protected override void LateFrame()
    {
        Get<SpriteRenderer>()!.Flash = Math.Max(0, Get<SpriteRenderer>()!.Flash - 5 * Time.Delta);
        rope.Points.Clear();
        if (isCut || magistrate is not { isDead: false }) return;
        var end = magistrate.Position + Collar - Position - Knot;
        float sag = magistrate.isReading ? 0.9f : 0.1f; // tiles
        for (int i = 0; i <= 8; i++) rope.Points.Add(end * i / 8 - new Vector2(0, sag * MathF.Sin(i / 8f * MathF.PI)));
    }
}
