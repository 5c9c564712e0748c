namespace LanternsBelow.Console;

/// <summary>Console commands for the progress of the story.</summary>
public sealed class MissionCommands : CommandGroup
{
    protected override void AddCommands()
    {
        Quoxle.AddCommand("zone_completed", "Zone completed ", _ => InPlay(play => play.ZoneCompleted(NextZoneType.Save)));
        Quoxle.AddCommand("mission_completed", "Mission completed ", _ => InPlay(play =>
        {
            if (StoryController.currentStory?.caseData.zoneList is { } zones)
                while (!zones.isCompleted) zones.IncreaseProgress();
            play.ZoneCompleted(NextZoneType.Random);
        }));
        Quoxle.AddCommand("prolog_completed", "Prolog completed ", _ => InPlay(play => // despite its name, it begins the Detective's prologue
            UIFade.Instance!.FadeIn(Colour.Black, () => play.ZoneCompleted(NextZoneType.Concrete, "Mansion_Detective_prolog"), UIFade.TransitionTime)));
        Quoxle.AddCommand("gachivement_set", "Set data to gameplay achivement", words =>
        {
            if (words.Split(',') is not [var key, var value]) return "failed";
            GameAchievemntsController.data.SetStringValue(key, value);
            return "successful";
        });
        Quoxle.AddCommand("gachivement_get", "Get data to gameplay achivement", key => "result :" + GameAchievemntsController.data.GetStringValue(key));
        Quoxle.AddCommand("unlock_all_zone", "Unlock all zone", _ =>
        {
            UnlockAllZone();
            GameAchievemntsController.SaveData(); // the menu reads the saved profile
            return "UnlockSuccsessful";
        });
        Quoxle.AddCommand("save_zone_progress", "Save current zone progress", _ => InPlay(play => play.SaveCurrentZoneProgress()));
    }

    public static void UnlockAllZone()
    {
        foreach (var hero in Campaign.All)
        {
            if (hero.Value.prologResources is { } prologue) ZonesDatabase.UnlockZone(prologue);
            foreach (var zone in hero.Value.zonesResources) ZonesDatabase.UnlockZone(zone);
        }
    }

    static string InPlay(Action<GamePlayStateManager> act)
    {
        if (GamePlayStateManager.Inst is not { } play) return Answers.OnlyInPlay;
        act(play);
        return "";
    }
}
