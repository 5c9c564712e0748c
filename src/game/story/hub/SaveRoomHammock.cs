namespace LanternsBelow;

/// <summary>A hero's bed in the hub. If he comes home with little of his mind left, he sleeps until he knows himself again.</summary>
public sealed class SaveRoomHammock : CutScene, IInteractiveItem
{
    const float RestedMind = 60, Sleep = 1.5f;

    public HeroType owner;

    /// <summary>What he says when he gets up.</summary>
    public int line;

    static UnitPlayer? Hero => PlayerManager.instancePlayer;

    public bool isActivate => isShown || Hero is not { } hero || hero.heroType != owner || hero.playerStatsManager.GetStatTotalValue(UnitStat.Mind) >= RestedMind;

    public void Use(UnitPlayer player)
    {
        if (!isActivate) Show(Rest(), () =>
        {
            SaveRoomController.Keep();
            Tale.Line(line).Run();
        });
    }

    static IEnumerable<Wait> Rest()
    {
        UIFade.Instance!.FadeIn(Colour.Black, null, UIFade.TransitionTime);
        yield return Wait.RealSeconds(Sleep);
        Tale.Feel($"Mind+{MathF.Ceiling(RestedMind - Hero!.playerStatsManager.GetStatTotalValue(UnitStat.Mind))}").Run();
    }

    protected override void Ended() => UIFade.Instance?.FadeOut(null);
}
