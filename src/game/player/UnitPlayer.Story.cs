namespace LanternsBelow;

/// <summary>What a hero gets from the running story when a zone begins: the difficulty's bonuses, his lasting effects, and his mind.</summary>
public abstract partial class UnitPlayer
{
    /// <summary>Adds the difficulty's resistances to the hero's own, and returns his stats with its bonuses: a copy, since the originals are shared.</summary>
    BasePlayerStats CheckBonusOfDiffcultyGame(BasePlayerStats stats)
    {
        if (StoryController.currentStory == null) return stats;
        var difficulty = GameDifficultyDatabase.Current;
        foreach (var bonus in difficulty.baseDamageResists)
            if (baseDamageResists.Find(it => it.type == bonus.type) is { } resist) resist.value += bonus.value;
        var ownStats = stats.Clone();
        ownStats.healthLimit += difficulty.hpBonus;
        ownStats.energyLimit += difficulty.energyBonus;
        ownStats.damageBonus += difficulty.damageBonus;
        return ownStats;
    }

    /// <summary>Gives the hero the curses, blessings and injuries that he had at the last save.</summary>
    void SetGlobalEffects()
    {
        try
        {
            foreach (var bundle in StoryController.currentStory?.caseData.zoneList.globalState.currentGlobalEffects ?? [])
                if (bundle.name != GlobalEffectName.Smoke) effectsManager.SetEffect(bundle.GetCopy()); // smoke stays where it was thrown
        }
        catch (Exception e) // whatever the save holds, the zone must begin
        {
            Log.Error("ERROR : fail add global effect of save data");
            Log.Exception(e);
        }
        effectsManager.isQuiet = false;
    }

    /// <summary>Fills health and energy at the start of a zone. The mind stays as it was saved.</summary>
    public void FillHealthAndEnergy()
    {
        UpdateEffectsManager(); // the limits depend on the items that the hero wears
        playerStatsManager.PushMainValuesToLimits();
        RestoreSaveMind();
        debugInvulnerability = DebugProps.DebugInvulnerability;
    }

    public void RestoreSaveMind()
    {
        if (StoryController.currentStory is not { } story) return;
        playerStatsManager.SetStatValue(UnitStat.Mind, Math.Max(1, story.heroData.mind)); // with a mind of 0 he would die at once
        playerStatsManager.mind.Refresh();
    }
}
