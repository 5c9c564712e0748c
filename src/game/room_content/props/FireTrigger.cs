namespace LanternsBelow;

/// <summary>Is lit, once, by the hero who walks up to it.</summary>
public sealed class FireTrigger : Component
{
    public SceneObject fire = null!;
    public AudioClip[] sounds = [];

    bool isLit;

    protected override void ContactBegan(Collider mine, Collider other)
    {
        if (isLit || other.Object.Tag != "Player") return;
        isLit = fire.Active = true;
        SoundManager.PlayAt(sounds, Position, 0.4f);
    }
}
