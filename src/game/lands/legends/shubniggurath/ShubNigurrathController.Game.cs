namespace LanternsBelow;

/// <summary>
/// The part of the night in which the hero plays hide-and-seek: he looks for Shub-Niggurath's young, then he hides from them in a tree, then he looks
/// for her.
/// </summary>
public sealed partial class ShubNigurrathController
{
    const float WatchedDistance = 8; // tiles; the hero cannot hide from an enemy that is nearer

    void BeginGame() =>
        Interrupt(All(Pause(0.8f), LookAt(snCamMagnet, CameraSpeed), Do(game.Gather), Pause(1.2f), Do(shubNiggurath.ShutEyes), Do(game.Scatter), Pause(1.6f),
            LookBack(CameraSpeed)));

    /// <summary>Called when the hero has found one of Shub-Niggurath's young. Enemies come as long as others are missing.</summary>
    void Found(LittleOne child)
    {
        if (isOver) return;
        ClearFloor();
        RestoreMind();
        if (child.isShadow) Remark(Texts.ItStoodBehindYouAllTheTime);
        int left = game.missing.Count();
        if (left == 0)
        {
            Interrupt(All(Pause(0.8f), ShowEmotion(() => shubNiggurath.Laugh(1))), () =>
            {
                var farthestTree = hearts.Where(it => it.isStopped).MaxBy(it => Vector2.Distance(it.Position, child.Position))!;
                farthestTree.Offer(Hide);
                foreach (int side in (int[])[-1, 1]) CallEnemy(WhiteMonkey.Template, supper.lap.Position + new Vector2(5 * side, -3));
            });
            return;
        }
        Remark(left == 1 ? Texts.ThreeAreBack : Texts.FoundItSquealsWithJoy);
        var kind = TheOldestWood.Keepers[3 - left]; // each time fewer enemies, of a stronger kind
        for (int i = 0; i < left; i++) CallEnemy(kind, child.Position + new Vector2(i % 2 == 0 ? -4 : 4, i - 1));
    }

    /// <summary>Hides the hero in a tree whose heart is dead, unless an enemy is near.</summary>
    void Hide(HeartYew tree)
    {
        if (isOver) return;
        if (livingEnemies.Exists(it => Vector2.Distance(it.Position, tree.Position) < WatchedDistance))
        {
            Tale.Line(Texts.NotWhileSomebodyIsWatching).Run();
            return;
        }
        tree.Close();
        game.Seek(tree.Position);
        Interrupt(All(Do(() => PlayerManager.instancePlayer!.mainSprite.Enabled = false), Pause(4),
            Do(() => SoundManager.PlayAt("effects/knocking", tree.Position)), Say(Texts.SomebodyIsKnockingFromOutside),
            Pause(2), Do(BeFound), Pause(1.8f), ShowEmotion(shubNiggurath.ShutEyes)), game.LookForHer);

        void BeFound()
        {
            ShowHero();
            game.GoHome();
            RestoreMind();
        }
    }

    /// <summary>Says what the hero has found instead of Shub-Niggurath, and calls enemies.</summary>
    void LookElsewhere(Vector2 place, int text)
    {
        if (isOver) return;
        Tale.Line(text).Run();
        foreach (int side in (int[])[-1, 1]) CallEnemy(WhiteMonkey.Template, place + new Vector2(5 * side, -1));
    }

    void FindHer()
    {
        if (isOver) return;
        RestoreMind();
        Interrupt(All(Pause(0.5f), LookAt(snCamMagnet, CameraSpeed), Do(() => shubNiggurath.Laugh(2)), Say(Texts.ThereSheIs), Pause(3),
            Do(shubNiggurath.Cry), Pause(1.2f), LookBack(CameraSpeed), Say(Texts.SheYawnsNowEverybodyComes)), () => isDrowsy = true);
    }

    static void ShowHero() => PlayerManager.instancePlayer?.mainSprite.Enabled = true;

    protected override void Ended()
    {
        base.Ended();
        PlayerManager.instancePlayer?.hiddenBy.Set(this, false);
        ShowHero();
    }
}
