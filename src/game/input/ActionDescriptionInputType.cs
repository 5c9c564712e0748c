namespace LanternsBelow;

/// <summary>The names by which key hints call the actions of play and of screens. FireLeft stands for aiming in any direction.</summary>
public enum ActionDescriptionInputType
{
    Use, Back, Space, Apply, Spell1, Spell2, Spell3, MoveLeft, FireLeft, Reload, UseItem, Inventory, Map, Help, ZoomIn, ZoomOut, Legend,
    Jump, SelectRoom,
}
