namespace LanternsBelow;

/// <summary>What all doubles have in common. A double is an enemy that copies a hero.</summary>
public static class Doubles
{
    /// <summary>Returns the double of a hero. The Ghoul, also a hero, has none of his own, and meets the Detective's.</summary>
    public static Template OfHero(HeroType hero) => hero switch
    {
        HeroType.Professor => ProfessorEnemy.Template,
        HeroType.Witch => WitchEnemy.Template,
        HeroType.Thief => ThiefEnemy.WithHerShadow,
        _ => DetectiveEnemy.Template,
    };

    /// <summary>Makes a double do something when it is hurt, for example dodge.</summary>
    /// <param name="coolDown">seconds until it can do so again</param>
    public static void WhenHurt(this UnitEnemy enemy, float coolDown, Action act)
    {
        double readyAt = 0;
        enemy.unitStatsManager.OnGetDamage += () =>
        {
            bool canAct = !enemy.isDead && !enemy.isFrozen && enemy.unitStatsManager.health.Value > 0; // at 0 it dies in a moment
            bool isHidden = !enemy.damageReciever.Enabled; // it dodges, or is invisible
            if (Time.Now < readyAt || isHidden || !canAct) return;
            readyAt = Time.Now + coolDown;
            act();
        };
    }

    /// <summary>Gives a double the voice of its hero, and lets it glow a little, so that it is seen in the dark.</summary>
    public static void SpeakAs(this SceneObject it, string hero)
    {
        it.Get<SpriteRenderer>()!.Glow = 0.36f;
        it.Add(new UnitMumbling { mumblingSounds = AudioClip.LoadTakes($"effects/{hero}_hum") });
        var voice = it.Get<UnitSFX>()!;
        voice.hitSounds = AudioClip.LoadTakes($"effects/{hero}_hurt");
        voice.deathSounds = AudioClip.LoadTakes($"effects/{hero}_die");
    }
}

/// <summary>Rolls to a side, as seen from the hero. Nothing can hit the double meanwhile.</summary>
/// <param name="distance">tiles</param>
/// <param name="speed">tiles a second</param>
public sealed class DoubleRoll(UnitEnemy enemy, float distance, float speed) : EnemyAct(enemy, "Flip", "OnFlipEnd")
{
    static readonly AudioClip[] flipSound = AudioClip.LoadTakes("effects/roll");

    public override void Start()
    {
        base.Start();
        var toHero = (Player!.Position - enemy.Position).Normalized();
        var aside = new Vector2(-toHero.Y, toHero.X) * (RandomHelper.Coin() ? distance : -distance);
        if (!enemy.room.IsPointWithinRoom(enemy.Position + aside)) aside = -aside;
        enemy.damageReciever.Enabled = false;
        enemy.anim.Speed = speed / distance; // the longer the roll takes, the slower is its clip
        enemy.agent!.OverrideSpeed(speed);
        enemy.agent.SetDestination(enemy.Position + aside);
        enemy.FlipSprite(aside.X < 0);
        enemy.sfx?.PlaySound(flipSound);
    }

    public override void Finish()
    {
        base.Finish();
        enemy.agent!.ResetSpeedOverride();
        enemy.agent.Stop();
        enemy.damageReciever.Enabled = true;
    }
}

/// <summary>Vanishes, and appears somewhere else around the hero.</summary>
public sealed class DoubleTeleport(UnitEnemy enemy, float distance) : EnemyState(enemy)
{
    const float GoneTime = 0.35f; // seconds for which nobody sees it

    float time; // seconds since it vanished
    bool isGone;

    public override void Start()
    {
        time = 0;
        enemy.agent!.Stop();
        SetGone(true);
    }

    public override void Update()
    {
        time += Time.Delta;
        if (time < GoneTime) return;
        if (isGone)
        {
            var place = enemy.room.GetRandomPoint(Player!.Position, Direction2.None, minDistance: distance, maxDistance: 1.5f * distance);
            enemy.Position = NavMapManager.Instance!.allObstaclesMap.Pull(place);
            SetGone(false);
        }
        ChangeStateIfPossible();
    }

    public override void Finish()
    {
        if (isGone) SetGone(false);
    }

    void SetGone(bool value)
    {
        isGone = value;
        enemy.spriteRenderer.Enabled = enemy.shadow!.Enabled = enemy.damageReciever.Enabled = !isGone;
        if (enemy.IsRunning) EnemyTeleportationViewEffect.Show(EnemyTeleportationViewEffect.Template, enemy.Position + UnitParts.Chest);
    }
}
