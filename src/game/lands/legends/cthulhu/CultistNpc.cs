namespace LanternsBelow;

/// <summary>A cultist who kneels and holds up a lamp's light. When he is hit, he stands up and fights.</summary>
public class CultistNpc : EnemyNPC
{
    const int Lines = 3; // texts of which a cultist says one
    const int SpeaksOneIn = 4; // one cultist in so many says something when he stands up
    const float Near = 4; // tiles
    const float TalkInterval = 14; // seconds
    static readonly Colour voice = new(0.93f, 0.62f, 0.5f);

    public SceneObject ray = null!; // from the cultist to the lamp

    float silence = -1; // seconds until the cultist speaks, different for each; below 0 as long as the hero has not come near

    public bool isRising { get; private set; }

    public override void SetDamage(Damage damage, Vector2 hitPoint) => StandUp();
    public override void SetEffect(ISpecialEffect effect, Vector2 hitPoint) => StandUp();

    public void StandUp()
    {
        if (isRising) return;
        isRising = true;
        ray.Active = false;
        SoundManager.PlayAt("effects/knees", Position);
        if (ShowDice.Int(0, SpeaksOneIn) == 0) Say(Texts.MyKnees);
        var body = Get<Animator>()!;
        body.Raised += it =>
        {
            if (it == "SpawnEnemy") SpawnEnemy();
        };
        body.SetTrigger("StandUp");
    }

    protected override void Frame()
    {
        if (isRising || !GamePlayStateManager.IsHeroFree || !PlayerManager.IsHeroWithin(Position, Near)) return;
        if (silence < 0) silence = TalkInterval * ShowDice.Real(0.05f, 1);
        silence -= Time.Delta;
        if (silence > 0) return;
        silence = TalkInterval * ShowDice.Real(1, 2);
        Say(Texts.HushHeIsDreaming);
    }

    /// <param name="first">the first of the texts to choose from</param>
    protected void Say(int first) => GameUIMessages.DisplayUnitText(first + ShowDice.Int(0, Lines), voice, Object);
}
