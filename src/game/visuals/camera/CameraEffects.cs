namespace LanternsBelow;

/// <summary>Makes the camera tremble for a while, and calm down in the last quarter of it.</summary>
sealed class ShakeEffect
{
    const float shakeMagnitude = 0.1f;

    float force, timeWork, timeWorked;
    bool isShake;

    public void Start(float force, float time)
    {
        this.force = force;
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
        float last = timeWorked / timeWork * 4 - 3, fade = last < 0 ? 1 : 1 - Math.Min(last, 1);
        return new Vector2(ShowDice.Real(-1, 1), ShowDice.Real(-1, 1)) * shakeMagnitude * force * fade;
    }
}

/// <summary>Makes the camera jump aside and back in a moment: a gun went off, or a blow met something.</summary>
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
/// Keeps a running hero steady in the picture. Everybody is drawn on whole pixels of the world, but the camera glides between them, so he would tremble in
/// its middle. As far as the camera goes along with him, it is moved by what he was moved: he is steady, and the floor passes in whole pixels.
/// </summary>
sealed class SteadyHeroEffect
{
    const float PartPerFrame = 0.1f;

    Vector2 hero, camera, share;

    public Vector2 Update(Vector2 heroNow, Vector2 cameraNow)
    {
        share = new(Share(share.X, heroNow.X - hero.X, cameraNow.X - camera.X), Share(share.Y, heroNow.Y - hero.Y, cameraNow.Y - camera.Y));
        hero = heroNow;
        camera = cameraNow;
        return (PixelHelper.SnapToPixel(heroNow) - heroNow) * share;
    }

    static float Share(float before, float hero, float camera) => hero == 0 ? before : before + (Math.Clamp(camera / hero, 0, 1) - before) * PartPerFrame;
}

/// <summary>Brings the camera nearer over some time.</summary>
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

/// <summary>Lets colours come apart and together again: the sign of a mind that does the same.</summary>
sealed class MadnessAbberationsEffect
{
    /// <summary>How dark the corners are in a sound mind.</summary>
    public const float Calm = 0.25f;

    float speed, maxValue;
    bool active;

    public void Start(int level)
    {
        speed = (level + 1) * 20 * 1.2f;
        maxValue = level * 5 + 10;
        active = true;
    }

    public void Stop(Camera camera)
    {
        active = false;
        camera.Aberration = 0;
        camera.Vignette = Calm;
    }

    public void Update(Camera camera)
    {
        if (!active) return;
        float t = (float)(Time.Now * speed % (2 * maxValue));
        camera.Aberration = maxValue - MathF.Abs(t - maxValue);
        camera.Vignette = 0.55f;
    }
}

/// <summary>Moves the camera after the hero or a thing, the faster the farther it is, also while the game is paused.</summary>
sealed class FollowToObjectEffect
{
    const float distTreshold = 3, NearlyThere = 0.3f;

    /// <summary>Whether it does not look up tall walls.</summary>
    public bool noAdjustmentForBackground;

    SceneObject? target;
    Action? callback;
    float followSpeed;
    bool isUnlimited, isFollow, isPlayerFollow;

    public void Player(float speed, Action? callback)
    {
        target = null;
        followSpeed = speed;
        this.callback = callback;
        isUnlimited = true;
        isPlayerFollow = true;
        isFollow = true;
        noAdjustmentForBackground = false;
    }

    /// <summary>Looks at a thing from now on. Whoever still waits for the end of the last journey is told first.</summary>
    public void Thing(SceneObject target, bool isUnlimited, float speed, Action? callback)
    {
        Finish();
        this.target = target;
        followSpeed = speed;
        this.callback = callback;
        this.isUnlimited = isUnlimited;
        isPlayerFollow = false;
        isFollow = true;
        noAdjustmentForBackground = true;
    }

    public void Stop()
    {
        isFollow = false;
        target = null;
    }

    /// <summary>Whether what it looks at is gone, or its room was left.</summary>
    public bool hasLostTarget => target is { IsActiveInScene: false };

    public void Update(CameraManager camera)
    {
        if (!isFollow) return;
        if (isPlayerFollow)
        {
            var goal = PixelHelper.SnapToPixel(camera.GetCenterOnPlayer(noAdjustmentForBackground));
            float distance = Math.Clamp(Vector2.Distance(camera.Position, goal), PixelHelper.pixelSizeOfUnit / 2, distTreshold);
            camera.Position = camera.Position.Towards(goal, distance * Time.Step * followSpeed);
            if (distance < NearlyThere) Finish();
        }
        else
        {
            // back to the hero means to where he will be seen from then on
            var goal = PixelHelper.SnapToPixel(camera.partner.Exists() && target!.Tag == "Player" ? camera.GetCenterOnPlayer(false) : target!.Position);
            if (!isUnlimited && Vector2.Distance(camera.Position, goal) <= 0.00001f)
            {
                isFollow = false;
                Finish();
                return;
            }
            camera.Position = camera.Position.Towards(goal, Math.Clamp(Vector2.Distance(camera.Position, goal), 0.5f, 8) * Time.Step * followSpeed);
        }
    }

    void Finish()
    {
        (var told, callback) = (callback, null);
        told?.Invoke();
    }
}
