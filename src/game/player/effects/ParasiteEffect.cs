namespace LanternsBelow;

/// <summary>A parasite that grows. Some minutes later it kills the hero, if nobody drives it out.</summary>
public sealed class ParasiteEffect : GlobalEffectsContainer
{
    float playerDiesTime, timePassed;
    bool isExplained;

    public override int GetRemainingTime() => (int)(playerDiesTime - timePassed);

    public override void Begin(Unit unit, bool isGlobal)
    {
        base.Begin(unit, isGlobal);
        timePassed = 0;
        var tuning = PlayerManager.Inst;
        playerDiesTime = Rng.Real(tuning?.parasiteMinDeathTime ?? 8, tuning?.parasiteMaxDeathTime ?? 15) * 60;
        isExplained = false;
        Explain();
    }

    /// <summary>Says what it will do, and what helps: when the fight is over in which he caught it. Until then its name and its sign must do.</summary>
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
        if (GamePlayStateManager.IsHeroFree) timePassed += Time.Delta; // nobody dies of it over a scene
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
