namespace LanternsBelow.Console;

/// <summary>Console commands for the enemies of the zone.</summary>
public sealed class EnemiesCommands : CommandGroup
{
    static ZoneGeneration.ZoneGenerator? Generator => ZoneGeneration.ZoneGenerator.Instance;

    protected override void AddCommands()
    {
        Quoxle.AddCommand("show_enemies_list_name", "Show current enemies list name in this stage",
            _ => Generator == null ? Answers.OnlyInPlay : Generator.possibleEnemies?.name ?? "null");
        Quoxle.AddCommand("show_enemies_list", "Show current enemies list in this stage", _ => ShowList());
        Quoxle.AddCommand("reroll_enemies_list", "Reroll current enemies list in this stage", _ =>
        {
            Generator?.GenerateZoneMonsterList();
            return ShowList();
        });
    }

    static string ShowList() => Generator == null ? Answers.OnlyInPlay
        : $"Enemies list name - {Generator.possibleEnemies?.name}, enemies: \n"
            + string.Concat((Generator.possibleEnemies?.zonePossibleMonsters ?? []).Select(it => it.Name + " \n"));
}
