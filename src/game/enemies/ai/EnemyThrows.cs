namespace LanternsBelow;

/// <summary>What enemies throw, and how.</summary>
public static class EnemyThrows
{
    static readonly Vector2 AimAbove = new(0, 0.5f); // tiles: enemies aim above the target, since a thrown thing comes down on its way
    static readonly AudioClip[] throwSound = AudioClip.LoadTakes("effects/throw");

    /// <summary>These break where they land, and hurt the hero if he stands there.</summary>
    public static readonly Template
        Stone = Thrown("Stone", "world/shots", "stone", DamageType.Physical, damage: 5, radius: 0.9f, "effects/hit_stone", view: Blast.Dust),
        SmallStone = Thrown("SmallStone", "world/shots", "stone_small", DamageType.Physical, damage: 3.5f, radius: 0.7f, "effects/hit_stone", view: Blast.Dust),
        Vitriol = Thrown("Vitriol", "world/catacombs", "bottle", DamageType.Acid, damage: 2.2f, radius: 1.2f, "effects/bottle_break"),
        Leg = Thrown("Leg", "world/items", "BoneLeg", DamageType.Fire, damage: 5, radius: 1.4f, "effects/blast_fire"),
        Ether = Thrown("Ether", "world/catacombs", "bottle", DamageType.Ice, damage: 1.5f, radius: 1, "effects/bottle_break", effects: "Freeze~2");

    /// <summary>Hand grenades that lie for a moment before they explode. The stronger one is for bosses.</summary>
    public static readonly Template
        HandGrenade = Grenade("EnemyGrenade", damage: 6, burnTime: 0.9f),
        WeakGrenade = Grenade("WeakGrenade", damage: 5.4f, burnTime: 1.5f); // after 0.9 seconds it would explode just when the thrower's next shot hits

    static Template Grenade(string name, float damage, float burnTime) =>
        Thrown(name, "world/items", "Grenade", DamageType.Physical, damage, radius: 1.7f, "effects/explosion", burnTime);

    /// <summary>Makes an enemy throw something from its hand.</summary>
    /// <param name="spread">degrees by which it may miss to either side</param>
    /// <param name="speed">tiles a second; 0 for the usual time in the air</param>
    /// <param name="height">tiles that its way rises in the middle; 0 for the usual height</param>
    public static void Throw(this UnitEnemy enemy, Template template, Vector2 target, float spread, float speed = 0, float height = 0)
    {
        var hand = enemy.GetPoint("muzzle", enemy.spriteRenderer.FlipX);
        var toTarget = target + AimAbove - hand;
        var turn = Matrix3x2.CreateRotation(Rng.Real(-spread, spread) * MathF.PI / 180);
        var direction = Vector2.Transform(toTarget.Normalized(), turn);
        float distance = toTarget.Length();
        float seconds = speed > 0 ? distance / speed : 0; // in the air
        SoundManager.PlayAt(throwSound, hand);
        var thrown = ZoneManager.instance!.pool.GetObject(template);
        if (thrown.Get<ExplosiveItem>() is { } explosive)
        {
            var usual = template.Prototype.Get<ExplosiveItem>()!.damage; // the thrown object is reused, and may still have the damage of another enemy
            explosive.damage = usual.With(usual.method, usual.value * enemy.strength);
            explosive.damage.from = enemy;
        }
        thrown.Get<IThrowable>()!.Throw(direction, distance, hand, seconds, height);
    }

    /// <summary>Makes the template of something that enemies throw.</summary>
    /// <param name="radius">tiles within which it hurts the hero</param>
    /// <param name="burnTime">seconds for which it lies before it breaks or explodes</param>
    /// <param name="view">shown when it breaks, if it does not explode</param>
    public static Template Thrown(string name, string sheet, string picture, DamageType type, float damage, float radius, string sound,
        float burnTime = 0.1f, Template? view = null, params string[] effects) =>
        new("Thrown/" + name, it =>
        {
            it.Layer = Layers.Bullet;
            var sprite = it.AddChild("Sprite");
            var fuse = it.AddChild("Fuse");
            sprite.Add(new SpriteRenderer
            {
                Sprite = Sheet.Load(sheet).Sprites[picture], SortingLayer = Sorting.Player,
                Colour = type == DamageType.Ice ? new(0.6f, 1, 1.5f) : Colour.White // the bottle of acid, but blue
            });
            sprite.Add(new SpriteOrder { isStatic = false });
            var (blast, light) = view != null ? (view, Colour.Black) : Explosions.Of(type);
            it.Add(new GrenadeProp
            {
                sprite = sprite, fuse = fuse, burnTime = burnTime, warnsInFlight = true, force = 6, radius = radius, damage = new(type, damage),
                hitMask = Layers.Player | Layers.Item,
                explosionViewTemplate = blast, lightColour = light, explosionSound = AudioClip.LoadTakes(sound), explosionSoot = null,
                specialEffects = [.. effects.Select(words => EffectWords.Read(words))],
            });
        });
}
