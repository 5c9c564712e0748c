namespace LanternsBelow;

/// <summary>What the player plays with: keyboard and mouse, a gamepad of any make, or a touch screen.</summary>
public enum InputDeviceType { Keyboard, XJoystick, Touch }
