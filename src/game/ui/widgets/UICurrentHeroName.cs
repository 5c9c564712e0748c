/*
 * Writes the hero's specialization into the label in the first frame, or, if the game is not
 * initialized by then, when the event runs FirstFrame again.
 */
namespace LanternsBelow;

/// <summary>Shows the specialization of the hero of the present story.</summary>
public sealed class UICurrentHeroName : Component
{
    public Label heroNameView = null!;

    public void ChangeCurrentHero(HeroProperty heroProperty) => heroNameView.SetWords(heroProperty.specialization);

    protected override void FirstFrame()
    {
        if (GameInitializer.isInitialized) ChangeCurrentHero(HeroPropertyManager.GetCurrenStorytHero());
        else GameInitializer.OnGameInitializationSuccessful += FirstFrame;
    }

    /// <summary>
    /// The static event would otherwise keep calling a destroyed component.
    /// </summary>
    protected override void Destroyed() => GameInitializer.OnGameInitializationSuccessful -= FirstFrame;
}
