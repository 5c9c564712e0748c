using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>A locked crypt. After a fight against its visitors, a voice inside asks the Witch who sent her, and the Ghoul, Mr. Tull, who he is.</summary>
public sealed class CryptEntrance : Component, IInteractiveItem, IAnswerCallback
{
    const string finish = "Finish"; // the word of the answer that opens it

    public static readonly Template
        /// <summary>Visitors in three groups, each announced by a bell: from the left gate, from the right one, from both.</summary>
        Viewings = new("Graveyard/Viewings", it =>
        {
            Vector2 left = new(-6.6f, 0), right = new(6.4f, 0.3f), step = new(0, 1.2f);
            Latecomers viewings = new()
            {
                warning = 2,
                coming =
                [
                    new(when: 3, GraveyardEnemies.Mourner, left, left + step, left - step),
                    new(when: 11, GraveyardEnemies.Caroller, right, right - step, right + step),
                    new(when: 19, GraveyardEnemies.CarolSinger, left, right, left + step, right - step),
                ],
                OnWarn = group => SoundManager.PlayAt("effects/grave_bell", it.Position + group.places[0]),
            };
            it.Add(viewings);
            it.Add(new EnterToRoomEventTrigger { OnEnterRoom = viewings.Begin, delay = 0.5f });
        }),

        Entrance = new("Graveyard/CryptEntrance", it =>
        {
            GraveyardProps.CryptEntrance.Extend(it);
            var doorway = it.AddChild("Behind"); // seen when the picture of the closed doors is gone
            doorway.Add(new SpriteRenderer { Sprite = StoryThings.Picture("churchyard/crypt_open"), SortingLayer = Sorting.Player });
            doorway.Add(new SpriteOrder { sortingOrderTweak = -1 });
            it.Get<RoomItem>()!.isQuestObject = true;
            CryptEntrance crypt = new() { mainSprite = it.Get<SpriteRenderer>()!, outline = it.Add<SpriteOutline>() };
            GamePlayEvent toWitch = TalkToWitch(it, crypt), toTull = TalkToTull(it, crypt);
            crypt.startDialogue = Do(() => (IsTull ? toTull : toWitch).Run(crypt));
            it.Add(crypt);
        });

    static bool IsTull => HeroPropertyManager.GetCurrenStorytHero().heroType == HeroType.Ghoul;

    /// <summary>Asks the Witch who sent her. Once candles burn on the three scrubbed stones, she can name the sisters under them.</summary>
    static GamePlayEvent TalkToWitch(SceneObject it, CryptEntrance crypt)
    {
        AnswerItem parish = Answer(Texts.Parish, it.Says(Texts.ThenComeBackWhenSomebody)),
            nobody = Answer(Texts.NobodyToBury, it.Says(Texts.ThenComeBackWhenSomebody));
        var markRead = it.MarkDone(restore: crypt.Open, "Ledger");
        var sisters = Answer(Texts.AnnJoanAndBridget,
            Talk(Texts.ParishCrypt, "", Texts.ItIsQuietForAsLong,
                Answer(Texts.IllReadItAloud, markRead, Register("Parish Ledger, 1692", HeroType.Witch, sideStory: 1)).Word(finish)));
        var talk = Talk(Texts.ParishCrypt, "", Texts.WhoSentYou, parish, nobody);
        var talkWithRightAnswer = Talk(Texts.ParishCrypt, "", Texts.WhoSentYou, parish, nobody, sisters);
        it.WhenSwitched(ScrubbedStone.Candles, () => talk = talkWithRightAnswer);
        return Do(() => talk.Run(crypt));
    }

    /// <summary>Asks Mr. Tull who he is. He is a sexton, but only "nobody" opens the crypt.</summary>
    static GamePlayEvent TalkToTull(SceneObject it, CryptEntrance crypt)
    {
        var markOpen = it.MarkDone(restore: crypt.Open, "EmptyPlot");
        var comeIn = Talk(Texts.CryptWithOurNameOnIt, "", Texts.ThenComeIn,
            Answer(Texts.PardonUsWeBelieve, Do(() => LetOut(it, markOpen))).Word(finish));
        return Talk(Texts.CryptWithOurNameOnIt, "", Texts.WhoIsThere, Answer(Texts.TullSexton, it.Says(Texts.ThatCannotBe)),
            Answer(Texts.NobodyItSeems, comeIn));
    }

    /// <summary>Lets out the ghoul who lives in the crypt. After his death, Mr. Tull may take one of the forgotten dead along, and finds a headstone.</summary>
    static void LetOut(SceneObject it, GamePlayEvent markOpen)
    {
        var lodger = it.GetAbove<Room>()!.AddEnemy(WildGhoul.Template, it.Position + new Vector2(0, -1.2f));
        lodger.alwaysSeePlayer = true;
        var findStone = All(markOpen, Register("His Own Headstone", HeroType.Ghoul, sideStory: 1, after: 2));
        var offer = InPeace(OfferCompanion(it, then: findStone));
        lodger.OnDie += () => All(Line(Texts.ItHadOnlyEatenThePaper), offer).Run(it);
    }

    /// <summary>The dead of whom Mr. Tull may take one along: the answer that chooses him, and the item for that, which changes the way Tull fights.</summary>
    static readonly (int Words, string Item)[] Forgotten =
        [(Texts.MrFinchNeverTired, "Stationmasters Watch"), (Texts.MissDupreeQuick, "Dancers Slipper"), (Texts.JudgeHarrowALongArm, "Judges Spectacles")];

    /// <summary>Asks whom of the forgotten Mr. Tull takes along, except for those whom he has already. Then runs the other event.</summary>
    static GamePlayEvent OfferCompanion(SceneObject it, GamePlayEvent then) => Do(() =>
    {
        var inventory = PlayerManager.instancePlayer!.inventory;
        var others = Forgotten.Where(dead => inventory.CountOf(Item(dead.Item)) == 0);
        AnswerItem[] answers = [.. others.Select(dead => Answer(dead.Words, Receive(money: 0, dead.Item), then))];
        var offer = answers.Length == 0 ? then : Talk(Texts.CryptWithOurNameOnIt, "", Texts.UnderTheBricks, answers);
        offer.Run(it.Get<CryptEntrance>());
    });

    public SpriteRenderer mainSprite = null!; // the closed doors
    public SpriteOutline? outline;
    public GamePlayEvent startDialogue = null!;
    public bool isCanBeUsed = true, isOpen;

    public Vector2 position => Position - new Vector2(0, 0.4f); // the doorstep
    public bool isActivate => isOpen;

    /// <summary>Whether it offers a talk: not before all visitors have come and are gone.</summary>
    public bool isReady => Object.GetAbove<Room>() is { isLiveMonsters: false, isBlockedDoorInRoom: false };

    public void Use(UnitPlayer player)
    {
        if (isCanBeUsed && !isOpen) startDialogue.Run(this);
    }

    public void Call(string word)
    {
        if (word == finish) Open();
    }

    /// <summary>Opens it at once, also when a saved zone is loaded.</summary>
    public void Open()
    {
        isOpen = true;
        mainSprite.Enabled = false;
        outline?.SetActive(false);
        this.MarkQuest(false);
    }
}
