namespace LanternsBelow;

/// <summary>The enemies of Gallows Hill, neighbours who want to hang the Witch. They are cultists in other clothes, with other lines and less health.</summary>
public static class GallowsHillEnemies
{
    static readonly Colour Voice = new(1, 0.88f, 0.66f);

    public static readonly Template
        /// <summary>A man with a pitchfork.</summary>
        Buckled = Dress(NewCultistMelee.Template, "Buckled", health: 12),

        /// <summary>A man with a musket, who needs two seconds to load each ball.</summary>
        Musket = Dress(NewCultistRifle.Template, "Musket", health: 10, musket =>
        {
            var gun = musket.rangedParameters;
            gun.allDamage = [new(DamageType.Physical, 4)];
            gun.atkSpeed = 0.5f;
            gun.shellTemplate = null;
            gun.shootSound = AudioClip.Load("effects/musket_1");
        }),
        Goodwife = Dress(NewCultistMelee.Template, "Goodwife", health: 8, woman => woman.meleeParams.allDamage = [new(DamageType.Physical, 2)]);

    /// <summary>Makes such an enemy out of a usual cultist.</summary>
    /// <param name="name">of the template and of its picture</param>
    static Template Dress(Template kind, string name, int health, Action<UnitEnemy>? change = null) => kind.DressedAs(name).With(it =>
    {
        it.Speaks(Voice, onSight: [Texts.ThereSheGoesOnFoot, Texts.GoodEveningMistress, Texts.SheLookedAtMyCow],
            inBattle: [Texts.PrayHoldStillMistress, Texts.HarvestWillNotWaitMistress, Texts.MindThePumpkins],
            dying: [Texts.IStillOweHerForCandles, Texts.ItWasOnlyEverAboutTheGeese, Texts.SheNeverDidSourMyMilk]);
        var enemy = it.Get<UnitEnemy>()!;
        enemy.enemyBaseStats = enemy.enemyBaseStats with { health = health };
        change?.Invoke(enemy);
    });
}
