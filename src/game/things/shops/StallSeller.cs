namespace LanternsBelow;

/// <summary>A seller whose stall has to open first. While he waits he moves a little, now and then.</summary>
public sealed class StallSeller : Seller
{
    const float MinDelay = 1, MaxDelay = 3; // seconds from one move to the next
    const string Gone = "gone";

    public StallStore store = null!;
    public string[] idleTriggers = [];
    public string? openTrigger, openFlag; // the clip that the seller plays when he opens his stall, and the flag that keeps him standing open

    Animator anim = null!;
    double nextIdleAt;

    /// <summary>Whether the map shows no shop here any more: the seller has left, since his stall was hit.</summary>
    public override bool isActivate => store.hasLeft;

    public override string[] savedState
    {
        get => store.hasLeft ? [Gone] : base.savedState;
        set
        {
            if (value is [Gone]) store.Leave();
            else base.savedState = value;
        }
    }

    public override void Use(UnitPlayer player)
    {
        if (!store.isUsed && openTrigger != null)
        {
            anim.SetBool(openFlag!, true);
            anim.SetTrigger(openTrigger);
        }
        store.OpenStore(() => base.Use(player));
    }

    protected override void Wake() => anim = Get<Animator>()!;

    protected override void Frame()
    {
        if (Time.Now < nextIdleAt) return;
        nextIdleAt = Time.Now + ShowDice.Real(MinDelay, MaxDelay);
        if (!anim.Playing.StartsWith("Open", StringComparison.Ordinal)) anim.SetTrigger(idleTriggers[ShowDice.Int(0, idleTriggers.Length)]);
    }
}
