namespace LanternsBelow;

/// <summary>Events that run others: all or one of them, for one hero, in peace, or later; and those that call any code.</summary>
public static partial class Tale
{
    /// <summary>Calls any code.</summary>
    public static GamePlayEvent Do(Action act) => new CallEvent { act = _ => act() };

    public static GamePlayEvent All(params GamePlayEvent[] events) =>
        new CallEvent { parts = events, act = sender => Array.ForEach(events, it => it.Run(sender)) };

    /// <summary>Runs one of the events, by chance.</summary>
    public static GamePlayEvent Any(params GamePlayEvent[] events) => Choose(() => Rng.Int(0, events.Length), events);

    /// <summary>Runs the event with the number that the function returns at that time.</summary>
    public static GamePlayEvent Choose(Func<int> which, params GamePlayEvent[] events) =>
        new CallEvent { parts = events, act = sender => events[which()].Run(sender) };

    /// <summary>Does something else for each hero; nothing for a hero who is not named.</summary>
    public static GamePlayEvent ForHero(params (HeroType Hero, GamePlayEvent Then)[] parts) => new CallEvent
    {
        parts = [.. parts.Select(it => it.Then)],
        act = sender => Array.Find(parts, it => it.Hero == HeroPropertyManager.GetCurrenStorytHero().heroType).Then?.Run(sender),
    };

    /// <summary>Tells a story in parts over several runs: always the present part, until an answer goes on to the next with <see cref="TurnPage"/>.</summary>
    public static GamePlayEvent Serial(string name, params GamePlayEvent[] parts) =>
        Choose(() => Math.Clamp(Page(name), 0, parts.Length - 1), parts);

    public static GamePlayEvent TurnPage(string name) => Do(() => GameAchievemntsController.data.SetIntValue(name, Page(name) + 1));

    /// <summary>The number of the present part, from 0.</summary>
    public static int Page(string name) => GameAchievemntsController.data.GetIntValue(name);

    /// <summary>Does one thing in the middle of a fight, another in peace.</summary>
    public static GamePlayEvent InAFight(GamePlayEvent then, GamePlayEvent otherwise) => new CallEvent
    {
        parts = [then, otherwise],
        act = sender => (ZoneManager.instance is { actualRoom.isLiveMonsters: true } ? then : otherwise).Run(sender),
    };

    /// <summary>Does something as soon as no fight goes on in the room.</summary>
    public static GamePlayEvent InPeace(params GamePlayEvent[] then) => new CallEvent
    {
        parts = then,
        act = sender =>
        {
            if (ZoneManager.instance is not { actualRoom.isLiveMonsters: true } zone)
            {
                All(then).Run(sender);
                return;
            }
            zone.RoomComplete += Go;

            void Go()
            {
                zone.RoomComplete -= Go;
                Later(0.5f, then).Run(sender); // after the doors have opened
            }
        },
    };

    /// <summary>
    /// Does something later, but only what changes no save: the rest must happen at once (<see cref="GamePlayEvent.IsLasting"/>). What the hero would say is
    /// left out if he has gone to another room.
    /// </summary>
    public static GamePlayEvent Later(float seconds, params GamePlayEvent[] then) =>
        new EventTimeDelay { timeDelay = seconds, events = then, isAboutRoom = true };

    sealed class CallEvent : GamePlayEvent
    {
        public required Action<object?> act;

        /// <summary>The events that this one may run.</summary>
        public GamePlayEvent[] parts = [];

        public override bool IsLasting => Array.Exists(parts, it => it.IsLasting);
        public override bool IsRemark => parts.Length > 0 && Array.TrueForAll(parts, it => it.IsRemark);
        public override void Run(object? sender) => act(sender);
    }
}
