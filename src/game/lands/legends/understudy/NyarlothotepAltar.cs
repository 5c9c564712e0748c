namespace LanternsBelow;

/// <summary>The altar of a hero's double. When he is led away from it, its string goes slack, and it can be broken for a while.</summary>
public sealed class NyarlothotepAltar : BossLamp
{
    const float Reach = 5; // tiles from the altar within which its double is near
    const float SlackTime = 7; // seconds
    static readonly Colour resting = new(0.45f, 0.4f, 0.45f), open = new(1.5f, 1.2f, 0.6f); // of the altar while its double is away, and of its outline

    /// <param name="Strength">the damage after which the altar loses this face</param>
    public sealed record Face(float Strength, Sprite Lit, Sprite Dark);

    public Queue<Face> faces = []; // the faces that the altar still has, the present one first
    public SceneObject taut = null!, slack = null!; // the string, as it looks while the altar cannot be broken, and while it can
    public Action OnRing = () => { }; // called when the altar is hit and cannot be broken
    public Action OnSlack = () => { }; // called when its string has just gone slack
    public Action<NyarlothotepAltar> OnTurned = _ => { }; // called when the altar has lost a face, but not the last one

    float openTime; // seconds for which the altar can still be broken

    /// <summary>The double to whom the altar belongs, while he is on the stage. The last altar belongs to the hero, whose hits do nothing to it.</summary>
    public Unit? owner { get; set; }
    public bool isOpen => !isDie && openTime > 0;

    protected override void Frame()
    {
        if (isDie) return;
        bool isOwnerHere = owner is { isDead: false };
        if (!isOwnerHere) openTime = 0;
        else if (Vector2.Distance(owner!.Position, Position) > Reach) Slacken();
        else openTime -= Time.Delta;
        bool isLit = isOwnerHere && !isOpen;
        slack.Active = isOpen;
        taut.Active = !isOpen;
        paritcle.Active = isLit;
        renderer.Sprite = isLit ? faces.Peek().Lit : faces.Peek().Dark;
        renderer.Outline = isOpen ? open : null;
        renderer.Colour = isOwnerHere ? Colour.White : resting;
    }

    void Slacken()
    {
        bool wasTaut = openTime <= 0;
        openTime = SlackTime;
        if (!wasTaut) return;
        SoundManager.PlayAt("effects/held_breath", Position);
        OnSlack();
    }

    public override void SetDamage(Damage damage, Vector2 hitPoint)
    {
        if (isDie) return;
        if (isOpen && owner is not UnitPlayer)
        {
            base.SetDamage(damage, hitPoint);
            return;
        }
        SoundManager.PlayAt("effects/touch_glass", Position, 0.6f);
        SoundManager.PlayAt("effects/cough", Position);
        OnRing();
    }

    /// <summary>Takes a blow of the hero's mirror image.</summary>
    public void TakeBlow(float strength)
    {
        if (isOpen) base.SetDamage(new(DamageType.Physical, strength), Position);
    }

    /// <summary>Called when the present face is lost. The altar breaks with the last one.</summary>
    public override void Die()
    {
        faces.Dequeue();
        if (faces.TryPeek(out var next))
        {
            hp = next.Strength;
            openTime = 0;
            SoundManager.PlayAt(breakSound, Position);
            OnTurned(this);
            return;
        }
        taut.Active = slack.Active = false;
        renderer.Colour = resting;
        renderer.Outline = null;
        base.Die();
    }
}
