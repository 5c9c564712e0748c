namespace LanternsBelow;

/// <summary>The acts in which no double comes, but puppets or the hero's mirror image, and that of the last double.</summary>
public sealed partial class BattleNyarlothotepController
{
    const float PeaceTime = 8; // seconds until a double disturbs the hero before his own altar
    const int TruthDamage = 20; // what the right answer does to the last double
    const int LastPart = 6; // the part of the song for the last double
    static readonly Colour houseLights = new(0.95f, 0.86f, 0.78f);

    Counterpart? counterpart; // the hero's mirror image
    bool hasBowed; // whether the last double has called two others

    bool isMirrored => counterpart != null && !middle.isDie; // whether the hero's mirror image is there to break his own altar

    /// <summary>The place where the hero must stand so that his mirror image is at the altar, or null.</summary>
    public Vector2? mark => isMirrored ? counterpart!.mark : null;

    IEnumerable<Wait> PuppetsAct() => All(LookAt(stage, 5), curtain.Change(nightScenery, HangPuppets), Pause(0.8f), LookBack(6));

    void HangPuppets()
    {
        Clear();
        chorus.Show();
        EnterMusic(0);
    }

    /// <summary>Calls a double, because the hero has hit the wrong puppet or was not in the empty place.</summary>
    void CutLoose(Vector2 place)
    {
        SoundManager.PlayAt("effects/audience_laugh", place);
        Remark(chorus.isVacant ? Texts.ThereWasAGapInTheRow : Texts.ThatOneWasRealEnoughToMind);
        AddLooseDouble(place, chorus.Deal);
    }

    /// <summary>Adds one of the other heroes' doubles, without a string and so with less health.</summary>
    UnitEnemy AddLooseDouble(Vector2 place, Action afterDeath)
    {
        var loose = Room.AddEnemy(heroEnemies[Rng.Int(0, heroEnemies.Count - 1)].enemy, place);
        loose.unitStatsManager.sightOverrideFromSpawner = Sight;
        loose.SetDamage(new(DamageType.Mental, StringHealth), place);
        loose.OnDie += () =>
        {
            if (!isOver) afterDeath();
        };
        return loose;
    }

    void EndPuppetsAct()
    {
        SoundManager.PlayAt("effects/applause", spawnPoint.Position);
        RestoreMind();
        Lay("AidKit_Small", new(8 + chorus.shown, 2.6f));
        Await(ApplauseTime, SpawnNextEnemies);
    }

    /// <summary>Shows the hero's mirror image, and so much of the stage that both are in the picture.</summary>
    IEnumerable<Wait> MirrorAct() => All(LookAt(stage, 5), curtain.Change(lastEnemy.scenery, HangMirrorImage), Pause(0.8f), Do(Counterpart.ShowStage),
        LookBack(6), Do(Tale.Line(Texts.LastStringIsMine).Run), Do(AwaitDisturbance));

    void HangMirrorImage()
    {
        middle.owner = PlayerManager.instancePlayer;
        counterpart = Counterpart.Add(Object, lastEnemy.picture, lastEnemy.blow, middle);
        counterpart.OnStrike = () => Remark(Texts.HeStruckIt);
        spawnPoint.Object.LocalPosition = new(TheUnderstudy.Middle, 6.3f);
        spot.Position = counterpart.mark;
        spot.Active = true;
        EnterMusic(1 + (int)lastEnemy.type);
    }

    /// <summary>Sends one double after another against the hero until his own altar is broken.</summary>
    void AwaitDisturbance()
    {
        if (isMirrored) Await(PeaceTime, Disturb);
    }

    void Disturb()
    {
        spawnPoint.Open();
        AddLooseDouble(spawnPoint.Position, AwaitDisturbance);
    }

    /// <summary>Lets the mirror image move in another way, since the hero's own altar has lost a face.</summary>
    void ChangeMirror()
    {
        Remark(spot.Active ? Texts.SoThatIsHowAStringFeels : Texts.ItLaughsAgain); // the spot shines until the first face is lost
        counterpart!.HangAnew();
        spot.Active = false;
    }

    void BeginFinale(UnitEnemy last)
    {
        last.Object.Add<CopiesHero>();
        bar.StartShowHp(last.unitStatsManager.health.Value, last.unitStatsManager.healthLimit.Value);
        last.unitStatsManager.health.OnChange += bar.UpdateHp;
        last.unitStatsManager.health.OnChange += CallCurtain;
        Recall("Photograph of a Happy Family", Texts.OnTheBack);
        AskWhy();
    }

    /// <summary>Lets the last double ask the hero a question. One of the answers hurts him.</summary>
    void AskWhy()
    {
        var hero = PlayerManager.instancePlayer!.heroType;
        int reason = Texts.SomebodyLaysTwoPlates + (int)hero; // a text for each hero
        Tale.Talk(Texts.Yourself, hero.ToString().ToLowerInvariant(), Texts.IHaveYourHandsYourWalk, Tale.Answer(reason).Word("Reason"),
            Tale.Answer(Texts.ForTheMoney).Word("Trick"), Tale.Answer(Texts.BecauseImGoodAtIt).Word("Trick")).Run(this);
    }

    public void Call(string message)
    {
        if (presentEnemy is not { isDead: false }) return;
        Say(message == "Reason" ? Texts.ThatIsNotInTheScript : Texts.YesThatsHowISayItToo);
        if (message == "Reason") presentEnemy.SetDamage(new(DamageType.Mental, TruthDamage), presentEnemy.Position);
    }

    /// <summary>When half of the last double's health is gone, pulls him to the middle of the stage, and calls two others to help him.</summary>
    void CallCurtain(float health)
    {
        if (hasBowed || health <= 0 || health > presentEnemy!.unitStatsManager.healthLimit.Value / 2) return;
        hasBowed = true;
        SoundManager.PlayAt("effects/applause", spawnPoint.Position);
        puppeteer.Jerk();
        Remark(Texts.CurtainCall);
        puppeteer.Pull(presentEnemy, Position + new Vector2(TheUnderstudy.Middle, 9.6f));
        foreach (var altar in (NyarlothotepAltar[])[altars[0], altars[^1]])
            puppeteer.Pull(AddLooseDouble(altar.Position - new Vector2(0, 0.6f), () => { }), altar.Position - new Vector2(0, 2.6f));
    }

    void PlayerWin() => Win(All(Pause(1), LookAt(puppeteer.Object), Do(puppeteer.LetGo), Do(bar.BossDie), Do(Record), Pause(3), LookBack(6)));
}
