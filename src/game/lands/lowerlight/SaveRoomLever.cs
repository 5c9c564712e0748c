namespace LanternsBelow;

/// <summary>A lever that lights the hub, once. Later it blinks when a column beside a sleeper's door can take its crystal, and sets the crystal.</summary>
public sealed class SaveRoomLever : CutScene, IInteractiveItem
{
    /// <summary>The pictures of the lever when it is on, and of the other half of its blinking.</summary>
    public Sprite state1 = null!, state2 = null!;

    /// <summary>What the hero says when he first takes hold of it.</summary>
    public int line;
    public AudioClip[] sound = [];
    public float delayBlinkTime = 1;

    double nextBlinkAt;

    public bool isOpen { get; private set; }
    public bool isNeedActivateCrystal { get; private set; }
    public bool isActivate => isOpen && !isNeedActivateCrystal; // true: cannot be used

    public void Use(UnitPlayer player)
    {
        if (isShown || isActivate) return;
        SoundManager.PlayAt(sound, Position);
        if (isNeedActivateCrystal) ActivateCrystals();
        else PushLever();
    }

    public void PushLever() => ShowLightOn();

    public void ShowLightOn()
    {
        Tale.Line(line).Run(this);
        ActivateLightOn();
        Scene.Find<SaveRoomController>()!.ShowLightOnEffect();
    }

    public void ActivateLightOn()
    {
        isOpen = true;
        Get<SpriteRenderer>()!.Sprite = state1;
        isNeedActivateCrystal = Scene.All<SaveRoomLegendaryPortal>().Exists(it => it.isHaveCrystal);
    }

    public void ActivateCrystals()
    {
        isNeedActivateCrystal = false;
        Get<SpriteRenderer>()!.Sprite = state1;
        Show(SetCrystals());
    }

    IEnumerable<Wait> SetCrystals()
    {
        var portals = Scene.All<SaveRoomLegendaryPortal>().FindAll(it => it.isHaveCrystal);
        foreach (var portal in portals)
        {
            foreach (var it in LookAt(portal.Object)) yield return it; // from the middle of the room two of the doors are out of the picture
            yield return Wait.RealSeconds(1);
            portal.ActivateCrystal();
            yield return Wait.RealSeconds(2);
        }
        foreach (var star in Scene.All<SaveRoomStar>()) star.UpdateStarState();
        SaveRoomController.SaveHub();
        foreach (var it in LookAt(PlayerManager.instancePlayer!.Object)) yield return it;
    }

    /// <summary>Looks again which doors can take a crystal, in case the scene was broken off.</summary>
    protected override void Ended() => ActivateLightOn();

    protected override void Frame()
    {
        if (!isNeedActivateCrystal || Time.Now < nextBlinkAt) return;
        nextBlinkAt = Time.Now + delayBlinkTime;
        var picture = Get<SpriteRenderer>()!;
        picture.Sprite = picture.Sprite == state1 ? state2 : state1;
    }
}
