using LanternsBelow.UnitMessage;

namespace LanternsBelow;

/// <summary>The staff of the mansion: cultists dressed as servants, with their own words.</summary>
public static class MansionEnemies
{
    static readonly Colour kitchen = new(0.95f, 0.72f, 0.55f), park = new(0.78f, 0.85f, 0.6f), silver = new(0.85f, 0.88f, 0.95f); // of their words

    public static readonly Template
        Footman = NewCultistMelee.Template.DressedAs("Footman"),
        Cook = NewCultistShotgun.Template.DressedAs("Cook")
            .Saying(kitchen, onSight: [Texts.NotInMyKitchen, Texts.HellSpoil], inBattle: [Texts.NotInMyKitchen, Texts.HellSpoil]),
        Gamekeeper = NewCultistRifle.Template.DressedAs("Gamekeeper")
            .Saying(park, onSight: [Texts.GuestsOnTheLawn, Texts.ThatOneIsInSeason], inBattle: [Texts.ThatOneIsInSeason]),

        /// <summary>The butler, a small boss.</summary>
        MrCrumb = NewCultistFlamethrower.Template.DressedAs("MrCrumb", "butler")
            .Saying(silver, onSight: [Texts.SirIsExpected], inBattle: [Texts.MayITakeYourCoat, Texts.CisternIsNotOpenToCallers, Texts.WhomShallIAnnounce])
            .With(it =>
            {
                var crumb = it.Get<UnitEnemy>()!;
                crumb.monsterRole = EnemyRole.MiniBoss;
                crumb.enemyBaseStats = new(health: 110, movementSpeed: 2.8f, sight: 16);
                crumb.hitAnimationChance = 8;
                crumb.baseDamageResists = []; // other flamethrowers resist fire
                crumb.rangedParameters.allDamage = [new(DamageType.Fire, 2.4f)];
                var messages = it.Get<UnitMessages>()!;
                messages.firstSeenPlayer.randomChance = 100;
                messages.battle.randomChance = 45;
                messages.die = new() { messagesId = [Texts.OhItWasWalter], randomChance = 100, messageColor = silver };
                it.Add(new DrawHealthUI { property = new() { name = Texts.MrCrumbButler } });
                it.Add<ButlerOfTheCellar>();
            });

    /// <summary>A burning bottle that lies on the floor for a moment before it bursts, so that the hero can get away.</summary>
    public static readonly Template Brandy = new("Thrown/Brandy", it =>
    {
        it.Layer = Layers.Bullet;
        SceneObject sprite = it.AddChild("Sprite"), fuse = it.AddChild("Fuse");
        sprite.Add(new SpriteRenderer { Sprite = Sheet.Load("world/catacombs").Sprites["bottle"], SortingLayer = Sorting.Player });
        sprite.Add(new SpriteOrder { isStatic = false });
        fuse.Add(new Lamp { Colour = new(1.9f, 0.9f, 0.3f), Radius = 2, Height = 0.5f, HasShadows = false });
        var (view, light) = Explosions.Of(DamageType.Fire);
        it.Add(new GrenadeProp
        {
            sprite = sprite, fuse = fuse, burnTime = 0.4f, warnsInFlight = true, radius = 1.3f, damage = new(DamageType.Fire, 3.5f),
            hitMask = Layers.Player | Layers.Item,
            explosionViewTemplate = view, lightColour = light, explosionSound = AudioClip.LoadTakes("effects/bottle_break"),
        });
    });
}

/// <summary>Makes the butler throw bottles at a hero who keeps away, call slimes when he has lost half of his health, and drop things when he dies.</summary>
public sealed class ButlerOfTheCellar : Component
{
    const float BottleInterval = 3.2f, BottleFlight = 0.8f; // seconds
    const float NearDistance = 3; // tiles at which he throws none
    const int Slimes = 4, Findings = 40;

    UnitEnemy crumb = null!;
    double nextBottleAt;
    bool hasCalled;

    protected override void Wake()
    {
        crumb = Get<UnitEnemy>()!;
        crumb.OnDie += DropReward;
    }

    protected override void Frame()
    {
        if (crumb.isDead) return;
        if (Time.Scale > 0 && !crumb.isFrozen) ThrowBottles();
        bool isHalfDead = crumb.unitStatsManager.health.Value <= crumb.unitStatsManager.healthLimit.Value / 2;
        if (isHalfDead && !hasCalled) CallSlimes();
    }

    void ThrowBottles()
    {
        if (PlayerManager.instancePlayer is not { isDead: false } hero || !crumb.IsPlayerSeen()) return;
        if (nextBottleAt == 0) nextBottleAt = Time.Now + BottleInterval; // a pause before the first bottle, too
        var hand = crumb.Position + UnitParts.Chest;
        var way = hero.Position + new Vector2(0, 0.5f) - hand;
        if (Time.Now < nextBottleAt || way.Length() < NearDistance) return;
        nextBottleAt = Time.Now + BottleInterval;
        ZoneManager.instance!.pool.GetObject(MansionEnemies.Brandy).Get<IThrowable>()!.Throw(way.Normalized(), way.Length(), hand, BottleFlight);
    }

    /// <summary>Lets slimes come out of the drain in the floor.</summary>
    void CallSlimes()
    {
        hasCalled = true;
        var drain = crumb.room.roomPropsContainer.Find("Drain") is { } found ? found.Get<SpriteRenderer>()!.Bounds.Centre : crumb.room.center;
        for (int i = 0; i < Slimes; i++) crumb.room.AddEnemy(NewMiniSlime.Template, drain + AngleHelper.GetPos(default, angle: 45 + 90 * i, radius: 0.5f));
    }

    void DropReward()
    {
        ItemDroperHelper.DropItem([ChestItemUtility.MakeItem("AidKit_Medium"), ChestItemUtility.MakeIntelligence(Findings)], crumb.room, crumb.Position);
        if (PlayerManager.instancePlayer is { } player) GameUIMessages.DisplayUnitText(Texts.FedItTheClaret, Colour.White, player.Object);
    }
}
