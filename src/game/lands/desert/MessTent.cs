using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>A mess tent that falls down when the hero takes its peg.</summary>
public sealed class MessTent : Component
{
    const string Peg = "TentPeg";
    const float FallTime = 0.55f; // seconds

    public static readonly Template
        Template = new("Desert/MessTent", it =>
        {
            it.BeUsable(DesertProps.MessTent);
            var tent = it.Add<MessTent>();
            var markPulled = it.MarkDone(restore: () =>
            {
                tent.Lie();
                Switch(Peg).Run();
            }, name: "PegPulled");
            it.UsedOnce(markPulled, Do(tent.Fall), Switch(Peg), Drop(items: "Tent Peg"), Later(0.9f, Line(Texts.ItWasHoldingUpTheMess)));
        }),

        /// <summary>The same tent, seen from the next room. It lies on the ground there, too, once the peg is taken.</summary>
        SameTent = new("Desert/SameTent", it =>
        {
            DesertProps.MessTent.Extend(it);
            it.WhenSwitched(Peg, it.Add<MessTent>().Lie);
        });

    /// <summary>A stone door without a handle, which the peg opens.</summary>
    public static readonly Template[] PegDoor = WaitingDoor.Make("desert/tomb", "PegDoor", () =>
    {
        var peg = Request(Texts.StoneDoor, "desert/tomb_top", Texts.NoHandleOneSmallHole, Texts.FitThePeg, "Tent Peg");
        peg.data.isDropItem = true;
        return peg;
    }).All;

    void Fall() => StartRoutine(GoDown());

    IEnumerator<Wait> GoDown()
    {
        SoundManager.PlayAt("effects/tent_fall", Position);
        yield return Wait.During(FallTime, t => Object.LocalScale = new(1 + 0.06f * t, 1 - 0.8f * t * t));
        Lie();
        Blast.Show(Blast.Dust, Position + new Vector2(-1.2f, 0.3f));
        Blast.Show(Blast.Dust, Position + new Vector2(1.2f, 0.3f));
        CameraManager.Instance?.Shake(1, 0.1f);
        ZoneManager.instance?.AdjustNavMaps();
    }

    /// <summary>Shows the tent flat on the ground, where it is in nobody's way.</summary>
    void Lie()
    {
        var cloth = Get<SpriteRenderer>()!;
        cloth.Sprite = StoryThings.Picture("desert/mess_tent_flat");
        cloth.SortingLayer = Sorting.Floor;
        cloth.Order = 96;
        Object.LocalScale = Vector2.One;
        Get<SpriteOrder>()?.Enabled = false;
        Get<BoxCollider>()!.Enabled = Get<ShadowCaster>()!.Enabled = false;
        Object.Find("Shadow")!.Active = false;
    }

    protected override void SwitchedOff()
    {
        bool isFalling = Object.LocalScale.Y < 1;
        if (isFalling) Lie(); // the hero has left the room meanwhile
    }
}
