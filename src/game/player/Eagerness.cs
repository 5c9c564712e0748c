namespace LanternsBelow;

/// <summary>Keeps what the player asked for while the hero was still busy a moment longer, since fingers are quicker. Each press counts once.</summary>
sealed class Eagerness
{
    const float SecondsKept = 0.2f;

    int spell = -1, heldSpell = -1;
    double spellEnd, attackEnd;
    bool isAttackHeld;

    /// <summary>Where a stick or an arrow key pointed then, which is let go at once; nothing for the mouse, which points on.</summary>
    (Direction4 Attack, Vector2 Way)? aim;

    public void Add(UnitStateInput input)
    {
        bool isAttack = input.attack != Direction4.None, hasMouse = GlobalInputManager.currentInputDeviceType == InputDeviceType.Keyboard;
        bool isNewSpell = input.isSpell && input.spell != heldSpell, isNewAttack = isAttack && !isAttackHeld;
        if (isNewSpell)
        {
            spell = input.spell;
            spellEnd = Time.Now + SecondsKept;
        }
        if (isNewAttack) attackEnd = Time.Now + SecondsKept;
        if (isNewSpell || isNewAttack)
            aim = hasMouse && (!isAttack || GlobalInputManager.playerActions.mouseClickLeft.IsHeld) ? null : (input.attack, input.attackVector);
        heldSpell = input.spell;
        isAttackHeld = isAttack;
        bool isSpellDue = !input.isSpell && Time.Now < spellEnd, isAttackDue = hasMouse && Time.Now < attackEnd;
        if (isSpellDue) input.spell = spell;
        if (isAttack || !isSpellDue && !isAttackDue) return;
        if (aim is { } shown) (input.attack, input.attackVector) = shown;
        else if (!isSpellDue) input.attack = AngleHelper.Axes2Direction(input.attackVector.X, input.attackVector.Y);
    }

    /// <summary>Forgets what was asked for, since the hero does it now.</summary>
    public void Forget() => spellEnd = attackEnd = 0;
}
