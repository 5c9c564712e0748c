namespace LanternsBelow;

/// <summary>What a boss says in his fight, and when he dies. His room adds it, and chooses the words.</summary>
public sealed class BossWords : Component
{
    const float PauseTime = 9; // seconds between two texts in the first round
    const float RepeatTime = 27; // the same in later rounds

    static readonly Colour Voice = new(0.95f, 0.86f, 0.7f);

    /// <summary>Numbers of texts, said in this order again and again. After the first round he speaks less often.</summary>
    public int[] words = [];
    public int last; // the text that he says when he dies; 0 for none

    UnitEnemy? boss;
    float time = 1.5f; // seconds until he speaks
    int next; // the index of the next text, counted on through all rounds

    public void Say(int text)
    {
        if (boss == null || text == 0) return;
        GameUIMessages.DisplayUnitText(text, Voice, boss.Object);
        time = PauseTime;
    }

    public void SayNext()
    {
        Say(words[next % words.Length]);
        next++;
    }

    protected override void FirstFrame()
    {
        boss = Object.GetAbove<Room>()!.enemiesContainer.AllBelow<UnitEnemy>().Find(it => it.monsterRole == EnemyRole.BigBoss);
        boss?.OnDie += () => Say(last);
    }

    protected override void Frame()
    {
        if (boss is not { isDead: false } || words.Length == 0 || !boss.IsPlayerSeen()) return;
        time -= Time.Delta;
        if (time > 0) return;
        SayNext();
        if (next >= words.Length) time = RepeatTime;
    }
}
