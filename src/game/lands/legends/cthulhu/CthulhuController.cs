namespace LanternsBelow;

/// <summary>
/// Cthulhu's night. People kneel around four lamps. When all at a lamp have stood up, it can be broken, and after these four the fifth. Then the hero leads
/// sleepwalkers back to the lamps, and walks from lamp to lamp in the order in which they light up. After that he can turn three wheels, and the third wins
/// the night. Cthulhu turns over every minute; the fifth time the night is lost.
/// </summary>
public sealed class CthulhuController : SleepersNight, ICloneSceneObject
{
    /// <summary>The name of the switch that the third wheel turns on, which calls <see cref="Activate"/>.</summary>
    public const string Hash = "TheSleepersHall";

    const float ListTime = 20; // seconds won with each list of lamps but the last
    const float HomeTime = 10; // seconds won with each sleepwalker who is back at his lamp
    const float HeldTime = 12; // seconds lost with each sleepwalker who has reached Cthulhu
    const float FlickerTime = 5; // seconds for which the lamps flicker before Cthulhu turns over
    const int WheelPart = 5, DreamPart = 7; // parts of the song

    static readonly Colour dreamLight = new(0.46f, 0.38f, 0.7f); // the light in the hall while people walk in their sleep

    /// <summary>The places where the arm falls, one each time that Cthulhu turns over.</summary>
    static readonly Vector2[] armPlaces = [new(10.5f, 17.4f), new(19.5f, 17.4f), new(9.6f, 11), new(20.4f, 11)];

    public Cthulhu cthulhu = null!;
    public SleepersArm arm = null!;
    public CthulhuCrystal[] crystals = []; // the four lamps with people around them

    /// <summary>The fifth lamp. Nobody kneels around it.</summary>
    public CthulhuCrystal middle = null!;
    public RedWheel[] wheels = [];
    public ShogotMachine machine = null!;
    public Sleepwalkers sleepwalkers = null!;
    public SleepersList list = null!;
    public CthulhuCrystalsController counter = null!;
    public SceneObject cthulhuAnchor = null!, pumpAnchor = null!;

    bool isFlickering, isDreaming;

    public string getTemplateHash => Hash;

    protected override SceneObject face => cthulhuAnchor;

    protected override int task =>
        list.isRunning ? Texts.HeCountsThemLampByLamp
        : sleepwalkers.areUp ? Texts.EverybodyIsUp
        : wheels[0].isFree ? Texts.RedWheelStiff
        : middle.isShielded ? Texts.FourLampsStandRoundHisBed
        : Texts.FifthLampInTheMiddle;

    protected override void Begin()
    {
        ZoneManager.instance!.objectsStatus.Join(this, isActive: false); // so that the switch calls Activate
        clock = new() { limit = () => cthulhu.secondsAlive, bar = cthulhu.healthViewer, over = PlayerStartGameOver, ticked = CheckStep };
        counter.OnDisableMiddleCrystals = middle.DisabledShield;
        counter.OnActivateShogotMachine = () => Tale.Switch(Hash).Run(this);
        foreach (var it in crystals.Append(middle))
        {
            it.OnDie += counter.DestroyedCrystal;
            it.OnDie += DieCrystal;
        }
        middle.OnDie += BeginDream;
        foreach (var it in crystals)
        {
            it.OnRing = () => Remark(Texts.LightHeldUpByPeople);
            it.Object.MetOnce(4, Tale.Do(() => Recall("Field Notebook, Author Unknown", Texts.ThoseWhoKneelHoldUp)));
        }
        sleepwalkers.OnLed = one => DropArm(Vector2.Lerp(one.Position, one.place, 0.65f), stays: 4);
        sleepwalkers.OnHome = SleepwalkerIsHome;
        sleepwalkers.OnDone = list.Begin;
        sleepwalkers.OnWoken = () => Remark(Texts.OneDoesntWakeSleepwalkers);
        sleepwalkers.OnGone = SleepwalkerIsLost;
        list.OnListOver = ListIsOver;
        list.OnMistake = place => DropArm(place, stays: 2, Texts.ThatWasNotOnTheList);
        list.OnDone = EndDream;
        list.OnHalfway = (from, to) => DropArm(Vector2.Lerp(from, to, 0.6f), stays: 3);
        foreach (var it in wheels)
        {
            it.OnCreak = () => DropArm(it.Position, stays: 2, Texts.WheelCreaks);
            it.OnTurned = counter.ActivateTube;
        }
        Lay("AidKit_Medium", new(3.4f, 11.6f));
        Lay("Chocolate", new(3.2f, 10.4f));
        Lay("Chocolate", new(4, 10.2f));
        Open(Do(Freeze), Pause(0.5f), LookAt(cthulhuAnchor), Pause(2), LookAt(crystals[0].Object), Do(() => Array.ForEach(crystals, it => it.Kindle())),
            Pause(2.4f), LookAt(pumpAnchor), Do(() => Say(Texts.GreatPump, machine.Object)), Pause(2.4f));
    }

    static void Say(int text, SceneObject where) => GameUIMessages.DisplayUnitText(text, new(1, 0.82f, 0.5f), where);

    /// <summary>Lets Cthulhu's arm fall on a place, or as near to it as the hall reaches.</summary>
    void DropArm(Vector2 place, float stays, int remark = 0)
    {
        if (remark > 0) Remark(remark);
        arm.Fall(Vector2.Clamp(place - Position, new(3.4f, 2.2f), new(26.6f, 20)), stays);
    }

    void CheckStep(float passed)
    {
        float left = cthulhu.GetNextStep(passed);
        Flicker(left < FlickerTime);
        if (left <= 0 && cthulhu.currentStep < Cthulhu.Steps - 1) TurnOver(cthulhu.currentStep); // the last time, the clock ends the night
    }

    /// <summary>Lets the lamps flicker, or stops it.</summary>
    void Flicker(bool isSoon)
    {
        if (isSoon == isFlickering) return;
        isFlickering = isSoon;
        foreach (var it in crystals.Append(middle)) it.isFlickering = isSoon;
        if (isSoon) SoundManager.PlayAt("effects/breath_in", cthulhu.Position);
    }

    /// <param name="turns">how often Cthulhu has turned over before</param>
    void TurnOver(int turns) =>
        Interrupt(All(Do(Freeze), Pause(0.5f), LookAt(cthulhuAnchor, 4), Do(cthulhu.ShowNextAnim), Pause(2), LookBack(6)), () =>
        {
            Tale.Line(Texts.HeTurnedOver + turns).Run(); // a text for each time
            arm.Fall(armPlaces[turns]);
            if (isDreaming) StopSpawnEnemy(); // the end of a scene starts the spawners
            if (!middle.isDie) EnterMusic(turns + 1);
            if (turns == 2) Recall("Galley Proof, Corrected", Texts.InHerHand);
        });

    void DieCrystal()
    {
        clock!.TurnBack(cthulhu.destroyScrystalSecondsFine);
        RestoreMind();
        ClearFloor();
        if (crystals.Count(it => it.isDie) == 3) Recall("Castro's Receipt", Texts.FourLightsOutside);
    }

    /// <summary>Sends the sleepwalkers, after the last lamp. No other enemies come meanwhile.</summary>
    void BeginDream()
    {
        KillAllEnemyInRoom();
        var first = crystals[1].Object; // the lamp at which the first sleepwalker gets up
        Interrupt(All(Pause(1), Do(FallAsleep), LookAt(cthulhuAnchor), Pause(1), Do(sleepwalkers.Begin), LookAt(first, 4), Pause(1.2f), LookBack(6)), () =>
        {
            StopSpawnEnemy();
            KillAllEnemyInRoom(); // once more, since a slug that dies leaves two slimes
            ClearFloor();
            EnterMusic(DreamPart);
        });
    }

    void FallAsleep()
    {
        isDreaming = true;
        Lamp.Ambient = dreamLight;
    }

    /// <summary>Frees the wheels, and lets enemies come again.</summary>
    void EndDream()
    {
        isDreaming = false;
        Lamp.Ambient = Room.AmbientLight;
        foreach (var it in wheels) it.isFree = true;
        StartSpawnEnemy();
        Lay("AidKit_Medium", new(3.4f, 11.6f));
        EnterMusic(WheelPart);
        Recall("Agnes's Thermometer", Texts.ScratchedOnTheCase);
    }

    void SleepwalkerIsHome()
    {
        clock!.TurnBack(HomeTime);
        RestoreMind();
        if (sleepwalkers.areUp) CallSlugs();
    }

    void SleepwalkerIsLost()
    {
        Remark(Texts.HeHasPulledSomebody);
        clock!.Advance(HeldTime);
    }

    void ListIsOver()
    {
        clock!.TurnBack(ListTime);
        RestoreMind();
        Remark(Texts.HeSmilesAndGoesOn);
        CallSlugs();
    }

    /// <summary>Calls a slug out of each gully.</summary>
    void CallSlugs()
    {
        ClearFloor();
        foreach (float x in (float[])[11, 19]) Summon(Slug.Template, Position + new Vector2(x, 19), sight: 24);
    }

    /// <summary>Starts the pump, which wins the night.</summary>
    public void Activate() =>
        Win(All(Pause(0.5f), LookAt(pumpAnchor), Do(machine.ActivateMachine), Do(() => EnterMusic(WheelPart + 1)), Pause(2.4f),
            Do(machine.DropShogot), LookAt(cthulhuAnchor), Do(cthulhu.Die), Pause(1), Do(() => Say(Texts.ItFellIntoHisDream, cthulhu.Object)), Pause(3),
            Do(Record), LookBack(6), Darken()));

    public void Deactivate() { }

    void PlayerStartGameOver() => Lose(Pause(0.5f), LookAt(cthulhuAnchor), Do(cthulhu.ShowNextAnim), Pause(3));
}
