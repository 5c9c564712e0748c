namespace LanternsBelow;

/// <summary>What the templates of all heroes have in common.</summary>
static class HeroParts
{
    public const float FeetRadius = 10 * PixelHelper.pixelSizeOfUnit; // tiles

    /// <summary>What every hero makes often, so that the zone's pool holds some of it from the beginning.</summary>
    public static Template[] Pooled => [Swing.Template, HitEffects.Drops, .. HitEffects.Splashes];

    /// <summary>Makes an object a hero: adds his body, pictures, sounds and what else all heroes have.</summary>
    /// <param name="sheet">the name of the sheet with his clips</param>
    /// <param name="voice">the first word in the names of his sounds</param>
    public static void AddHero(this SceneObject it, UnitPlayer hero, string sheet, string voice)
    {
        it.Tag = "Player";
        it.Layer = Layers.Player;
        hero.body = it.Add(new Body { Firmness = 3 }); // the hero can push his way out of a crowd
        hero.circleCollider = it.Add(new CircleCollider { Radius = FeetRadius });
        hero.vfx = it.Add<FXEventSystem>();
        hero.unitSfx = it.Add(new UnitSFX
        {
            hitSounds = AudioClip.LoadTakes($"effects/{voice}_hurt"), deathSounds = AudioClip.LoadTakes($"effects/{voice}_die"),
            specialSounds = AudioClip.LoadTakes($"effects/{voice}_hum"), woundSounds = [],
        });
        hero.mainSprite = it.AddStandingSprite();
        hero.spriteOrder = it.Get<SpriteOrder>()!;
        hero.shadow = it.Find("Shadow")!.Get<SpriteRenderer>()!;
        LoadClips(hero, sheet);
        hero.anim = it.Add(new Animator(hero.ownClips));
        it.Add<SpriteInvisibilityHandler>();
        it.Add<ItemDropper>();
        it.Add<Resurrection>();
        it.AddHitBox();
        it.AddMovingLight();
        PlayerTriggerInteractiveObjects.AddTo(it);

        hero.deadCollider = it.AddChild("DeadCollider", at: new(0, 0.2f));
        hero.deadCollider.Active = false;
        hero.deadCollider.Add(new BoxCollider { Size = new(1.2f, 0.4f) });

        var slots = it.AddChild("ParasiteSlots");
        hero.parasiteSlots =
        [
            Slot(-0.2f, 0.9f, Direction2.Left),
            Slot(0.2f, 0.7f, Direction2.Right),
            Slot(-0.15f, 0.45f, Direction2.Left),
            Slot(0.1f, 1.1f, Direction2.Right),
        ];
        it.Add(hero);
        it.Add<CoveredEdge>();

        ParasiteSlot Slot(float x, float y, Direction2 side) => slots.AddChild("Slot", at: new(x, y)).Add(new ParasiteSlot { dir = side });
    }

    static void LoadClips(UnitPlayer hero, string sheet)
    {
        hero.ownClips = Load(sheet);
        // other weapons are drawn in an empty hand, which has a mark: its grip. The Ghoul's own clips have it; other heroes have a second sheet for that
        bool isHandEmpty = hero.ownClips.Rest.Clip.Frames[0][0].Grip != null;
        hero.bareClips = new(() => isHandEmpty ? hero.ownClips : Load(sheet + "bare"));

        // rests: false, since only enemies pause after a blow
        static AnimationSet Load(string sheet) => new AnimationSet("creatures/" + sheet).WithTimedStrikes(MeleeWeapon.SecondsToStrike, rests: false);
    }

    /// <summary>Makes a hero's own gun.</summary>
    /// <param name="properties">such as "d=4Ph s=2.2"; <see cref="ItemWeapons"/> explains them</param>
    /// <param name="picture">the name of the item whose picture stands for it</param>
    public static RangedWeapon Gun(WeaponType type, string properties, string picture)
    {
        var gun = ItemWeapons.MakeGun(type, properties);
        gun.weaponImage = ItemTable.Picture(picture);
        return new() { parameters = gun };
    }

    /// <summary>Makes a hero's own blade, claws or fist, in the same way.</summary>
    /// <param name="push">the force that pushes an enemy back</param>
    public static MeleeWeapon Blade(string properties, string sound, string? picture = null, float push = 0)
    {
        var blade = ItemWeapons.MakeBlade(properties);
        blade.meleeSounds = AudioClip.LoadTakes("effects/" + sound);
        if (picture != null) blade.weaponImage = ItemTable.Picture(picture);
        if (push > 0)
        {
            EffectFactory pushFactory = new() { effectType = SpecialEffectType.Push, value = push };
            blade.specialEffects = [new() { activationType = EffectActivationType.OnHit, effectFactory = pushFactory }];
        }
        return new() { parameters = blade };
    }

    /// <summary>Adds an area that hurts each enemy in it while it is active.</summary>
    public static SceneObject AddTouchDamage(this SceneObject it, float radius, Damage damage)
    {
        var area = it.AddChild("TouchDamage", at: UnitParts.Chest);
        area.Add(new CircleCollider { Radius = radius, IsTrigger = true });
        area.Add(new TouchDamage { damage = damage });
        return area;
    }

    /// <summary>Adds the shadow on low furniture when the hero rolls over it.</summary>
    public static FlipPlayerShadow AddFlipShadow(this SceneObject it)
    {
        var anchor = it.AddChild("FlipShadow");
        var mask = it.AddChild("FlipMask").Add<SpriteMask>();
        return it.Add(new FlipPlayerShadow { shadowAnchor = anchor, mask = mask, shadows = [Shadow(), Shadow(), Shadow(), Shadow()] });

        SpriteRenderer Shadow() =>
            anchor.Add(new SpriteRenderer
            {
                Sprite = Sheet.Load("world/effects").Sprites["shadow"], SortingLayer = Sorting.Player, Colour = new(0, 0, 0, 0.5f),
            });
    }
}
