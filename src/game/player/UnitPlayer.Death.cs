namespace LanternsBelow;

/// <summary>How a hero dies, and how an item brings him back.</summary>
public abstract partial class UnitPlayer
{
    public event Action OnDie = () => { };

    /// <summary>Raised when an item brings the hero back. The listener darkens the screen and then calls the action.</summary>
    public event Action<Action>? OnResurrect;

    /// <summary>The collider that keeps others from walking over the dead hero.</summary>
    public SceneObject? deadCollider;

    bool isResurrecting;

    public bool IsResurrecting() => isResurrecting;
    public void InvokeOnDieEvents() => OnDie();

    /// <summary>Returns the number of the clip that shows a death.</summary>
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

    /// <summary>Kills the hero. If he wears an item that brings him back, it is used up, and he comes back after the clip of his death.</summary>
    public override void Die()
    {
        if (isDead) return;
        bool comesBack = GotResurrectionItems();
        if (comesBack && OnResurrect == null)
        {
            Log.Error("Player died before GamePlayStateManager initialized, OnResurrect event is not set. Cannot invoke resurrection item");
            comesBack = false;
        }
        if (!comesBack)
        {
            HardDie();
            return;
        }
        isResurrecting = true; // so the death state raises OnDie only at the end of its clip
        OnDie += Resurrect;
        ChangeState(deathState);
    }

    /// <summary>Kills the hero. Nothing that he wears brings him back.</summary>
    public virtual void HardDie()
    {
        if (isDead) return;
        GamePlayInputHandler.Inst?.OnUnitInput -= SetInput;
        ChangeState(deathState);
        effectsManager.RemoveAll();
    }

    /// <summary>Kills the hero for a certain reason. Nothing that he wears brings him back.</summary>
    public virtual void HardDieWithReason(DeathReasons reason)
    {
        playerStatsManager.reasonDeath = new(reason);
        HardDie();
    }

    /// <summary>Uses up an item that brings the hero back. Returns false if he wears none.</summary>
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

    /// <summary>Brings the hero back with full health and energy. His mind stays as it was, or is nearly full if he died of madness.</summary>
    public virtual void ResurrectFinish()
    {
        var stats = playerStatsManager;
        float mind = stats.mind.ValueUnmodified;
        if (stats.reasonDeath.reason == DeathReasons.Mental)
        {
            float lost = PlayerManager.Inst?.mpDecrease ?? 0;
            mind = MathF.Max(1, stats.GetStatBaseValue(UnitStat.Mind) - lost); // with a mind of 0 he would die again at once
        }
        stats.ResetPlayerStats();
        stats.SetStatValue(UnitStat.Mind, mind);
        SetIdleState();
        stats.mind.Refresh();
        mainSprite.Enabled = shadow.Enabled = true;
        body.IsKinematic = false;
        deadCollider?.Active = false;
    }
}
