/*
 * Small effects for scenes to call: each passes its own settings on to the camera, a renderer or
 * the message display, and keeps no state between calls.
 */
namespace LanternsBelow;

/// <summary>Turns the camera to a thing, and back to the hero.</summary>
public sealed class QuestCameraFocusHelper : Component
{
    public SceneObject target = null!;
    public float speed = 1;
    public Action OnFocusTarget = () => { };
    public bool isShowUI;

    /// <summary>
    /// The lambda reads OnFocusTarget only when it is called, so an action assigned after the focus
    /// began still counts.
    /// </summary>
    public void FocusOnTarget() => CameraManager.Instance?.FollowToObject(target, isUnlim: false, speed, () => OnFocusTarget(), !isShowUI);
    [UnusedButFixed] public void ReturnToPlayerFocus() => CameraManager.Instance?.FollowPlayer();
}

/// <summary>Shakes the picture.</summary>
public sealed class QuestShakeCameraEffect : Component
{
    public float force = 1, time = 0.2f;

    public void Shake() => CameraManager.Instance?.Shake(force, time);
}

/// <summary>Changes a thing's picture.</summary>
public sealed class QuestChangeSprite : Component
{
    public SpriteRenderer spriteRenderer = null!;
    public Sprite[] sprites = [];

    public void ChangeSprite(int indexSprite)
    {
        // Indices start at 0: with 3 sprites, 3 is ignored and the old picture stays.
        if (indexSprite < sprites.Length) spriteRenderer.Sprite = sprites[indexSprite];
    }
}

/// <summary>Shows lines above an object.</summary>
public sealed class QuestMessageHelper : Component
{
    public int[] messages = [];
    public Colour color = Colour.White;
    public SceneObject? messageAnchor;

    public void PlayMessages(int index)
    {
        // Without an anchor the text is shown at this object.
        if (index < messages.Length) GameUIMessages.DisplayUnitText(messages[index], color, messageAnchor ?? Object);
    }
}
