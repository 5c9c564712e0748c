using LanternsBelow;
using LanternsBelow.Localization;

/// <summary>
/// A hundred acts of play stand in senses.txt, each with what a player perceives of it. Whoever means to change that, or adds an act, has it written anew, and
/// reads the difference: LANTERNS_APPROVE=1 dotnet test tests --filter SensesTests
/// </summary>
public sealed class SensesTests : FreshWorld
{
    Senses senses = null!;

    [Test]
    public void EverythingIsSeenAndHeardAsBefore()
    {
        string file = Assets.FullPath("../tests/senses.txt");
        string[] before = File.ReadAllLines(file), now = [.. before.Where(it => it is not [' ', ..]).SelectMany(act => Perform(act).Prepend(act))];
        if (Environment.GetEnvironmentVariable("LANTERNS_APPROVE") == "1")
        {
            File.WriteAllLines(file, now);
            return;
        }
        var was = Read(before);
        var isNow = Read(now);
        string[] differences = [.. Tell("no longer", was.Except(isNow)), .. Tell("now", isNow.Except(was))];
        if (differences.Length > 0) Assert.Fail(string.Join('\n', differences));
    }

    static (string Act, string What)[] Read(string[] lines)
    {
        string act = "";
        List<(string, string)> all = [];
        foreach (string line in lines)
            if (line is not [' ', ..]) act = line;
            else if (line.Trim().Split(' ', 2) is [var sense, var things]) all.AddRange(things.Split(", ").Select(it => (act, $"{sense} {it}")));
        return [.. all];
    }

    /// <summary>Returns a line for each difference, with the first act in which it is.</summary>
    static IEnumerable<string> Tell(string change, IEnumerable<(string Act, string What)> all) =>
        from it in all
        group it.Act by it.What into acts
        select $"{change} {acts.Key}: {acts.First()}{(acts.Count() > 1 ? $" … and {acts.Count() - 1} more" : "")}";

    /// <summary>Plays an act, and returns what was perceived: a line for each sense.</summary>
    IEnumerable<string> Perform(string act)
    {
        string[] orders = act.Split(", ");
        StartAgain();
        Senses.SpeakInNames();
        ZoneManager.isRoomTestScene = orders.Contains("at a door"); // otherwise a single room has no doors
        TestZones.room = ZoneManager.isRoomTestScene ? "test/siege" : "test/arena"; // no furniture stands in the way
        if (orders[0] == "Menu") MenuTests.OpenMenu();
        else HeroTests.PlayAs(Enum.Parse<HeroType>(orders[0]));
        Seconds(0.5);
        Rng.Seed(1);
        senses = new(act);
        senses.Begin();
        foreach (string order in orders[1..]) Do(order.Split(' ', 2));
        Go(frames: 120);
        return senses.Tell();
    }

    /// <summary>Follows one order of an act, as it stands in senses.txt.</summary>
    void Do(string[] order)
    {
        switch (order)
        {
            case ["at", "a door"]: Hero.Position = Room.allDoors[0].GetPlayerPosition(); break;
            case ["before", var thing]: RoomContentTests.Put(thing, new(0.9f, 0)); break;
            case ["near" or "far", var enemy]: Room.AddEnemy(Assets.Load<Template>("Enemies/" + enemy)!, Hero.Position + new Vector2(order[0] == "far" ? 5 : 0.9f, 0)); break;
            case ["has", var item]: Give(item, 5); break;
            case ["suffers", var effect]: Hero.SetEffect(Effect(effect), Hero.Position); break;
            case ["does", var command]: Quoxle.Eval(command); break;
            case ["speaks", var language]: LocalizationManager.ChangeLanguage(Enum.Parse<GameLanguage>(language)); break;
            case ["opens", var screen]: GameplayUIManager.Inst!.ShowUIElement(screen); break;
            case ["clicks", var words]:
                var label = Canvas.All.SelectMany(it => it.Elements).Select(it => it.Graphic).OfType<Label>().FirstOrDefault(it => it.Text == words);
                Drag(label, label);
                break;
            case ["buys"]:
                var slots = Scene.All<UIInventoryItemSlot>().FindAll(it => it.Object.GetAbove<Canvas>()!.Enabled);
                Drag(slots.Find(it => it.item != null && it.inventory != Hero.inventory), slots.Find(it => it.item == null && it.inventory == Hero.inventory && it.type == 0));
                break;
            case ["waits"]: Go(frames: 60); break;
            case ["later"]: senses.Forget(); break;
            case ["holds", var key]: Go(frames: 60, Enum.Parse<Key>(key)); break;
            case ["pad", var button]: Go(frames: 2, HoldingPad(Enum.Parse<Pad>(button))); break;
            default: Go(frames: 2, Enum.Parse<Key>(order[0])); break;
        }
        Go(frames: 10);
    }

    void Drag(Component? from, Component? to)
    {
        if (from == null || to == null)
        {
            senses.Note("misses", "what to click on");
            return;
        }
        Vector2 start = PlaceOf(from), end = PlaceOf(to);
        Go(frames: 10, Hands.Holding(start));
        foreach (float part in (float[])[0, 0.5f, 1]) Go(frames: 1, Hands.Holding(Vector2.Lerp(start, end, part), Key.MouseLeft));
        Go(frames: 1, Hands.Holding(end));

        static Vector2 PlaceOf(Component it) => it.Get<Rect>()!.Centre / Canvas.Screen.Size * Camera.Picture;
    }

    void Go(int frames, params Key[] keys)
    {
        for (int i = 0; i < frames; i++) Go(frames: 1, PlayerManager.instancePlayer != null ? HeroTests.Holding(keys) : Hands.Holding(default, keys));
    }

    void Go(int frames, Hands hands)
    {
        for (int i = 0; i < frames; i++)
        {
            Steps(1, hands);
            senses.Look();
        }
    }
}
