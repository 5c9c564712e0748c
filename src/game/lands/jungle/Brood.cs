namespace LanternsBelow;

/// <summary>Seven eggs in a room. Until there is any noise, no enemy sees the hero; from then on each enemy who runs past an egg hatches it.</summary>
public sealed class Brood : Component
{
    const float EggDistance = 0.9f, HeardDistance = 2.4f; // tiles
    const float HideTime = 0.2f; // seconds; renewed in each frame

    EggTrap[] eggs = [];
    bool isHeard;
    Room room => Object.GetAbove<Room>()!;

    public bool areEggsGone => Array.TrueForAll(eggs, it => it.isDead);

    public void HatchAll()
    {
        isHeard = true;
        foreach (var it in eggs)
            if (!it.isDead) it.Burst();
    }

    protected override void FirstFrame() => eggs = [.. room.Object.AllBelow<EggTrap>()];

    protected override void Frame()
    {
        if (PlayerManager.instancePlayer is not { } hero || !room.isLiveMonsters) return;
        bool hasAttacked = Time.Now - hero.lastAttackTime < 1;
        if (hasAttacked || Array.Exists(eggs, it => it.isDead) || IsEnemyNear(hero.Position, HeardDistance, insectsToo: true)) isHeard = true;
        if (!isHeard)
        {
            hero.Hide("hush", HideTime);
            return;
        }
        foreach (var egg in eggs)
            if (!egg.isDead && IsEnemyNear(egg.Position, EggDistance, insectsToo: false)) egg.Burst();
    }

    bool IsEnemyNear(Vector2 place, float reach, bool insectsToo)
    {
        foreach (var it in room.enemyList)
            if (!it.isDead && (insectsToo || it is not Insects) && Vector2.Distance(it.Position, place) < reach) return true;
        return false;
    }
}
