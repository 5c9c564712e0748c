using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>
/// The Night Porter of the hotel, who walks a corridor from end to end and sees only what is before him, outside the niches. When he sees the hero, he leads
/// him back to the door, and guests wake up and attack. The third time he brings cocoa instead, and leaves the hero alone from then on.
/// </summary>
public sealed class PortersRound : CutScene
{
    const int MostCatches = 3;
    const float HalfCorridor = 14.2f, NicheDepth = 2, DoorstepsY = 6.2f; // tiles; the last two from the room's lower edge
    const float SightDistance = 4; // tiles
    const float AwayTime = 4; // seconds between two walks
    const float KeysTime = 2; // seconds for which his keys are heard before he comes

    public static readonly Template Template = new("Innsmouth/PortersRound", it =>
    {
        PortersRound round = new();
        var porter = it.AddChild("Porter");
        porter.Layer = Layers.Enemy;
        round.porter = Bystander.AddTo(porter, "dagonavatarboss");
        round.porter.pace = 1.4f;
        porter.AddHitBox(size: 1.3f);
        porter.Add(new HouseRules());
        round.lamp = porter.AddChild("Lamp").Add(new Lamp { Colour = new(1.8f, 1.1f, 0.55f), Radius = 4.6f, Height = 1.3f, Flicker = 0.06f, Intensity = 1.5f });
        porter.Active = false;
        round.hint = it.FirstTime("KeysHeard", Line(Texts.KeysHellWantMeToBeInBed));
        round.markOver = it.MarkDone(restore: () => round.isOver = true, "PorterAsleep");
        round.bringCocoa = All(it.MarkDone(restore: () => round.timesCaught = MostCatches, "PortersCocoa"), Tale.Drop(items: "Chocolate"));
        it.Add(round);
    });

    Room room = null!;
    Bystander porter = null!;
    Lamp lamp = null!;
    GamePlayEvent hint = null!, markOver = null!, bringCocoa = null!;
    int startSide = 1; // the end from which he comes: 1 is the right one, -1 the left one
    float comesIn; // seconds until he sets out
    int timesCaught; // how often he has caught the hero
    bool isOver;

    int Facing => -startSide; // 1 while he looks to the right, -1 to the left

    static UnitPlayer? Hero => PlayerManager.instancePlayer;

    protected override void Wake()
    {
        room = Object.GetAbove<Room>()!;
        room.RoomChangeStart += EndForGood;
        SpoonTea.Guest.Preload();
        SpoonTea.Lady.Preload();
    }

    /// <summary>Makes the porter start at the end where the hero is not.</summary>
    protected override void SwitchedOn()
    {
        startSide = Hero is { } hero && hero.Position.X > Position.X ? -1 : 1;
        comesIn = KeysTime + 1; // his keys are heard after a second
    }

    protected override void Frame()
    {
        if (isOver || isShown || Hero is not { isDead: false } hero) return;
        if (porter.Object.Active)
        {
            lamp.Object.LocalPosition = new(Facing * 1.7f, 0.5f);
            if (timesCaught < MostCatches && IsSeen(hero)) CatchHero(hero);
            return;
        }
        if (room.isLiveMonsters) return; // the porter waits until the fight is over
        bool wasAnnounced = comesIn <= KeysTime;
        comesIn -= Time.Delta;
        if (!wasAnnounced && comesIn <= KeysTime) Jingle();
        if (comesIn <= 0) SetOut();
    }

    void Jingle()
    {
        SoundManager.PlayAt("effects/keys", Position + new Vector2(startSide * HalfCorridor, 0));
        hint.Run(this);
    }

    void SetOut()
    {
        comesIn = AwayTime;
        porter.Position = Position + new Vector2(startSide * HalfCorridor, 0);
        porter.Object.Active = true;
        porter.WalkTo(Position - new Vector2(startSide * HalfCorridor, 0), () =>
        {
            porter.Object.Active = false;
            startSide = -startSide;
        });
    }

    bool IsSeen(UnitPlayer hero)
    {
        float ahead = (hero.Position.X - porter.Position.X) * Facing;
        bool isBeforeHim = ahead is > -0.3f and < SightDistance;
        bool isInNiche = hero.Position.Y - room.Position.Y <= NicheDepth; // the niches are in the lower wall of the corridor
        return isBeforeHim && !isInNiche && !hero.isInvisible && !hero.IsInvulnerable();
    }

    void CatchHero(UnitPlayer hero)
    {
        SoundManager.PlayAt("effects/keys", porter.Position);
        porter.Object.Says(Texts.YourRoomIsThisWay + timesCaught).Run(this); // the first of three texts
        timesCaught++;
        if (timesCaught == MostCatches) bringCocoa.Run(this);
        else Show(BringBack(hero), WakeGuests);
    }

    IEnumerable<Wait> BringBack(UnitPlayer hero)
    {
        porter.Stand();
        yield return Wait.Seconds(1.1f);
        foreach (var it in InTheDark(LeadHim, seconds: 0.4f)) yield return it;

        void LeadHim()
        {
            porter.Object.Active = false;
            hero.Position = room.enteredFrom?.GetPlayerPosition() ?? room.GetRandIniPlayerPos(out _);
        }
    }

    /// <summary>Lets an enemy out of a door, or two the second time. None comes out of the door next to the hero, so that he has time to turn.</summary>
    void WakeGuests()
    {
        var doors = room.roomPropsContainer.Children.Where(it => it.Name.StartsWith("GuestDoor", StringComparison.Ordinal))
            .OrderBy(it => Vector2.Distance(it.Position, Hero!.Position)).Skip(1).Take(timesCaught);
        foreach (var (i, door) in doors.Index())
        {
            SoundManager.PlayAt("effects/door_open", door.Position);
            room.AddEnemy(i == 0 ? SpoonTea.Guest : SpoonTea.Lady, new(door.Position.X, room.Position.Y + DoorstepsY));
        }
    }

    /// <summary>Called when the hero leaves. If it is by the other end, the porter comes no more.</summary>
    void EndForGood(Door by)
    {
        if (isOver || room.enteredFrom == null || by == room.enteredFrom) return;
        isOver = true;
        markOver.Run(this);
    }

    protected override void SwitchedOff()
    {
        base.SwitchedOff();
        porter.Object.Active = false;
    }

    protected override void Destroyed() => room.RoomChangeStart -= EndForGood;
}

/// <summary>Takes money from the hero for each blow at the porter, who cannot be hurt.</summary>
public sealed class HouseRules : Unit
{
    const int Price = 5; // dollars
    const float PauseTime = 0.8f; // seconds

    double nextAt;

    protected override void Wake() => type = UnitType.NPC;

    public override void SetDamage(Damage damage, Vector2 hitPoint)
    {
        if (Time.Now < nextAt || PlayerManager.instancePlayer?.inventory is not { } pockets) return;
        nextAt = Time.Now + PauseTime;
        pockets.money -= Math.Min(Price, pockets.money);
        Object.Says(Texts.ThatGoesOnTheBill).Run(this);
        SoundManager.PlayAt("effects/till", Position);
    }
}
