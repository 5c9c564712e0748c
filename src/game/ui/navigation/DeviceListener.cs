namespace LanternsBelow;

/// <summary>Is told which device the player uses: when it is switched on, and at each change.</summary>
public abstract class DeviceListener : Component
{
    protected abstract void ChangeDevice(InputDeviceType device);

    protected override void SwitchedOn()
    {
        GlobalInputManager.OnChangeInputDevice += ChangeDevice;
        ChangeDevice(GlobalInputManager.currentInputDeviceType);
    }

    protected override void SwitchedOff() => GlobalInputManager.OnChangeInputDevice -= ChangeDevice;
}

/// <summary>Shows one object for a keyboard and another for a gamepad.</summary>
public sealed class SwitcherContentOfActiveDevice : DeviceListener
{
    public SceneObject? keyboardContent, joystickContents;

    protected override void ChangeDevice(InputDeviceType device)
    {
        keyboardContent?.Active = device == InputDeviceType.Keyboard;
        joystickContents?.Active = device == InputDeviceType.XJoystick;
    }
}
