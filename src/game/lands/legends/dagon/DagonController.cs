namespace LanternsBelow;

/// <summary>
/// Dagon's night. The hero breaks three lamps, each of which gives time back; a curate guards the third. Then he can reach the wireless, while the clock goes
/// on. The night is won when he has answered three questions there: who he is, what a boat is called, and how many people are on board.
/// </summary>
public sealed class DagonController : SleepersNight, ICloneSceneObject
{
    /// <summary>The name of the switch that the last right answer turns on, which calls <see cref="Activate"/>.</summary>
    public const string Hash = "TheLongCall";
    const int AnsweredPart = 4; // the part of the song after the last answer
    const float WrongAnswerCost = 30; // seconds
    static readonly Colour voice = new(1, 0.82f, 0.5f); // of what is said on the wireless
    static readonly Colour calmLight = new(0.62f, 0.6f, 0.66f);

    public Dagon dagon = null!;
    public SceneObject dagonAcnhor = null!, firstCrystal = null!, secondCrystal = null!, priestAnchor = null!;
    public SceneObject storm = null!; // the rain and the wind

    int counterCrystal; // broken lamps
    bool isCurateAshore;

    public bool isAsked { get; set; } // whether the hero has been asked on the wireless for what he can read on the reef

    public string getTemplateHash => Hash;

    protected override SceneObject face => dagonAcnhor;

    protected override int FindTask()
    {
        if (counterCrystal < 3) return Texts.ThreeLampsShowHimTheWayIn;
        return isAsked ? Texts.WhatTheyAskLiesOnTheReef : Texts.HeGropesAboutInTheDark;
    }

    protected override void Begin()
    {
        clock = new() { limit = () => dagon.secondsAlive, bar = dagon.healthViewer, OnOver = PlayerStartGameOver };
        foreach (var crystal in Scene.All<DagonCrystal>()) crystal.OnDie += DieCrystal;
        firstCrystal.MetOnce(5, Tale.Do(() => Recall("Order of Service", Texts.InPencilEachLampYouBreak)));
        Open(Pause(2), LookAt(dagonAcnhor), Pause(2), LookAt(firstCrystal), Pause(2), LookAt(secondCrystal), Pause(2));
        ZoneManager.instance!.objectsStatus.Join(this, isActive: true); // so that the switch calls Activate
        Scene.Find<DagonPriest>()!.HideOriginalCrystal(); // not sooner: the loop above finds no hidden lamps
    }

    public void DieCrystal()
    {
        KillAllEnemyInRoom();
        clock!.TurnBack(dagon.destroyScrystalSecondsFine);
        RestoreMind();
        counterCrystal++;
        EnterMusic(counterCrystal);
        switch (counterCrystal)
        {
            case 1: Interrupt(All(ShowDagon(dagon.WakeUp), LookBack())); break;
            case 2:
                Interrupt(All(ShowDagon(dagon.Turn), LookAt(priestAnchor), Do(SpawnPriest), Until(() => isCurateAshore), Pause(0.5f), LookBack()));
                break;
            case 3:
                StopSpawnEnemy();
                Scene.Find<DagonRadioController>()!.Unlock();
                RecallLater(5, "Statement of Drawer Nine", Texts.ThereIsAWireless);
                break;
        }
    }

    IEnumerable<Wait> ShowDagon(Action act) => All(Pause(1), LookAt(dagonAcnhor), Pause(1), Do(act), Pause(2.2f));

    void SpawnPriest() => Scene.Find<DagonPriest>()!.SpawnPriest(this);

    /// <summary>Called when the curate has come ashore.</summary>
    public void PriestSpawned(UnitEnemy enemy)
    {
        enemy.OnDie += StopSpawnEnemy;
        Recall("The Boy's Left Shoe", Texts.NoteInItTheCurateCallsThem);
        isCurateAshore = true;
    }

    /// <summary>Takes time for a wrong answer, and calls enemies.</summary>
    public void CallWrongly(int reply)
    {
        SoundManager.PlayAt("effects/foghorn", dagonAcnhor.Position);
        Say(reply, Scene.Find<DagonRadioController>()!.Object);
        foreach (float x in (float[])[8, 20]) Summon(CultistDagonTrident.Template, Position + new Vector2(x, 9));
        clock!.Advance(WrongAnswerCost);
    }

    static void Say(int text, SceneObject from) => GameUIMessages.DisplayUnitText(text, voice, from);

    /// <summary>Wins the night, after the last right answer.</summary>
    public void Activate() =>
        Win(All(Pause(1), LookAt(dagonAcnhor), Do(CalmDown), Pause(4), Do(dagon.Die), Pause(Dagon.DieTime),
            Do(() => Say(Texts.WeSeeYouPutTheKettleOn, dagon.submarine)), Pause(2), Do(Record), LookBack(), Darken()));

    public void Deactivate() { }

    void CalmDown()
    {
        EnterMusic(AnsweredPart);
        storm.Active = false;
        Lamp.Ambient = calmLight;
        Say(Texts.SeaHoldsStill, dagonAcnhor);
    }

    void PlayerStartGameOver() => Lose(Pause(0.5f), LookAt(dagonAcnhor), Do(dagon.PlayGameOverPlayer), Pause(4.4f));
}
