namespace LanternsBelow.Console;

/// <summary>The program itself.</summary>
public sealed class GameCommands : Component
{
    static bool isInit;

    protected override void FirstFrame()
    {
        if (isInit) return;
        isInit = true;
        Quoxle.AddCommand("reload_current_scene", "Reload game ", _ => Reload());
        Quoxle.AddCommand("exit_game", "Exit game", _ =>
        {
            Game.Exit();
            return "exit successful";
        });
        Quoxle.AddCommand("show_frame_rate", "Show FPS", _ =>
        {
            UIFrameRate.Inst?.SetActiveFrameView();
            return "";
        });
        Quoxle.AddCommand("set_frame_rate", "Set target frame rate", words => Numbers.With(words, number =>
        {
            Display.FrameCap = number;
            return "";
        }));
        Quoxle.AddCommand("reset_achivement", "Reset achivement progress", _ =>
        {
            StorePlatfroms.StorePlatformManager.ResetAchivement();
            return "";
        });
        Quoxle.AddCommand("activate_mini_quest_on_level", "add achivement progress mini quest", _ =>
        {
            StorePlatfroms.StorePlatformManager.achievementResolver.AnlockMiniQuestOnLevel();
            return "";
        });
    }

    protected override void Frame()
    {
        if (Config.debug.debug && Input.IsPressed(Key.F6)) Reload();
    }

    static string Reload()
    {
        Scene.Load(Scene.Name);
        return "Reload scene successful";
    }
}
