namespace LanternsBelow;

/// <summary>A scene in which the hero leaves the zone on a boat, or carried by others. At its end the chapter is over, and the hub is loaded.</summary>
public class Ride : CutScene
{
    const float FadeTime = 1.5f; // seconds

    public Vector2 seat; // where the hero sits, seen from this object
    public Vector2[] way = []; // the corners of the way, seen from where it begins
    public SceneObject? front; // the part of the boat or of the carriers that is drawn in front of the hero; if null, all of it is

    public float speed = 1.6f; // tiles a second, reached within the first second

    public int cameraLevel = -1; // the zoom of the camera on the way: below 0 it shows more than usual
    public float cameraSpeed = 0.6f; // how fast the zoom changes
    public Animator[] carriers = []; // the figures that are animated on the way
    public AudioClip[] sounds = [];

    UnitPlayer? player;
    SceneObject? formerParent;
    float formerCameraSpeed;

    /// <summary>Seats the hero, and begins the ride.</summary>
    public void StartMoving()
    {
        if (isShown || PlayerManager.instancePlayer is not { isDead: false } hero) return;
        player = hero;
        formerParent = hero.Object.Parent;
        hero.ChangeRoom();
        hero.effectsManager.SetPause(true); // wounds must not kill the hero on the way home
        hero.body.Enabled = false;
        hero.Object.SetParent(Object);
        hero.Object.LocalPosition = seat;
        hero.mainSprite.ShowsThrough = 0;
        if (front != null)
        {
            front.Active = true;
            hero.spriteOrder.referenceSceneObject = Object;
            hero.spriteOrder.sortingOrderTweak = 1;
        }
        Show(Go(), () =>
        {
            hero.unhurtBy.Set(this, true); // until the hub is loaded
            GamePlayStateManager.Inst!.DisableInput();
            GamePlayStateManager.Inst.ZoneCompleted(NextZoneType.Save);
        });
    }

    IEnumerable<Wait> Go()
    {
        var camera = CameraManager.Instance!;
        formerCameraSpeed = camera.speedChangeSize;
        camera.speedChangeSize = cameraSpeed;
        camera.SetSizeSmoothly(cameraLevel);
        GameplayUIView.SetActiveView(false);
        yield return Wait.Seconds(0.8f);
        foreach (var it in carriers) it.SetBool("Move", true);
        SoundManager.PlayAt(sounds, Position);
        var from = Object.LocalPosition;
        float distanceLeft = way.Zip(way.Prepend(default), Vector2.Distance).Sum(); // from corner to corner
        float pace = 0;
        bool isFading = false, isDark = false;
        foreach (var corner in way)
            while (Object.LocalPosition != from + corner)
            {
                pace = Math.Min(speed, pace + speed * Time.Delta);
                float step = pace * Time.Delta;
                Object.LocalPosition = Object.LocalPosition.Towards(from + corner, step);
                distanceLeft -= step;
                if (distanceLeft < speed * FadeTime && !isFading) // so that it is black when the way ends
                {
                    isFading = true;
                    UIFade.Instance!.FadeIn(Colour.Black, () => isDark = true, FadeTime);
                }
                yield return Wait.Frame;
            }
        while (isFading && !isDark) yield return Wait.Frame;
    }

    /// <summary>Undoes what was changed in the hero for the ride.</summary>
    public void BeforeTeleporting()
    {
        CameraManager.Instance?.speedChangeSize = formerCameraSpeed;
        foreach (var it in carriers) it.SetBool("Move", false);
        if (player.Living() is not { } hero) return;
        hero.effectsManager.SetPause(false);
        hero.body.Enabled = true;
        hero.mainSprite.ShowsThrough = UnitParts.ShowsThrough;
        hero.spriteOrder.referenceSceneObject = null;
        hero.spriteOrder.sortingOrderTweak = 0;
        hero.Object.SetParent(formerParent is { IsDestroyed: true } ? null : formerParent);
    }

    protected override void Ended() => BeforeTeleporting();
}
