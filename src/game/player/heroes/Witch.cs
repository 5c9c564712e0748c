namespace LanternsBelow;

/// <summary>Prudence Wick, the Witch: a candle that shoots, bursts of fire and ice around her, and a teleport.</summary>
public sealed class Witch : UnitPlayer
{
    public static readonly Asset<BasePlayerStats> Stats = new("Heroes/WitchStats", () => new()
    {
        health = 19, healthLimit = 19, energy = 28, energyLimit = 28, energyRegenration = 2.5f, movementSpeed = 4.5f, sight = 7,
    });

    public static readonly Template FireBurst = Burst("FireBurst", new(1.6f, 0.7f, 0.25f), radius: 2, count: 26,
        pieces: () => Sheet.Load("world/visuals").Clips["Flame"].Frames[0],
        () => new Damage(DamageType.Fire, 12, DamageMethod.Magic));

    public static readonly Template IceBurst = Burst("IceBurst", new(0.5f, 1, 1.7f), radius: 1.8f, count: 11,
        pieces: () => [.. Enumerable.Range(0, 4).Select(i => Sheet.Load("world/shots").Sprites[$"frost{i}_5"])],
        () => new Damage(DamageType.Ice, 3, DamageMethod.Magic),
        () => EffectWords.Read("MovementSpeedCoefficient-0.6~2").effectFactory.GetEffect()!, // 60 percent slower for 2 seconds
        SlowBlows);

    public static readonly Template TeleportTrack = new("Effects/TeleportTrack", it =>
    {
        SpellEffects.TrackTile.Extend(it);
        var tile = it.Get<WitchTeleportTrackTile>()!;
        tile.effects = [EffectWords.Read("Fire 2")];
        tile.timeToLive = 1;
        tile.fadeTime = 1;
    });

    public static readonly Template Template = new("Heroes/Witch", it => it.AddHero(new Witch
    {
        heroType = HeroType.Witch, baseStats = Stats,
        poolSourceObject = [.. HeroParts.Pooled, SpellEffects.WitchTeleport, TeleportTrack],
        // "d=3.9Fi s=2.8" is 3.9 points of damage by fire and 2.8 shots a second; ItemWeapons explains the other letters
        rangedWeapon = it.Add(HeroParts.Gun(WeaponType.Magic, "d=3.9Fi s=2.8 a=2 r=8 v=13 m=8 l=1.3", "Her Own Candle")),
    }, "witch", voice: "witch"));

    // The spell of fire throws a bone if she has one, and else is a burst around her
    public float fireSpellCostBones = 5, fireSpellCostNoBones = 15; // energy
    public float fireSpellRange = 3; // tiles that a bone flies
    public float fireSpellTime = 0.5f; // seconds until the next spell

    public float iceSpellEnergyCost = 5;
    public float iceSpellTime = 0.5f; // seconds until the next spell

    public float teleportSpellEnergyCost = 10;
    public float teleportDistance = 5; // tiles
    public float teleportSpeed = 16; // tiles a second
    public float teleportEffTime = 0.18f; // seconds in which she vanishes, and in which she appears

    double spellPauseEnd; // the moment from which she can cast the next spell of fire or ice

    /// <summary>Whether the pause after the last spell is not over yet.</summary>
    public bool isThrowingSpell => Time.Now < spellPauseEnd;

    public Witch() => baseDamageResists.Find(it => it.type == DamageType.Fire)!.value = 30; // percent

    public void StartSpellTimer(float time) => spellPauseEnd = Time.Now + time;

    protected override void InitStates()
    {
        var shoot = new ShootPlayer(this);
        var fire = new WitchBattleSpell(this, fireSpellCostBones, fireSpellCostNoBones, fireSpellRange, fireSpellTime, FireBurst, "fire_ring")
        {
            spellIndex = 0,
        };
        var ice = new WitchBattleSpell(this, costBones: 0, iceSpellEnergyCost, range: 0, iceSpellTime, IceBurst, "freeze") { spellIndex = 2 };
        var teleport = new WitchTeleportSpell(this) { spellIndex = 1 };
        SetTouchButtons(teleport, ice, fire);

        // the states that may follow each state, in the order in which they are tried
        idleState.AddLinks(fire, ice, teleport, shoot, backwardMoveState, moveState);
        moveState.AddLinks(fire, ice, teleport, shoot, backwardMoveState, idleState);
        shoot.AddLinks(fire, ice, teleport, shoot, backwardMoveState, moveState, idleState);
        backwardMoveState.AddLinks(fire, ice, teleport, shoot, moveState, idleState);
        fire.AddLinks(ice, teleport, shoot, backwardMoveState, moveState, idleState);
        ice.AddLinks(fire, teleport, shoot, backwardMoveState, moveState, idleState);
        teleport.AddLinks(fire, ice, shoot, backwardMoveState, moveState, idleState);
    }

    /// <summary>Tells a player who wants to reload that the candle fills up by itself when it is empty.</summary>
    protected override void Frame()
    {
        if (input.isReload && rangedWeapon is { isReloading: false, parameters: var held } && held.currentAmmoCount < held.magazineSize)
            GameUIMessages.DisplayText(Texts.ItFillsUpByItself, Colour.White);
        base.Frame();
    }

    /// <summary>Makes an effect that slows an enemy's blows. It is a bundle, since of two single effects that lower a stat, only the newer one acts.</summary>
    static GlobalEffectsContainer SlowBlows() =>
        new([EffectWords.ReadLasting("MeleeAtkSpeed-0.4")], GlobalEffectName.Common, duration: 2, isCanBeCancelled: true, isPassive: false);

    /// <summary>Makes a burst around the Witch, with a wave that brings the effects to all enemies in its radius.</summary>
    /// <param name="radius">tiles</param>
    /// <param name="count">how many pieces fly out over the floor</param>
    /// <param name="pieces">the pictures of these pieces</param>
    /// <param name="effects">make the effects: each enemy gets new ones</param>
    static Template Burst(string name, Colour colour, float radius, int count, Func<Sprite[]> pieces, params Func<ISpecialEffect>[] effects) =>
        new("Spells/" + name, it =>
        {
            it.AddChild("Pieces", at: -UnitParts.Chest).Add(new Particles
            {
                Sprites = pieces(), Burst = count, IsLooping = false, Lifetime = (0.3f, 0.55f), Speed = (4.5f * radius, 5.5f * radius),
                Drag = 0.999f, Colour = Colour.White, EndColour = new(1, 1, 1, 0), Glow = 1, SortingLayer = Sorting.Effects,
            });
            SpellEffects.WitchSpell.Extend(it);
            it.Get<Lamp>()!.Colour = colour;
            foreach (var part in it.AllBelow<SpriteRenderer>()) part.Colour = colour;
            it.Add(new Shockwave { radius = radius, colour = colour, effects = effects });
        });
}

/// <summary>A burst around the Witch. A spell with a range, that of fire, throws a bone instead if she has one in her special slot.</summary>
public sealed class WitchBattleSpell(Witch witch, float costBones, float costNoBones, float range, float time, Template templateNoBones, string sound)
    : SpellState(witch)
{
    readonly AudioClip[] spellSound = AudioClip.LoadTakes("effects/" + sound);

    bool isBone => range > 0 && witch.inventory.specialSlot.item?.data is SpecialItemData; // whether the spell would throw a bone now
    protected override float cost => isBone ? costBones : costNoBones;
    protected override bool isReady => !witch.isThrowingSpell;

    public override void Start()
    {
        Spend(cost);
        if (isBone) ThrowBone(witch.TakeSpecialItem()!);
        else ShowBurst();
        witch.NoteAttack();
        witch.Play("Cast", witch.faceDirection);
        PlaySound(spellSound);
        witch.KillAllParasites();
        witch.isKillsParasites = true; // also those that cling to her during the spell
        witch.StartSpellTimer(time);
    }

    public override void Update() => ChangeStateIfPossible();
    public override void Finish() => witch.isKillsParasites = false;

    void ShowBurst()
    {
        var burst = ZoneManager.instance!.pool.GetObject(templateNoBones);
        burst.SetParent(witch.Object);
        burst.Position = witch.Position + UnitParts.Chest;
        CameraManager.Instance?.Shake(1, time: 0.2f);
    }

    void ThrowBone(SpecialItemData bone)
    {
        var aim = Aim();
        witch.faceDirection = AngleHelper.Vector2Direction4(aim);
        if (bone.template != null) ZoneManager.instance!.pool.GetObject(bone.template).Get<IThrowable>()?.Throw(aim, range);
    }
}

/// <summary>Teleports the Witch, and leaves a burning track.</summary>
public sealed class WitchTeleportSpell(Witch witch) : SpellState(witch)
{
    static readonly AudioClip[] teleportSpellSound = AudioClip.LoadTakes("effects/teleport");

    const float TrackTileSize = 0.75f; // tiles of the room

    readonly List<SceneObject> tracks = []; // the burning pieces that she has left on the way
    Routine? teleportRoutine, trackRoutine;
    Vector2 finishPoint;
    bool isTeleporting; // until she is seen again

    public override bool removesParasites => true;
    protected override float cost => witch.teleportSpellEnergyCost;
    protected override bool isReady => !isTeleporting;

    public override void Start()
    {
        if (ZoneManager.instance?.actualRoom is not { } room) return;
        isTeleporting = true;
        var direction = Aim();
        finishPoint = TeleportCalculator.FindEnd(witch, room, ref direction, witch.teleportDistance, TeleportMode.Teleport, out float distance);
        witch.faceDirection = AngleHelper.Vector2Direction4(direction);
        witch.circleCollider.Enabled = false;
        witch.unhurtBy.Set(this, true);
        Spend(cost);
        witch.Play("Idle", witch.faceDirection);
        float time = Math.Max(distance / witch.teleportSpeed, witch.teleportEffTime);
        ShowEffect(onTeleport: Vanish);
        trackRoutine = witch.StartRoutine(LayTrack(time, distance));
        teleportRoutine = witch.After(time, Arrive);
        witch.KillAllParasites();
        witch.isKillsParasites = true; // also those that cling to her during the spell
        witch.InvokeOnRollBegin();
        PlaySound(teleportSpellSound);
    }

    public override void Update()
    {
        if (isTeleporting) witch.Position = witch.Position.Towards(finishPoint, witch.teleportSpeed * Time.Delta);
        else ChangeStateIfPossible();
    }

    public override void Finish()
    {
        isTeleporting = false;
        witch.circleCollider.Enabled = true;
        witch.isKillsParasites = false;
        witch.unhurtBy.Set(this, false);
        witch.mainSprite.Enabled = witch.shadow.Enabled = true;
        teleportRoutine?.Stop();
        trackRoutine?.Stop();
        foreach (var tile in tracks) ZoneManager.instance?.pool.ReturnObject(tile);
        tracks.Clear();
        witch.InvokeOnRollEnd();
    }

    void Vanish()
    {
        if (!isTeleporting) return; // a scene may have ended the teleport
        witch.mainSprite.Enabled = false;
        witch.shadow.Enabled = false;
    }

    IEnumerator<Wait> LayTrack(float time, float distance)
    {
        var start = witch.Position;
        var direction = (finishPoint - start).Normalized();
        int count = (int)(distance / TrackTileSize);
        for (int i = 0; i < count; i++)
        {
            var tile = ZoneManager.instance!.pool.GetObject(Witch.TeleportTrack);
            tile.Position = start + direction * TrackTileSize * (i + 1);
            tile.LocalRotation = AngleHelper.Vector2EulerZ(direction);
            tracks.Add(tile);
            yield return Wait.Seconds(time / count);
        }
    }

    void Arrive()
    {
        witch.Position = finishPoint;
        ShowEffect(onTeleport: () => isTeleporting = false);
    }

    /// <param name="onTeleport">called when the effect hides her: then she can vanish, or appear</param>
    void ShowEffect(Action onTeleport)
    {
        var effect = ZoneManager.instance!.pool.GetObject<WitchTeleportEffect>(SpellEffects.WitchTeleport);
        effect.Object.SetParent(witch.Object);
        effect.Object.LocalPosition = default;
        effect.onTeleport = onTeleport;
        effect.SetAnimationTime(witch.teleportEffTime);
    }
}
