using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>
/// The arena of the Mother, a boss: a parlour with three walls. In each phase one of them falls on the hero and on her, but not on a unit that stands in the
/// light of its window. When all have fallen, only the lamp on the table burns.
/// </summary>
public sealed class FallingWalls : Component
{
    const float LeanTime = 1.5f; // seconds
    const float HalfWindow = 0.95f; // tiles, of the light in which a unit is spared
    const float DamageToBoss = 25;

    static readonly Colour warm = new(1.6f, 1.2f, 0.6f), voice = new(1, 0.9f, 0.78f);
    static readonly EffectContainer[] blowToOthers = [EffectWords.Read("Physical 6"), EffectWords.Read("Stun 100~1")]; // stops them for a second

    /// <summary>A wall: the floor that it falls on, the upper edge of the light that its window throws there, and the gap that it leaves.</summary>
    sealed record Wall(Bounds floor, Vector2 window, Bounds gap);

    static readonly Wall[] walls =
    [
        new(floor: new(new(0.2f, 2.9f), new(8.6f, 10.9f)), window: new(3.6f, 4.6f), gap: new(new(0, 11), new(3, 14))),
        new(floor: new(new(9.4f, 2.9f), new(17.8f, 10.9f)), window: new(14.4f, 4.8f), gap: new(new(15, 11), new(18, 14))),
        new(floor: new(new(3.2f, 7.3f), new(14.8f, 12.6f)), window: new(5.4f, 8.6f), gap: new(new(3, 13), new(15, 16))),
    ];

    public static readonly Template Template = new("Nyarlathotep/FallingWalls", it =>
    {
        FallingWalls parlour = new();
        it.Add(new BossWords { words = [Texts.OnlyAHug, Texts.YouNeverWrite, Texts.NotThroughTheTableDear], last = Texts.YoullCatchCold });
        BossMeeting.Add(it, parlour.Greet).OnAttack = _ => Line(Texts.HerShadowGetsThereFirst).Run(parlour);
        it.Add(parlour);
    });

    NyarlathotepAvatar? boss;
    int wallsFallen;
    Room room => Object.GetAbove<Room>()!;

    protected override void FirstFrame()
    {
        boss = room.enemiesContainer.GetBelow<NyarlathotepAvatar>();
        if (boss is not { isDead: false }) return;
        boss.Object.Add<ForeShadow>();
        boss.embrace.OnThingPulled = Thank;
        boss.Get<BossPhases>()!.OnPhase += phase => StartRoutine(FallDown(walls[(phase - 1) % walls.Length]));
    }

    void Greet(UnitEnemy found)
    {
        SoundManager.PlayAt("effects/tea_call", found.Position);
        Say(Texts.ThereYouAreSitUpStraight);
    }

    /// <summary>Lets her thank the hero when she has pulled a chair to her instead of him. The chair stays there.</summary>
    void Thank(Unit chair)
    {
        chair.Get<SpriteOrder>()?.UpdateOrder();
        ZoneManager.instance?.AdjustNavMaps();
        SoundManager.PlayAt("effects/touch_cloth", chair.Position);
        Say(Texts.ThankYouDear);
    }

    void Say(int text) => GameUIMessages.DisplayUnitText(text, voice, boss!.Object);

    IEnumerator<Wait> FallDown(Wall wall)
    {
        Say(Texts.MindTheWall);
        SoundManager.PlayAt("effects/creak", Position);
        var shade = AddPiece("Shade", wall.floor, "world/effects", "shade", 96);
        AddWindowLight(room.Position + wall.window);
        yield return Wait.During(LeanTime, t => shade.Colour = new(0, 0, 0, 0.15f + 0.6f * t));
        shade.Object.Destroy();
        Strike(wall);
        LeaveRemains(wall);
        wallsFallen++;
        if (wallsFallen == 1) Later(2, Line(Texts.HomeItSaysOnTheBack)).Run(this);
        if (wallsFallen == walls.Length) PutOutLamps();
    }

    void AddWindowLight(Vector2 place)
    {
        var light = Object.AddChild("Window");
        light.Position = place;
        light.LocalScale = new(1.45f, 1.5f);
        light.Add(new SpriteRenderer
        {
            Sprite = Sheet.Load("world/nyarlathotep").Sprites["window_patch"], SortingLayer = Sorting.Floor, Order = 98, Glow = 1, Colour = warm,
        });
        light.AddChild("Lamp", new(0, -0.7f)).Add(new Lamp { Colour = warm, Radius = 3, Height = 0.8f, HasShadows = false });
    }

    void Strike(Wall wall)
    {
        SoundManager.PlayAt("effects/front_fall", Position);
        CameraManager.Instance?.Shake(force: 1.2f, time: 0.4f);
        foreach (var unit in Feet.Within(new(wall.floor.Min + room.Position, wall.floor.Max + room.Position), Layers.Player | Layers.Enemy))
        {
            var fromMiddleOfLight = unit.Position - room.Position - wall.window + new Vector2(0, 0.75f);
            bool isInLight = MathF.Abs(fromMiddleOfLight.X) < HalfWindow && MathF.Abs(fromMiddleOfLight.Y) < HalfWindow;
            if (isInLight) continue;
            if (unit == boss) boss.SetDamage(new(DamageType.Physical, DamageToBoss), boss.Position);
            else unit.SetEffects(blowToOthers, this, unit.Position);
        }
    }

    /// <summary>Shows the fallen wall on the floor, and the night sky where it was.</summary>
    void LeaveRemains(Wall wall)
    {
        AddPiece("Paper", wall.floor, "world/nyarlathotep", "flat_canvas", 20).Colour = new(0.55f, 0.5f, 0.6f, 0.85f);
        var night = AddPiece("Night", wall.gap, "world/nyarlathotep", "night_sky", 0);
        night.SortingLayer = Sorting.Walls;
        night.Order = 30;
        for (int i = 0; i < 5; i++) Blast.Show(Blast.Dust, room.Position + Vector2.Lerp(wall.floor.Min, wall.floor.Max, i / 4f));
    }

    SpriteRenderer AddPiece(string name, Bounds at, string sheet, string picture, int order)
    {
        var piece = Object.AddChild(name);
        piece.Position = room.Position + at.Min;
        return piece.Add(new SpriteRenderer { Sprite = Sheet.Load(sheet).Sprites[picture], Tiled = at.Size, SortingLayer = Sorting.Floor, Order = order });
    }

    /// <summary>Leaves only the lamp on the table and the light of the windows, in which the boss's shadow is longer.</summary>
    void PutOutLamps()
    {
        boss!.Get<ForeShadow>()!.length = 2;
        foreach (var lamp in room.roomPropsContainer.AllBelow<Lamp>())
        {
            bool isOfWindow = lamp.Object.IsWithin(Object);
            if (!isOfWindow && lamp.Object.Parent?.Name != "LaidTable") lamp.Enabled = false;
        }
    }
}
