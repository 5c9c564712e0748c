using LanternsBelow.GamePlayEvents;
using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>The parts that the arenas of all nights have.</summary>
static class NightParts
{
    /// <summary>Adds whoever directs a night, and what belongs to each: a hero who can only watch is safe, and his mind is read.</summary>
    public static void AddNight(this SceneObject it, SleepersNight night)
    {
        var who = night.who;
        night.playerWin = new ShowWinerScreenEvent { bossType = who };
        night.playerDie = All(Do(() => SleepersNight.Present?.Harden()), new ShowLoseScreenEvent { bossType = who });
        it.Add<BossCatSceneHelper>();
        it.Add(new QuestBossMindResolver
        {
            bossType = who, playerLoseEvent = night.playerDie, mindDamage = -10,
            firstDialogue = Talk(Texts.SomethingReadsYou, "", Texts.ItTurnsYourMemories, Answer(Texts.IKnowWhoIAm)),
            secondDialogue = Talk(Texts.SomethingReadsYou, "", Texts.ItFindsNothingItCanUse, Answer(Texts.IKnowWhoIAm)),
        });
        it.Add(night);
    }
}
