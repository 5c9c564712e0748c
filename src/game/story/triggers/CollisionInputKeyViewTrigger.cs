namespace LanternsBelow.GamePlayEvents;

/// <summary>An area that names a key for as long as the hero stands in it, until he has pressed it there.</summary>
public sealed class CollisionInputKeyViewTrigger : Component
{
    public DesciptionKey key = null!;
    public bool isAlive = true;

    bool isStay, isActivateKey;
    InputAction? action;

    protected override void ContactBegan(Collider mine, Collider other) => ContactStayed(mine, other);
    protected override void ContactStayed(Collider mine, Collider other) => isStay |= isAlive && other.Object.Tag == "Player";

    /// <summary>Contacts are told after it, so this is what the last step found.</summary>
    protected override void PhysicsStep()
    {
        if (!isAlive) return;
        if (isStay && !isActivateKey)
        {
            UIDescriptionInputPanel.instance?.ShowDescriptionsKey(key);
            action = GlobalInputManager.GetPlayerActionOfType(key.key);
            isActivateKey = true;
        }
        else if (!isStay) Hide();
        isStay = false;
    }

    protected override void Frame()
    {
        if (isAlive && action is { IsPressed: true }) PlyerUse();
    }

    protected override void SwitchedOff() => Hide();

    /// <summary>Done: it never shows again.</summary>
    public void PlyerUse()
    {
        Hide();
        isAlive = false;
    }

    void Hide()
    {
        if (!isActivateKey) return;
        (isActivateKey, action) = (false, null);
        UIDescriptionInputPanel.instance?.HideDescriptions(key);
    }
}
