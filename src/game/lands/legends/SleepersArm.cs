namespace LanternsBelow;

/// <summary>A sleeping god's arm. It falls where its shadow grows, hits all units there, and then lies in the way. It can also fetch a thing.</summary>
public sealed class SleepersArm : Component
{
    const float DropTime = 0.22f, RiseTime = 0.6f; // seconds
    const float Height = 9; // tiles from which the arm falls
    const float SafeDistance = 0.6f; // tiles from the arm at which nobody is hit any more
    static readonly EffectContainer[] blow = [EffectWords.Read("Physical 8"), EffectWords.Read("Push 400")];

    public float warning = 2.5f; // seconds for which the shadow grows before the arm falls
    public Vector2 half; // half the width and height of the arm, in tiles
    public SceneObject arm = null!, wall = null!; // the picture of the arm, and the obstacle for units and shots while it lies there
    public SpriteRenderer shadow = null!;
    public Action<Unit> OnCaught = _ => { }; // called with each unit that the arm hits

    SceneObject? gift; // the thing that the arm fetches

    public static SleepersArm Add(SceneObject it, Sprite picture, Vector2 half)
    {
        var place = it.AddChild("Arm");
        var shadow = place.AddChild("Shadow")
            .Add(new SpriteRenderer { Sprite = Sheet.Load("world/effects").Sprites["shadow"], SortingLayer = Sorting.Floor, Order = 100, Enabled = false });
        var arm = place.AddChild("Picture");
        arm.Add(new SpriteRenderer { Sprite = picture, SortingLayer = Sorting.Player, Glow = 0.12f });
        arm.Add(new SpriteOrder { isStatic = false, referenceSceneObject = place });
        var wall = place.AddChild("Wall");
        wall.Layer = Layers.Item;
        wall.Add(new RoomItem());
        wall.Add(new BoxCollider { Size = new(2 * half.X - 0.2f, 0.9f) });
        var cover = wall.AddChild("Cover", new(0, 0.7f)); // stops shots, which pass over the wall
        cover.Layer = Layers.Item;
        cover.Add(new BoxCollider { Size = new(2 * half.X - 0.2f, 1.2f), IsTrigger = true });
        arm.Active = wall.Active = false;
        return place.Add(new SleepersArm { half = half, arm = arm, wall = wall, shadow = shadow });
    }

    /// <summary>Tells whether the arm is about to fall on a place.</summary>
    public bool Threatens(Vector2 place)
    {
        bool isComing = shadow.Enabled && !wall.Active;
        var distance = Vector2.Abs(place - Position);
        return isComing && distance.X < half.X + SafeDistance && distance.Y < half.Y + SafeDistance;
    }

    /// <param name="stays">seconds until the arm is lifted again</param>
    public void Fall(Vector2 place, float stays = float.PositiveInfinity)
    {
        StopRoutines();
        StartRoutine(ComeDown(place, stays));
    }

    IEnumerator<Wait> ComeDown(Vector2 place, float stays)
    {
        if (arm.Active) yield return Rise(); // from where it lay before
        arm.Active = false;
        shadow.Enabled = true;
        Object.LocalPosition = place;
        shadow.Object.LocalPosition = default;
        yield return Wait.During(warning, t =>
        {
            shadow.Object.LocalScale = 2 * half / shadow.Sprite!.Bounds.Size * (0.5f + 0.5f * t);
            shadow.Colour = new(0, 0, 0, 0.3f + 0.45f * t);
        });
        arm.Active = true;
        yield return Wait.During(DropTime, t => arm.LocalPosition = new(0, Height * (1 - t * t)));
        Strike();
        wall.Active = true;
        ZoneManager.instance?.AdjustNavMaps();
        yield return Wait.Seconds(stays);
        yield return Rise();
        arm.Active = false;
    }

    void Strike()
    {
        // the shadow of an arm that lies is smaller
        shadow.Object.LocalPosition = new(0, 0.3f);
        shadow.Object.LocalScale *= new Vector2(0.95f, 0.5f);
        SoundManager.PlayAt("effects/arm_fall", Position);
        Blast.Show(Blast.Dust, Position);
        CameraManager.Instance?.Shake(1, 0.4f);
        foreach (var unit in Feet.Within(new(Position - half, Position + half), Layers.Player | Layers.Enemy))
        {
            unit.SetEffects(blow, this);
            OnCaught(unit);
        }
    }

    Wait Rise()
    {
        wall.Active = shadow.Enabled = false;
        ZoneManager.instance?.AdjustNavMaps();
        return Wait.During(RiseTime, t => arm.LocalPosition = new(0, Height * t * t));
    }

    /// <summary>Fetches a thing without hitting anything.</summary>
    public void Take(Vector2 place, Sprite picture)
    {
        StopRoutines();
        gift?.Destroy(); // the arm may still be on its way up with another one
        StartRoutine(Fetch(place, picture));
    }

    IEnumerator<Wait> Fetch(Vector2 place, Sprite picture)
    {
        gift = Object.AddChild("Gift");
        gift.Add(new SpriteRenderer { Sprite = picture, SortingLayer = Sorting.Player, Glow = 0.3f });
        gift.Add(new SpriteOrder { isStatic = false, referenceSceneObject = Object });
        arm.Active = true;
        Object.LocalPosition = place;
        yield return Wait.During(RiseTime, t => arm.LocalPosition = new(0, Height * (1 - t) * (1 - t)));
        yield return Wait.Seconds(0.3f);
        gift.SetParent(arm);
        yield return Rise();
        arm.Active = false;
        gift.Destroy();
        gift = null;
    }
}
