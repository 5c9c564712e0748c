namespace LanternsBelow;

/// <summary>Tells the player that his story is kept, once it is on the disk. As long as the disk refuses, it tries again and again.</summary>
public sealed class SaveWatch : Component
{
    const float Pause = 5;

    static bool isToBeTold, isAskedFor;

    double nextTry;

    /// <param name="isAskedFor">he wanted it, and gets an answer in words</param>
    public static void Tell(bool isAskedFor = false)
    {
        isToBeTold = true;
        SaveWatch.isAskedFor |= isAskedFor;
    }

    protected override void Frame()
    {
        if (Files.IsSaving || GamePlayStateManager.Inst is not { isInitialize: true }) return;
        if (!Files.IsRefused) nextTry = Time.RealNow + Pause;
        else if (Time.RealNow >= nextTry)
        {
            nextTry = Time.RealNow + Pause;
            Game.SaveGame();
        }
        if (!isToBeTold || Files.IsRefused) return;
        ZoneManager.ShowSaved();
        if (isAskedFor) GameUIMessages.DisplayText(Texts.LampHasSeenYou, Colour.White);
        isToBeTold = isAskedFor = false;
    }
}
