namespace LanternsBelow;

/// <summary>What an enemy is for its room. The first three must die before the doors open. A Child belongs to another enemy.</summary>
public enum EnemyRole { Common, MiniBoss, BigBoss, Child, NPC, Trap }
