using LanternsBelow.GamePlayEvents;

namespace LanternsBelow;

/// <summary>Something that the hero may take, and may bring back.</summary>
public sealed class Temptation : Component, IInteractiveItem, IAnswerCallback, ISavedThing
{
    public const string Takes = "Take", Returns = "Return";
    public const int Price = 60;

    /// <summary>What is asked first, and what is asked once it is gone.</summary>
    public GamePlayEvent offer = null!, regret = null!;
    public Action OnTaken = () => { }, OnReturned = () => { }, OnRestored = () => { };

    public bool isTaken { get; private set; }

    /// <summary>Whether there is nothing left to ask: it is where it belongs, or gone for good.</summary>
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
        if (message != Returns) return;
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

    /// <summary>Finds one by its name, wherever in the zone it stands.</summary>
    public static Temptation? Find(string name) =>
        ZoneManager.instance?.roomCatalog.SelectMany(it => it.Object.AllBelow<Temptation>(inactiveToo: true)).FirstOrDefault(it => it.Object.Name == name);
}
