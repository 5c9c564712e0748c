namespace LanternsBelow;

/// <summary>Watches how the hero fares among the enemies: too well, or hard pressed.</summary>
public sealed partial class Room
{
    const float SecondsToBeSafe = 6.5f; // a hero who stands still, and is not hurt for so long, counts as safe
    const float VisitSeconds = 2; // then enemies come nearer for so long

    const int CrowdCount = 3; // enemies near the hero that are a crowd
    const float CrowdDistance = 5; // tiles from the hero within which enemies are counted

    float unhurt; // seconds for which the hero has stood still without harm
    float health; // the hero's, in the last step

    /// <summary>Whether the hero seems to stand where no shot reaches him, so that enemies have to come nearer.</summary>
    public bool isHeroSafe => unhurt > SecondsToBeSafe;

    /// <summary>Whether three or more enemies are near the hero, so that the player has no time for anything else.</summary>
    public bool isHeroInACrowd { get; private set; }

    void WatchHero(UnitPlayer? hero)
    {
        isHeroInACrowd = hero != null && CountAround(hero.Position) >= CrowdCount;
        bool isStanding = hero is { isDead: false } && hero.body.Velocity.LengthSquared() < 1;
        float healthBefore = health;
        health = hero?.playerStatsManager.health.Value ?? 0;
        bool isVisitOver = unhurt >= SecondsToBeSafe + VisitSeconds; // then the time is counted from 0 again
        if (!isStanding || health < healthBefore || isVisitOver) unhurt = 0;
        else unhurt += Time.Step;
    }

    int CountAround(Vector2 hero)
    {
        int count = 0;
        foreach (var enemy in crowd)
            if (Vector2.Distance(enemy.Place, hero) < CrowdDistance) count++;
        return count;
    }
}
