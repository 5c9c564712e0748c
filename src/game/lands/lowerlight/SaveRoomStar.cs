namespace LanternsBelow;

/// <summary>Shows a picture in the hub for each sleeper who is beaten: a point of the star, a lantern over the door, a keepsake on the counter.</summary>
public sealed class SaveRoomStar : Component
{
    /// <param name="key">the saved flag that has its last value once the picture is to be seen</param>
    public sealed record StarElement(string key, SpriteRenderer sprirenderer)
    {
        public bool isActivated;

        public bool isCanActivated => !isActivated && GameAchievemntsController.data.GetIntValue(key) == SaveRoomLegendaryPortal.stateFinished;
    }

    public StarElement[] elements = [];
    public float timeShow = 1; // seconds until a picture has appeared

    public void UpdateStarState() => StartRoutine(ShowStarElement());

    Wait ShowStarElement() => Wait.DuringReal(timeShow, part =>
    {
        foreach (var it in elements)
        {
            if (!it.isCanActivated) continue;
            it.sprirenderer.Colour = new(part, part, part, part);
            it.isActivated = part == 1;
        }
    });
}
