namespace LanternsBelow;

/// <summary>A tentacle that comes up out of the water, strikes or takes something once, and is gone. The frogs fall silent a second before.</summary>
public sealed class Arm : Component
{
    const float LongestTime = 3; // seconds after which it is removed in any case

    public static readonly Template Template = new("Jungle/Arm", it =>
    {
        it.Add(new SpriteRenderer { SortingLayer = Sorting.Player });
        it.Add<SpriteOrder>();
        it.Add(new Animator(new("creatures/tentacletrap")));
        it.Add<TentacleTrapTentacle>();
        it.Add<Arm>();
    });

    Action strike = () => { };

    /// <param name="strike">called when the arm hits</param>
    public static void Rise(Room room, Vector2 place, Action strike)
    {
        Frogs.Hush(room);
        Template.Instantiate<Arm>(place, parent: room.Object).strike = strike;
    }

    protected override void FirstFrame() => StartRoutine(Come());
    protected override void SwitchedOff() => Object.Destroy();

    IEnumerator<Wait> Come()
    {
        Object.DestroyAfter(Frogs.LeadTime + LongestTime);
        yield return Wait.Seconds(Frogs.LeadTime);
        var arm = Get<TentacleTrapTentacle>()!;
        arm.Raised += OnAnimation;
        SoundManager.PlayAt("effects/splash", Position);
        arm.Play("Appear");

        void OnAnimation(string raised)
        {
            if (raised == "OnAppear") arm.Hit();
            else if (raised == "OnHitDamagePlayer") strike();
            else if (raised == "OnHitEnd") arm.Play("Disappear");
            else if (raised == "OnDisappear") Object.Destroy();
        }
    }
}
