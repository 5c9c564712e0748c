namespace LanternsBelow;

/// <summary>Lets a traveller cross the hub and vanish, at one visit in twenty.</summary>
public sealed class SaveRoomFakeTraveler : Component
{
    public const float Speed = 2; // tiles a second

    /// <param name="timeDelay">seconds for each picture</param>
    public sealed record Avatar(string name, Sprite[] sprites, float timeDelay);

    public Avatar[] avatars = []; // those who may come
    public AnimationLoop traveler = null!;
    public SceneObject[] startPosition = []; // on the left and on the right of the target
    public SceneObject target = null!;
    public float speedHero = Speed;
    public AudioClip[] sound = [];

    protected override void Wake() => traveler.Object.Active = false;

    protected override void SwitchedOn() => GamePlayStateManager.OnGamePlayIsInitialize += StartEnterHeroInRoom;
    protected override void SwitchedOff() => GamePlayStateManager.OnGamePlayIsInitialize -= StartEnterHeroInRoom;

    public void StartEnterHeroInRoom()
    {
        bool isLucky = Rng.Int(0, 20) == 5; // drawn at each visit, so that later random numbers are the same in all
        Object.Active = isLucky && !StoryController.isLastChapter && SaveRoomController.isLit;
    }

    public void StartMove() => Move(); // called once in each visit, after some seconds

    public void Move()
    {
        var avatar = avatars[Rng.Int(0, avatars.Length)];
        traveler.sprites = avatar.sprites;
        traveler.timeDelay = avatar.timeDelay;
        int start = Rng.Int(0, startPosition.Length);
        traveler.Position = startPosition[start].Position;
        traveler.Get<SpriteRenderer>()!.FlipX = start == 1; // from the right he looks to the left
        traveler.Object.Active = true;
        StartRoutine(Cross());
    }

    IEnumerator<Wait> Cross()
    {
        while (traveler.Position != target.Position)
        {
            traveler.Position = traveler.Position.Towards(target.Position, speedHero * Time.Delta);
            yield return Wait.Frame;
        }
        var light = TeleportAnimationHelper.Template.Instantiate<TeleportAnimationHelper>(traveler.Position);
        light.animationTrigger = () => traveler.Object.Active = false;
        SoundManager.PlayAt(sound, Position);
    }
}
