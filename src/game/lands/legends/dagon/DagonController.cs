using LanternsBelow.GamePlayEvents;

namespace LanternsBelow;

/// <summary>
/// Dagon's night. Three lamps shine for him, and each that breaks gives time back; a curate guards the third. Then the wireless can be reached, and the hero
/// tells a lost boat its name. It needs three lights to steer by, which have to be lit again. On its way Dagon throws people overboard, who need something of
/// their own to come ashore, and before the reef he blows out all lights at once.
/// </summary>
public sealed class DagonController : SleepersNight, ICloneSceneObject
{
    public const string Hash = "TheLongCall";

    /// <summary>The part of his song in which the wireless is answered.</summary>
    const int AnsweredPart = 4;

    /// <summary>The part of his song in which somebody is in the water.</summary>
    const int AdriftPart = 3;

    /// <summary>How quickly the camera goes to where something is to be done.</summary>
    const float CameraSpeed = 4;

    /// <summary>Seconds that a wrong name costs, and that are won when all who fell are ashore.</summary>
    const float WrongNameCost = 30, AshoreGain = 35;

    /// <summary>The colour in which those from the boat speak.</summary>
    public static readonly Colour Voice = new(1, 0.82f, 0.5f);

    static readonly Colour clearing = new(0.62f, 0.6f, 0.66f), darkness = new(0.2f, 0.27f, 0.36f);
    static readonly AudioClip[] breath = AudioClip.LoadTakes("effects/breath_in"), horn = AudioClip.LoadTakes("effects/foghorn");

    public Dagon dagon = null!;
    public SceneObject dagonAcnhor = null!, firstCrystal = null!, secondCrystal = null!, priestAnchor = null!;

    /// <summary>The rain and the wind.</summary>
    public SceneObject storm = null!;

    /// <summary>Things that the sea has left on the reef, which are seen when it holds still.</summary>
    public SceneObject flotsam = null!;

    /// <summary>Whoever is at the other end of the wireless, once she has heard a name.</summary>
    public SceneObject watch = null!;
    public LostBoat boat = null!;
    public Overboard overboard = null!;
    public LastFlame flame = null!;

    /// <summary>The last question: how many are on board.</summary>
    public GamePlayEvent roll = null!;

    int counterCrystal;

    /// <summary>Whether the boat knows its name, and asks how many are on board.</summary>
    public bool isCounting { get; private set; }

    public string getTemplateHash => Hash;

    protected override void Destroyed()
    {
        base.Destroyed();
        ZoneManager.instance?.objectsStatus.RemoveCloneObject(this);
    }

    protected override SceneObject face => dagonAcnhor;

    protected override int task =>
        flame.isDark ? Texts.OneCandleStillBurnsBeside
        : boat.isUnderWay && boat.isWaiting ? Texts.HeHasForgotten
        : boat.isUnderWay && Array.TrueForAll(boat.lights, it => it.isLit) ? Texts.HeBlowsAtALamp
        : watch.Active ? Texts.WhatTheyAskLiesOnTheReef
        : boat.isUnderWay || isCounting ? Texts.BoatSteersByThreeLights
        : counterCrystal == 3 ? Texts.HeGropesAboutInTheDark
        : Texts.ThreeLampsShowHimTheWayIn;

    protected override void Begin()
    {
        clock = new() { limit = () => dagon.secondsAlive, bar = dagon.healthViewer, over = PlayerStartGameOver };
        foreach (var crystal in Scene.All<DagonCrystal>()) crystal.OnDie += DieCrystal;
        firstCrystal.MetOnce(5, Tale.Do(() => Recall("Order of Service", Texts.InPencilEachLampYouBreak)));
        boat.OnBreath = Blow;
        boat.OnShove = Shove;
        boat.OnHome = BlowOut;
        overboard.OnLanded = Land;
        flame.OnTaken = () => Remark(Texts.FlameInTheRain);
        flame.OnBright = ComeHome;
        foreach (var it in boat.lights) it.OnNear = () => Remark(Texts.ThereIsStillAWickInIt);
        Open(All(Pause(2), LookAt(dagonAcnhor), Pause(2)), All(LookAt(firstCrystal), Pause(1.5f), LookAt(secondCrystal), Pause(1.5f)));
        ZoneManager.instance!.objectsStatus.GetStatus(this, true);
        Scene.Find<DagonPriest>()!.HideOriginalCrystal();
    }

    /// <summary>Lets somebody answer on the wireless.</summary>
    public void Activate()
    {
        Say(Texts.WeHearYou);
        watch.Active = true;
    }

    public void Deactivate() { }

    public void DieCrystal()
    {
        KillAllEnemyInRoom();
        clock!.Give(dagon.destroyScrystalSecondsFine);
        Ease();
        EnterMusic(counterCrystal + 1);
        switch (counterCrystal++)
        {
            case 0: Interrupt(All(Pause(1), LookAt(dagonAcnhor), Pause(1), Do(dagon.Rouse), Pause(2.2f), LookBack())); break;
            case 1:
                Interrupt(All(Pause(1), LookAt(dagonAcnhor), Pause(1), Do(dagon.Rouse), Pause(2.2f), LookAt(priestAnchor), Until("PriestSpawned", SpawnPriest),
                Pause(0.5f), LookBack())); break;
            case 2:
                StopSpawnEnemy();
                Scene.Find<DagonRadioController>()!.Unlock();
                GoOut();
                break;
        }
    }

    /// <summary>Stops the clock and the rain, calls no enemies, and shows things to read.</summary>
    void GoOut()
    {
        clock!.isPause = flotsam.Active = true;
        storm.Active = false;
        Lamp.Ambient = clearing;
        Remark(Texts.SeaHoldsStill);
        Tale.Later(5, Tale.Do(() => Recall("Statement of Drawer Nine", Texts.ThereIsAWireless))).Run(this);
    }

    /// <summary>Takes time for a wrong answer, and calls enemies: there are many boats down there.</summary>
    public void CallWrongly()
    {
        SoundManager.PlayAt(horn, dagonAcnhor.Position);
        Say(isCounting ? Texts.NoThatsTheBoatBesideUs : Texts.NoThatOneLiesBesideUs);
        foreach (float x in (float[])[8, 20]) Summon(CultistDagonTrident.Template, Position + new Vector2(x, 9));
        clock!.Cost(WrongNameCost);
    }

    /// <summary>Goes on after a right answer: first the name, then how many they are.</summary>
    public void CallRightly()
    {
        if (isCounting)
        {
            CallByName();
            return;
        }
        isCounting = true;
        watch.Get<QuestDialogObject>()!.dialogue = roll;
        Say(Texts.MarigoldAndHowManyAreWe);
    }

    /// <summary>Lets the boat set out. It knows its name by now, and cannot see the reef.</summary>
    public void CallByName()
    {
        watch.Active = false;
        Ease(); // somebody answers
        Lamp.Ambient = Room.AmbientLight;
        foreach (var it in Scene.All<BossEnemySpawner>())
            it.Change(new BossEnemySpawner.WaveOfSpawnEnemy(1, 20, NewMiniSlime.Template, CultistDagonTrident.Template));
        EnterMusic(AnsweredPart);
        Interrupt(All(Do(() => Say(Texts.MarigoldWedComeAtOnce)), Pause(2.5f), Do(() => storm.Active = true), Do(boat.SetOut),
            LookAt(boat.view), Pause(2), LookBack()),
            () => Remark(Texts.BoatSteersByThreeLights));
    }

    void Blow()
    {
        dagon.Screem(0.6f);
        SoundManager.PlayAt(breath, dagonAcnhor.Position);
        Remark(Texts.HeBlowsAtALamp);
    }

    /// <summary>Throws some who were on board into the water. The first time one sees why.</summary>
    void Shove()
    {
        overboard.Throw(boat.shoved == 1 ? 1 : 2);
        EnterMusic(AdriftPart);
        dagon.Screem(0.6f);
        var rail = boat.shoved > 1 ? [] : All(LookAt(boat.view), Do(() => Say(Texts.ManOverboard, boat.Object)), Pause(2));
        Interrupt(All([rail, .. overboard.adrift.Select(it => All(LookAt(it.Object, CameraSpeed), Pause(1.2f))), LookBack(CameraSpeed)]),
            () => Remark(Texts.HeHasForgotten));
    }

    void Land()
    {
        if (overboard.adrift.Any()) return;
        boat.isWaiting = false;
        clock!.Give(AshoreGain);
        Ease();
        EnterMusic(AnsweredPart);
        if (boat.shoved != 2) return;
        Lay("AidKit_Small", new(14, 5.2f)); // from the ship's own chest
        SeeLights();
    }

    /// <summary>Gives time for a boat that knows the way, and calls an enemy: whoever holds up a light is seen by everybody.</summary>
    void SeeLights()
    {
        Say(Texts.LightToPortLight);
        clock!.Give(dagon.destroyScrystalSecondsFine);
        Ease();
        Summon(StarSpawn.Template, Position + new Vector2(6, 9));
    }

    /// <summary>Lets him blow out all lights when the boat lies before the reef.</summary>
    void BlowOut()
    {
        EnterMusic(AdriftPart);
        Interrupt(All(LookAt(dagonAcnhor, CameraSpeed), Do(Blow), Pause(1), Do(Darken), Pause(0.5f), LookAt(boat.view),
            Do(() => Say(Texts.WhoHasPutOutTheReef, boat.Object)), Pause(2), LookAt(flame.keeper, CameraSpeed), Pause(1), LookBack(CameraSpeed)),
            () => Remark(Texts.OneCandleStillBurnsBeside));
    }

    void Darken()
    {
        flame.BlowOut();
        overboard.Cover(flame.keeper);
        Lamp.Ambient = darkness;
    }

    void ComeHome()
    {
        Lamp.Ambient = Room.AmbientLight;
        EnterMusic(AnsweredPart);
        Win(All(Do(() => Say(Texts.WeSeeYouPutTheKettleOn, boat.Object)), Pause(1), LookAt(dagonAcnhor), Pause(1.5f), Do(dagon.Leave), Pause(2.4f),
            Do(Record), Pause(2)));
    }

    void Say(int text, SceneObject? from = null) => GameUIMessages.DisplayUnitText(text, Voice, from ?? Scene.Find<DagonRadioController>()!.Object);

    void SpawnPriest() => Scene.Find<DagonPriest>()!.SpawnPriest(this);

    public void PriestSpawned(UnitEnemy enemy)
    {
        enemy.OnDie += StopSpawnEnemy;
        Recall("The Boy's Left Shoe", Texts.NoteInItTheCurateCallsThem);
        Hear("PriestSpawned");
    }

    void PlayerStartGameOver() => Lose(All(Pause(0.5f), LookAt(dagonAcnhor), Do(dagon.ComeAshore), Pause(2.4f)));
}
