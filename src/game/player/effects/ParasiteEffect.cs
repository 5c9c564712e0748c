namespace LanternsBelow;

/// <summary>A parasite that kills the hero after some minutes, unless something removes it.</summary>
public sealed class ParasiteEffect : GlobalEffectsContainer
{
    float playerDiesTime, timePassed;
    bool isExplained;

    public override int GetRemainingTime() => (int)(playerDiesTime - timePassed);

    public override void Begin(Unit unit, bool isGlobal)
    {
        base.Begin(unit, isGlobal);
        var tuning = PlayerManager.Inst;
        playerDiesTime = Rng.Real(tuning?.parasiteMinDeathTime ?? 8, tuning?.parasiteMaxDeathTime ?? 15) * 60;
        Explain();
    }

    /// <summary>Tells the player what the parasite does and what helps against it, but not during a fight.</summary>
    void Explain()
    {
        if (isExplained || ZoneManager.instance is { actualRoom.isLiveMonsters: true }) return;
        isExplained = true;
        GameUIMessages.DisplayText(Texts.ItSitsUnderTheRibs, ColorHelper.Red);
    }

    public override void Tick()
    {
        if (!isActive) return;
        Explain();
        if (GamePlayStateManager.IsHeroFree) timePassed += Time.Delta; // stands still in scenes and dialogs
        if (timePassed < playerDiesTime)
        {
            base.Tick();
            return;
        }
        Stop();
        if (PlayerManager.instancePlayer is not { } player) return;
        player.playerStatsManager.reasonDeath.reason = DeathReasons.Parasite;
        player.Die();
    }
}
