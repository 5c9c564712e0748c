namespace LanternsBelow;

/// <summary>A fire that the hero lights when he walks up to it. It burns until <see cref="GoOut"/>; then it can be lit again.</summary>
public sealed class FireTrigger : Component, ISavedThing
{
    public SceneObject fire = null!;
    public AudioClip[] sounds = [];

    /// <summary>Raised when the fire is lit or put out.</summary>
    public event Action<bool>? Changed;

    public bool isLit { get; private set; }

    public string[] savedState
    {
        get => isLit ? ["lit"] : [];
        set => isLit = fire.Active = value is ["lit"];
    }

    public void Light()
    {
        if (isLit) return;
        Set(true);
        SoundManager.PlayAt(sounds, Position, 0.4f);
    }

    public void GoOut()
    {
        if (isLit) Set(false);
    }

    protected override void ContactBegan(Collider mine, Collider other)
    {
        if (other.Object.Tag == "Player") Light();
    }

    void Set(bool isBurning)
    {
        isLit = fire.Active = isBurning;
        Changed?.Invoke(isBurning);
    }
}
