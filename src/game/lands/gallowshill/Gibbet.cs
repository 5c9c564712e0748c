using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>The place where the boss is fought, a magistrate who hangs from four ropes: see <see cref="Beelzebeth"/> and <see cref="RopePost"/>.</summary>
public static class Gibbet
{
    const float LetDownHeight = 1.5f; // tiles
    const float LetDownTime = 1.8f; // seconds

    public static readonly Template
        /// <summary>The gibbet, from which the magistrate is let down a little at his entrance.</summary>
        Frame = new("GallowsHill/Gibbet", it =>
        {
            GallowsHillProps.GibbetFrame.Extend(it);
            it.Add(new BossWords { words = [Texts.YouAreAccusedOfBeingHere, Texts.CourtHasNoQuestions, Texts.Overruled], last = Texts.CaseDismissed });
            BossMeeting.Add(it, LetDown, seconds: 2.6f);
        }),

        /// <summary>The way home, which <see cref="ManWithBook"/> opens.</summary>
        StoneBed = new("GallowsHill/StoneBed", it =>
        {
            GallowsHillProps.StoneBed.Extend(it);
            PortalExit.HiddenHome.Instantiate(new(0, -1.1f), parent: it);
        });

    static void LetDown(UnitEnemy magistrate)
    {
        SoundManager.PlayAt("effects/creak", magistrate.Position);
        magistrate.room.Object.GetBelow<BossWords>()!.SayNext();
        var high = magistrate.Position;
        magistrate.StartRoutine(Wait.During(LetDownTime, part =>
        {
            float way = part * (2 - part); // of the whole height: he comes to rest slowly
            magistrate.Position = high - new Vector2(0, LetDownHeight * way);
        }));
    }
}

/// <summary>Four women at the gibbet. Their needles click while the magistrate aims, and stop when he is about to cast a spell.</summary>
public sealed class Knitters : Component
{
    public static readonly Template Template = new("GallowsHill/Knitters", it =>
    {
        for (int i = 0; i < 4; i++)
        {
            float height = i % 2 == 0 ? 0.3f : 0.42f; // every second woman sits a little further back
            var woman = it.AddChild("Woman", new(-1.5f + i, height));
            woman.Add(new SpriteRenderer { SortingLayer = Sorting.Player, FlipX = i >= 2 });
            woman.Add(new Animator(new("creatures/goodwife")));
            woman.Add<SpriteOrder>();
        }
        foreach (float x in (float[])[-1, 1]) GallowsHillProps.SplitFence.Instantiate(new(x, -0.2f), parent: it);
        var needles = it.AddChild("Needles");
        needles.Add(new EnvironmentSoundPlayer { soundToPlay = [AudioClip.Load("backgrounds/knitting")], soundVolume = 1, type = AudioType.Environment });
        it.Add(new Knitters { needles = needles, remark = it.FirstTime("DroppedStitch", it.Says(Texts.IveDroppedAStitch)) });
    });

    public SceneObject needles = null!;
    public GamePlayEvent remark = null!; // said by one of them the first time that they stop

    Beelzebeth? magistrate;

    protected override void FirstFrame() => magistrate = Object.GetAbove<Room>()!.enemiesContainer.GetBelow<Beelzebeth>();

    protected override void Frame()
    {
        bool isKnitting = magistrate is not { isDead: false, currentState: RandomCastState };
        if (isKnitting == needles.Active) return;
        needles.Active = isKnitting;
        foreach (var woman in Object.AllBelow<Animator>()) woman.SetBool("Talk", !isKnitting);
        if (!isKnitting) remark.Run();
    }
}
