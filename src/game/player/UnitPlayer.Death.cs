namespace LanternsBelow;

/// <summary>
/// How a hero dies, how something that he carries may stand him up again, and how the mind goes before it is gone. <see cref="DiePlayer"/> lays him down,
/// <see cref="GamePlayStateManager"/> says what comes of it.
/// </summary>
public abstract partial class UnitPlayer
{
    public event Action OnDie = () => { };

    /// <summary>Told when he is to come back; whoever grants it calls back when the screen is dark.</summary>
    public event Action<Action>? OnResurrect;

    /// <summary>What is heard as the mind goes, from the first doubts to the last ones; and the percentage of it below which that begins.</summary>
    public AudioClip[] madnessSounds = [AudioClip.Load("backgrounds/slipping_1"), AudioClip.Load("backgrounds/slipping_2"),
        AudioClip.Load("backgrounds/slipping_3")];
    public int madnessSoundsTreshold = 20;

    /// <summary>The collider that keeps the living off the body.</summary>
    public SceneObject? deadCollider;

    AudioSourceObject? loopingMadnessSound;
    int currentMadnessLevel = -1;
    bool isResurrecting;

    public bool IsResurrecting() => isResurrecting;
    public void InvokeOnDieEvents() => OnDie();

    /// <summary>The number of the clip that the artist drew for a way of dying.</summary>
    public static int GetDeathAnimation(DeathReasons reason) => reason switch
    {
        DeathReasons.Acid => 1,
        DeathReasons.Fire => 2,
        DeathReasons.Mental => 3,
        DeathReasons.Poison => 4,
        DeathReasons.Ice => 5,
        DeathReasons.Electrical => 6,
        _ => 0,
    };

    /// <summary>Kills the hero, unless he wears something that brings him back.</summary>
    public override void Die()
    {
        if (isDead) return;
        if (GotResurrectionItems())
        {
            if (OnResurrect != null)
            {
                OnDie += Resurrect;
                isResurrecting = true;
                ChangeState(deathState);
                return;
            }
            Log.Error("Player died before GamePlayStateManager initialized, OnResurrect event is not set. Cannot invoke resurrection item");
        }
        HardDie();
    }

    public virtual void HardDie()
    {
        if (isDead) return;
        GamePlayInputHandler.Inst?.OnUnitInput -= SetInput;
        ChangeState(deathState);
        effectsManager.RemoveAll();
    }

    /// <summary>Kills the hero for a story, whatever he carries.</summary>
    public virtual void HardDieWithReason(DeathReasons reason)
    {
        playerStatsManager.reasonDeath = new(reason);
        HardDie();
    }

    bool GotResurrectionItems()
    {
        foreach (var slot in inventory.equipmentSlots)
        {
            if (slot.item?.data is not UsableItemData { effects: [{ type: SpecialEffectType.Resurrection }, ..] }) continue;
            inventory.RemoveItem(inventory.GetIndexOf(slot));
            return true;
        }
        return false;
    }

    void Resurrect()
    {
        OnDie -= Resurrect;
        isResurrecting = false;
        effectsManager.RemoveAllExceptGlobal();
        OnResurrect?.Invoke(Get<Resurrection>()!.Execute);
    }

    /// <summary>Stands him up again, as well as he ever was. But the mind remembers, above all what it died of.</summary>
    public virtual void ResurrectFinish()
    {
        var stats = playerStatsManager;
        float mind = stats.mind.ValueUnmodified;
        if (stats.reasonDeath.reason == DeathReasons.Mental) mind = MathF.Max(1, stats.GetStatBaseValue(UnitStat.Mind) - (PlayerManager.Inst?.mpDecrease ?? 0));
        stats.ResetPlayerStats();
        stats.SetStatValue(UnitStat.Mind, mind);
        SetIdleState();
        stats.mind.Refresh();
        mainSprite.Enabled = shadow.Enabled = true;
        body.IsKinematic = false;
        deadCollider?.Active = false;
    }

    public void RestoreSaveMind()
    {
        if (StoryController.currentStory is not { } story) return;
        playerStatsManager.SetStatValue(UnitStat.Mind, Math.Clamp(story.heroData.mind, 1, 99999));
        playerStatsManager.mind.Refresh();
    }

    public void CheckMadnessSoundEffect(float mindValue)
    {
        if (CameraManager.Instance is not { IsInit: true } camera) return;
        float threshold = playerStatsManager.mindLimit.Value * madnessSoundsTreshold * 0.01f;
        if (mindValue <= 0 || mindValue > threshold)
        {
            StopMadnessSound();
            camera.StopAbberationsEffect();
            return;
        }
        int levels = madnessSounds.Length, level = Math.Clamp(levels - 1 - (int)(mindValue / (threshold / levels)), 0, levels - 1);
        if (level == currentMadnessLevel) return;
        PlayMadnessSound(level);
        camera.PlayAbberationsEffect(level);
    }

    public void PlayMadnessSound(int level)
    {
        StopMadnessSound();
        loopingMadnessSound = unitSfx?.PlaySound(madnessSounds[level], PlaybackType.Loop, AudioType.SFX);
        currentMadnessLevel = level;
    }

    public void StopMadnessSound()
    {
        unitSfx?.StopLoopingSound(loopingMadnessSound);
        loopingMadnessSound = null;
        currentMadnessLevel = -1;
    }
}
