namespace LanternsBelow;

/// <summary>Shows what the hero of the running story is called by his trade.</summary>
public sealed class UICurrentHeroName : Component
{
    public Label heroNameView = null!;

    public void ChangeCurrentHero(HeroProperty heroProperty) => ((Wording)heroProperty.specialization).Show(heroNameView);

    protected override void FirstFrame()
    {
        if (GameInitializer.isInitialized) ChangeCurrentHero(HeroPropertyManager.GetCurrenStorytHero());
        else GameInitializer.OnGameInitializationSuccessful += FirstFrame;
    }

    protected override void Destroyed() => GameInitializer.OnGameInitializationSuccessful -= FirstFrame;
}
