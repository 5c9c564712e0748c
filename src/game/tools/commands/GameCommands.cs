using System.Globalization;
using LanternsBelow.Options;

namespace LanternsBelow.Console;

/// <summary>Console commands for the program itself.</summary>
public sealed class GameCommands : CommandGroup
{
    protected override void AddCommands()
    {
        Quoxle.AddCommand("reload_current_scene", "Reload game ", _ => Reload());
        Quoxle.AddCommand("exit_game", "Exit game", Answers.Always("exit successful", Game.Exit));
        Quoxle.AddCommand("quit", "Quits the application.", Answers.Always(null, Game.Exit));
        Quoxle.AddCommand("volume", "Changes the volume, value between 0 and 1", ChangeVolume,
            "Usage: volume [value between 0 and 1]\nExample \"volume 0.5\" puts volume at 50%");
        Quoxle.AddCommand("show_frame_rate", "Show FPS", Answers.Always("", () => UIFrameRate.Inst?.SetActiveFrameView()));
        Quoxle.AddCommand("set_frame_rate", "Set target frame rate", words => Answers.WithNumber(words, number =>
        {
            Display.FrameCap = number;
            return "";
        }));
        Quoxle.AddCommand("reset_achivement", "Reset achivement progress", Answers.Always("", StorePlatfroms.StorePlatformManager.ResetAchivement));
        Quoxle.AddCommand("activate_mini_quest_on_level", "add achivement progress mini quest",
            Answers.Always("", () => StorePlatfroms.StorePlatformManager.achievementResolver.AnlockMiniQuestOnLevel()));
    }

    protected override void Frame()
    {
        if (DebugProps.debug && Input.IsPressed(Key.F6)) Reload();
    }

    static string ChangeVolume(string words)
    {
        if (SoundSettingController.currentSetting is not { } setting) return "failed";
        if (words == "") return $"Current volume: {setting.volume}";
        if (!float.TryParse(words, CultureInfo.InvariantCulture, out float volume) || !float.IsFinite(volume))
            return "Didn't understand your input, remember to enter a value between 0 and 1 after volume!";
        setting.volume = volume; // more than 1 is heard as 1
        SoundSettingController.AppendCurrentSetting();
        return $"The volume is now {setting.volume}";
    }

    static string Reload()
    {
        Scene.Load(Scene.Name);
        return "Reload scene successful";
    }
}
