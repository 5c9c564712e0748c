namespace LanternsBelow;

/// <summary>Plays the death that fits its cause. Its events are raised at once, or after the clip if <see cref="isDelayed"/>.</summary>
public class DiePlayer(UnitPlayer player) : UnitPlayerState(player)
{
    static readonly Colour Acid = new(0.75f, 1.1f, 0.3f);

    protected DeathReasons reasonDeath { get; private set; }

    /// <summary>Whether the events of the death are raised only after its clip.</summary>
    protected virtual bool isDelayed => reasonDeath == DeathReasons.Parasite || player.IsResurrecting();

    public override void Start()
    {
        reasonDeath = player.playerStatsManager.reasonDeath.reason;
        player.unitSfx?.PlaySound(SoundClipType.Die);
        player.anim.Speed = 1;
        player.anim.SetInt("Death", UnitPlayer.GetDeathAnimation(reasonDeath));
        player.moveHandler.SetVelocity(default);
        player.deadCollider?.Active = true;
        player.mainSprite.ShowsThrough = 1; // the dying hero is seen also behind other things
        if (reasonDeath == DeathReasons.Acid) LeavePuddle();
        if (!isDelayed) player.InvokeOnDieEvents();
    }

    /// <summary>Shows acid on the floor where the hero has dissolved.</summary>
    void LeavePuddle()
    {
        if (ZoneManager.instance?.actualRoom is not { } room) return;
        Vector2[] offsets = [new(-0.3f, 0), new(0.25f, 0.1f), new(0, -0.15f)];
        foreach (var (template, offset) in HitEffects.Stains.Zip(offsets))
        {
            var stain = template.Instantiate(player.Position + offset, parent: room.stainsContainer);
            stain.Get<SpriteRenderer>()!.Colour = Acid;
        }
    }

    public override void SetAnimEvent(string eventName)
    {
        if (eventName != "OnDieEnd") return;
        player.body.Velocity = default;
        player.body.IsKinematic = true;
        player.shadow.Enabled = player.mainSprite.Bounds.Size.Y > 0.2f; // no shadow where acid has left nothing of the hero
        if (reasonDeath == DeathReasons.Parasite) player.ShowParasitesEscapingOnDeath(player.InvokeOnDieEvents);
        else if (isDelayed) player.InvokeOnDieEvents();
    }

    public override void Finish() // UnitPlayer.ResurrectFinish resets IsKinematic and deadCollider
    {
        player.anim.SetInt("Death", -1);
        player.mainSprite.ShowsThrough = UnitParts.ShowsThrough;
        player.shadow.Enabled = true;
    }
}
