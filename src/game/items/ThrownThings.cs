namespace LanternsBelow;

/// <summary>
/// Makes the templates of thrown and laid items. Their column "weapon" in the items table has the words of <see cref="ItemWeapons"/>, and for explosives
/// r: the radius in tiles, fuse: the seconds until they explode.
/// </summary>
static class ThrownThings
{
    const float ShortFuse = 0.3f; // a fuse that burns for fewer seconds has no sound

    static readonly Colour FuseLight = new(1.9f, 1, 0.4f);

    /// <param name="sort">Throw, Bone, Mine or Knife</param>
    public static Template Make(string id, string sort, string weapon, string[] effects)
    {
        var words = ItemWeapons.Words(weapon);
        return sort switch
        {
            "Knife" => MakeKnife(id, words, effects),
            "Mine" => MakeExplosive(id, words, effects, it =>
            {
                it.Add(new CircleCollider { Radius = 0.7f, IsTrigger = true }); // large enough for enemies that stop before the hero, who lays it a step ahead
                return new Mine();
            }),
            _ => MakeExplosive(id, words, effects, it =>
            {
                var fuse = it.AddChild("Fuse");
                fuse.Add(new Lamp { Colour = FuseLight, Radius = 1.5f, Height = 0.5f, HasShadows = false });
                float burnTime = ItemWeapons.Number(words, "fuse");
                if (burnTime > ShortFuse) fuse.Add(new EnvironmentSoundPlayer { soundToPlay = AudioClip.LoadTakes("effects/fuse") });
                return new GrenadeProp { burnTime = burnTime, sprite = it.Find("Sprite")!, fuse = fuse };
            }),
        };
    }

    static Template MakeExplosive(string id, Dictionary<string, string> words, string[] effects, Func<SceneObject, ExplosiveItem> make) =>
        new("Thrown/" + id, it =>
        {
            it.Layer = Layers.Bullet;
            AddPicture(it, ItemTable.Picture(id));
            var explosive = make(it);
            explosive.damage = ItemWeapons.DamageOf(words);
            explosive.radius = ItemWeapons.Number(words, "r");
            explosive.specialEffects = ItemEffects.OnTarget(effects);
            (explosive.explosionViewTemplate, explosive.lightColour) = Explosions.Of(explosive.damage.type);
            explosive.explosionSound = Explosions.SoundOf(explosive.damage.type);
            explosive.vibrationSetting = new(intensity: 0.5f, lifeTimeSc: 0.25f);
            it.Add(explosive);
        });

    static Template MakeKnife(string id, Dictionary<string, string> words, string[] effects)
    {
        var settings = ItemWeapons.MakeGun(WeaponType.Firearm, words, ItemEffects.OnTarget(effects));
        settings.bulletTemplate = new("Thrown/" + id, it =>
        {
            AddPicture(it, Sheet.Load("world/shots").Sprites[id]); // a single knife; the item's own picture shows several
            bool isCharged = words.TryGetValue("b", out string? blast); // such as "blast1.2", with the radius in tiles
            if (isCharged)
                it.Add(new ExplosionComponent
                {
                    radius = ItemWeapons.Read(blast!["blast".Length..]), hitMask = Layers.Enemy | Layers.Item, allDamage = settings.allDamage,
                });
            var knife = isCharged ? new ThiefKnifeExplosive() : new ThiefKnife();
            knife.rangedWeaponSettings = settings;
            knife.rotate = true;
            Bullets.MakeShot(it, Layers.Enemy, knife);
        });
        return settings.bulletTemplate;
    }

    static void AddPicture(SceneObject it, Sprite? picture)
    {
        var sprite = it.AddChild("Sprite");
        sprite.Add(new SpriteRenderer { Sprite = picture, SortingLayer = Sorting.Player });
        sprite.Add(new SpriteOrder { isStatic = false });
    }
}
