using LanternsBelow;

public sealed class ConsoleTests : FreshWorld
{
    [Test]
    public void CommandsAnswerAsTheyAreAsked()
    {
        Play();
        var hero = Hero;
        (string Line, string Answer)[] talk =
        [
            ("", Quoxle.INVALID_COMMAND_STRING),
            ("Rj 2", Quoxle.COMMAND_NOT_FOUND_STRING + "Rj"),
            (" rj", Quoxle.COMMAND_NOT_FOUND_STRING),
            ("rj   1 ", ColorHelper.ColorText("red", "You are already in this room!")),
            ("rj 0", ColorHelper.ColorText("red", "Room not found. Last room on level is #: 1")),
            ("rj one", ColorHelper.ColorText("red", "Didn't understand your input, enter number room")),
            ("add_money 50", "successful"), ("add_money 5o", "Press number in command."), ("add_money 99999999999", "Press number in command."),
            ("add_item Ankh,Nothing of the kind", "This item not find in data base."),
            ("gachivement_set a,b,c", "failed"), ("gachivement_set key,value", "successful"), ("gachivement_get key", "result :value"),
            ("volume 2", "The volume is now 2"), ("volume 0.25", "The volume is now 0.25"), ("volume", "Current volume: 0.25"),
            ("volume up", "Didn't understand your input, remember to enter a value between 0 and 1 after volume!"),
            ("i_health_bars", "Show health bars: True"), ("i_health_bars", "Show health bars: False"),
            ("r_kill_all", "Killed all enemies in room"), ("r_alive_enemy_names", ""), ("r_take_off", "0 in the air"),
            ("p_godmode", "Godmode status: On"), ("p_godmode", "Godmode status: Off"), ("p_die_ice", "Player dies of ice"),
        ];
        int money = hero.inventory.money;
        foreach (var (line, answer) in talk) Assert.That(Quoxle.Eval(line), Is.EqualTo(answer), line);
        Steps(1);
        Assert.That((hero.inventory.money - money, hero.isDead), Is.EqualTo((50, true)));
    }

    [Test]
    public void EnemiesGoAndComeByCommand()
    {
        Play();
        var enemy = Room.AddEnemy(NewCultistMelee.Template, Hero.Position + Vector2.UnitX);
        foreach (bool isThere in (bool[])[false, true])
        {
            Quoxle.Eval("r_toggle_enemy");
            Assert.That(enemy.IsRunning, Is.EqualTo(isThere));
        }
    }

    [Test]
    public void TheConsoleTakesTheKeysFromTheGame()
    {
        Play();
        Press(Key.Backquote);
        Assert.That(Quoxle.isOpen, Is.False, "only for developers");
        DebugProps.debug = true;
        Press(Key.Backquote);
        Steps(1, new Hands { Text = "r" });
        Press(Key.Down, Key.Down, Key.Enter);
        var field = TextField.Typing!;
        Assert.That(field.Text, Is.EqualTo("rj_boss "), "the second of those offered");
        var at = Hero.Position;
        Steps(20, Hands.Holding(default, Key.D));
        Assert.That(Hero.Position, Is.EqualTo(at));
        Press(Key.Enter);
        Press(Key.Backquote);
        Assert.That((Quoxle.isOpen, field.Text), Is.EqualTo((false, "")));
    }

    [Test]
    public void SamplesShowWhatTheConsoleCanDo()
    {
        Play();
        DebugProps.debug = true;
        Quoxle.OnOutput += told.Add;
        Press(Key.ScrollLock);
        Assert.That(Quoxle.GetSuggestionItems("lamp").Select(it => it.Raw), Is.EqualTo(new[] { "lamp", "lamp_light", "lamp_put_out" }));
        Press(Key.F1, Key.Backquote, Key.F1, Key.Backquote); // F1 logs a sample, but opens the help while the console is shut
        Assert.That(told.Count(it => it == Quoxle.LOG_STRING + "Something you have logged"), Is.EqualTo(1));
        Press(Key.ScrollLock);
        Assert.That(Quoxle.Eval("lamp"), Is.EqualTo(Quoxle.COMMAND_NOT_FOUND_STRING + "lamp"));
    }
}
