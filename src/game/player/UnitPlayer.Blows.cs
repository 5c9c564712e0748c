namespace LanternsBelow;

/// <summary>How a hero strikes with what he holds: where to, and what is felt of it.</summary>
public abstract partial class UnitPlayer
{
    const float BlowShake = 0.07f, BlowKick = 0.08f, HitStop = 0.06f;

    public AudioClip[] blowSound = AudioClip.LoadTakes("effects/hit_flesh");

    /// <summary>
    /// Turns to where the player points, or stays as he stands. He is drawn from four sides only, but the blow goes exactly where it is meant to: two of
    /// three aimed aslant would miss otherwise.
    /// </summary>
    public void AimBlow(MeleeWeapon weapon)
    {
        bool isAimed = input.attack != Direction4.None || GlobalInputManager.currentInputDeviceType == InputDeviceType.Keyboard
            && input.attackVector.Length() > SpellState.MouseDeadZone;
        attackWay = isAimed ? AimHelp.Bend(Position + UnitParts.Chest, input.attackVector, weapon.parameters.AtkRange)
            : AngleHelper.Direction2Vector(faceDirection);
        if (isAimed) faceDirection = AngleHelper.Vector2Direction4(attackWay);
        lastAttackDirection = faceDirection;
    }

    /// <summary>Lets him run on through a blow as far as he runs to where it goes: whoever flees would be gone otherwise. Who stands is never moved.</summary>
    public void RunIntoBlow() => moveHandler.SetVelocity(Math.Max(0, Vector2.Dot(input.moveDirection, attackWay)) * attackWay);

    /// <summary>Lets a blow land, or go into the air. Whatever clings to him feels it too.</summary>
    public void Strike(MeleeWeapon weapon)
    {
        Betray();
        if (weapon.AttackToDirection(attackWay))
        {
            anim.Hold(HitStop);
            if (weapon.HasStruckEnemy) unitSfx?.PlaySound(blowSound);
            CameraManager.Instance?.Shake(1, BlowShake);
            CameraManager.Instance?.Kick(attackWay * BlowKick);
            GlobalInputManager.Vibration(0.3f, BlowShake);
        }
        InvokeOnShakeOff();
        KillRandomParasite();
    }
}
