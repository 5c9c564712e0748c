namespace LanternsBelow;

/// <summary>Keeps what the player asked for while the hero was still busy a moment longer, since fingers are quicker. Each press counts once.</summary>
sealed class Eagerness
{
    const float SecondsKept = 0.2f;

    int spell = -1, heldSpell = -1;
    double spellEnd, attackEnd;
    bool isAttackHeld;

    public void Add(UnitStateInput input)
    {
        bool isAttack = input.attack != Direction4.None;
        if (input.isSpell && input.spell != heldSpell)
        {
            spell = input.spell;
            spellEnd = Time.Now + SecondsKept;
        }
        if (isAttack && !isAttackHeld) attackEnd = Time.Now + SecondsKept;
        heldSpell = input.spell;
        isAttackHeld = isAttack;
        if (!input.isSpell && Time.Now < spellEnd) input.spell = spell;
        else if (!isAttack && Time.Now < attackEnd && GlobalInputManager.currentInputDeviceType == InputDeviceType.Keyboard)
            input.attack = AngleHelper.Axes2Direction(input.attackVector.X, input.attackVector.Y);
    }

    /// <summary>Forgets what was asked for, since the hero does it now.</summary>
    public void Forget() => spellEnd = attackEnd = 0;
}
