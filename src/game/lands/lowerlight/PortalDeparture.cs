namespace LanternsBelow;

/// <summary>Takes the hero out of the hub, in a column of light, to the zone with this name.</summary>
public abstract class PortalDeparture : Component
{
    public string zone = "";
    public AudioClip[] sound = [];
    public QuestInputHeroControl inputController = null!;

    bool isLeaving;

    public virtual void Teleporting()
    {
        if (isLeaving || PlayerManager.instancePlayer is not { isDead: false } hero) return;
        isLeaving = true;
        inputController.DisableInput();
        var light = TeleportAnimationHelper.Template.Instantiate<TeleportAnimationHelper>(hero.Center, parent: hero.Object);
        light.animationTrigger = () => hero.mainSprite.Enabled = false;
        light.animationEnd = () => GamePlayStateManager.Inst!.ZoneCompleted(NextZoneType.Concrete, zone);
        SoundManager.PlayAt(sound, Position);
    }
}
