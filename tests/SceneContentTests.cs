using System.Reflection;
using LanternsBelow;
using LanternsBelow.GamePlayEvents;
using LanternsBelow.Localization;

/// <summary>Reads all scenes as they are written, and names what is missing: a text, a way out of a dialog, or the code for an answer.</summary>
public sealed class SceneContentTests : FreshWorld
{
    const int LongestPage = 240, LongestAnswer = 48, LongestLine = 90; // letters
    const int MostPages = 3;

    /// <summary>Fields that hold the number of a text.</summary>
    static readonly string[] texts = ["labelId", "messageId", "answerId", "textId", "roomItemName", "description", "activateButtonName", "messageUnlock"];

    readonly List<string> faults = [];

    [SetUp]
    public void Begin()
    {
        faults.Clear();
        UserProfileController.Initialize();
        LocalizationManager.Initialize();
        DataBaseManager.Init();
    }

    [Test]
    public void ScenesAreCompletelyWired()
    {
        int read = 0;
        foreach (var scene in SceneReader.Scenes())
            foreach (var part in scene.Prototype.AllBelow<Component>(inactiveToo: true))
            {
                read++;
                SceneReader.Read(part, it => Check(it, scene.Path, part as IAnswerCallback));
            }
        Assert.That(read, Is.GreaterThan(100));
        Assert.That(faults.Distinct(), Is.Empty);
    }

    [Test]
    public void EachEventThatHappensOnceHasItsOwnKey()
    {
        var twice = from scene in SceneReader.Scenes()
                    from key in scene.Prototype.AllBelow<QuestStatusHelper>(inactiveToo: true).Select(it => it.questKey).Distinct()
                    group scene.Path by key into same
                    where same.Key == "" || same.Count() > 1
                    select $"\"{same.Key}\": {string.Join(", ", same)}";
        Assert.That(twice, Is.Empty);
    }

    void Check(object it, string where, IAnswerCallback? asker)
    {
        switch (it)
        {
            case DialogProperty dialog: Check(dialog, where, asker); break;
            case QuestInventoryData ask when !CanBeGiven(ask): faults.Add($"{where}: the things that {ask.description} asks for do not fill a slot each"); break;
            case ShowPlayerTextEvent line: CheckLength(line.textId, LongestLine, where); break;
        }
        foreach (var (field, value) in SceneReader.FieldsOf(it))
        {
            if (value is int text && texts.Contains(field) && !IsWritten(text)) faults.Add($"{where}: {it.GetType().Name}.{field} is {text}, and there is no such text");
            if (value is GamePlayEvent?[] events && events.Contains(null)) faults.Add($"{where}: an event is missing in {it.GetType().Name}.{field}");
        }
    }

    void Check(DialogProperty dialog, string where, IAnswerCallback? asker)
    {
        string[] pages = LocalizationManager.GetText(dialog.messageId).Split('®');
        if (pages.Length > MostPages || pages.Any(it => it.Length > LongestPage)) faults.Add($"{where}: {dialog.messageId} is too long");
        Inventory empty = new(itemDropper: null, new(), new());
        foreach (var hero in Enum.GetValues<HeroType>())
            if (!dialog.answers.Any(it => it.IsOffered(hero, empty))) faults.Add($"{where}: after {dialog.messageId} the {hero} may have no answer");
        foreach (var answer in dialog.answers)
        {
            CheckLength(answer.answerId, LongestAnswer, where);
            if (answer.callback != "" && asker != null && !Hears(asker, answer.callback))
                faults.Add($"{where}: {asker.GetType().Name} does not know the word \"{answer.callback}\"");
        }
    }

    /// <summary>Tells whether the hero can hand over all items that are asked for, one by one.</summary>
    static bool CanBeGiven(QuestInventoryData ask)
    {
        QuestInventory.questData = ask;
        Inventory slots = new(itemDropper: null, QuestInventory.slotSetting, new());
        return ask.items.All(it => slots.TryAddItem(new() { data = it })) && slots.allItems.Count(it => it.isOccupied) == ask.items.Length;
    }

    void CheckLength(int text, int longest, string where)
    {
        if (LocalizationManager.GetText(text).Length > longest) faults.Add($"{where}: {text} is longer than {longest} letters");
    }

    /// <summary>Tells whether there is such a text. 0 stands for none.</summary>
    static bool IsWritten(int text) => text == 0 || LocalizationManager.GetText(text) is { Length: > 0 } words && words != text.ToString();

    /// <summary>Tells whether the method that gets the answers knows the word.</summary>
    static bool Hears(IAnswerCallback asker, string word)
    {
        if (asker is QuestDialogObject talker) return talker.events.Any(it => it.trigger == word);
        if (asker is TsathogguaController tea && int.TryParse(word, out int page)) return page < tea.dialogs.Length;
        for (var type = asker.GetType(); type != null; type = type.BaseType)
            if (type.GetMethod("Call", SceneReader.Own)?.GetMethodBody()?.GetILAsByteArray() is { } code && StringsIn(code, type.Module).Contains(word)) return true;
        return false;
    }

    /// <summary>Returns all constant strings that compiled code loads.</summary>
    static IEnumerable<string> StringsIn(byte[] code, Module module)
    {
        const byte LoadString = 0x72, StringTable = 0x70; // the instruction, and the first byte of the number that follows it
        for (int i = 0; i + 5 <= code.Length; i++)
        {
            int token = BitConverter.ToInt32(code, i + 1);
            if (code[i] == LoadString && token >> 24 == StringTable) yield return module.ResolveString(token);
        }
    }
}
