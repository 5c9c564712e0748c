namespace LanternsBelow;

/// <summary>Moves the camera to the hero or a thing, faster if it is far away, also while the game is paused.</summary>
sealed class FollowToObjectEffect
{
    const float distTreshold = 3; // tiles from which on the camera is no faster on its way to the hero
    const float NearlyThere = 0.3f; // tiles from the hero at which he counts as reached

    SceneObject? target; // what is followed in place of the hero
    Action? callback; // for when it is reached
    float followSpeed; // in a second, the camera would go so many times the distance that is left: so it slows down on the way
    bool isFollow; // whether the camera moves by itself at all
    bool isPlayerFollow; // after the hero, not the target
    bool isUnlimited; // goes on after the target was reached

    public bool noAdjustmentForBackground; // whether the camera does not move up to show tall walls
    public bool hasLostTarget => target is { IsActiveInScene: false }; // whether the target is gone, or its room was left

    public void FollowPlayer(float speed, Action? callback)
    {
        target = null;
        followSpeed = speed;
        this.callback = callback;
        isUnlimited = true;
        isPlayerFollow = true;
        isFollow = true;
        noAdjustmentForBackground = false;
    }

    /// <summary>Looks at a thing from now on. The callback of the last target is called first.</summary>
    public void FollowThing(SceneObject target, bool isUnlimited, float speed, Action? callback)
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

    public void Update(CameraManager camera)
    {
        if (!isFollow) return;
        if (isPlayerFollow) MoveToHero(camera);
        else MoveToTarget(camera, target!);
    }

    void MoveToHero(CameraManager camera)
    {
        var goal = PixelHelper.SnapToPixel(camera.GetCenterOnPlayer(noAdjustmentForBackground));
        float distance = Math.Clamp(Vector2.Distance(camera.Position, goal), PixelHelper.pixelSizeOfUnit / 2, distTreshold);
        camera.Position = camera.Position.Towards(goal, distance * Time.Step * followSpeed);
        if (distance < NearlyThere) Finish();
    }

    void MoveToTarget(CameraManager camera, SceneObject target)
    {
        const float There = 0.00001f, Least = 0.5f, Most = 8; // tiles; the last two limit how far away it counts as, and so the speed
        // a scene looks at the hero as at any other thing; but with a partner, he is not in the middle
        bool isHeroWithPartner = camera.partner.Exists() && target.Tag == "Player";
        var goal = PixelHelper.SnapToPixel(isHeroWithPartner ? camera.GetCenterOnPlayer() : target.Position);
        float distance = Vector2.Distance(camera.Position, goal);
        if (!isUnlimited && distance <= There)
        {
            isFollow = false;
            Finish();
        }
        else camera.Position = camera.Position.Towards(goal, Math.Clamp(distance, Least, Most) * Time.Step * followSpeed);
    }

    void Finish()
    {
        var then = callback;
        callback = null; // first, since the callback may set another
        then?.Invoke();
    }
}
