namespace LanternsBelow;

/// <summary>A skull over a door that leads to a master (a boss).</summary>
public sealed class DoorBossSign : Component
{
    const float TimeFade = 0.5f, MovementFrameDelay = 0.15f;

    SpriteRenderer sign = null!;

    protected override void Wake()
    {
        sign = Object.Add(new SpriteRenderer { Sprite = Sheet.Load("world/doors").Sprites["boss_sign"], SortingLayer = Sorting.Walls, Order = 9, Glow = 0.6f });
        Object.AddFlames("doors", "boss_sign");
        Get<Flickering>()!.picturesPerSecond = 1 / MovementFrameDelay;
    }

    protected override void SwitchedOn()
    {
        sign.Enabled = Object.GetAbove<Door>()!.connectedDoor is { props.room.isBoss: true };
        if (sign.Enabled) StartRoutine(Appear());

        IEnumerator<Wait> Appear()
        {
            yield return Wait.During(TimeFade, t => sign.Colour = new(1, 1, 1, t));
        }
    }
}

/// <summary>Dust that moves before a secret door. Only one hero, the Detective, notices it; the first time, he says what it means.</summary>
public sealed class DoorSecret : Component
{
    const float SecondsPerTurn = 1.8f, TellDistance = 2.5f;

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
        if (!PlayerManager.IsHeroWithin(Position, TellDistance) || !GamePlayStateManager.IsHeroFree) return;
        if (ZoneManager.instance!.actualRoom is not { isLiveMonsters: false } || !TutorialController.IsNew(Aside.Draught)) return;
        TutorialController.Remember((int)Aside.Draught);
        Tale.Line(Texts.DustDoesNotMoveByItself).Run(this);
    }
}
