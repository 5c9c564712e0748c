namespace LanternsBelow;

/// <summary>A person who can be used, and dies of the first hit.</summary>
public sealed class DieNPC : Unit, IInteractiveItem
{
    const string DieKey = "IsDead";

    public SpriteOutline? outline;
    public GamePlayEvent? useEvent;
    public List<GamePlayEvent> dieEvents = [];
    public Action uDieEvent = () => { }; // set by the template, as dieEvents are; other code listens to OnDie

    /// <summary>Tells whether a hit kills the person now. The template may set it.</summary>
    public Func<bool> yields = () => true;
    public Animator animator = null!;

    public event Action OnDie = () => { };

    bool _isDead;

    public override bool isDead => _isDead;
    public bool isActivate => _isDead;

    public void ShowOutline(bool isShow) => outline?.SetActive(isShow);
    public void Use(UnitPlayer player) => useEvent?.Run(this);

    public override void SetDamage(Damage damage, Vector2 hitPoint) => PlayDie();
    public override void SetEffect(ISpecialEffect effect, Vector2 hitPoint) => PlayDie();

    public void PlayDie()
    {
        if (_isDead || !yields()) return;
        _isDead = true;
        animator.SetBool(DieKey, true);
        foreach (var it in dieEvents) it.Run(this);
        uDieEvent();
        OnDie();
    }

    protected override void Wake() => type = UnitType.NPC;

    protected override void SwitchedOn()
    {
        if (_isDead) animator.SetBool(DieKey, true);
    }
}
