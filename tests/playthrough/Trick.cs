using LanternsBelow;

/// <summary>Fights as usual, but uses one item or ability as often as possible, to measure what that saves and costs.</summary>
/// <param name="name">a key, or the name of an item, of which the hero always gets another</param>
sealed class Trick(string name)
{
    public int Uses { get; private set; }

    public void Use(UnitPlayer hero, Room room, Fingers fingers)
    {
        var enemies = room.enemyList.FindAll(it => !it.isDead && it.damageReciever.Enabled);
        if (!fingers.IsFree || hero.isInvisible || hero.IsInvulnerable()) return;
        if (!enemies.Exists(it => Fighter.IsSeen(it, hero.Position)) || enemies.Exists(it => it.Get<Animator>()?.Speed == 0)) return;
        if (FindKey(hero) is not { } key) return;
        fingers.Press(key, pause: 60);
        Uses++;
    }

    Key? FindKey(UnitPlayer hero)
    {
        if (Enum.TryParse(name, out Key own)) return own;
        if (hero.inventory.specialSlot.item?.data?.Id == name) return Key.F;
        var belt = Pockets.Belt(hero.inventory);
        if (!belt.Exists(it => it.item?.data?.Id == name)) Outfit.Give(name);
        if (DataBaseManager.GetItem(name) is UsableItemData thing && !Pockets.Survives(hero, thing)) return null;
        return belt.FindIndex(it => it.item?.data?.Id == name) is >= 0 and var slot ? Key.Digit1 + slot : null;
    }
}
