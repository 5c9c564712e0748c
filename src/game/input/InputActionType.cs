namespace LanternsBelow;

/// <summary>The actions with which the player controls the hero and the map. Saved keys refer to these names.</summary>
public enum InputActionType
{
    LeftMove, UpMove, RightMove, DownMove, LeftShoot, UpShoot, RightShoot, DownShoot, Reload, Use, SwapWeapon, Ability1, Ability2, Ability3,
    Belt1, Belt2, Belt3, Belt4, Inventory, Escape, Help, Map, ZoomIn, ZoomOut, Mouse1, Mouse2, MouseScroll, Legend, Jump, SelectRoom,
}
