namespace LanternsBelow;

/// <summary>
/// Shub-Niggurath's supper. The hero carries bowls of milk to her, one by one, and has to walk: to leap, to strike or to be struck spills them.
/// </summary>
public sealed class MothersSupper : Component
{
    const float LapDistance = 3.2f;

    static readonly AudioClip[] lift = AudioClip.LoadTakes("effects/spoon"), drink = AudioClip.LoadTakes("effects/gurgle"),
        splash = AudioClip.LoadTakes("effects/splash");

    /// <summary>The picture of the bowl that the hero carries, over his head.</summary>
    public SpriteRenderer inHands = null!;

    /// <summary>The place before her.</summary>
    public SceneObject lap = null!;

    /// <summary>Called when a bowl is lifted for the first time, when one was spilt, and when she has drunk.</summary>
    public Action<Vector2> OnLifted = _ => { };
    public Action OnSpilt = () => { }, OnDrunk = () => { };

    readonly List<SceneObject> lifted = [];
    UnitPlayer? hero;

    /// <summary>The bowls that she has not drunk.</summary>
    public List<SceneObject> bowls { get; } = [];
    public SceneObject? carried { get; private set; }

    /// <summary>Whether her supper was laid. She eats once a night.</summary>
    public bool isLaid { get; private set; }

    public void Lay(IEnumerable<Vector2> places)
    {
        isLaid = true;
        foreach (var at in places)
        {
            var bowl = Object.AddChild("Bowl", at);
            bowl.BeUsable("oldestwood/milk_bowl", default);
            bowl.Add(new CircleCollider { Radius = 0.8f, IsTrigger = true });
            bowl.AddFlame(new(0, 0.4f), radius: 4.5f);
            bowl.Add(new QuestDialogObject { dialogue = Tale.Do(() => Lift(bowl)) });
            bowls.Add(bowl);
        }
        hero = PlayerManager.instancePlayer;
        hero?.OnRollBegin += Spill;
        hero?.OnAttack += Spill;
        hero?.playerStatsManager.OnGetDamage += Spill;
    }

    protected override void Destroyed()
    {
        hero?.OnRollBegin -= Spill;
        hero?.OnAttack -= Spill;
        hero?.playerStatsManager.OnGetDamage -= Spill;
    }

    void Lift(SceneObject bowl)
    {
        if (carried != null) return;
        carried = bowl;
        bowl.Active = false;
        inHands.Enabled = true;
        SoundManager.PlayAt(lift, hero!.Position);
        if (lifted.Contains(bowl)) return;
        lifted.Add(bowl);
        OnLifted(bowl.Position);
    }

    /// <summary>Empties the hero's hands, and fills the bowl where it came from.</summary>
    void Spill()
    {
        if (carried == null) return;
        SoundManager.PlayAt(splash, hero!.Position);
        carried.Active = true;
        Empty();
        OnSpilt();
    }

    void Empty()
    {
        carried = null;
        inHands.Enabled = false;
    }

    protected override void Frame()
    {
        if (carried == null) return;
        inHands.Position = hero!.Position + new Vector2(0, 1.7f);
        if (Vector2.Distance(hero.Position, lap.Position) > LapDistance) return;
        bowls.Remove(carried);
        SoundManager.PlayAt(drink, lap.Position);
        Empty();
        OnDrunk();
    }
}
