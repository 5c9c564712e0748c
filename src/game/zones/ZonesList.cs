namespace LanternsBelow;

public enum NextZoneType { Save, Random, Concrete }

/// <summary>Where a story is: its chapter and its zone.</summary>
public sealed class ZonesList
{
    public int currentChapter, chaptersAmount;
    public string prologZone = "", cacheCurrentZone = "";
    public bool isSaveZone;
    public PlayerGlobalState globalState = new();
    public int lastChapterSaveZone;
    public bool isConrete;
}
