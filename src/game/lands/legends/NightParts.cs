using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>Adds what the arenas of all five sleeping gods have.</summary>
static class NightParts
{
    /// <summary>Covers an area of the ground with a picture.</summary>
    /// <param name="at">its lower left corner</param>
    public static SpriteRenderer AddTiled(this SceneObject it, string picture, Vector2 at, Vector2 size, int order) => it.AddChild(picture, at)
        .Add(new SpriteRenderer { Sprite = StoryThings.Picture(picture).FromCorner(), Tiled = size, SortingLayer = Sorting.Floor, Order = order });

    /// <summary>Returns the picture with its pivot in its lower left corner.</summary>
    public static Sprite FromCorner(this Sprite picture) => picture with { Pivot = new(0, picture.Height) };

    /// <summary>Adds a light that throws no shadows.</summary>
    public static Lamp AddGlow(this SceneObject it, Vector2 at, Colour colour, float radius, float height, float flicker = 0) =>
        it.AddChild("Light", at).Add(new Lamp { Colour = colour, Radius = radius, Height = height, Flicker = flicker, HasShadows = false });

    /// <summary>Adds a thing that shots and blows can hit.</summary>
    public static SceneObject AddTarget(this SceneObject it, string name, string picture, Vector2 at, Vector2 size)
    {
        var target = it.AddThing(name, picture, at, size);
        target.Layer = Layers.Enemy;
        target.AddHitBox();
        return target;
    }

    /// <summary>Adds the night that directs the fight, its win and lose screens, and what damages the hero's mind and protects him in scenes.</summary>
    public static void AddNight(this SceneObject it, SleepersNight night)
    {
        var who = night.who;
        night.playerWin = new ShowWinerScreenEvent { bossType = who };
        night.playerDie = All(Do(night.CountLoss), new ShowLoseScreenEvent { bossType = who });
        it.Add<BossCatSceneHelper>();
        it.Add(new QuestBossMindResolver
        {
            bossType = who, playerLoseEvent = night.playerDie, mindDamage = -10,
            firstDialogue = Talk(Texts.SomethingReadsYou, "", Texts.ItTurnsYourMemories, Answer(Texts.IKnowWhoIAm)),
            // follows the first one if the hero knows all about the god, who then cannot hurt his mind
            secondDialogue = Talk(Texts.SomethingReadsYou, "", Texts.ItFindsNothingItCanUse, Answer(Texts.IKnowWhoIAm)),
        });
        it.Add(night);
    }
}
