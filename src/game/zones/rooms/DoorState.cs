namespace LanternsBelow;

public enum DoorState { None, Closed, Open, MagicallyClosed, Secret, SecretMagicallyClosed, Decorative }
