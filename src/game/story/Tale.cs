using LanternsBelow.GameAchievements;
using LanternsBelow.GamePlayEvents;

namespace LanternsBelow;

/// <summary>
/// The words that scenes are written in: "using static LanternsBelow.Tale", then what happens, in its order. Texts are numbers, people are
/// called like their photographs, effects are written as in the tables. The tests read every scene and name what nobody would see or hear.
/// </summary>
public static class Tale
{
    /// <summary>By its name in the table, also while the zone is being built.</summary>
    public static ItemData Item(string name) =>
        (Asset<ItemData>?)Array.Find(ItemTable.Items, it => it.Name == name) ?? throw new ArgumentException($"There is no item {name}");

    /// <summary>Somebody speaks. No photograph stands for a thing.</summary>
    public static DialogEvent Talk(int speaker, string photo, int says, params AnswerItem[] answers) => new()
    {
        dialogProperty = new() { labelId = speaker, right = photo == "" ? null : Sheet.Load("people").Sprites["photo_" + photo], messageId = says, answers = answers },
    };

    public static AnswerItem Answer(int text, params GamePlayEvent[] then) => new() { answerId = text, gameEvents = then };

    extension(AnswerItem answer)
    {
        /// <summary>What whoever asked gets to hear.</summary>
        public AnswerItem Word(string word)
        {
            answer.callback = word;
            return answer;
        }

        /// <summary>The thing must be in the hero's pockets. He keeps it.</summary>
        public AnswerItem With(string item)
        {
            answer.inventroyCondition = new() { item = Item(item), count = 1 };
            return answer;
        }
    }

    /// <summary>A thing wants other things put into it.</summary>
    public static QuestInventoryEvent Ask(int thing, string picture, int request, int button, params string[] items) => new()
    {
        data = new() { roomItemName = thing, roomItemIco = StoryThings.Picture(picture), description = request, activateButtonName = button, items = [.. items.Select(Item)] },
    };

    /// <summary>A line over the hero's head.</summary>
    public static GamePlayEvent Line(int text) => new ShowPlayerTextEvent { textId = text, color = new(0.93f, 0.88f, 0.74f) };

    public static GamePlayEvent Help(int page) => new TutorialEvent { indexTutorialState = page };

    /// <summary>The hero feels it: "Health+24", "Mind-15".</summary>
    public static GamePlayEvent Feel(params string[] effects) => new ChangePlayerStatsEvent { effects = [.. effects.Select(it => EffectWords.Read(it))] };

    public static GamePlayEvent Find(int money = 0, int findings = 0, params string[] items) =>
        new ItemsDropEvent { money = money, intelligence = findings, items = [.. items.Select(Item)] };

    /// <summary>Out of the hero's pockets.</summary>
    public static GamePlayEvent Take(string item) => new DeleteInventoryItemEvent { data = new() { item = Item(item), count = 1 } };

    /// <summary>One of them, by chance.</summary>
    public static GamePlayEvent Any(params GamePlayEvent[] events) => Do(() => events[Rng.Int(0, events.Length)].Run());

    public static GamePlayEvent Sound(string takes) => new PlaySoundEvent { sounds = AudioClip.LoadTakes(takes) };

    /// <summary>The zone can be resumed from here, and the hero is told so.</summary>
    public static GamePlayEvent Save() => Do(() =>
    {
        GamePlayStateManager.Inst?.SaveCurrentZoneProgress();
        DisposableStorage.SaySaved();
    });

    public static GamePlayEvent Remember(string key, string value) => new ChangeGameplayAchievementEvent { achivement = new(key, value) };
    public static GamePlayEvent Later(float seconds, params GamePlayEvent[] then) => new EventTimeDelay { timeDelay = seconds, events = then };

    /// <summary>Anything else that a thing of the scene can do.</summary>
    public static GamePlayEvent Do(Action act) => new CallEvent { act = act };

    extension(SceneObject it)
    {
        /// <summary>Happens when the hero uses it, and then never again in this zone, wherever else it stands.</summary>
        public RoomObjectTrigger UsedOnce(params GamePlayEvent[] then)
        {
            RoomObjectTrigger trigger = new();
            trigger.gamePlayEvents = [it.Once(trigger.Open), Do(trigger.Open), .. then];
            return it.Add(trigger);
        }

        /// <summary>Happens when the hero comes near.</summary>
        public CollisionEventTrigger MetOnce(float distance, params GamePlayEvent[] then)
        {
            CollisionEventTrigger trigger = new() { isOneCallEvent = true };
            trigger.gamePlayEvents = [it.Once(() => trigger.isUsed = true), .. then];
            it.Add(new CircleCollider { Radius = distance, IsTrigger = true });
            return it.Add(trigger);
        }

        /// <summary>A line from where it stands, for somebody who has no dialog.</summary>
        public GamePlayEvent Says(int text) => Do(() => GameUIMessages.DisplayUnitText(LocalizationManager.GetText(text), new(0.8f, 0.86f, 0.78f), it));

        /// <summary>Happens when the room can be seen for the first time.</summary>
        public EnterToRoomEventTrigger EnteredOnce(params GamePlayEvent[] then)
        {
            EnterToRoomEventTrigger trigger = new() { delay = 0.8f };
            trigger.gamePlayEvents = [it.Once(() => trigger.isStarted = true), .. then];
            return it.Add(trigger);
        }

        /// <summary>The first event of something that happens once: the zone keeps in mind that it did, under the object's name.</summary>
        /// <param name="restore">makes it what it was, also in a room that was never entered</param>
        public GamePlayEvent Once(Action restore, string? name = null)
        {
            var status = it.Add(new QuestStatusHelper { questKey = name ?? it.Name, OnActivate = restore });
            return Do(status.FinishAll);
        }
    }

    sealed class CallEvent : GamePlayEvent
    {
        public required Action act;

        public override void Run(object? sender) => act();
    }
}
