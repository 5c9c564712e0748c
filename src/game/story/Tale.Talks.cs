namespace LanternsBelow;

/// <summary>Dialogs and their answers, and requests for items.</summary>
public static partial class Tale
{
    /// <param name="photo">the name of the speaker's photograph and voice; "" for a thing</param>
    public static DialogEvent Talk(int speaker, string photo, int says, params AnswerItem[] answers) => new()
    {
        dialogProperty = new() { labelId = speaker, voice = photo, right = photo == "" ? null : Photograph(photo), messageId = says, answers = answers },
    };

    /// <summary>Hides the world behind the dialog, and may show a painting there. A fade cannot do that, since it covers dialogs too.</summary>
    public static DialogEvent OnBlack(this DialogEvent talk, string? painting = null)
    {
        talk.dialogProperty.isOnBlack = true;
        talk.dialogProperty.painting = painting;
        return talk;
    }

    public static Sprite Photograph(string person) => Sheet.Load("people").Sprites["photo_" + person];

    public static AnswerItem Answer(int text, params GamePlayEvent[] then) => new() { answerId = text, gameEvents = then };

    extension(AnswerItem answer)
    {
        /// <summary>After this answer the thing counts as opened, and does not ask again (see <see cref="Asks"/>).</summary>
        public AnswerItem Ends() => answer.Word(RoomObjectTrigger.AnimOpen);

        /// <summary>Offers the answer to one hero only.</summary>
        public AnswerItem By(HeroType hero)
        {
            answer.isNotAllHero = true;
            answer.heroType = hero;
            return answer;
        }

        /// <summary>When the player chooses the answer, the object that asks is called with this word (<see cref="IAnswerCallback"/>).</summary>
        public AnswerItem Word(string word)
        {
            answer.callback = word;
            return answer;
        }

        /// <summary>Offers the answer only to a hero who can pay for it, and takes the price before anything else happens.</summary>
        public AnswerItem Costs(int money = 0, int findings = 0)
        {
            answer.inventroyCondition = new() { money = money, investigate = findings };
            answer.gameEvents = [new DeleteInventoryItemEvent { data = answer.inventroyCondition }, .. answer.gameEvents];
            return answer;
        }

        /// <summary>Offers the answer only to a hero who carries the item. He keeps it.</summary>
        public AnswerItem With(string item)
        {
            answer.inventroyCondition = new() { item = Item(item), count = 1 };
            return answer;
        }
    }

    /// <summary>Makes a request: the hero has to put these items into a thing.</summary>
    /// <param name="thing">the number of the text with its name</param>
    /// <param name="request">the number of the text that says what it wants</param>
    /// <param name="button">the number of the text on the button that hands them in</param>
    public static QuestInventoryEvent Request(int thing, string picture, int request, int button, params string[] items) => new()
    {
        data = new()
        {
            roomItemName = thing, roomItemIco = StoryThings.Picture(picture), description = request, activateButtonName = button,
            items = [.. items.Select(Item)],
        },
    };
}
