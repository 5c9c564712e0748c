namespace LanternsBelow;

/// <summary>The blows of a hero: their direction, and how a hit is seen, heard and felt.</summary>
public abstract partial class UnitPlayer
{
    const float BlowShake = 0.07f; // seconds
    const float BlowKick = 0.08f; // tiles that the camera moves
    const float HitStop = 0.06f; // seconds in which the hero stands still after a hit

    public AudioClip[] blowSound = AudioClip.LoadTakes("effects/hit_flesh"); // when an enemy is hit

    /// <summary>Turns the hero to where the player aims, if he aims at all. The picture has four sides only, but the blow goes exactly there.</summary>
    public void AimBlow(MeleeWeapon weapon)
    {
        bool isMouseAiming = GlobalInputManager.HasMouse && input.attackVector.Length() > SpellState.MouseDeadZone;
        bool isKeyAiming = input.attack != Direction4.None; // also the stick of a gamepad
        if (isMouseAiming || isKeyAiming)
        {
            attackWay = AimHelp.Bend(Position + UnitParts.Chest, input.attackVector, weapon.parameters.AtkRange);
            faceDirection = AngleHelper.Vector2Direction4(attackWay);
        }
        else attackWay = AngleHelper.Direction2Vector(faceDirection);
        lastAttackDirection = faceDirection;
    }

    /// <summary>Lets a running hero move on during a blow, but only in its direction, so that he reaches an enemy who flees.</summary>
    public void MoveDuringBlow()
    {
        float partTowardsBlow = Math.Max(0, Vector2.Dot(input.moveDirection, attackWay)); // 0 if he runs to the side or away
        moveHandler.SetVelocity(partTowardsBlow * attackWay);
    }

    /// <summary>Strikes, whether an enemy is there or not. That also kills a parasite on the hero.</summary>
    public void Strike(MeleeWeapon weapon)
    {
        NoteAttack();
        bool hasHit = weapon.AttackToDirection(attackWay); // an enemy, or a thing that can be broken
        if (hasHit)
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
