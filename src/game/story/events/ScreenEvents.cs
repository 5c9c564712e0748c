namespace LanternsBelow.GamePlayEvents;

/// <summary>Shows a line over the hero's head.</summary>
public sealed class ShowPlayerTextEvent : GamePlayEvent
{
    public int textId;
    public Colour color = Colour.White;

    public override bool IsRemark => true;

    public override void Run(object? sender)
    {
        if (PlayerManager.instancePlayer is not { } player) return;
        GameUIMessages.DisplayUnitText(textId, color, player.Object);
        player.unitSfx?.PlaySound(SoundClipType.Special);
    }
}

/// <summary>Opens a page of the help, unless the player wants none.</summary>
public sealed class TutorialEvent : GamePlayEvent
{
    public int indexTutorialState;
    public bool isOnce; // whether the page is shown only once

    public override void Run(object? sender)
    {
        if (isOnce && TutorialController.IsKnown(indexTutorialState)) return;
        if (isOnce) TutorialController.Remember(indexTutorialState);
        TutorialController.ShowTutorial(indexTutorialState);
    }
}

/// <summary>Opens the screen about the five sleeping gods and what was found about them.</summary>
public sealed class ShowInfoBoardEvent : GamePlayEvent
{
    public override void Run(object? sender) => GameplayUIManager.Inst?.ShowUIElement(GamePlayUI.InfoBoard);
}

/// <summary>Opens the screen on which items are unlocked.</summary>
public sealed class ShowUnlockItemBoard : GamePlayEvent
{
    public override void Run(object? sender) => GameplayUIManager.Inst?.ShowUIElement(GamePlayUI.ItemUnlockBoard);
}

/// <summary>Opens the screen after a defeat by a sleeping god.</summary>
public sealed class ShowLoseScreenEvent : GamePlayEvent
{
    public LegenderyInfoItemDatabase.BossesType bossType;

    public override void Run(object? sender) => GameplayUIManager.Inst?.ShowLoseScreen(bossType);
}

/// <summary>Opens the screen after a victory over a sleeping god.</summary>
public sealed class ShowWinerScreenEvent : GamePlayEvent
{
    public LegenderyInfoItemDatabase.BossesType bossType;

    public override void Run(object? sender) => GameplayUIManager.Inst?.ShowWinScreen(bossType);
}

/// <summary>Shakes the picture.</summary>
public sealed class CameraShakeEvents : GamePlayEvent
{
    public float shakeForce = 1, shakeDuration = 0.2f;

    public override void Run(object? sender) => CameraManager.Instance?.Shake(shakeForce, shakeDuration);
}

/// <summary>Plays one of several sounds, from where it happens.</summary>
public sealed class PlaySoundEvent : GamePlayEvent
{
    public AudioClip[] sounds = [];

    public override void Run(object? sender) => SoundManager.PlayAt(sounds, PlaceOf(sender));
}
