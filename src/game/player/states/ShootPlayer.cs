namespace LanternsBelow;

/// <summary>Shoots. A standing hero plays a clip. A running one runs on, and looks in the direction of his shot for a while.</summary>
public sealed class ShootPlayer : UnitPlayerState
{
    readonly RangedWeapon gun;
    readonly MuzzlePoints muzzle;
    AudioSourceObject? click; // the sound of the empty gun
    bool isShooting; // until the clip of the shot ends

    public ShootPlayer(UnitPlayer player) : base(player)
    {
        gun = player.rangedWeapon!;
        muzzle = new(player);
    }

    /// <summary>Also clicks when the player shoots with an empty gun, and reloads it.</summary>
    public override bool isCanTransition
    {
        get
        {
            if (player.input.attack == Direction4.None) return false;
            if (gun.isReloading)
            {
                if (gun.parameters.reloadType == ReloadType.Single) Click();
                return false;
            }
            if (gun.parameters.currentAmmoCount > 0) return gun.IsCanAttack();
            Click();
            gun.StartReload();
            return false;
        }
    }

    public override void Start()
    {
        var attack = player.input.attack;
        bool isMoving = player.input.move != Direction4.None;
        isShooting = true;
        player.isAimedLeft = player.input.attackVector.X < 0;
        gun.ForceStopReloading();
        bool looksElsewhere = isMoving && player.input.move != attack;
        if (looksElsewhere) player.isBackwardsMove = true;
        player.lastAttackDirection = player.faceDirection = attack;
        if (!isMoving)
        {
            player.anim.Speed = gun.parameters.AtkSpeed;
            player.Play("Fire", attack);
        }
        float delay = player.GetAnimShotTime() / gun.parameters.AtkSpeed;
        gun.Shoot(muzzle.Of(attack, isMoving), player.input.attackVector, delay);
        Update();
    }

    public override void Update()
    {
        bool isOver = !isShooting || gun.isReloading || player.input.move != Direction4.None;
        if (isOver)
        {
            ChangeStateIfPossible();
            return;
        }
        if (!player.input.isSpell) return;
        var ability = links.Find(it => it is SpellState && it.isCanTransition);
        if (ability != null) player.ChangeState(ability); // ends the clip early, else the player would press the key in vain
    }

    public override void SetAnimEvent(string eventName)
    {
        if (eventName != "OnShootEnd") return;
        isShooting = false;
        if (gun.parameters.currentAmmoCount <= 0) gun.StartReload();
    }

    public override void Finish()
    {
        isShooting = false;
        player.anim.Speed = 1;
    }

    /// <summary>Plays the sound of an empty gun, and repeats it while the player holds the key.</summary>
    void Click()
    {
        if (click is not { IsPlaying: true }) click = player.unitSfx?.PlaySound(gun.parameters.emptySound?.Takes);
    }
}
