using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>Adds what the arenas of all five sleeping gods have.</summary>
static class NightParts
{
    /// <summary>Adds a thing that shots and blows can hit.</summary>
    public static SceneObject AddTarget(this SceneObject it, string name, string picture, Vector2 at, Vector2 size)
    {
        var target = it.AddThing(name, picture, at, size);
        target.Layer = Layers.Enemy;
        target.AddHitBox();
        return target;
    }

    /// <summary>Adds the controller of the fight, its win and lose screens, and what damages the hero's mind and protects him in scenes.</summary>
    public static void AddNight(this SceneObject it, SleepersNight night)
    {
        var who = night.who;
        night.playerWin = new ShowWinerScreenEvent { bossType = who };
        night.playerDie = All(Do(night.CountLoss), new ShowLoseScreenEvent { bossType = who });
        it.Add<BossCatSceneHelper>();
        it.Add(new QuestBossMindResolver // hurts the hero's mind, unless he knows all about the god: then the second dialogue follows the first
        {
            bossType = who, playerLoseEvent = night.playerDie, mindDamage = -10,
            firstDialogue = Talk(Texts.SomethingReadsYou, "", Texts.ItTurnsYourMemories, Answer(Texts.IKnowWhoIAm)),
            secondDialogue = Talk(Texts.SomethingReadsYou, "", Texts.ItFindsNothingItCanUse, Answer(Texts.IKnowWhoIAm)),
        });
        it.Add(night);
    }
}
