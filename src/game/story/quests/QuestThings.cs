namespace LanternsBelow;

/// <summary>What the things of stories have in common: an outline while they can be used, and a mark on the map.</summary>
public static class QuestThings
{
    extension(Component it)
    {
        public void Outline(bool isShown) => it.Get<SpriteOutline>()?.SetActive(isShown);
        public void MarkQuest(bool isWanted) => it.Get<RoomItem>()?.SetQuestObject(isWanted);

        /// <summary>Removes its outline and its mark on the map, since it is used up.</summary>
        public void LoseMark()
        {
            it.MarkQuest(false);
            it.Outline(false);
        }

        public void PlayEffect(AudioClip? sound) => SoundManager.PlayAt(sound, it.Position);
    }
}
