namespace LanternsBelow;

/// <summary>The acts of the night, and which one comes next.</summary>
public sealed partial class BattleNyarlothotepController
{
    protected override void StartFight()
    {
        base.StartFight();
        bar.StartShowHp(standing, standing);
        Await(0.1f, SpawnNextEnemies);
    }

    void Await(float seconds, Action what)
    {
        interval = seconds;
        next = what;
    }

    /// <summary>Brings the next double, but plays a laugh first for each altar that was broken, and after the last of them the hero against himself.</summary>
    void SpawnNextEnemies() =>
        Interrupt(chorus.shown < altars.Count(it => it.isDie) ? Interlude() : isOneStringLeft ? HisTurn() : NextAct());

    /// <summary>Changes the paintings and the things on the stage, and brings the next double out of a trapdoor in front of his altar.</summary>
    IEnumerable<Wait> NextAct()
    {
        present = heroEnemies[curentEnemyIndex++];
        isFinale = isDisablePower && present == lastEnemy;
        if (!isDisablePower) curentEnemyIndex %= heroEnemies.Count;
        return All(LookAt(stage, 5), curtain.Change(isFinale ? night : present.scenery, SetScene), Do(spawnPoint.Open), Pause(0.4f), Do(SpawnEnamies),
            Pause(0.5f), Do(Freeze), Pause(1.2f), LookBack(6));
    }

    IEnumerable<Wait> Interlude() => All(LookAt(stage, 5), curtain.Change(night, () =>
    {
        Clear();
        chorus.Show();
        EnterMusic(0);
    }), Pause(0.8f), LookBack(6));

    /// <summary>Removes all things and bodies from the stage, behind the curtain.</summary>
    void Clear()
    {
        set?.Destroy();
        set = null;
        ClearFloor();
        ZoneManager.instance!.AdjustNavMaps();
    }

    void EndInterlude()
    {
        SoundManager.PlayAt(applause, spawnPoint.Position);
        Ease();
        Lay("AidKit_Small", new(8 + chorus.shown, 2.6f)); // thrown, with a rose
        Await(ApplauseTime, SpawnNextEnemies);
    }

    /// <summary>Calls a double, because the hero has hit the wrong puppet or was not in the empty place.</summary>
    void CutLoose(Vector2 place)
    {
        SoundManager.PlayAt(laughter, place);
        Remark(chorus.isVacant ? Texts.ThereWasAGapInTheRow : Texts.ThatOneWasRealEnoughToMind);
        Loose(place, chorus.Deal);
    }

    /// <summary>When half of the last double's health is gone, pulls him to the middle of the stage, and calls two others to help him.</summary>
    void CallCurtain(float health)
    {
        if (hasBowed || health <= 0 || health > understudy!.unitStatsManager.healthLimit.Value / 2) return;
        hasBowed = true;
        SoundManager.PlayAt(applause, spawnPoint.Position);
        gloves.Get<StringCross>()!.Jerk();
        Remark(Texts.CurtainCall);
        Yanked.Pull(understudy, Position + new Vector2(14, 9.6f));
        foreach (var altar in (NyarlothotepAltar[])[altars[0], altars[^1]])
            Yanked.Pull(Loose(altar.Position - new Vector2(0, 0.6f), () => { }), altar.Position - new Vector2(0, 2.6f));
    }

    /// <summary>Adds one of those who have played already, without a string.</summary>
    UnitEnemy Loose(Vector2 place, Action then)
    {
        var loose = Room.AddEnemy(heroEnemies[Rng.Int(0, heroEnemies.Count - 1)].enemy, place);
        loose.unitStatsManager.sightOverrideFromSpawner = 30;
        loose.SetDamage(new(DamageType.Mental, HeldUp), place);
        loose.OnDie += () =>
        {
            if (!isOver) then();
        };
        return loose;
    }

    /// <summary>Shows the hero's mirror image, and so much of the stage that both are in the picture.</summary>
    IEnumerable<Wait> HisTurn() => All(LookAt(stage, 5), curtain.Change(lastEnemy.scenery, () =>
    {
        middle.player = PlayerManager.instancePlayer;
        counterpart = Counterpart.Add(Object, lastEnemy.picture, lastEnemy.blow, middle);
        counterpart.OnStrike = () => Remark(Texts.HeStruckIt);
        spawnPoint.Object.LocalPosition = new(14, 6.3f);
        spot.Position = counterpart.mark;
        spot.Active = true;
        EnterMusic(1 + (int)lastEnemy.type);
    }), Pause(0.8f), Do(Counterpart.ShowStage), LookBack(6), Do(() => Tale.Line(Texts.LastStringIsMine).Run(null)), Do(() =>
    {
        if (isHisTurn) Await(PeaceTime, Disturb);
    }));

    /// <summary>Sends one double after another against the hero until his own altar is broken.</summary>
    void Disturb()
    {
        spawnPoint.Open();
        Loose(spawnPoint.Position, () =>
        {
            if (isHisTurn) Await(PeaceTime, Disturb);
        });
    }

    void SetScene()
    {
        Clear();
        if (!isFinale) set = present.set.Instantiate(Position, parent: Object);
        ZoneManager.instance!.AdjustNavMaps();
        spawnPoint.Object.LocalPosition = isFinale ? new(14, 9) : altar.Object.LocalPosition - new Vector2(0, 2.4f);
        if (isFinale) Lamp.Ambient = houseLights;
        counterpart?.Object.Destroy();
        EnterMusic(isFinale ? LastPart : 1 + (int)present.type);
    }

    void SpawnEnamies()
    {
        understudy = Room.AddEnemy(isFinale ? present.last : present.enemy, spawnPoint.Position);
        understudy.unitStatsManager.sightOverrideFromSpawner = 30;
        understudy.Baffle(played++ == 0 ? LongBowTime : BowTime);
        understudy.OnDie += EnemyDies;
        understudy.unitStatsManager.OnGetDamage += Clap;
        spot.Active = true;
        puppeteer.Hold(understudy, isLoose: altar.isDie);
        if (!isFinale)
        {
            if (altar.isDie) LetHimDown();
            else if (isHeldUp) altar.player = understudy;
            Say(present.line);
            return;
        }
        understudy.Object.Add<CopiesHero>();
        bar.StartShowHp(understudy.unitStatsManager.health.Value, understudy.unitStatsManager.healthLimit.Value);
        understudy.unitStatsManager.health.OnChange += bar.UpdateHp;
        understudy.unitStatsManager.health.OnChange += CallCurtain;
        Recall("Photograph of a Happy Family", Texts.OnTheBack);
        AskWhy();
    }
}
