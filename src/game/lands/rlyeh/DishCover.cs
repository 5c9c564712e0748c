using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>
/// A dish cover in the room of <see cref="HeadOfTheTable"/>. When the hero lifts it, there is soup, which heals him, or a mirror, which keeps the boss busy, or
/// a <see cref="ClockworkDuck"/>.
/// </summary>
public sealed class DishCover : Component, IInteractiveItem
{
    enum Dish { Soup, Mirror, Duck }

    const float MirrorTime = 4; // seconds for which the boss looks into the mirror

    public static readonly Template Template = new("Rlyeh/DishCover", it =>
    {
        it.BeUsable(RlyehProps.DishCover, isOnMap: false);
        it.Add<DishCover>();
    });

    Dish dish;

    public bool isActivate { get; private set; } // true: cannot be used

    /// <summary>Puts another dish under each cover of a room. Chance decides where the soup is.</summary>
    public static void HideHelp(Room room)
    {
        var covers = room.Object.AllBelow<DishCover>();
        int first = Rng.Int(0, 3);
        for (int i = 0; i < covers.Count; i++) covers[i].dish = (Dish)((first + i) % 3);
    }

    public void Use(UnitPlayer player)
    {
        isActivate = true;
        this.Outline(false);
        SoundManager.PlayAt("effects/touch_metal", Position);
        if (dish == Dish.Soup) All(Sound("effects/heal"), ChangeStats("Health+5")).Run(this);
        else if (dish == Dish.Mirror) ShowMirror();
        else SendDuck(awayFrom: player.Position);
        var picture = Get<SpriteRenderer>()!;
        StartRoutine(Wait.During(0.4f, t => picture.Colour = Colour.White with { A = 1 - t }), () =>
        {
            Object.Active = false;
            ZoneManager.instance?.AdjustNavMaps();
        });
    }

    void ShowMirror()
    {
        if (Object.GetAbove<Room>()!.enemiesContainer.GetBelow<CthulhuAvatarBoss>() is not { isDead: false } boss) return;
        boss.Daze(MirrorTime);
        Later(0.6f, Line(Texts.HeHasSomethingOnHisChin)).Run(this);
    }

    void SendDuck(Vector2 awayFrom)
    {
        var duck = ClockworkDuck.Template.Instantiate<ClockworkDuck>(Position + new Vector2(0, -0.9f), parent: Object.Parent);
        duck.Run(new(awayFrom.X < Position.X ? 1 : -1, -0.2f));
    }

    protected override void SwitchedOff()
    {
        if (isActivate) Object.Active = false;
    }
}
