namespace LanternsBelow;

/// <summary>The acts of Nyarlathotep's night, and which one comes next.</summary>
public sealed partial class BattleNyarlothotepController
{
    protected override void StartFight()
    {
        base.StartFight();
        bar.StartShowHp(facesLeft, facesLeft);
        Await(0.1f, SpawnNextEnemies);
    }

    /// <summary>Does something after so many seconds in which the hero is alive and no scene is shown.</summary>
    void Await(float seconds, Action what)
    {
        interval = seconds;
        next = what;
    }

    /// <summary>Begins the next act: that of the puppets after each broken altar, of the mirror image before the hero's own, else of a double.</summary>
    void SpawnNextEnemies()
    {
        if (chorus.shown < altars.Count(it => it.isDie)) Interrupt(PuppetsAct());
        else Interrupt(isOneStringLeft ? MirrorAct() : DoublesAct());
    }

    /// <summary>Changes the paintings and the things on the stage, and brings the next double out of a trapdoor in front of his altar.</summary>
    IEnumerable<Wait> DoublesAct()
    {
        present = heroEnemies[curentEnemyIndex];
        curentEnemyIndex++;
        isFinale = isDisablePower && present == lastEnemy;
        if (!isDisablePower) curentEnemyIndex %= heroEnemies.Count; // all come again as long as an altar stands
        return All(LookAt(stage, 5), curtain.Change(isFinale ? night : present.scenery, SetScene), Do(spawnPoint.Open), Pause(0.4f), Do(SpawnEnamies),
            Pause(0.5f), Do(Freeze), Pause(1.2f), LookBack(6));
    }

    IEnumerable<Wait> PuppetsAct() => All(LookAt(stage, 5), curtain.Change(night, () =>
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

    void EndPuppetsAct()
    {
        SoundManager.PlayAt("effects/applause", spawnPoint.Position);
        RestoreMind();
        Lay("AidKit_Small", new(8 + chorus.shown, 2.6f));
        Await(ApplauseTime, SpawnNextEnemies);
    }

    /// <summary>Calls a double, because the hero has hit the wrong puppet or was not in the empty place.</summary>
    void CutLoose(Vector2 place)
    {
        SoundManager.PlayAt("effects/audience_laugh", place);
        Remark(chorus.isVacant ? Texts.ThereWasAGapInTheRow : Texts.ThatOneWasRealEnoughToMind);
        AddLooseDouble(place, chorus.Deal);
    }

    /// <summary>When half of the last double's health is gone, pulls him to the middle of the stage, and calls two others to help him.</summary>
    void CallCurtain(float health)
    {
        if (hasBowed || health <= 0 || health > presentEnemy!.unitStatsManager.healthLimit.Value / 2) return;
        hasBowed = true;
        SoundManager.PlayAt("effects/applause", spawnPoint.Position);
        puppeteer.Jerk();
        Remark(Texts.CurtainCall);
        puppeteer.Pull(presentEnemy, Position + new Vector2(14, 9.6f));
        foreach (var altar in (NyarlothotepAltar[])[altars[0], altars[^1]])
            puppeteer.Pull(AddLooseDouble(altar.Position - new Vector2(0, 0.6f), () => { }), altar.Position - new Vector2(0, 2.6f));
    }

    /// <summary>Adds one of the other heroes' doubles, without a string and so with less health.</summary>
    UnitEnemy AddLooseDouble(Vector2 place, Action then)
    {
        var loose = Room.AddEnemy(heroEnemies[Rng.Int(0, heroEnemies.Count - 1)].enemy, place);
        loose.unitStatsManager.sightOverrideFromSpawner = 30;
        loose.SetDamage(new(DamageType.Mental, StringHealth), place);
        loose.OnDie += () =>
        {
            if (!isOver) then();
        };
        return loose;
    }

    /// <summary>Shows the hero's mirror image, and so much of the stage that both are in the picture.</summary>
    IEnumerable<Wait> MirrorAct() => All(LookAt(stage, 5), curtain.Change(lastEnemy.scenery, () =>
    {
        middle.owner = PlayerManager.instancePlayer;
        counterpart = Counterpart.Add(Object, lastEnemy.picture, lastEnemy.blow, middle);
        counterpart.OnStrike = () => Remark(Texts.HeStruckIt);
        spawnPoint.Object.LocalPosition = new(14, 6.3f);
        spot.Position = counterpart.mark;
        spot.Active = true;
        EnterMusic(1 + (int)lastEnemy.type);
    }), Pause(0.8f), Do(Counterpart.ShowStage), LookBack(6), Do(() =>
    {
        Tale.Line(Texts.LastStringIsMine).Run();
        if (isMirrored) Await(PeaceTime, Disturb);
    }));

    /// <summary>Sends one double after another against the hero until his own altar is broken.</summary>
    void Disturb()
    {
        spawnPoint.Open();
        AddLooseDouble(spawnPoint.Position, () =>
        {
            if (isMirrored) Await(PeaceTime, Disturb);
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
        presentEnemy = Room.AddEnemy(isFinale ? present.last : present.enemy, spawnPoint.Position);
        presentEnemy.unitStatsManager.sightOverrideFromSpawner = 30;
        presentEnemy.Daze(hasBegun ? BowTime : LongBowTime);
        hasBegun = true;
        presentEnemy.OnDie += EnemyDies;
        presentEnemy.unitStatsManager.OnGetDamage += Clap;
        spot.Active = true;
        puppeteer.Hold(presentEnemy, isLoose: altar.isDie);
        if (isFinale)
        {
            BeginFinale(presentEnemy);
            return;
        }
        if (altar.isDie) LetHimDown();
        else if (hasAltar) altar.owner = presentEnemy;
        Say(present.line);
    }

    void BeginFinale(UnitEnemy presentEnemy)
    {
        presentEnemy.Object.Add<CopiesHero>();
        bar.StartShowHp(presentEnemy.unitStatsManager.health.Value, presentEnemy.unitStatsManager.healthLimit.Value);
        presentEnemy.unitStatsManager.health.OnChange += bar.UpdateHp;
        presentEnemy.unitStatsManager.health.OnChange += CallCurtain;
        Recall("Photograph of a Happy Family", Texts.OnTheBack);
        AskWhy();
    }
}
