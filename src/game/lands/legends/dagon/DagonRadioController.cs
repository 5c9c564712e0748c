namespace LanternsBelow;

/// <summary>The wireless on the reef, which cannot be reached until all lamps are broken.</summary>
public sealed class DagonRadioController : Component
{
    public Collider useCollider = null!, wall = null!;
    public SceneObject paritcle = null!; // the sparks of the current that keeps the hero away

    public void Unlock()
    {
        useCollider.Enabled = true;
        wall.Enabled = false;
        paritcle.Active = false;
        Get<QuestCloseObject>()!.Enabled = true; // so that it asks its questions
        ZoneManager.instance?.AdjustNavMaps();
    }
}
