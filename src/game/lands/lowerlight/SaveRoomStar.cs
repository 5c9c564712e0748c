namespace LanternsBelow;

/// <summary>Shows a picture in the hub for each sleeper who is beaten: a point of the star, a lantern over the door, a keepsake on the counter.</summary>
public sealed class SaveRoomStar : Component
{
    public sealed record StarElement(string key, SpriteRenderer sprirenderer)
    {
        public bool isActivated;

        public bool isCanActivated => !isActivated && GameAchievemntsController.data.GetIntValue(key) == SaveRoomLegendaryPortal.stateFinished;
    }

    public StarElement[] elements = [];

    /// <summary>How long a part takes to appear, in real seconds.</summary>
    public float timeShow = 1;

    public void UpdateStarState() => StartRoutine(ShowStarElement());

    IEnumerator<Wait> ShowStarElement()
    {
        for (float timer = 0; timer < timeShow; timer += Time.Step)
        {
            float part = timer / timeShow;
            foreach (var it in elements)
                if (it.isCanActivated) it.sprirenderer.Colour = new(part, part, part, part);
            yield return Wait.Frame;
        }
        foreach (var it in elements)
            if (it.isCanActivated)
            {
                it.sprirenderer.Colour = Colour.White;
                it.isActivated = true;
            }
    }
}
