namespace LanternsBelow;

/// <summary>An area that calls back when an object with a certain tag comes or goes, but not too often.</summary>
public sealed class QuestTriggerHelper : Component
{
    public string triggerEnterObjectTag = "Player";
    public Action OnEnter = () => { }, OnExit = () => { }, OnStay = () => { };

    /// <summary>Seconds between two such calls, at least.</summary>
    public float timeOut;

    double lastPlayMessageTime = double.MinValue;

    protected override void ContactBegan(Collider mine, Collider other) => Notice(other, OnEnter);
    protected override void ContactEnded(Collider mine, Collider other) => Notice(other, OnExit);

    protected override void ContactStayed(Collider mine, Collider other)
    {
        if (other.Object.Tag == triggerEnterObjectTag) OnStay();
    }

    void Notice(Collider other, Action tell)
    {
        if (other.Object.Tag != triggerEnterObjectTag || Time.Now < lastPlayMessageTime + timeOut) return;
        tell();
        lastPlayMessageTime = Time.Now;
    }
}
