using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>A bronze mirror that passes the <see cref="NoonBeam"/> on to one side. Each use turns it by a quarter.</summary>
public sealed class TurningMirror : Component, IInteractiveItem, ISavedThing
{
    static readonly Vector2[] directions = [new(0, -1), new(1, 0), new(0, 1), new(-1, 0)];

    public static readonly Template Template = new("Desert/BronzeMirror", it =>
    {
        it.BeUsable(DesertProps.BronzeMirror, isOnMap: false);
        it.Add<TurningMirror>();
    });

    int quarter; // the number of its direction
    bool hasSpoken; // whether the hero has said what mirrors do

    public Vector2 direction => directions[quarter];
    public bool isActivate => false;

    public string[] savedState
    {
        get => [quarter.ToString()];
        set
        {
            if (value is [var text] && int.TryParse(text, out int number) && number >= 0 && number < directions.Length) quarter = number;
        }
    }

    protected override void FirstFrame() => Show();

    public void Use(UnitPlayer player)
    {
        quarter = (quarter + 1) % directions.Length;
        Show();
        SoundManager.PlayAt("effects/lever", Position);
        var room = Object.GetAbove<Room>()!.Object;
        room.GetBelow<NoonBeam>()?.Spare(player);
        if (hasSpoken) return;
        foreach (var it in room.AllBelow<TurningMirror>()) it.hasSpoken = true;
        Line(Texts.ItTurnsSoDoesTheNoon).Run(this);
    }

    /// <summary>Shows its face, its back or one side, as it is turned.</summary>
    void Show()
    {
        var picture = Get<SpriteRenderer>()!;
        picture.Sprite = StoryThings.Picture(quarter switch { 0 => "desert/mirror_down", 2 => "desert/mirror_up", _ => "desert/bronze_mirror" });
        picture.FlipX = quarter == 3;
    }
}
