using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>
/// The arena of the Mother, a boss: a parlour with three walls. In each phase one of them falls on the hero and on her, but not on a unit that stands in the
/// light of its window. When all have fallen, only the lamp on the table burns.
/// </summary>
public sealed class FallingWalls : Component
{
    const float LeanTime = 1.5f; // seconds
    const float HalfWindow = 0.95f; // tiles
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

    public static readonly Template
        Template = new("Nyarlathotep/FallingWalls", it =>
        {
            FallingWalls parlour = new();
            it.Add(new MastersWords { words = [Texts.OnlyAHug, Texts.YouNeverWrite, Texts.NotThroughTheTableDear], last = Texts.YoullCatchCold });
            MasterEntrance.Add(it, parlour.Greet).OnAttack = _ => Line(Texts.HerShadowGetsThereFirst).Run(parlour);
            it.Add(parlour);
        }),
        Cake = new("Nyarlathotep/Cake", it =>
        {
            it.Add(new BoxCollider { Size = new(1.8f, 2), IsTrigger = true });
            it.Add<SpriteOutline>();
            it.Add<Cake>();
        });

    NyarlathotepAvatar? master;
    int wallsFallen;
    Room room => Object.GetAbove<Room>()!;

    protected override void FirstFrame()
    {
        master = room.enemiesContainer.GetBelow<NyarlathotepAvatar>();
        if (master is not { isDead: false }) return;
        master.Object.Add<ForeShadow>();
        master.embrace.OnThingPulled = Thank;
        master.Get<MasterPhases>()!.OnPhase += phase => StartRoutine(FallDown(walls[(phase - 1) % walls.Length]));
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

    void Say(int text) => GameUIMessages.DisplayUnitText(text, voice, master!.Object);

    IEnumerator<Wait> FallDown(Wall wall)
    {
        Say(Texts.MindTheWall);
        SoundManager.PlayAt("effects/creak", Position);
        var shade = Piece("Shade", wall.floor, "world/effects", "shade", 96);
        var light = Object.AddChild("Window");
        light.Position = room.Position + wall.window;
        light.Add(new SpriteRenderer
        {
            Sprite = Sheet.Load("world/nyarlathotep").Sprites["window_patch"], SortingLayer = Sorting.Floor, Order = 98, Glow = 1, Colour = warm,
        });
        light.LocalScale = new(1.45f, 1.5f);
        light.AddChild("Lamp", new(0, -0.7f)).Add(new Lamp { Colour = warm, Radius = 3, Height = 0.8f, HasShadows = false });
        yield return Wait.During(LeanTime, t => shade.Colour = new(0, 0, 0, 0.15f + 0.6f * t));
        shade.Object.Destroy();
        Strike(wall);
        LeaveRemains(wall);
        wallsFallen++;
        if (wallsFallen == 1) Later(2, Line(Texts.HomeItSaysOnTheBack)).Run(this);
        if (wallsFallen == walls.Length) PutOutLamps();
    }

    void Strike(Wall wall)
    {
        SoundManager.PlayAt("effects/front_fall", Position);
        CameraManager.Instance?.Shake(force: 1.2f, time: 0.4f);
        foreach (var unit in Feet.Within(new(wall.floor.Min + room.Position, wall.floor.Max + room.Position), Layers.Player | Layers.Enemy))
        {
            var fromMiddleOfLight = unit.Position - room.Position - wall.window + new Vector2(0, 0.75f);
            if (MathF.Abs(fromMiddleOfLight.X) < HalfWindow && MathF.Abs(fromMiddleOfLight.Y) < HalfWindow) continue;
            if (unit == master) master.SetDamage(new(DamageType.Physical, DamageToBoss), master.Position);
            else unit.SetEffects(blowToOthers, this, unit.Position);
        }
    }

    /// <summary>Shows the fallen wall on the floor, and the night sky where it was.</summary>
    void LeaveRemains(Wall wall)
    {
        Piece("Paper", wall.floor, "world/nyarlathotep", "flat_canvas", 20).Colour = new(0.55f, 0.5f, 0.6f, 0.85f);
        var night = Piece("Night", wall.gap, "world/nyarlathotep", "night_sky", 0);
        night.SortingLayer = Sorting.Walls;
        night.Order = 30;
        for (int i = 0; i < 5; i++) Blast.Show(Blast.Dust, room.Position + Vector2.Lerp(wall.floor.Min, wall.floor.Max, i / 4f));
    }

    SpriteRenderer Piece(string name, Bounds at, string sheet, string picture, int order)
    {
        var piece = Object.AddChild(name);
        piece.Position = room.Position + at.Min;
        return piece.Add(new SpriteRenderer { Sprite = Sheet.Load(sheet).Sprites[picture], Tiled = at.Size, SortingLayer = Sorting.Floor, Order = order });
    }

    void PutOutLamps()
    {
        master!.Get<ForeShadow>()!.length = 2;
        foreach (var lamp in room.roomPropsContainer.AllBelow<Lamp>())
            if (lamp.Object.Parent?.Name != "LaidTable" && !lamp.Object.IsWithin(Object)) lamp.Enabled = false; // the windows' lamps are within this object
    }
}

/// <summary>A cake that is eaten in three slices.</summary>
public sealed class Cake : Component, IInteractiveItem, ISavedThing
{
    const int Slices = 3;

    int eaten;

    public bool isActivate => eaten == Slices; // true: cannot be used

    public string[] savedState
    {
        get => [$"{eaten}"];
        set => eaten = value is [var count] && int.TryParse(count, out int read) ? read : 0;
    }

    public void Use(UnitPlayer player)
    {
        All(ChangeStats("Health+5", "Mind-5"), Sound("effects/eat")).Run(this);
        if (eaten == 0) Line(Texts.ItsGoodIHadAReasonNotTo).Run(this);
        eaten++;
        if (isActivate) this.LoseMark();
    }
}
