namespace LanternsBelow;

/// <summary>
/// The place where the boss of Gallows Hill is fought, a magistrate who hangs from four ropes: see <see cref="Beelzebeth"/> and <see cref="RopePost"/>.
/// </summary>
public static class Gibbet
{
    const float LetDownHeight = 1.5f; // tiles
    const float LetDownTime = 1.8f; // seconds

    public static readonly Template
        /// <summary>The gibbet, from which the magistrate is let down a little at his entrance.</summary>
        Frame = new("GallowsHill/Gibbet", it =>
        {
            GallowsHillProps.GibbetFrame.Extend(it);
            it.Add(new MastersWords { words = [Texts.YouAreAccusedOfBeingHere, Texts.CourtHasNoQuestions, Texts.Overruled], last = Texts.CaseDismissed });
            MasterEntrance.Add(it, LetDown, seconds: 2.6f);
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
        magistrate.room.Object.GetBelow<MastersWords>()!.SayNext();
        var high = magistrate.Position;
        magistrate.StartRoutine(Wait.During(LetDownTime, part =>
        {
            float way = part * (2 - part); // of the whole height: he comes to rest slowly
            magistrate.Position = high - new Vector2(0, LetDownHeight * way);
        }));
    }
}
