using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>When there is no fight, the six penguins that cross the room sit down to hear the hero speak. One brings him a cup of tea, which warms.</summary>
public sealed class PenguinLecture : Component
{
    const int Bearer = 3, Asker = 4; // places in the file of the one with the cup, and of the one who asks a question
    const float NearDistance = 5, DeskDistance = 1; // tiles from where the lecture begins, and from where the hero speaks
    const float PatienceTime = 15, SentenceTime = 4, ApplauseTime = 2.4f, TimeBetween = 0.5f; // seconds
    const float WalkSpeed = 2; // tiles a second

    static readonly int[] sentences = [Texts.GoodEvening, Texts.ItCanBeMeasuredEvenHere];

    /// <summary>Where they sit, in the order of the file. All these places are seen from the middle of their way.</summary>
    static readonly Vector2[] seats = [new(-0.7f, -3.7f), new(0.5f, -3.1f), new(-0.7f, -2.5f), new(-0.7f, -1.3f), new(0.5f, -0.7f), new(-0.7f, -0.1f)];
    static readonly Vector2 freeSeat = new(0.5f, -1.9f), desk = new(2.2f, -1.9f), home = new(0, -4.1f);
    static readonly Vector2 underHerWing = new(0.4f, 0); // seen from the bearer

    public static readonly Template Template = new("IceCity/PenguinLecture", it =>
    {
        PenguinLecture lecture = new() { cup = it.AddChild("Cup", freeSeat), warmth = it.AddChild("HerTea", freeSeat), light = it.AddChild("Desk", desk) };
        IceCityProps.SecondCup.Extend(lecture.cup);
        lecture.cup.Get<SpriteOrder>()!.isStatic = false;
        lecture.warmth.Add<Warmth>();
        lecture.warmth.MetOnce(0.9f, ChangeStats("Mind+10"), Line(Texts.HerTeaIsHot));
        lecture.light.Add(new Lamp { Colour = IceCityProps.starlight, Intensity = 2.5f, Radius = 2, Height = 0.8f, HasShadows = false });
        lecture.cup.Active = lecture.warmth.Active = lecture.light.Active = false;
        lecture.markHeld = it.MarkDone(restore: lecture.LeaveCup);
        it.Add(lecture);
    });

    readonly List<Bystander> listeners = [];
    SceneObject cup = null!, warmth = null!, light = null!;
    GamePlayEvent markHeld = null!;
    Room room => field ??= Object.GetAbove<Room>()!;
    Crossing crossing = null!;
    int said; // sentences of the present lecture
    bool isHeld;

    protected override void FirstFrame() => crossing = room.roomPropsContainer.GetBelow<Crossing>()!;

    protected override void Frame()
    {
        bool canBegin = !isHeld && listeners.Count == 0 && !room.isLiveMonsters;
        if (!canBegin || !PlayerManager.IsHeroWithin(Position, NearDistance)) return;
        foreach (var it in crossing.Lend()) listeners.Add(it.Add(new Bystander { pace = WalkSpeed }));
        if (listeners.Count > 0) StartRoutine(Lecture());
    }

    IEnumerator<Wait> Lecture()
    {
        SoundManager.PlayAt("effects/penguin", listeners[Bearer].Position);
        yield return Wait.Seconds(1);
        foreach (var wait in SitDown()) yield return wait;
        Line(Texts.TheyHaveFormedRows).Run();
        light.Active = true;
        yield return Wait.Seconds(SentenceTime / 2);
        foreach (var wait in Listen()) yield return wait;
        light.Active = false;
        if (said < sentences.Length) cup.Active = false;
        else foreach (var wait in Discuss()) yield return wait;
        foreach (var it in listeners)
        {
            it.WalkTo(Position + home, it.Object.Destroy);
            yield return Wait.Seconds(TimeBetween);
        }
        while (listeners.Exists(it => it.Exists())) yield return Wait.Frame;
        listeners.Clear();
        crossing.Enabled = true;
    }

    /// <summary>Leads the listeners to their seats. The bearer first puts the cup on the seat that stays free.</summary>
    IEnumerable<Wait> SitDown()
    {
        for (int i = 0; i < seats.Length; i++)
            if (i != Bearer) Seat(i);
        bool isCupPut = false;
        listeners[Bearer].WalkTo(Position + freeSeat - underHerWing, () =>
        {
            isCupPut = true;
            Seat(Bearer);
        });
        cup.Active = true;
        while (listeners.Exists(it => it.isWalking))
        {
            cup.Position = isCupPut ? Position + freeSeat : listeners[Bearer].Position + underHerWing;
            yield return Wait.Frame;
        }
    }

    void Seat(int listener) => listeners[listener].WalkTo(Position + seats[listener], () => listeners[listener].Get<SpriteRenderer>()!.FlipX = false);

    /// <summary>Lets the hero say a sentence whenever he stands at the desk. If he says nothing for too long, or a fight begins, that is the end.</summary>
    IEnumerable<Wait> Listen()
    {
        said = 0;
        double endsAt = Time.Now + PatienceTime;
        while (said < sentences.Length && Time.Now < endsAt && !room.isLiveMonsters)
        {
            yield return Wait.Frame;
            if (!PlayerManager.IsHeroWithin(Position + desk, DeskDistance)) continue;
            Line(sentences[said]).Run();
            said++;
            yield return Wait.Seconds(SentenceTime);
            endsAt = Time.Now + PatienceTime;
        }
    }

    IEnumerable<Wait> Discuss()
    {
        GameUIMessages.DisplayUnitText(Texts.Ork, new(0.8f, 0.9f, 1), listeners[Asker].Object);
        yield return Wait.Seconds(SentenceTime / 2);
        Line(Texts.ExcellentQuestion).Run();
        yield return Wait.Seconds(SentenceTime);
        LeaveCup();
        All(markHeld, Sound("effects/applause"), Drop(findings: 40)).Run();
        for (float time = 0; time < ApplauseTime; time += Time.Delta)
        {
            for (int i = 0; i < listeners.Count; i++) listeners[i].Object.LocalScale = new(1, 1 + 0.12f * MathF.Abs(MathF.Sin(9 * time + i)));
            yield return Wait.Frame;
        }
    }

    /// <summary>Leaves the cup there once the lecture has been held, also in a resumed zone.</summary>
    void LeaveCup()
    {
        isHeld = true;
        cup.Active = warmth.Active = true;
    }

    /// <summary>Sends the penguins on their way again if the hero leaves before the end.</summary>
    protected override void SwitchedOff()
    {
        foreach (var it in listeners) it.Object.Destroy();
        listeners.Clear();
        light.Active = false;
        cup.Active = warmth.Active = isHeld;
        crossing?.Enabled = true;
    }
}
