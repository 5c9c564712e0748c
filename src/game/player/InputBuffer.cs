namespace LanternsBelow;

/// <summary>Remembers each press of an attack or ability key for a moment, so that it is not lost while the hero is busy. Each press counts once.</summary>
sealed class InputBuffer
{
    const float SecondsKept = 0.2f;

    // The keys that were held in the last frame
    int heldSpell = -1; // -1 for none
    bool isAttackHeld;

    // The last press of each kind, and how long it counts
    int spell = -1;
    double spellKeptUntil, attackKeptUntil;

    /// <summary>The direction of the stick or arrow key at the press, since the player may release it soon. Null for a mouse, which goes on pointing.</summary>
    (Direction4 Attack, Vector2 AttackVector)? aim;

    /// <summary>
    /// Adds a press that the hero has not obeyed yet to the present input, with the direction in which the player aimed then. In the input, an attack is only
    /// a direction: it is None while the player does not attack.
    /// </summary>
    public void Add(UnitStateInput input)
    {
        Remember(input);
        bool isSpellDue = !input.isSpell && Time.Now < spellKeptUntil;
        bool isAttackDue = GlobalInputManager.HasMouse && Time.Now < attackKeptUntil; // with a gamepad, an attack lasts only as long as the push of the stick
        if (isSpellDue) input.spell = spell;
        bool isAnythingDue = isSpellDue || isAttackDue;
        bool isAiming = input.attack != Direction4.None; // then the hero aims there, and not to where the player aimed at the press
        if (!isAnythingDue || isAiming) return;
        if (aim is { } atPress) (input.attack, input.attackVector) = atPress;
        else if (!isSpellDue) input.attack = AngleHelper.Axes2Direction(input.attackVector.X, input.attackVector.Y); // shoots to where the mouse is now
    }

    void Remember(UnitStateInput input)
    {
        bool isAttack = input.attack != Direction4.None;
        bool isNewAttack = isAttack && !isAttackHeld;
        bool isNewSpell = input.isSpell && input.spell != heldSpell;
        heldSpell = input.spell;
        isAttackHeld = isAttack;
        if (isNewAttack) attackKeptUntil = Time.Now + SecondsKept;
        if (isNewSpell)
        {
            spell = input.spell;
            spellKeptUntil = Time.Now + SecondsKept;
        }
        if (!isNewSpell && !isNewAttack) return;
        bool isByArrowKey = isAttack && !GlobalInputManager.playerActions.mouseClickLeft.IsHeld;
        bool isMouseAiming = GlobalInputManager.HasMouse && !isByArrowKey;
        aim = isMouseAiming ? null : (input.attack, input.attackVector);
    }

    /// <summary>Forgets the press, since the hero obeys it now.</summary>
    public void Forget() => spellKeptUntil = attackKeptUntil = 0;
}
