using Engine.Desktop;
using LanternsBelow;

// Types on a foreign keyboard, plugs a gamepad into the running game, plays with it and pulls it out, as a player does. The exit code is the number of what did not hold.
Log.Written += (level, text, _) => { if (level != LogLevel.Message) Console.WriteLine($"{level}: {text}"); };
using var window = new Window("Gamepad");
window.Play(() =>
{
    Assets.Register(typeof(Scenes).Assembly);
    (ZoneManager.debugZone, TestZones.room, ZoneManager.isRoomTestScene) = ("_EditorRoomTest", "test/arena", true);
    Scene.Load(SceneLoader.GamePlay);
    Scene.Step(default);
    new Template("Tests/Gamepad", it => it.Add<Trial>()).Instantiate();
});
return Trial.failures;

sealed class Trial : Component
{
    public static int failures = 1; // until it has come to its end

    protected override void FirstFrame() => StartRoutine(Play());

    static IEnumerator<Wait> Play()
    {
        while (GamePlayStateManager.Inst is not { isInitialize: true }) yield return Wait.Frame;
        var hero = PlayerManager.instancePlayer!;
        Expect("without one, the keyboard is used", !Devices.HasPad && GlobalInputManager.currentInputDeviceType == InputDeviceType.Keyboard);

        var rest = hero.Position;
        VirtualKey.Press(place: 7, letter: 'в', isHeld: true);
        yield return Wait.RealSeconds(0.4f);
        VirtualKey.Press(place: 7, letter: 'в', isHeld: false);
        Expect("with a Russian keyboard he walks by the same keys", hero.Position.X > rest.X + 0.5f);

        var pad = new VirtualPad();
        yield return Wait.RealSeconds(0.3f);
        Expect("a new one is noticed, but not used before it is touched", Devices.HasPad && GlobalInputManager.currentInputDeviceType == InputDeviceType.Keyboard);

        var start = hero.Position;
        pad.Push(VirtualPad.LeftStickX, 1);
        yield return Wait.RealSeconds(0.7f);
        pad.Push(VirtualPad.LeftStickX, 0);
        Expect("its stick moves the hero", GlobalInputManager.currentInputDeviceType == InputDeviceType.XJoystick && hero.Position.X > start.X + 1);

        foreach (var (button, isPaused) in new[] { (VirtualPad.Y, true), (VirtualPad.B, false) })
        {
            pad.Press(button, true);
            yield return Wait.RealSeconds(0.1f);
            pad.Press(button, false);
            yield return Wait.RealSeconds(0.5f);
            Expect(isPaused ? "a button opens the pockets" : "another closes them", Time.Scale == 0 == isPaused);
        }

        GlobalInputManager.Vibration(0.5f, 0.5f);
        yield return Wait.RealSeconds(0.2f);
        Expect("it trembles as strongly as it should", MathF.Abs(VirtualPad.Trembling - 0.5f) < 0.01f);
        yield return Wait.RealSeconds(0.5f);
        Expect("and ceases", VirtualPad.Trembling == 0);

        pad.PullOut();
        yield return Wait.RealSeconds(0.3f);
        Expect("after it was pulled out, the keyboard is used", !Devices.HasPad && GlobalInputManager.currentInputDeviceType == InputDeviceType.Keyboard);

        pad = new();
        pad.Press(VirtualPad.A, true);
        yield return Wait.RealSeconds(0.3f);
        Expect("it can come back", GlobalInputManager.currentInputDeviceType == InputDeviceType.XJoystick);
        failures--;
        LanternsBelow.Game.Exit();
    }

    static void Expect(string what, bool holds)
    {
        Console.WriteLine($"{(holds ? "ok" : "NOT")}: {what}");
        if (!holds) failures++;
    }
}
