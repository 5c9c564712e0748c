namespace LanternsBelow.GamePlayEvents;

/// <summary>An area that shows a key while the hero stands in it, until it was pressed there.</summary>
public sealed class CollisionInputKeyViewTrigger : Component
{
    public DesciptionKey key = null!;
    public bool isAlive = true; // until the key was pressed

    bool isTouched; // whether the hero was found in the area in this physics step
    bool isNear; // whether he was in the last one
    bool isShown;

    protected override void ContactBegan(Collider mine, Collider other) => ContactStayed(mine, other);
    protected override void ContactStayed(Collider mine, Collider other) => isTouched |= other.Object.Tag == "Player";

    /// <summary>Called at the beginning of a step, before its contacts.</summary>
    protected override void PhysicsStep()
    {
        isNear = isTouched;
        isTouched = false;
    }

    /// <summary>Shows the key while the hero plays: other screens have hints of their own.</summary>
    protected override void Frame()
    {
        bool isInputTaken = GamePlayStateManager.Inst is { getInputState: not InputCharacterState.Enable } || !GameplayUIManager.IsWorldSeen;
        bool canHeroUseIt = isNear && !isInputTaken && PlayerManager.instancePlayer is not { isDead: true };
        if (isShown && GlobalInputManager.GetPlayerActionOfType(key.key) is { IsPressed: true }) PlyerUse();
        else if (!isAlive || !canHeroUseIt) Hide();
        else if (!isShown)
        {
            UIDescriptionInputPanel.instance?.ShowDescriptionsKey(key);
            isShown = true;
        }
    }

    protected override void SwitchedOff() => Hide();

    /// <summary>Hides the key for good, since the player has pressed it.</summary>
    public void PlyerUse()
    {
        Hide();
        isAlive = false;
    }

    void Hide()
    {
        if (!isShown) return;
        isShown = false;
        UIDescriptionInputPanel.instance?.HideDescriptions(key);
    }
}
