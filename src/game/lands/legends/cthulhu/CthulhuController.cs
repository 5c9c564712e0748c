using LanternsBelow.GamePlayEvents;

namespace LanternsBelow;

/// <summary>
/// Cthulhu's night. People kneel around four lamps. When all at a lamp have stood up, it can be broken, and after these four the fifth. Then the hero leads
/// sleepwalkers back to the lamps, and walks from lamp to lamp in the order in which they light up. After that he can turn three wheels, and the third wins
/// the night. Cthulhu turns over every minute; the fifth time the night is lost.
/// </summary>
public sealed class CthulhuController : SleepersNight, ICloneSceneObject
{
    public const string Hash = "TheSleepersHall";

    /// <summary>Seconds that are won with each part of the list.</summary>
    const float PageTime = 20;

    /// <summary>Seconds that are won for each sleepwalker who is home, and lost for each whom he takes into his dream.</summary>
    const float HomeTime = 10, HeldTime = 12;

    /// <summary>For how many seconds the lamps flicker before he turns over.</summary>
    const float GutterTime = 5;

    /// <summary>The parts of his song for the wheels and for the dream.</summary>
    const int WheelPart = 5, DreamPart = 7;

    /// <summary>The colour of the hall while he dreams.</summary>
    static readonly Colour dreamt = new(0.46f, 0.38f, 0.7f);

    static readonly Vector2[] arms = [new(10.5f, 17.4f), new(19.5f, 17.4f), new(9.6f, 11), new(20.4f, 11)];
    static readonly AudioClip[] breathIn = AudioClip.LoadTakes("effects/breath_in");

    public Cthulhu cthulhu = null!;
    public SleepersArm arm = null!;

    /// <summary>The four lamps with people around them, and the one in the middle without.</summary>
    public CthulhuCrystal[] crystals = [];
    public CthulhuCrystal middle = null!;
    public RedWheel[] wheels = [];
    public ShogotMachine machine = null!;
    public Sleepwalkers sleepwalkers = null!;
    public SleepersList list = null!;
    public CthulhuCrystalsController counter = null!;
    public SceneObject cthulhuAnchor = null!, pumpAnchor = null!;

    bool isGuttering, isDreaming;

    public string getTemplateHash => Hash;

    protected override void Destroyed()
    {
        base.Destroyed();
        ZoneManager.instance?.objectsStatus.RemoveCloneObject(this);
    }

    protected override SceneObject face => cthulhuAnchor;

    protected override int task =>
        list.isTalking ? Texts.HeCountsThemLampByLamp
        : sleepwalkers.areUp ? Texts.EverybodyIsUp
        : wheels[0].isFree ? Texts.RedWheelStiff
        : middle.isShielded ? Texts.FourLampsStandRoundHisBed
        : Texts.FifthLampInTheMiddle;

    protected override void Begin()
    {
        ZoneManager.instance!.objectsStatus.GetStatus(this, false);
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
        sleepwalkers.OnLed = Miss;
        sleepwalkers.OnHome = Settle;
        sleepwalkers.OnDone = list.Begin;
        sleepwalkers.OnWoken = () => Remark(Texts.OneDoesntWakeSleepwalkers);
        sleepwalkers.OnGone = TakeIn;
        list.OnPage = TurnPage;
        list.OnLost = FeelFor;
        list.OnDone = EndDream;
        list.OnHalf = (from, to) => Feel(Vector2.Lerp(from, to, 0.6f), stays: 3);
        foreach (var it in wheels)
        {
            it.OnHeard = () => Hear(it);
            it.OnTurned = counter.ActivateTube;
        }
        Lay("AidKit_Medium", new(3.4f, 11.6f));
        Lay("Chocolate", new(3.2f, 10.4f));
        Lay("Chocolate", new(4, 10.2f));
        Open(Do(Freeze), Pause(0.5f), LookAt(cthulhuAnchor), Pause(2), LookAt(crystals[0].Object), Do(() => Array.ForEach(crystals, it => it.Kindle())),
            Pause(2.4f), LookAt(pumpAnchor), Do(ReadSign), Pause(2.4f));
    }

    /// <summary>Shows what is written on the pump.</summary>
    void ReadSign() => Say(Texts.GreatPump, machine.Object);

    static void Say(int text, SceneObject where) => GameUIMessages.DisplayUnitText(text, new(1, 0.82f, 0.5f), where);

    /// <summary>Lets his hand come down and feel what is there.</summary>
    void Feel(Vector2 place, float stays) => arm.Fall(Vector2.Clamp(place - Position, new(3.4f, 2.2f), new(26.6f, 20)), stays);

    void Hear(RedWheel wheel)
    {
        Remark(Texts.WheelCreaks);
        Feel(wheel.Position, stays: 2);
    }

    void CheckStep(float passed)
    {
        float left = cthulhu.GetNextStep(passed);
        bool isSoon = left < GutterTime;
        if (isSoon != isGuttering)
        {
            isGuttering = isSoon;
            foreach (var it in crystals.Append(middle)) it.isGuttering = isSoon;
            if (isSoon) SoundManager.PlayAt(breathIn, cthulhu.Position);
        }
        if (left > 0 || cthulhu.currentStep + 1 == Cthulhu.Steps) return;
        int turn = cthulhu.currentStep;
        Interrupt(All(Do(Freeze), Pause(0.5f), LookAt(cthulhuAnchor, 4), Do(cthulhu.ShowNextAnim), Pause(2), LookBack(6)), () =>
        {
            Tale.Line(Texts.HeTurnedOver + turn).Run(null);
            arm.Fall(arms[turn]);
            if (isDreaming) StopSpawnEnemy();
            if (!middle.isDie) EnterMusic(turn + 1);
            if (turn == 2) Recall("Galley Proof, Corrected", Texts.InHerHand);
        });
    }

    void DieCrystal()
    {
        clock!.Give(cthulhu.destroyScrystalSecondsFine);
        Ease();
        ClearFloor();
        if (crystals.Count(it => it.isDie) == 3) Recall("Castro's Receipt", Texts.FourLightsOutside);
    }

    /// <summary>Sends the sleepwalkers, after the last lamp. No other enemies come meanwhile.</summary>
    void BeginDream()
    {
        KillAllEnemyInRoom();
        Interrupt(All(Pause(1), Do(FallAsleep), LookAt(cthulhuAnchor), Pause(1), LookAtSleepwalker(), Pause(1.2f), LookBack(6)), () =>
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
        Lamp.Ambient = dreamt;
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

    /// <summary>Sends the first sleepwalker, and looks at him.</summary>
    IEnumerable<Wait> LookAtSleepwalker()
    {
        sleepwalkers.Begin();
        foreach (var it in LookAt(sleepwalkers.next!.Object, 4)) yield return it;
    }

    /// <summary>Lets his hand feel for a sleepwalker on the way home.</summary>
    void Miss(Sleepwalker one) => Feel(Vector2.Lerp(one.Position, one.place, 0.65f), stays: 4);

    void Settle()
    {
        clock!.Give(HomeTime);
        Ease();
        if (sleepwalkers.areUp) Come();
    }

    void TakeIn()
    {
        Remark(Texts.HeHasPulledSomebody);
        clock!.Cost(HeldTime);
    }

    void TurnPage()
    {
        clock!.Give(PageTime);
        Ease();
        Remark(Texts.HeSmilesAndGoesOn);
        Come();
    }

    /// <summary>Calls a slug out of each gully.</summary>
    void Come()
    {
        ClearFloor();
        foreach (float x in (float[])[11, 19]) Summon(Slug.Template, Position + new Vector2(x, 19), sight: 24);
    }

    /// <summary>Lets his hand feel for the hero, who has gone the wrong way in the dream.</summary>
    void FeelFor(Vector2 place)
    {
        Remark(Texts.ThatWasNotOnTheList);
        Feel(place, stays: 2);
    }

    /// <summary>Starts the pump, which wins the night.</summary>
    public void Activate() =>
        Win(All(Pause(0.5f), LookAt(pumpAnchor), Do(machine.ActivateMachine), Do(() => EnterMusic(WheelPart + 1)), Pause(2.4f),
            Do(machine.DropShogot), LookAt(cthulhuAnchor), Do(cthulhu.Die), Pause(1), Do(() => Say(Texts.ItFellIntoHisDream, cthulhu.Object)), Pause(3),
            Do(Record), LookBack(6), Darken()));

    public void Deactivate() { }

    void PlayerStartGameOver() => Lose(Pause(0.5f), LookAt(cthulhuAnchor), Do(cthulhu.ShowNextAnim), Pause(3));
}
