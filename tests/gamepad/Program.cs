using Engine.Desktop;
using LanternsBelow;

// Types on a foreign keyboard, plugs a gamepad into the running game, plays with it and pulls it out, as a player does. The exit code is the number of what did not hold.
Log.Written += (level, text, _) => { if (level != LogLevel.Message) Console.WriteLine($"{level}: {text}"); };
using var window = new MainWindow("Gamepad");
window.Play(() =>
{
    Assets.Register(typeof(Scenes).Assembly);
    ZoneManager.debugZone = "_EditorRoomTest";
    TestZones.room = "test/arena";
    ZoneManager.isRoomTestScene = true;
    Scene.Load(SceneLoader.GamePlay);
    Scene.Step(default);
    new Template("Tests/Gamepad", it => it.Add<Trial>()).Instantiate();
});
return Trial.failures;

/// <summary>Runs the test inside of the game, frame by frame.</summary>
sealed class Trial : Component
{
    /// <summary>How many frames it waits for a result: on a busy machine a key may arrive late.</summary>
    const int Patience = 60 * 60;

    public static int failures = 1; // counts as failed until the end is reached

    static bool HasKeyboard => GlobalInputManager.currentInputDeviceType == InputDeviceType.Keyboard;

    protected override void FirstFrame() => StartRoutine(Watch());

    /// <summary>Takes each step as soon as the result of the last one is seen.</summary>
    static IEnumerator<Wait> Watch()
    {
        while (GamePlayStateManager.Inst is not { isInitialize: true }) yield return Wait.Frame;
        foreach (var (what, hasCome) in Play())
        {
            for (int i = 0; i < Patience && !hasCome(); i++) yield return Wait.Frame;
            bool holds = hasCome();
            Console.WriteLine($"{(holds ? "ok" : "NOT")}: {what}");
            if (!holds) failures++;
        }
        failures--;
        LanternsBelow.Game.Exit();
    }

    /// <summary>Does what a player does, and returns after each act what has to happen then.</summary>
    static IEnumerable<(string What, Func<bool> HasCome)> Play()
    {
        var hero = PlayerManager.instancePlayer!;
        yield return ("without a gamepad, the keyboard is used", () => !Devices.HasPad && HasKeyboard);

        var start = hero.Position;
        VirtualKey.Press(place: 7, letter: 'в', isHeld: true);
        yield return ("with a Russian keyboard the hero walks by the same keys", () => hero.Position.X > start.X + 0.5f);
        VirtualKey.Press(place: 7, letter: 'в', isHeld: false);
        yield return ("the hero stands when the keys are let go", () => hero.body.Velocity == default);

        var pad = new VirtualPad();
        yield return ("a new gamepad is noticed, but not used before it is touched", () => Devices.HasPad && HasKeyboard);

        start = hero.Position;
        pad.Push(VirtualPad.LeftStickX, value: 1);
        yield return ("the stick of the gamepad moves the hero", () => !HasKeyboard && hero.Position.X > start.X + 1);
        pad.Push(VirtualPad.LeftStickX, value: 0);

        foreach (var (button, key, isPaused) in new[] { (VirtualPad.Y, Pad.Action4, true), (VirtualPad.B, Pad.Action2, false) })
        {
            pad.Press(button, isHeld: true);
            yield return (isPaused ? "a button opens the inventory" : "another button closes the inventory", () => Time.Scale == 0 == isPaused);
            pad.Press(button, isHeld: false);
            yield return ("the button is let go", () => !Input.IsHeld(key));
        }

        GlobalInputManager.Vibration(0.5f, 0.5f);
        yield return ("the gamepad vibrates as strongly as it should", () => MathF.Abs(VirtualPad.Trembling - 0.5f) < 0.01f);
        yield return ("the vibration ends", () => VirtualPad.Trembling == 0);

        pad.PullOut();
        yield return ("after the gamepad was pulled out, the keyboard is used", () => !Devices.HasPad && HasKeyboard);

        new VirtualPad().Press(VirtualPad.A, isHeld: true);
        yield return ("a gamepad can be plugged in again", () => !HasKeyboard);
    }
}
