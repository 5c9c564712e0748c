using System.Collections;
using System.Reflection;
using LanternsBelow;
using LanternsBelow.GamePlayEvents;

/// <summary>Reads scenes as they are written, without playing them.</summary>
static class SceneReader
{
    public const BindingFlags Own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    /// <summary>Returns all templates that take part in a scene.</summary>
    public static IEnumerable<Template> Scenes() =>
        Assets.Templates.Where(it =>
            it.Prototype.AllBelow<Component>(inactiveToo: true).Exists(part => part is GamePlayEventTrigger or IAnswerCallback or QuestStatusHelper or ISuccessfulQuestEvent));

    public static List<DialogProperty> Dialogs()
    {
        List<DialogProperty> found = [];
        foreach (var scene in Scenes())
            foreach (var part in scene.Prototype.AllBelow<Component>(inactiveToo: true))
                Read(part, it => { if (it is DialogProperty dialog) found.Add(dialog); });
        return found;
    }

    /// <summary>Goes through everything that a part of a scene refers to, also through variables of its lambdas.</summary>
    public static void Read(object part, Action<object> met) => Read(part, met, []);

    static void Read(object it, Action<object> met, HashSet<object> seen)
    {
        if (!seen.Add(it)) return;
        met(it);
        foreach (var (_, value) in FieldsOf(it))
            foreach (object held in value is IEnumerable all and not string ? all.Cast<object?>().OfType<object>() : value == null ? [] : [value])
                if (held is Delegate { Target: { } caught }) Read(caught, met, seen);
                else if (IsOfAScene(held)) Read(held, met, seen);
    }

    /// <summary>Returns the fields of an object, also the private ones of its base classes.</summary>
    public static IEnumerable<(string Name, object? Value)> FieldsOf(object it)
    {
        for (var type = it.GetType(); type != null && type != typeof(Component) && type != typeof(object); type = type.BaseType)
            foreach (var field in type.GetFields(Own)) yield return (field.Name, field.GetValue(it));
    }

    static bool IsOfAScene(object it) =>
        it is GamePlayEvent or DialogProperty or AnswerItem or DialogInventoryData or QuestInventoryData or UnlockInfoEvent.UnlockInfo
        || it.GetType().Name.Contains("DisplayClass"); // holds the variables of a lambda
}
