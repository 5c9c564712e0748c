namespace LanternsBelow;

/// <summary>A task in Shub-Niggurath's night: the hero carries bowls of milk to her, one by one. A bowl is spilt when he rolls, attacks or is hurt.</summary>
public sealed class MothersSupper : Component
{
    const float LapDistance = 3.2f; // tiles

    public SpriteRenderer inHands = null!; // the picture of a bowl over the hero's head
    public SceneObject lap = null!; // the place before Shub-Niggurath
    public Action<Vector2> OnLifted = _ => { }; // called with the place of a bowl that is lifted for the first time
    public Action OnSpilt = () => { }, OnDrunk = () => { }; // called when a bowl is spilt, and when Shub-Niggurath has drunk one

    readonly List<SceneObject> lifted = []; // the bowls that were lifted at least once
    UnitPlayer? hero;

    /// <summary>The bowls that are still full.</summary>
    public List<SceneObject> bowls { get; } = [];
    public SceneObject? carried { get; private set; }

    /// <summary>Whether the bowls were laid out. That happens once a night.</summary>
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

    void Lift(SceneObject bowl)
    {
        if (carried != null) return;
        carried = bowl;
        bowl.Active = false;
        inHands.Enabled = true;
        SoundManager.PlayAt("effects/spoon", hero!.Position);
        if (lifted.Contains(bowl)) return;
        lifted.Add(bowl);
        OnLifted(bowl.Position);
    }

    /// <summary>Puts a full bowl back to where the hero has lifted it.</summary>
    void Spill()
    {
        if (carried == null) return;
        SoundManager.PlayAt("effects/splash", hero!.Position);
        carried.Active = true;
        EmptyHands();
        OnSpilt();
    }

    /// <summary>Shows the bowl over the hero's head, and lets Shub-Niggurath drink when he is with her.</summary>
    protected override void Frame()
    {
        if (carried == null) return;
        inHands.Position = hero!.Position + new Vector2(0, 1.7f);
        if (Vector2.Distance(hero.Position, lap.Position) > LapDistance) return;
        bowls.Remove(carried);
        SoundManager.PlayAt("effects/gurgle", lap.Position);
        EmptyHands();
        OnDrunk();
    }

    void EmptyHands()
    {
        carried = null;
        inHands.Enabled = false;
    }

    protected override void Destroyed()
    {
        hero?.OnRollBegin -= Spill;
        hero?.OnAttack -= Spill;
        hero?.playerStatsManager.OnGetDamage -= Spill;
    }
}
