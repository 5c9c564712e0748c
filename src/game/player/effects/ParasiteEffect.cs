namespace LanternsBelow;

/// <summary>A parasite that kills the hero after some minutes, unless something removes it.</summary>
public sealed class ParasiteEffect : GlobalEffectsContainer
{
    float playerDiesTime; // seconds until the hero dies
    float timePassed; // seconds so far
    bool isExplained; // whether the player was told

    public override int GetRemainingTime() => (int)(playerDiesTime - timePassed);

    public override void Begin(Unit unit, bool isGlobal)
    {
        base.Begin(unit, isGlobal);
        var numbers = PlayerManager.Inst; // missing only in scenes without play
        float minutes = Rng.Real(numbers?.parasiteMinDeathTime ?? 8, numbers?.parasiteMaxDeathTime ?? 15);
        playerDiesTime = minutes * 60;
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
