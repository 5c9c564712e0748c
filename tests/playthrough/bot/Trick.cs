using LanternsBelow;

/// <summary>Uses one item or ability in fights as often as possible, to measure what that saves and costs.</summary>
/// <param name="name">a key, or the name of an item, of which the hero always gets another</param>
sealed class Trick(string name)
{
    public int Uses { get; private set; }

    public void Use(UnitPlayer hero, Room room, KeyPresser keys)
    {
        if (!keys.IsFree || hero.isInvisible || hero.IsInvulnerable()) return;
        var enemies = room.enemyList.FindAll(it => !it.isDead && it.damageReciever.Enabled);
        bool isEnemySeen = enemies.Exists(it => Aiming.IsSeen(it, hero.Position));
        bool isEnemyStopped = enemies.Exists(it => it.Get<Animator>()?.Speed == 0); // by the last use
        if (!isEnemySeen || isEnemyStopped || FindKey(hero) is not { } key) return;
        keys.Press(key, pause: 60);
        Uses++;
    }

    Key? FindKey(UnitPlayer hero)
    {
        if (Enum.TryParse(name, out Key own)) return own;
        if (hero.inventory.specialSlot.item?.data?.Id == name) return Key.F;
        var belt = Medicine.Belt(hero.inventory);
        if (!belt.Exists(it => it.item?.data?.Id == name)) Outfit.Give(name);
        if (DataBaseManager.GetItem(name) is UsableItemData item && !Medicine.Survives(hero, item)) return null;
        return belt.FindIndex(it => it.item?.data?.Id == name) is >= 0 and var slot ? Key.Digit1 + slot : null;
    }
}
