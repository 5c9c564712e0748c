namespace LanternsBelow;

/// <summary>Moves the camera to the hero or a thing, faster if it is far away, also while the game is paused.</summary>
sealed class FollowToObjectEffect
{
    const float distTreshold = 3, NearlyThere = 0.3f;
    public bool noAdjustmentForBackground; // whether the camera does not move up to show tall walls
    SceneObject? target;
    Action? callback;
    float followSpeed;
    bool isFollow; // whether the camera moves by itself at all
    bool isPlayerFollow; // after the hero, not the target
    bool isUnlimited; // goes on after the target was reached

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

    public bool hasLostTarget => target is { IsActiveInScene: false }; // whether the target is gone, or its room was left

    public void Update(CameraManager camera)
    {
        if (!isFollow) return;
        if (isPlayerFollow)
        {
            var goal = PixelHelper.SnapToPixel(camera.GetCenterOnPlayer(noAdjustmentForBackground));
            // the camera moves at `followSpeed` times the distance: so it slows down on the way
            float distance = Math.Clamp(Vector2.Distance(camera.Position, goal), PixelHelper.pixelSizeOfUnit / 2, distTreshold);
            camera.Position = camera.Position.Towards(goal, distance * Time.Step * followSpeed);
            if (distance < NearlyThere) Finish();
        }
        else
        {
            // a scene looks at the hero as at any other thing; but with a partner, he is not in the middle
            var goal = PixelHelper.SnapToPixel(camera.partner.Exists() && target!.Tag == "Player" ? camera.GetCenterOnPlayer() : target!.Position);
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
        var then = callback;
        callback = null; // first, since the callback may set another
        then?.Invoke();
    }
}
