namespace LanternsBelow;

/// <summary>The animation of an effect on a unit, drawn just in front of it: a clip, a loop, or a clip and then a loop.</summary>
public sealed class EffectAnim : Component
{
    public static readonly Template Template = new("Effects/OnUnit", it =>
    {
        it.Add(new SpriteRenderer { SortingLayer = Sorting.Player });
        it.Add(new EffectAnim
        {
            player = it.Add<ClipPlayer>(),
            light = it.AddChild("Light", at: UnitParts.Chest).Add(new Lamp { Radius = 2.6f, Flicker = 0.5f, HasShadows = false })
        });
    });

    ClipPlayer player = null!;
    Lamp light = null!;
    SpriteRenderer spriteRenderer = null!;
    SpriteRenderer? parentSprite; // that of the unit
    Clip? loopClip; // follows the first clip; null if that is all
    Unit unit = null!;
    bool goesOn; // whether the effect lasts, and its unit lives

    public Clip? lyingClip; // the loop for a dead unit that lies on the floor

    public void SetClip(Clip? newInitialClip, Clip? newLoopClip, bool reverse = false)
    {
        loopClip = newLoopClip;
        lyingClip = null;
        goesOn = newLoopClip != null;
        spriteRenderer.Enabled = true;
        player.Play((newInitialClip ?? newLoopClip)!, reverse);
    }

    /// <summary>Sets the light of the effect, as for fire; null for none.</summary>
    public void SetLight(Colour? colour)
    {
        light.Enabled = colour != null;
        light.Colour = colour ?? default;
    }

    public void SetPosition(Unit unit)
    {
        this.unit = unit;
        Object.SetParent(unit.Object);
        Position = unit.effectsPivot?.Position ?? unit.Position;
        parentSprite = unit.Get<SpriteRenderer>();
        LateFrame();
    }

    /// <summary>Removes the animation at the end of the effect, since a loop does not end by itself.</summary>
    public void RemoveAnim(ISpecialEffect effect) => ZoneManager.instance?.pool.ReturnObject(Object);

    protected override void Wake()
    {
        spriteRenderer = Get<SpriteRenderer>()!;
        player.Finished = () =>
        {
            if (loopClip != null) player.Play(loopClip);
            else ZoneManager.instance?.pool.ReturnObject(Object);
        };
    }

    protected override void LateFrame()
    {
        if (goesOn && unit.isDead)
        {
            goesOn = false;
            if (lyingClip != null) player.Play(lyingClip);
            else spriteRenderer.Enabled = light.Enabled = false;
        }
        if (parentSprite != null)
        {
            spriteRenderer.SortingLayer = parentSprite.SortingLayer;
            spriteRenderer.Order = parentSprite.Order + 1;
        }
    }
}
