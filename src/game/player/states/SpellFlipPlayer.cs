namespace LanternsBelow;

/// <summary>A roll, during which nothing hurts the hero. It goes over low furniture, and ends at anything higher.</summary>
public sealed class SpellFlipPlayer : SpellState
{
    const float EnergyCost = 7;
    const float MostTime = 5; // seconds that the clip may last
    const int AboveFurniture = 12; // added to the sorting order

    static readonly Collider[] below = new Collider[8];

    readonly IFlipProps flipProps;
    readonly FlipPlayerShadow shadow;
    readonly AudioClip[] flipSound = AudioClip.LoadTakes("effects/roll");
    Direction4 flipDirection;
    Vector2 finishPoint;
    bool isFlipping;
    bool isWaitAnim; // whether the roll is so short that it ends with its clip, and not when the hero arrives

    public SpellFlipPlayer(UnitPlayer player, IFlipProps flipProps, FlipPlayerShadow shadow) : base(player)
    {
        this.flipProps = flipProps;
        this.shadow = shadow;
        player.OnCollisionEnter += ChooseShadowedFurniture;
    }

    protected override float cost => EnergyCost;
    protected override bool isReady => !isFlipping;

    public override void Start()
    {
        if (ZoneManager.instance?.actualRoom is not { } room) return;
        isFlipping = true;
        bool isMoving = player.input.move != Direction4.None;
        var direction = isMoving ? player.input.moveDirection.Normalized() : AngleHelper.Direction2Vector(player.faceDirection);
        finishPoint = TeleportCalculator.FindEnd(player, room, ref direction, flipProps.DistanceFlip, TeleportMode.Flip, out float distance);
        flipDirection = isMoving ? AngleHelper.Vector2Direction4(direction) : player.faceDirection;
        player.circleCollider.Enabled = false;
        player.unhurtBy.Set(this, true);
        Spend(EnergyCost);
        float time = distance / flipProps.SpeedFleep;
        isWaitAnim = time < flipProps.minTimeFlip;
        float clipTime = time + 2 * Time.Step; // the clip must not end before the hero has arrived
        player.anim.Speed = 1 / Math.Clamp(clipTime, flipProps.minTimeFlip, MostTime); // the clip is drawn to last a second
        player.Play("Flip", flipDirection);
        player.OnLateUpdate += ShowShadow;
        player.InvokeOnRollBegin();
        PlaySound(flipSound);
        ShowDust();
    }

    public override void Update()
    {
        if (isFlipping) Move();
        else ChangeStateIfPossible();
    }

    public override void SetAnimEvent(string eventName)
    {
        if (eventName == "OnInvulnerabilityEnd") player.unhurtBy.Set(this, false);
        else if (eventName == "OnFlipEnd") End();
    }

    public override void Finish()
    {
        isFlipping = false;
        player.circleCollider.Enabled = true;
        player.anim.Speed = 1;
        player.unhurtBy.Set(this, false);
        player.spriteOrder.sortingOrderTweak = 0;
        player.OnLateUpdate -= ShowShadow;
        shadow.DisabledShadow();
        player.InvokeOnRollEnd();
    }

    void Move()
    {
        player.Position = player.Position.Towards(finishPoint, flipProps.SpeedFleep * Time.Delta);
        player.spriteOrder.sortingOrderTweak = IsOverFurniture() ? AboveFurniture : 0;
        if (!isWaitAnim && player.Position == finishPoint) End();
    }

    bool IsOverFurniture()
    {
        int count = Physics.OverlapCircle(player.Position, player.circleCollider.Radius, Layers.Item, below);
        return Array.Exists(below[..count], it => it.Object.GetAbove<RoomItem>() is { isLower: true });
    }

    void End()
    {
        isFlipping = false;
        ShowDust();
        Update();
    }

    void ShowDust() => Blast.Show(HitEffects.OfRoll(player.unitSfx?.Floor ?? default), player.Position);

    void ShowShadow() => shadow.SetPosition(player.Position, player.mainSprite.Order - 1, flipDirection);

    /// <summary>Lets the shadow of the next roll fall on the low furniture that the hero has just touched.</summary>
    void ChooseShadowedFurniture(Collider other)
    {
        if (other.Object.GetAbove<RoomItem>() is not { isLower: true } furniture) return;
        if (furniture.Get<SpriteRenderer>() is { } sprite) shadow.SetRoomItem(sprite);
    }
}
