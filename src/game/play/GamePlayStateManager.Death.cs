namespace LanternsBelow;

/// <summary>Whether the hero lives. While an item brings him back, he still counts as dead.</summary>
public enum PlayerState { Life, Die }

/// <summary>What follows when the hero dies: a screen, or his return by an item that he wore; and the help that he finds when he goes on.</summary>
public sealed partial class GamePlayStateManager
{
    public const string LastDeath = "LastDeath"; // the key of the flag with the zone in which a hero died last

    const int FallsUntilMoreHelp = 3; // in a chapter
    static readonly string[] help = ["AidKit_Big", "Chocolate", "Chocolate", "Chocolate"], moreHelp = [.. help, "Ankh"];

    public Action? specialDie; // called in place of the death screen, for scenes that have their own
    public VibrationSetting vibrationDieSetting = new(intensity: 0.8f, lifeTimeSc: 0.6f); // of the gamepad

    public PlayerState getPlayerState { get; private set; }

    public void PlayerDie()
    {
        getPlayerState = PlayerState.Die;
        GameAchievemntsController.SetForGood(LastDeath, zone!.zoneConfig.localizationZoneName);
        if (Story is { } story)
        {
            story.falls++;
            story.isFallen = true;
        }
        SceneLoader.DisableAllWindow();
        GlobalInputManager.Vibration(vibrationDieSetting.intensity, vibrationDieSetting.lifeTimeSc);
        if (specialDie == null) SetPause(false); // the hero may have died in the inventory, which pauses the game; the screen of a specialDie pauses it too
        if (player!.IsResurrecting()) return; // PlayerResurrect is called next
        CameraManager.Instance!.ShowDeathEffects(() =>
        {
            if (specialDie != null) specialDie();
            else GameplayUIManager.Inst!.ShowUIElement(GamePlayUI.dieScreen);
        });
    }

    /// <summary>Shows the effects of a death; then the callback revives the hero.</summary>
    public void PlayerResurrect(Action callback)
    {
        Story?.isFallen = false; // the hero goes on where he is, without help
        getPlayerState = PlayerState.Die;
        SceneLoader.DisableAllWindow();
        CameraManager.Instance!.ShowDeathEffects(() =>
        {
            getPlayerState = PlayerState.Life;
            callback();
        });
    }

    /// <summary>Lays items beside a hero who goes on after his death, but not what he still carries: else dying would pay.</summary>
    void LayOutHelp()
    {
        if (Story is not { isFallen: true } story) return;
        story.isFallen = false;
        List<SceneObject> things = [];
        foreach (var kind in (story.falls < FallsUntilMoreHelp ? help : moreHelp).GroupBy(it => it))
        {
            int carried = player!.inventory.CountOf(DataBaseManager.GetItem(kind.Key)!);
            things.AddRange(kind.Skip(carried).Select(it => ChestItemUtility.MakeItem(it)));
        }
        ItemDroperHelper.DropItem(things, zone!.actualRoom!, player!.Position);
    }
}
