namespace LanternsBelow;

/// <summary>A hero's bed in the hub. It is lit while he is wounded or has little mind left, and heals him. Other heroes cannot use it.</summary>
public sealed class SaveRoomHammock : CutScene, IInteractiveItem
{
    const float RestedMind = 60; // a hero with less mind is tired
    const float SleepTime = 1.5f; // seconds

    public HeroType owner;
    public Lamp lamp = null!;
    public int line; // the text that the hero says when he gets up

    static UnitPlayer? Hero => PlayerManager.instancePlayer;
    static float MissingMind => Math.Max(0, MathF.Ceiling(RestedMind - Hero!.playerStatsManager.GetStatTotalValue(UnitStat.Mind)));
    static bool IsTired => MissingMind > 0 || Hero!.effectsManager.isWounded;

    public bool isActivate => isShown || Hero?.heroType != owner; // true: cannot be used

    public void Use(UnitPlayer player)
    {
        if (isActivate) return;
        if (IsTired) Show(Rest(), GetUp);
        else GameUIMessages.DisplayText(Texts.YouAreAsWellAsYouGet, Colour.White);
    }

    static IEnumerable<Wait> Rest()
    {
        UIFade.Instance!.FadeIn(Colour.Black, null, UIFade.TransitionTime);
        yield return Wait.RealSeconds(SleepTime);
        if (MissingMind > 0) Tale.ChangeStats($"Mind+{MissingMind}").Run();
        Hero!.effectsManager.RemoveGlobalEffectsExceptListed(Resurrection.keepEffects);
        Hero.playerStatsManager.PushHealthToLimit();
    }

    void GetUp()
    {
        SaveRoomController.SaveHub();
        Tale.Line(line).Run();
    }

    protected override void Frame() => lamp.Enabled = SaveRoomController.isLit && !isActivate && IsTired;

    protected override void Ended() => UIFade.Instance?.FadeOut(null);
}
