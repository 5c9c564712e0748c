namespace LanternsBelow;

public enum InputDeviceType { Keyboard, XJoystick, Touch }
