namespace LanternsBelow;

/// <summary>Stops and darkens the galaxy under the arena, and Azathoth with it, when the night is won.</summary>
public sealed class AzhathotGalaxyHelper : Component
{
    const float Darkness = 0.62f; // how much of their colours is lost, from 0 to 1
    static readonly Colour dark = new(0.1f, 0.08f, 0.2f);

    public Revolves[] animators = []; // turn the galaxy
    public float timeStoped = 3; // seconds until it stands still
    public SceneObject sleeper = null!; // Azathoth

    public void AzhatotOut()
    {
        var lit = Object.AllBelow<SpriteRenderer>().Concat(sleeper.AllBelow<SpriteRenderer>()).Select(it => (it, it.Colour)).ToArray();
        StartRoutine(Wait.During(timeStoped, t =>
        {
            foreach (var it in animators) it.pace = 1 - t;
            foreach (var (it, colour) in lit) it.Colour = Colour.Mix(colour, dark with { A = colour.A }, Darkness * t);
        }));
    }
}
