namespace LanternsBelow.Console;

/// <summary>Console commands for the hero's inventory.</summary>
public sealed class InvetoryCommands : CommandGroup
{
    protected override void AddCommands()
    {
        Quoxle.AddCommand("add_item", "Add item from DataBase ", AddItems);
        Quoxle.AddCommand("add_money", "Add money", words => Add(words, (bag, number) => bag.money += number));
        Quoxle.AddCommand("add_investigate", "Add investigate", words => Add(words, (bag, number) => bag.investigate += number));
    }

    static string AddItems(string ids)
    {
        foreach (string id in ids.Split(','))
        {
            Log.Message(id);
            if (!DataBaseManager.isKeyContein(id)) return "This item not find in data base.";
            if (GamePlayStateManager.Inst == null) return "failed";
            ItemActionManager.TryAddItem(new() { data = DataBaseManager.GetItem(id)! });
        }
        return "successful";
    }

    static string Add(string words, Action<Inventory, int> add) => Answers.WithNumber(words, number =>
    {
        if (GamePlayStateManager.Inst == null || PlayerManager.instancePlayer is not { } player) return "failed";
        add(player.inventory, number);
        return "successful";
    });
}
