namespace LanternsBelow;

/// <summary>Something that the hero may take, and may bring back. Later scenes find it by its name, and ask whether he has it.</summary>
public sealed class Temptation : Component, IInteractiveItem, IAnswerCallback, ISavedThing
{
    /// <summary>The words of answers that take it, and of honest ones, which bring it back or leave it there.</summary>
    public const string Takes = "Take", Honest = "Return";
    public const int Price = 60; // dollars

    /// <summary>The dialog in which the hero can take it, and the one in which he can bring it back.</summary>
    public GamePlayEvent offer = null!, regret = null!;

    /// <summary>Called when it is taken, when it is brought back or left there, and when a saved game is resumed.</summary>
    public Action OnTaken = () => { }, OnReturned = () => { }, OnRestored = () => { };

    public bool isTaken { get; private set; }

    /// <summary>Whether the hero's choice is final.</summary>
    public bool isActivate { get; private set; }

    public string[] savedState
    {
        get => [isTaken ? "taken" : "there", isActivate ? "over" : "open"];
        set
        {
            isTaken = value is ["taken", _];
            if (value is [_, "over"]) End();
            OnRestored();
        }
    }

    public void Use(UnitPlayer player) => (isTaken ? regret : offer).Run(this);

    public void Call(string message)
    {
        if (message == Takes) Take();
        if (message != Honest) return;
        isTaken = false;
        End();
        OnReturned();
    }

    public void Take()
    {
        if (isTaken || isActivate) return;
        isTaken = true;
        OnTaken();
    }

    public void End()
    {
        isActivate = true;
        this.LoseMark();
    }

    /// <summary>Finds a temptation by its name, in all rooms of the zone.</summary>
    public static Temptation? Find(string name) =>
        ZoneManager.instance?.roomCatalog.SelectMany(it => it.Object.AllBelow<Temptation>(inactiveToo: true)).FirstOrDefault(it => it.Object.Name == name);
}
