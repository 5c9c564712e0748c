namespace LanternsBelow;

/// <summary>The races of enemies, for weapons that harm only some of them.</summary>
[Flags]
public enum EnemyRace
{
    AnyRace = 1, Cultist = 2, Slime = 4, Construct = 8, Zoog = 16, Zombie = 32, Goog = 64, Skeleton = 128, MagicCreatur = 256, Migo = 512,
    Beast = 1024, Undead = 2048, Alien = 4096, Mutant = 8192, Shoggoth = 16384, Serpent = 32768, Spider = 65536, Ghouls = 131072,
}
