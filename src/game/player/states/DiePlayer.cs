namespace LanternsBelow;

/// <summary>Lies down in the way he was killed. Who shall come back, or has something in him that wants out, is mourned a little later.</summary>
public class DiePlayer(UnitPlayer player) : UnitPlayerState(player)
{
    static readonly Colour Acid = new(0.75f, 1.1f, 0.3f);

    protected DeathReasons reasonDeath { get; private set; }

    /// <summary>Whether the death is told only when he lies there.</summary>
    protected virtual bool isDelayed => reasonDeath == DeathReasons.Parasite || player.IsResurrecting();

    public override void Start()
    {
        reasonDeath = player.playerStatsManager.reasonDeath.reason;
        player.unitSfx?.PlaySound(SoundClipType.Die);
        player.anim.Speed = 1;
        player.anim.SetInt("Death", UnitPlayer.GetDeathAnimation(reasonDeath));
        player.moveHandler.SetVelocity(default);
        player.deadCollider?.Active = true;
        player.mainSprite.ShowsThrough = 1; // his last picture is not that of somebody's back
        if (reasonDeath == DeathReasons.Acid) LeavePuddle();
        if (!isDelayed) player.InvokeOnDieEvents();
    }

    /// <summary>Leaves a puddle, which is all that acid leaves of a hero.</summary>
    void LeavePuddle()
    {
        if (ZoneManager.instance?.actualRoom is not { } room) return;
        foreach (var (stain, at) in HitEffects.Stains.Zip((Vector2[])[new(-0.3f, 0), new(0.25f, 0.1f), new(0, -0.15f)]))
            stain.Instantiate(player.Position + at, parent: room.stainsContainer).Get<SpriteRenderer>()!.Colour = Acid;
    }

    public override void SetAnimEvent(string eventName)
    {
        if (eventName != "OnDieEnd") return;
        player.body.Velocity = default;
        player.body.IsKinematic = true;
        player.shadow.Enabled = player.mainSprite.Bounds.Size.Y > 0.2f; // acid leaves nothing that could throw one
        if (reasonDeath == DeathReasons.Parasite) player.ShowParasitesEscapingOnDeath(player.InvokeOnDieEvents);
        else if (isDelayed) player.InvokeOnDieEvents();
    }

    public override void Finish()
    {
        player.anim.SetInt("Death", -1);
        player.mainSprite.ShowsThrough = UnitParts.ShowsThrough;
        player.shadow.Enabled = true;
    }
}
