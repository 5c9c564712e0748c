namespace LanternsBelow;

/// <summary>Cthulhu's night after the lamps: people walk in their sleep, he counts the lamps, and the hero turns the wheels.</summary>
public sealed partial class CthulhuController
{
    const float HomeTime = 10; // seconds won with each sleepwalker who is back at his lamp
    const float HeldTime = 12; // seconds lost with each sleepwalker who has reached Cthulhu
    const float ListTime = 20; // seconds won with each list of lamps but the last
    const int WheelPart = 5, PumpPart = 6, DreamPart = 7; // parts of the song
    static readonly Colour dreamLight = new(0.46f, 0.38f, 0.7f); // the light in the hall while people walk in their sleep

    bool isDreaming; // from the last lamp until the wheels are free; no enemies come one after another meanwhile

    void PrepareDream()
    {
        sleepwalkers.OnLed = one => DropArm(Vector2.Lerp(one.Position, one.place, 0.65f), stays: 4);
        sleepwalkers.OnHome = SleepwalkerIsHome;
        sleepwalkers.OnWoken = () => Remark(Texts.OneDoesntWakeSleepwalkers);
        sleepwalkers.OnGone = SleepwalkerIsLost;
        sleepwalkers.OnDone = list.Begin;
        list.OnHalfway = (from, to) => DropArm(Vector2.Lerp(from, to, 0.6f), stays: 3);
        list.OnMistake = place =>
        {
            Remark(Texts.ThatWasNotOnTheList);
            DropArm(place, stays: 2);
        };
        list.OnListOver = ListIsOver;
        list.OnDone = EndDream;
    }

    /// <summary>Sends the sleepwalkers, after the last lamp.</summary>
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

    void PrepareWheels()
    {
        foreach (var it in wheels)
        {
            it.OnCreak = () =>
            {
                Remark(Texts.WheelCreaks);
                DropArm(it.Position, stays: 2);
            };
            it.OnTurned = counter.ActivateTube;
        }
        counter.OnActivateShogotMachine = () => Tale.Switch(Hash).Run(this);
    }

    /// <summary>Starts the pump, which wins the night.</summary>
    public void Activate() =>
        Win(All(Pause(0.5f), LookAt(pumpAnchor), Do(machine.ActivateMachine), Do(() => EnterMusic(PumpPart)), Pause(2.4f),
            Do(machine.DropShogot), LookAt(cthulhuAnchor), Do(cthulhu.Die), Pause(1), Do(() => Say(Texts.ItFellIntoHisDream, cthulhu.Object)), Pause(3),
            Do(Record), LookBack(6), Darken()));

    public void Deactivate() { }
}
