namespace LanternsBelow;

/// <summary>A lever that lights the hub, once. Later it blinks while crystals can be set beside sleepers' doors, and sets them.</summary>
public sealed class SaveRoomLever : CutScene, IInteractiveItem
{
    public Sprite state1 = null!, state2 = null!; // when it is on; while it blinks, both take turns
    public float delayBlinkTime = 1; // seconds for each of them
    public int line; // the text that the hero says when he first takes hold of it
    public AudioClip[] sound = [];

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

    /// <summary>Lights the hub for the first time, with a tour.</summary>
    public void ShowLightOn()
    {
        Tale.Line(line).Run(this);
        ActivateLightOn();
        Scene.Find<SaveRoomController>()!.ShowLightOnEffect();
    }

    /// <summary>Shows that the hub is lit, and looks which doors can take a crystal.</summary>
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
            // the camera goes to each door: from the middle of the room it would miss the outer two, and the player would not see their crystals
            foreach (var it in LookAt(portal.Object)) yield return it;
            yield return Wait.RealSeconds(1);
            portal.ActivateCrystal();
            yield return Wait.RealSeconds(2);
        }
        foreach (var star in Scene.All<SaveRoomStar>()) star.UpdateStarState();
        SaveRoomController.SaveHub();
        foreach (var it in LookAt(PlayerManager.instancePlayer!.Object)) yield return it;
    }

    /// <summary>Looks again which doors can take a crystal: the scene may have been broken off before all had theirs.</summary>
    protected override void Ended() => ActivateLightOn();

    protected override void Frame()
    {
        if (!isNeedActivateCrystal || Time.Now < nextBlinkAt) return;
        nextBlinkAt = Time.Now + delayBlinkTime;
        var picture = Get<SpriteRenderer>()!;
        picture.Sprite = picture.Sprite == state1 ? state2 : state1;
    }
}
