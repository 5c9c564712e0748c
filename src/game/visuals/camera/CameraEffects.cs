namespace LanternsBelow;

/// <summary>Shakes the camera for a while, weaker in the last quarter.</summary>
sealed class ShakeEffect
{
    const float shakeMagnitude = 0.1f;

    float timeWork, timeWorked;
    bool isShake;

    public void Start(float time)
    {
        timeWork = time;
        timeWorked = 0;
        isShake = true;
    }
    public void Stop() => isShake = false;

    public Vector2 Update()
    {
        if (isShake && timeWorked >= timeWork) Stop();
        if (!isShake) return default;
        timeWorked += Time.Delta;
        float fade = Math.Clamp(4 * (1 - timeWorked / timeWork), 0, 1);
        return new Vector2(ShowDice.Real(-1, 1), ShowDice.Real(-1, 1)) * shakeMagnitude * fade;
    }
}

/// <summary>Moves the camera aside for a moment, for shots and hits.</summary>
sealed class KickEffect
{
    const float ReturnSpeed = 18;

    Vector2 offset;

    public void Start(Vector2 way) => offset = way;

    public Vector2 Update()
    {
        var now = offset;
        offset *= Math.Max(0, 1 - ReturnSpeed * Time.Delta);
        if (offset.Length() < PixelHelper.pixelSizeOfUnit / 2) offset = default;
        return now;
    }
}

/// <summary>
/// Keeps a running hero steady on the screen. He is drawn on the nearest whole pixel of the world, but the camera also moves by parts of a pixel, so he would
/// tremble. So the camera is moved as he is: if he stands at pixel 10.3 and is drawn at 10, it is moved back by 0.3 too, as far as it follows him.
/// </summary>
sealed class SteadyHeroEffect
{
    const float PartPerFrame = 0.1f;

    Vector2 hero, camera;
    Vector2 share; // the part of the hero's way that the camera follows on each axis, from 0 to 1

    public Vector2 Update(Vector2 heroNow, Vector2 cameraNow)
    {
        var heroWay = heroNow - hero;
        var cameraWay = cameraNow - camera;
        share = new(Adjust(share.X, heroWay.X, cameraWay.X), Adjust(share.Y, heroWay.Y, cameraWay.Y));
        hero = heroNow;
        camera = cameraNow;
        return (PixelHelper.SnapToPixel(heroNow) - heroNow) * share;
    }

    static float Adjust(float share, float heroWay, float cameraWay) =>
        heroWay == 0 ? share : share + (Math.Clamp(cameraWay / heroWay, 0, 1) - share) * PartPerFrame;
}

/// <summary>Zooms in over some time.</summary>
sealed class CameraZoomEffect
{
    Action? callback;
    float baseZoom, targetZoom, timeWork, timeWorked;
    bool isZoom;

    public void ZoomIn(Camera camera, Action? callback, float cofZoom, float timeZoom)
    {
        this.callback = callback;
        baseZoom = camera.Size;
        targetZoom = camera.Size / cofZoom;
        timeWork = timeZoom;
        timeWorked = 0;
        isZoom = true;
    }

    public void Update(Camera camera)
    {
        if (!isZoom) return;
        timeWorked += Time.Delta;
        float part = Math.Min(1, timeWorked / timeWork);
        camera.Size = baseZoom + (targetZoom - baseZoom) * part;
        if (part < 1) return;
        isZoom = false;
        callback?.Invoke();
    }
}

/// <summary>Shifts the colours against each other again and again, while the hero has little mind left.</summary>
sealed class MadnessAbberationsEffect
{
    float speed, maxValue; // of Camera.Aberration, which rises to the highest value and falls again
    bool active;

    /// <param name="level">the higher, the further and faster</param>
    public void Start(int level)
    {
        speed = (level + 1) * 24;
        maxValue = level * 5 + 10;
        active = true;
    }

    public void Stop(Camera camera)
    {
        active = false;
        camera.Aberration = 0;
        camera.Vignette = 0;
    }

    public void Update(Camera camera)
    {
        if (!active) return;
        float t = (float)(Time.Now * speed % (2 * maxValue));
        camera.Aberration = maxValue - MathF.Abs(t - maxValue);
        camera.Vignette = 0.55f;
    }
}
