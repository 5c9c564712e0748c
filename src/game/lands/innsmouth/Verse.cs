using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>
/// Makes the cultists in a chapel finish a song before they fight: the eight pipes of an organ light up one by one, and no singer turns to the hero before the
/// last pipe, unless the singer is hit.
/// </summary>
public sealed class Verse : Component
{
    const float BarTime = 1.5f; // seconds for which the song stays at one pipe

    static readonly int[] remarks = [Texts.SomebodyCameInABarEarly, Texts.FromTheTopPlease, Texts.BassesBite];

    public static readonly Template Template = new("Innsmouth/Verse", it =>
    {
        var verse = it.Add(new Verse { hint = it.FirstTime("VerseHeard", Line(Texts.TheyWontTurnRoundBefore)) });
        it.Add(new EnterToRoomEventTrigger { OnEnterRoom = verse.Begin });
    });

    readonly HashSet<UnitEnemy> complainers = [];
    GamePlayEvent hint = null!;
    int nextRemark;
    Room room => Object.GetAbove<Room>()!;

    void Begin()
    {
        if (room.isLiveMonsters) StartRoutine(Sing());
    }

    IEnumerator<Wait> Sing()
    {
        var organ = room.roomPropsContainer.GetBelow<ChapelOrgan>();
        var front = organ?.Position ?? Position; // where the singers look
        room.CallEnemies(it => it.monsterRole == EnemyRole.Common, ChapelOrgan.Pipes * BarTime, front);
        var singers = room.enemyList.ToArray();
        foreach (var it in singers) it.unitStatsManager.OnGetDamage += () => Complain(it);
        Later(1.2f, hint).Run(this);
        for (int i = 0; i < ChapelOrgan.Pipes; i++)
        {
            organ?.Light(i + 1);
            SoundManager.PlayAt("effects/organ_chord", front, volume: 0.8f);
            yield return Wait.Seconds(BarTime);
        }
        if (Array.Find(singers, it => it.Exists() && !it.isDead) is { } firstAlive) Say(firstAlive, Texts.Amen);
        yield return Wait.Seconds(BarTime);
        organ?.Light(0);
    }

    /// <summary>Makes a singer complain when he is hit for the first time. Only the first three do.</summary>
    void Complain(UnitEnemy singer)
    {
        bool isFirst = complainers.Add(singer);
        if (!isFirst || nextRemark == remarks.Length || singer.isDead) return;
        Say(singer, remarks[nextRemark]);
        nextRemark++;
    }

    static void Say(UnitEnemy singer, int text) => GameUIMessages.DisplayUnitText(text, new(0.95f, 0.8f, 0.45f), singer.Object);
}

/// <summary>An organ whose pipes show how far the song has come. After the fight the hero can play it.</summary>
public sealed class ChapelOrgan : Component
{
    public const int Pipes = 8;

    const float PipeWidth = 0.365f; // tiles

    public static readonly Template Template = new("Innsmouth/ChapelOrgan", it =>
    {
        it.BeUsable(InnsmouthProps.ChapelOrgan);
        var organ = it.Add<ChapelOrgan>();
        for (int i = 0; i < Pipes; i++)
        {
            var flame = organ.flames[i] = it.AddChild("Pipe", new((i - (Pipes - 1) / 2f) * PipeWidth, -0.01f));
            var light = Sheet.Load("world/innsmouth").Sprites["pipe_light"]; // drawn 36 pixels above its object, where the pipe is open
            flame.Add(new SpriteRenderer { Sprite = light with { Pivot = light.Pivot + new Vector2(0, 36) }, SortingLayer = Sorting.Player });
            flame.Add(new SpriteOrder { sortingOrderTweak = 2 });
            flame.AddChild("Light", new(0, 1.2f))
                .Add(new Lamp { Colour = new(1.9f, 1.4f, 0.5f), Radius = 2.2f, Height = 0.8f, Flicker = 0.15f, HasShadows = false });
            flame.Active = false;
        }
        it.Asks(InAFight(Sound("effects/organ_chord"), All(Sound("effects/organ_chord"), ChangeStats("Mind+8"), Line(Texts.IKnowThisTune), it.Finish())));
    });

    readonly SceneObject[] flames = new SceneObject[Pipes];

    /// <summary>Lights this many pipes, from the left.</summary>
    public void Light(int count)
    {
        for (int i = 0; i < Pipes; i++) flames[i].Active = i < count;
    }
}
