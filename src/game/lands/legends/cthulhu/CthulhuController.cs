namespace LanternsBelow;

/// <summary>
/// Cthulhu's night, which has four parts:
/// 1. People kneel around four lamps. When all at a lamp have stood up, it can be broken, and after these four the fifth.
/// 2. The hero leads sleepwalkers back to where the lamps stood: see <see cref="Sleepwalkers"/>.
/// 3. He walks from lamp to lamp in the order in which they light up: see <see cref="SleepersList"/>.
/// 4. He turns three wheels. The third wins the night.
/// Cthulhu turns over every minute; the fifth time the night is lost.
/// </summary>
public sealed partial class CthulhuController : SleepersNight, ICloneSceneObject
{
    /// <summary>The name of the switch that the third wheel turns on, which calls <see cref="Activate"/>.</summary>
    public const string Hash = "TheSleepersHall";
    const float FlickerTime = 5; // seconds for which the lamps flicker before Cthulhu turns over

    /// <summary>The places where the arm falls, one each time that Cthulhu turns over.</summary>
    static readonly Vector2[] armPlaces = [new(10.5f, 17.4f), new(19.5f, 17.4f), new(9.6f, 11), new(20.4f, 11)];

    public Cthulhu cthulhu = null!;
    public SleepersArm arm = null!;
    public CthulhuCrystal[] crystals = []; // the four lamps with people around them
    public CthulhuCrystal middle = null!; // the fifth lamp, around which nobody kneels
    public RedWheel[] wheels = [];
    public ShogotMachine machine = null!;
    public Sleepwalkers sleepwalkers = null!;
    public SleepersList list = null!;
    public CthulhuCrystalsController counter = null!;
    public SceneObject cthulhuAnchor = null!, pumpAnchor = null!;

    bool isFlickering;

    public string getTemplateHash => Hash;

    protected override SceneObject face => cthulhuAnchor;

    protected override int FindTask()
    {
        if (list.isRunning) return Texts.HeCountsThemLampByLamp;
        if (sleepwalkers.areUp) return Texts.EverybodyIsUp;
        if (wheels[0].isFree) return Texts.RedWheelStiff;
        return middle.isShielded ? Texts.FourLampsStandRoundHisBed : Texts.FifthLampInTheMiddle;
    }

    protected override void Begin()
    {
        ZoneManager.instance!.objectsStatus.Join(this, isActive: false); // so that the switch calls Activate
        clock = new() { limit = () => cthulhu.secondsAlive, bar = cthulhu.healthViewer, OnOver = PlayerStartGameOver, OnTick = CheckStep };
        PrepareLamps();
        PrepareDream();
        PrepareWheels();
        Lay("AidKit_Medium", new(3.4f, 11.6f));
        Lay("Chocolate", new(3.2f, 10.4f));
        Lay("Chocolate", new(4, 10.2f));
        Open(Do(Freeze), Pause(0.5f), LookAt(cthulhuAnchor), Pause(2), LookAt(crystals[0].Object), Do(() => Array.ForEach(crystals, it => it.Kindle())),
            Pause(2.4f), LookAt(pumpAnchor), Do(() => Say(Texts.GreatPump, machine.Object)), Pause(2.4f));
    }

    static void Say(int text, SceneObject where) => GameUIMessages.DisplayUnitText(text, new(1, 0.82f, 0.5f), where);

    void PrepareLamps()
    {
        counter.OnDisableMiddleCrystals = middle.DisabledShield;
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
    }

    void DieCrystal()
    {
        clock!.TurnBack(cthulhu.destroyScrystalSecondsFine);
        RestoreMind();
        ClearFloor();
        if (crystals.Count(it => it.isDie) == 3) Recall("Castro's Receipt", Texts.FourLightsOutside);
    }

    void CheckStep(float passed)
    {
        float left = cthulhu.GetNextStep(passed);
        Flicker(left < FlickerTime);
        if (left <= 0 && cthulhu.currentStep < Cthulhu.Steps - 1) TurnOver(cthulhu.currentStep); // the last time, the clock ends the night
    }

    /// <summary>Lets the lamps flicker, which tells that Cthulhu is about to turn over, or stops it.</summary>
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

    /// <summary>Lets Cthulhu's arm fall on a place, or as near to it as the hall reaches.</summary>
    void DropArm(Vector2 place, float stays) => arm.Fall(Vector2.Clamp(place - Position, new(3.4f, 2.2f), new(26.6f, 20)), stays);

    void PlayerStartGameOver() => Lose(Pause(0.5f), LookAt(cthulhuAnchor), Do(cthulhu.ShowNextAnim), Pause(3));
}
