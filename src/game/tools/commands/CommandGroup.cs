namespace LanternsBelow.Console;

/// <summary>Adds commands to the console. Only the first component of each class does, since the console keeps them.</summary>
public abstract class CommandGroup : Component
{
    static List<Type> added = [];

    protected abstract void AddCommands();

    protected override void FirstFrame()
    {
        if (added.Contains(GetType())) return;
        added.Add(GetType());
        AddCommands();
    }
}
