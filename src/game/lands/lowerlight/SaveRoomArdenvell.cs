namespace LanternsBelow;

/// <summary>The merchant Ardenvell as he stands in the hub after the last chapter, where he lets the player begin an earlier chapter again.</summary>
public sealed class SaveRoomArdenvell : Component
{
    public QuestDialogObject dialog = null!;

    public bool isActive { get; private set; } // whether the list of chapters is open
    public bool isPlay { get; private set; } // whether a chapter was chosen

    protected override void SwitchedOn() => GamePlayStateManager.OnGamePlayIsInitialize += StartEnterHeroInRoom;
    protected override void SwitchedOff() => GamePlayStateManager.OnGamePlayIsInitialize -= StartEnterHeroInRoom;

    public void StartEnterHeroInRoom() => Object.Active = StoryController.isLastChapter;

    public void ShowChangeLevelScreen()
    {
        dialog.isOpen = true; // he cannot be spoken to until the list has closed
        if (isActive || isPlay) return;
        isActive = true;
        if (Scene.Find<UISelectChapterStory>() is not { } list)
        {
            Log.Error("not find SelectChapter screen");
            return;
        }
        list.OnClose = () => StartRoutine(Wait.Frame, Close);
        list.OnPlay = StartLevel;
        var chapters = ZonesManager.GetDatabaseOfHero(PlayerManager.instancePlayer!.heroType);
        UIFade.SimpleFadeInOut(() =>
        {
            GameplayUIManager.Inst!.ShowUIElement(GamePlayUI.SelectChapter);
            list.FillData(chapters);
            GamePlayStateManager.Inst!.StopPlay();
        });
    }

    public void StartLevel(int level)
    {
        if (isPlay) return;
        isPlay = true;
        GamePlayStateManager.Inst!.ChangeCurrentChapter(level);
    }

    void Close()
    {
        GameplayUIManager.Inst!.ShowUIElement(GamePlayUI.battleScreen);
        isActive = dialog.isOpen = false;
    }
}
