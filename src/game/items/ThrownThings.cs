namespace LanternsBelow;

/// <summary>
/// Makes the templates of thrown and laid items. Their column "weapon" in the items table has the words of <see cref="ItemWeapons"/>, and for explosives
/// r: the radius in tiles, fuse: the seconds until they explode.
/// </summary>
static class ThrownThings
{
    const float ShortFuse = 0.3f; // a fuse that burns for fewer seconds has no sound

    static readonly Colour FuseLight = new(1.9f, 1, 0.4f);

    /// <param name="sort">"Knife", "Mine", or another word for what is thrown and explodes when its fuse has burnt down, such as "Throw"</param>
    public static Template Make(string id, string sort, string weapon, string[] effects)
    {
        var properties = ItemWeapons.Words(weapon);
        return sort switch
        {
            "Knife" => MakeKnife(id, properties, effects),
            "Mine" => MakeExplosive(id, properties, effects, AddMine),
            _ => MakeExplosive(id, properties, effects, it => AddGrenade(it, burnTime: ItemWeapons.Number(properties, "fuse"))),
        };
    }

    static Mine AddMine(SceneObject it)
    {
        it.Add(new CircleCollider { Radius = 0.7f, IsTrigger = true }); // also reaches enemies that stop before the hero
        return new();
    }

    /// <param name="burnTime">seconds until it explodes</param>
    static GrenadeProp AddGrenade(SceneObject it, float burnTime)
    {
        var fuse = it.AddChild("Fuse");
        fuse.Add(new Lamp { Colour = FuseLight, Radius = 1.5f, Height = 0.5f, HasShadows = false });
        if (burnTime > ShortFuse) fuse.Add(new EnvironmentSoundPlayer { soundToPlay = AudioClip.LoadTakes("effects/fuse") });
        return new() { burnTime = burnTime, sprite = it.Find("Sprite")!, fuse = fuse };
    }

    /// <param name="makeComponent">makes what lets it explode, and adds what only this kind needs</param>
    static Template MakeExplosive(string id, Dictionary<string, string> properties, string[] effects, Func<SceneObject, ExplosiveItem> makeComponent) =>
        new("Thrown/" + id, it =>
        {
            it.Layer = Layers.Bullet;
            AddPicture(it, ItemTable.Picture(id));
            var explosive = makeComponent(it);
            explosive.damage = ItemWeapons.DamageOf(properties);
            explosive.radius = ItemWeapons.Number(properties, "r");
            explosive.specialEffects = ItemEffects.OnTarget(effects);
            (explosive.explosionViewTemplate, explosive.lightColour) = Explosions.Of(explosive.damage.type);
            explosive.explosionSound = Explosions.SoundOf(explosive.damage.type);
            explosive.vibrationSetting = new(intensity: 0.5f, lifeTimeSc: 0.25f);
            it.Add(explosive);
        });

    /// <summary>Makes a throwing knife. Range, speed and damage are read as for a gun, whose bullet is the knife itself.</summary>
    static Template MakeKnife(string id, Dictionary<string, string> properties, string[] effects)
    {
        var throwing = ItemWeapons.MakeGun(WeaponType.Firearm, properties, ItemEffects.OnTarget(effects));
        Template template = new("Thrown/" + id, it =>
        {
            AddPicture(it, Sheet.Load("world/shots").Sprites[id]); // a single knife; the item's own picture shows several
            ThiefKnife knife;
            if (properties.TryGetValue("b", out string? blast)) // such as "blast1.2": it explodes, with a radius of 1.2 tiles
            {
                float radius = ItemWeapons.Read(blast["blast".Length..]);
                it.Add(new ExplosionComponent { radius = radius, hitMask = Layers.Enemy | Layers.Item, allDamage = throwing.allDamage });
                knife = new ThiefKnifeExplosive();
            }
            else knife = new();
            knife.rangedWeaponSettings = throwing;
            knife.rotate = true;
            Bullets.MakeShot(it, Layers.Enemy, knife);
        });
        throwing.bulletTemplate = template;
        return template;
    }

    static void AddPicture(SceneObject it, Sprite? picture)
    {
        var sprite = it.AddChild("Sprite");
        sprite.Add(new SpriteRenderer { Sprite = picture, SortingLayer = Sorting.Player });
        sprite.Add(new SpriteOrder { isStatic = false });
    }
}
