namespace LanternsBelow;

/// <summary>Dust that moves before a secret door. Only one hero, the Detective, notices it; the first time, he says what it means.</summary>
public sealed class DoorSecret : Component
{
    const float SecondsPerTurn = 1.8f;
    const float TellDistance = 2.5f; // tiles

    SpriteRenderer? dust;

    protected override void SwitchedOn()
    {
        if (ZoneManager.instance?.Hero != HeroType.Detective) return;
        dust ??= Object.Add(new SpriteRenderer { Sprite = Sheet.Load("world/doors").Sprites["draught"], SortingLayer = Sorting.Effects });
    }

    protected override void Frame()
    {
        if (dust == null) return;
        float turn = (float)(Time.Now / SecondsPerTurn % 1);
        dust.Colour = new(1, 1, 1, 0.7f * MathF.Sin(turn * MathF.PI));
        Object.LocalPosition = new(Object.LocalPosition.X, -0.3f + 0.5f * turn);
        if (PlayerManager.IsHeroWithin(Position, TellDistance)) Explain();
    }

    void Explain()
    {
        bool hasTime = GamePlayStateManager.IsHeroFree && ZoneManager.instance!.actualRoom is { isLiveMonsters: false };
        if (!hasTime || !TutorialController.IsNew(Aside.Draught)) return;
        TutorialController.Remember((int)Aside.Draught);
        Tale.Line(Texts.DustDoesNotMoveByItself).Run(this);
    }
}
