using LanternsBelow;

public sealed class ScratchTests : FreshWorld
{
    static string[] Kinds => ["Ghoul", "Ghast", "WildGhoul", "SerpentMelee", "SerpentMage", "Salamandra", "FlyingPolyp", "Meteorite", "ElderThing", "TwistedMount", "Worm", "CultistTurret", "ZombieGenerator", "DetectiveEnemy", "ProfessorEnemy", "ThiefEnemy", "WitchEnemy", "StarSpawn", "ZoogFighter", "CultistDagonTrident", "NewCultistMelee", "LurkerPick"];

    [TestCaseSource(nameof(Kinds))]
    public void Circles(string kind)
    {
        string said = kind.PadRight(20);
        foreach (var (radius, speed) in ((float, float)[])[(3, 4.6f), (4.2f, 4.6f), (0, 0)])
        {
            Play();
            var room = ZoneManager.instance!.actualRoom!;
            var hero = PlayerManager.instancePlayer!;
            foreach (var other in room.enemyList.ToArray()) other.Object.Destroy();
            room.enemyList.Clear();
            var enemy = room.AddEnemy(Assets.Load<Template>("Enemies/" + kind)!, room.center);
            if (enemy is Meteorite) enemy.DisplayDamage();
            if (radius > 4 && said.Length < 30) said += $" {room.roomRect.Size} ";
            int hits = 0; float lost = 0; double last = 0, worst = 0;
            hero.playerStatsManager.OnGetDamage += () => { hits++; worst = Math.Max(worst, Time.Now - last); last = Time.Now; };
            last = Time.Now;
            for (int i = 0; i < 3600; i++)
            {
                var at = radius > 0 ? AngleHelper.GetPos(room.center, i * speed / 60 / radius * 57.3f, radius) : room.center + new Vector2(5.5f, 0.5f);
                hero.body.Velocity = (at - hero.Position) * 60;
                hero.Position = at;
                float h = hero.playerStatsManager.health.Value, m = hero.playerStatsManager.mind.Value;
                Steps(1);
                lost += Math.Max(0, h - hero.playerStatsManager.health.Value) + Math.Max(0, m - hero.playerStatsManager.mind.Value);
                hero.playerStatsManager.ChangeHealthValue(100); hero.playerStatsManager.ChangeMindValue(100);
            }
            worst = Math.Max(worst, Time.Now - last);
            said += $" | r{radius}: {hits} hits, {lost:0} lost, quiet {worst:0}s";
        }
        File.AppendAllText("/tmp/cr/circles.txt", said + "\n");
    }
}
