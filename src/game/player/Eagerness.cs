namespace LanternsBelow;

/// <summary>
/// Fingers are quicker than the hero: what the player asked for while he was still busy counts a moment longer. Each press counts once.
/// </summary>
sealed class Eagerness
{
    const float Patience = 0.2f;

    int spell = -1, heldSpell = -1;
    double spellEnd, attackEnd;
    bool isAttackHeld;

    public void Add(UnitStateInput input)
    {
        bool isAttack = input.attack != Direction4.None;
        if (input.isSpell && input.spell != heldSpell) (spell, spellEnd) = (input.spell, Time.Now + Patience);
        if (isAttack && !isAttackHeld) attackEnd = Time.Now + Patience;
        (heldSpell, isAttackHeld) = (input.spell, isAttack);
        if (!input.isSpell && Time.Now < spellEnd) input.spell = spell;
        else if (!isAttack && Time.Now < attackEnd && GlobalInputManager.currentInputDeviceType == InputDeviceType.Keyboard)
            input.attack = AngleHelper.Axes2Direction(input.attackVector.X, input.attackVector.Y);
    }

    /// <summary>The hero does it now.</summary>
    public void Forget() => spellEnd = attackEnd = 0;
}
