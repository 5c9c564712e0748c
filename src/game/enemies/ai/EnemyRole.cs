namespace LanternsBelow;

public enum EnemyRole { Common, MiniBoss, BigBoss, Child, NPC, Trap }
