namespace LanternsBelow;

/// <summary>Holds out its hands, and whoever stands in the open comes. Furniture between them holds him.</summary>
public sealed class AvatarSpellCast(UnitEnemy enemy, PullObject spell, float chanceToCast, Layer castMask) : AvatarSecondAttack(enemy)
{
    const float Slack = 0.5f, Arm = 1.1f, Knee = 0.45f;

    static RayHit[] met = new RayHit[1];

    /// <summary>It has somebody.</summary>
    public event Action? OnArrived;

    /// <summary>Where light furniture comes in his place: what came.</summary>
    public Action<Unit>? OnInstead;

    bool isCasting, isSpellEnd;
    float time;

    public override (string Parameter, string[] Events)[] WaitsFor => [("Attack2Start", ["OnSpellPrepareEnd"]), ("Attack2End", ["OnSpellCastEnd"])];
    public override bool isCanTransition => IsTime && !enemy.IsPlayerInMeleeRange() && RandomHelper.Dice(chanceToCast) && Comes() != null;

    /// <summary>The hero, or what stands before him and can be lifted; or nobody.</summary>
    Unit? Comes()
    {
        if (!IsBetween(default) && !IsBetween(new(0, Knee))) return Player;
        return OnInstead != null ? met[0].Object.GetAbove<RoomProperty>() : null;
    }

    bool IsBetween(Vector2 above) =>
        Physics.RayCast(enemy.Position + above, Player!.Position - enemy.Position, enemy.GetDistanceToPlayer(), castMask, met) > 0;

    public override void Start()
    {
        base.Start();
        isCasting = isSpellEnd = false;
        enemy.anim.Speed = enemy.meleeParams.AtkSpeed;
        enemy.anim.SetBool("Attack2Start", true);
        enemy.sfx?.PlaySound(Sounds.SoundClipType.Special);
        Glint.Show(enemy);
    }

    public override void Update()
    {
        if (isCasting) CheckSpellCompletion();
        if (isSpellEnd) ChangeStateIfPossible();
    }

    public override void SetAnimEvent(string eventName)
    {
        if (eventName == "OnSpellCastEnd") isSpellEnd = true;
        if (eventName != "OnSpellPrepareEnd") return;
        if (!enemy.IsPlayerSeen() || Comes() is not { } who) // he has stepped behind something
        {
            Close();
            return;
        }
        enemy.anim.Show("Attack2Start", atEnd: true);
        var way = who.Position - enemy.Position;
        (spell.target, spell.pullPoint, isCasting) = (who, who == Player ? enemy.Position : enemy.Position + Arm * way.Normalized(), true);
        time = way.Length() / spell.speed + (who == Player ? Slack : 0);
        spell.Execute();
    }

    public override void Finish()
    {
        if (isCasting) spell.Disable();
        isCasting = false;
        enemy.anim.SetBool("Attack2Start", false);
        enemy.anim.SetBool("Attack2End", false);
        enemy.anim.Speed = 1;
    }

    void CheckSpellCompletion()
    {
        bool isHero = spell.target == Player, isThere = isHero && enemy.IsPlayerInMeleeRange();
        if (!isThere && enemy.IsPlayerSeen() && (time -= Time.Delta) > 0) return;
        spell.Disable();
        isCasting = false;
        Close();
        if (!isHero && spell.target.Exists()) OnInstead?.Invoke(spell.target);
        if (!isThere) return;
        Strike();
        OnArrived?.Invoke();
    }

    void Close()
    {
        enemy.anim.SetBool("Attack2Start", false);
        enemy.anim.SetBool("Attack2End", true);
    }
}
