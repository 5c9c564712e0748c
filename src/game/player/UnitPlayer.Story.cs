namespace LanternsBelow;

/// <summary>What a hero gets from the running story when a zone begins: the difficulty's bonuses, his lasting effects, and his mind.</summary>
public abstract partial class UnitPlayer
{
    /// <summary>Adds the difficulty's resistances to the hero's own, and returns his stats with its bonuses: a copy, since the originals are shared.</summary>
    BasePlayerStats CheckBonusOfDiffcultyGame(BasePlayerStats stats)
    {
        if (StoryController.currentStory == null) return stats;
        var difficulty = GameDifficultyDatabase.Current;
        foreach (var resist in baseDamageResists) resist.value += difficulty.baseDamageResists.Where(it => it.type == resist.type).Sum(it => it.value);
        var own = stats.Clone();
        own.healthLimit += difficulty.hpBonus;
        own.energyLimit += difficulty.energyBonus;
        own.damageBonus += difficulty.damageBonus;
        return own;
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
