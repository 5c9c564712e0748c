namespace LanternsBelow;

/// <summary>One arm of the trap.</summary>
public sealed class TentacleTrapTentacle : Component
{
    const int LashClips = 4; // of which one is chosen

    /// <summary>Raised with each event of its clip.</summary>
    public event Action<string> Raised = _ => { };

    Animator anim = null!;

    /// <summary>Plays a clip, unless it goes on already. Only a lash always begins anew.</summary>
    /// <param name="variant">which of the clips with this name, from 1</param>
    public void Play(string clip, int variant = 1)
    {
        if (anim.GetInt(clip) > 0 && clip != "Hit") return;
        foreach (string other in (string[])["Idle", "Appear", "Disappear", "Hit"]) anim.SetInt(other, -1); // -1: not played
        Get<SpriteRenderer>()!.Enabled = true;
        anim.SetInt(clip, variant);
    }

    /// <summary>Lashes with the arm, unless it does already.</summary>
    public void Hit()
    {
        if (anim.GetInt("Hit") < 0) Play("Hit", Rng.Int(1, LashClips + 1));
    }

    public void Vanish() => Get<SpriteRenderer>()!.Enabled = false;

    protected override void Wake()
    {
        anim = Get<Animator>()!;
        anim.Raised += clipEvent =>
        {
            if (clipEvent == "OnHitEnd") Play("Idle");
            Raised(clipEvent);
        };
        Vanish();
    }
}
