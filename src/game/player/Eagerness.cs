namespace LanternsBelow;

/// <summary>Remembers each press of an attack or ability key for a moment, so that it is not lost while the hero is busy. Each press counts once.</summary>
sealed class Eagerness
{
    const float SecondsKept = 0.2f;

    int spell = -1, heldSpell = -1;
    double spellEnd, attackEnd;
    bool isAttackHeld;

    /// <summary>The direction of the stick or arrow key at the press, since the player may release it soon. Null for a mouse, which goes on pointing.</summary>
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

    /// <summary>Forgets the press, since the hero obeys it now.</summary>
    public void Forget() => spellEnd = attackEnd = 0;
}
