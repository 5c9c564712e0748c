using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>The eggs of a room. Until there is any noise, no enemy sees the hero; from then on each enemy who runs past an egg hatches it.</summary>
public sealed class Brood : Component
{
    const float EggDistance = 0.9f, HeardDistance = 2.4f; // tiles
    const float HideTime = 0.2f; // seconds; renewed in each frame

    /// <summary>The oldest egg, which has honey in it. If the hero reaches in before the other eggs are gone, all of them hatch.</summary>
    public static readonly Template OldestEgg = new("Jungle/OldestEgg", it =>
    {
        it.BeUsable(JungleProps.OldestEgg);
        it.Add(new MiniQuestHelper { templateName = "OldestEgg" });
        var brood = it.Add<Brood>();
        var honey = All(Line(Texts.NobodyLeftToMind), Sound("effects/pick_up"), Drop(items: "Honeycomb"), it.Finish());
        var tooEarly = All(Line(Texts.OthersWereListening), Do(brood.HatchAll));
        var reachIn = Answer(Texts.ReachIn, Do(() => (brood.areEggsGone ? honey : tooEarly).Run(brood)));
        it.Asks(Talk(Texts.OldestEgg, "", Texts.GreyWarmAndItHumsInTune, reachIn, Answer(Texts.LeaveIt)));
    });

    EggTrap[] eggs = [];
    bool isHeard; // whether the hero has been heard
    Room room => Object.GetAbove<Room>()!;

    bool areEggsGone => Array.TrueForAll(eggs, it => it.isDead);

    protected override void FirstFrame() => eggs = [.. room.Object.AllBelow<EggTrap>()];

    protected override void Frame()
    {
        if (PlayerManager.instancePlayer is not { } hero || !room.isLiveMonsters) return;
        isHeard = isHeard || IsNoisy(hero);
        if (!isHeard)
        {
            hero.Hide("hush", HideTime);
            return;
        }
        foreach (var egg in eggs)
            if (!egg.isDead && IsEnemyNear(egg.Position, EggDistance, insectsToo: false)) egg.Burst();
    }

    bool IsNoisy(UnitPlayer hero)
    {
        bool hasAttacked = Time.Now - hero.lastAttackTime < 1;
        return hasAttacked || Array.Exists(eggs, it => it.isDead) || IsEnemyNear(hero.Position, HeardDistance, insectsToo: true);
    }

    bool IsEnemyNear(Vector2 place, float reach, bool insectsToo)
    {
        foreach (var it in room.enemyList)
            if (!it.isDead && (insectsToo || it is not Insects) && Vector2.Distance(it.Position, place) < reach) return true;
        return false;
    }

    void HatchAll()
    {
        isHeard = true;
        foreach (var it in eggs)
            if (!it.isDead) it.Burst();
    }
}
