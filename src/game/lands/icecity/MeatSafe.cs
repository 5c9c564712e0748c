namespace LanternsBelow;

/// <summary>Ghasts, which are enemies, that sleep head down among carcasses, and wake at a blow, or when the hero breathes near them.</summary>
public static class MeatSafe
{
    const float SmellDistance = 2.8f;

    public static readonly Template SleepingGhast = new("IceCity/SleepingGhast", it =>
    {
        it.Layer = Layers.Enemy;
        it.AddHitBox(size: 1.1f);
        it.Add(new CircleCollider { Radius = 0.35f });
        it.AddChild("Shadow")
            .Add(new SpriteRenderer
            {
                Sprite = Sheet.Load("world/effects").Sprites["shadow"], Colour = new(0, 0, 0, 0.5f), SortingLayer = Sorting.Floor, Order = 100,
            });
        var figure = it.AddChild("Figure", new(0, 2.1f));
        figure.LocalRotation = 180;
        figure.Add(new SpriteRenderer { SortingLayer = Sorting.Player, Colour = new(0.75f, 0.82f, 1), Glow = 0.15f });
        figure.Add(new SpriteOrder { referenceSceneObject = it });
        figure.Add(new Animator(new("creatures/ghast")) { Speed = 0.3f });
        figure.Add(new Sways { degrees = 3, seconds = 5 });
        it.Add(new Sleeper { enemy = Ghast.Template, wakesWithin = SmellDistance, wakesFor = Wakes.Breath | Wakes.Blow });
    });
}
