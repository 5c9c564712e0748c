using LanternsBelow;

public sealed class ConsoleTests : FreshWorld
{
    [Test]
    public void CommandsAnswerAsTheyAreAsked()
    {
        Play();
        Check("", Quoxle.INVALID_COMMAND_STRING);
        Check("Rj 2", Quoxle.COMMAND_NOT_FOUND_STRING + "Rj");
        Check(" rj", Quoxle.COMMAND_NOT_FOUND_STRING);
        Check("rj   1 ", ColorHelper.ColorText("red", "You are already in this room!"));
        Check("rj 0", ColorHelper.ColorText("red", "Room not found. Last room on level is #: 1"));
        Check("rj one", ColorHelper.ColorText("red", "Didn't understand your input, enter number room"));

        int money = Hero.inventory.money;
        Check("add_money 50", "successful");
        Check("add_money 5o", "Press number in command.");
        Check("add_money 99999999999", "Press number in command.");
        Assert.That(Hero.inventory.money, Is.EqualTo(money + 50));

        Check("add_item Ankh,Nothing of the kind", "This item not find in data base.");
        Check("gachivement_set a,b,c", "failed");
        Check("gachivement_set key,value", "successful");
        Check("gachivement_get key", "result :value");
        Check("volume 2", "The volume is now 2");
        Check("volume 0.25", "The volume is now 0.25");
        Check("volume", "Current volume: 0.25");
        Check("volume up", "Didn't understand your input, remember to enter a value between 0 and 1 after volume!");
        Check("i_health_bars", "Show health bars: True");
        Check("i_health_bars", "Show health bars: False");
        Check("r_kill_all", "Killed all enemies in room");
        Check("r_alive_enemy_names", "");
        Check("r_take_off", "0 in the air");
        Check("p_godmode", "Godmode status: On");
        Check("p_godmode", "Godmode status: Off");

        var hero = Hero;
        Check("p_die_ice", "Player dies of ice");
        Steps(1);
        Assert.That(hero.isDead);

        static void Check(string command, string answer) => Assert.That(Quoxle.Eval(command), Is.EqualTo(answer), command);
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
        Assert.That(Quoxle.isOpen, Is.False);
        Assert.That(field.Text, Is.Empty);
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
