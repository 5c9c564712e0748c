namespace LanternsBelow;

/// <summary>How a hero strikes with what he holds: where to, and what is felt of it.</summary>
public abstract partial class UnitPlayer
{
    const float BlowShake = 0.07f, BlowKick = 0.08f, HitStop = 0.06f;

    /// <summary>
    /// Tiles that he comes forward with a blow; the part of his way that he still makes when he runs after somebody, and the most tiles of it; and how near
    /// he comes.
    /// </summary>
    const float ShortStep = 0.25f, ChasePart = 0.62f, LongestStep = 1.5f, ArmsLength = 0.9f;

    /// <summary>The force that carries somebody by one tile.</summary>
    const float ForceOfTile = 240;

    public AudioClip[] blowSound = AudioClip.LoadTakes("effects/hit_flesh");

    /// <summary>
    /// Turns to where the player points, or stays as he stands, and comes forward. He is drawn from four sides only, but the blow goes where it is meant
    /// to.
    /// </summary>
    public void AimBlow(MeleeWeapon weapon)
    {
        bool isAimed = input.attack != Direction4.None || GlobalInputManager.currentInputDeviceType == InputDeviceType.Keyboard
            && input.attackVector.Length() > SpellState.MouseDeadZone;
        attackWay = isAimed ? AimHelp.Bend(Position + UnitParts.Chest, input.attackVector, weapon.parameters.AtkRange)
            : AngleHelper.Direction2Vector(faceDirection);
        if (isAimed) faceDirection = AngleHelper.Vector2Direction4(attackWay);
        lastAttackDirection = faceDirection;
        StepInto(weapon.parameters.AtkSpeed);
    }

    /// <summary>
    /// Takes him along with the blow, since his feet stand still for it: further if he is on his way there, and not at all if he is on his way from there.
    /// </summary>
    void StepInto(float blowsASecond)
    {
        float towards = Vector2.Dot(input.moveDirection.Normalized(), attackWay);
        if (towards < 0) return;
        float way = Math.Max(ShortStep, towards * Math.Min(LongestStep, ChasePart * playerStatsManager.movementSpeed.Value / blowsASecond));
        body.AddForce(ForceOfTile * Math.Min(way, RoomBefore()) * attackWay);
    }

    /// <summary>Tiles up to whoever stands in his way: he comes near enough to strike, and not into his arms.</summary>
    float RoomBefore()
    {
        float room = LongestStep;
        foreach (var enemy in ZoneManager.instance?.actualRoom?.enemyList ?? [])
        {
            var to = enemy.Position - Position;
            float ahead = Vector2.Dot(to, attackWay);
            if (ahead > 0 && (to - ahead * attackWay).Length() < ArmsLength) room = Math.Min(room, Math.Max(0, ahead - ArmsLength));
        }
        return room;
    }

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
