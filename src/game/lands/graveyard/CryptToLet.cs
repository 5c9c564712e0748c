using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>A locked crypt. After a fight against its visitors, a voice behind the door asks the Witch who sent her, and the Ghoul who he is.</summary>
public static class CryptToLet
{
    public static readonly Template
        Entrance = new("Graveyard/CryptEntrance", it =>
        {
            GraveyardProps.CryptEntrance.Extend(it);
            var closed = it.Get<SpriteRenderer>()!;
            var behind = it.AddChild("Behind");
            behind.Add(new SpriteRenderer { Sprite = StoryThings.Picture("churchyard/crypt_open"), SortingLayer = Sorting.Player });
            behind.Add(new SpriteOrder { sortingOrderTweak = -1 });
            it.Get<RoomItem>()!.isQuestObject = true;
            CryptEntrance crypt = new() { mainSprite = closed, outline = it.Add<SpriteOutline>() };

            // the Witch is asked who sent her
            AnswerItem parish = Answer(Texts.Parish, it.Says(Texts.ThenComeBackWhenSomebody)),
                nobody = Answer(Texts.NobodyToBury, it.Says(Texts.ThenComeBackWhenSomebody));
            var markRead = it.MarkDone(restore: crypt.Open, "Ledger"); // when the zone is loaded again, the crypt is open at once
            var sisters = Answer(Texts.AnnJoanAndBridget,
                Talk(Texts.ParishCrypt, "", Texts.ItIsQuietForAsLong,
                    Answer(Texts.IllReadItAloud, markRead, Register("Parish Ledger, 1692", HeroType.Witch, sideStory: 1)).Word(CryptEntrance.finish)));
            var witchTalk = Talk(Texts.ParishCrypt, "", Texts.WhoSentYou, parish, nobody);
            var rightTalk = Talk(Texts.ParishCrypt, "", Texts.WhoSentYou, parish, nobody, sisters);
            it.WhenSwitched(ScrubbedStone.Candles, () => witchTalk = rightTalk); // once candles burn on the three scrubbed stones, she knows the right answer

            // Mr. Tull, the Ghoul, is asked who he is
            var markOpen = it.MarkDone(restore: crypt.Open, "EmptyPlot");
            var empty = Answer(Texts.PardonUsWeBelieve, Do(() => LetOut(it, markOpen))).Word(CryptEntrance.finish);
            var tullTalk = Talk(Texts.CryptWithOurNameOnIt, "", Texts.WhoIsThere, Answer(Texts.TullSexton, it.Says(Texts.ThatCannotBe)),
                Answer(Texts.NobodyItSeems, Talk(Texts.CryptWithOurNameOnIt, "", Texts.ThenComeIn, empty)));

            crypt.startDialogue = Do(() => (IsTull ? tullTalk : witchTalk).Run(crypt));
            it.Add(crypt);
        }),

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
                    new(11, GraveyardEnemies.Caroller, right, right - step, right + step),
                    new(19, GraveyardEnemies.CarolSinger, left, right, left + step, right - step),
                ],
                OnWarn = one => SoundManager.PlayAt("effects/grave_bell", it.Position + one.places[0]),
            };
            it.Add(viewings);
            it.Add(new EnterToRoomEventTrigger { OnEnterRoom = viewings.Begin, delay = 0.5f });
        });

    /// <summary>The dead of whom Mr. Tull may take one along: the answer that chooses him, and the item for that, which changes the way Tull fights.</summary>
    static readonly (int Words, string Guest)[] Forgotten =
        [(Texts.MrFinchNeverTired, "Stationmasters Watch"), (Texts.MissDupreeQuick, "Dancers Slipper"), (Texts.JudgeHarrowALongArm, "Judges Spectacles")];

    static bool IsTull => HeroPropertyManager.GetCurrenStorytHero().heroType == HeroType.Ghoul;

    /// <summary>Lets out the ghoul who lives in the crypt. After his death, Mr. Tull may take one of the forgotten dead along, and finds a headstone.</summary>
    static void LetOut(SceneObject it, GamePlayEvent markOpen)
    {
        var lodger = it.GetAbove<Room>()!.AddEnemy(WildGhoul.Template, it.Position + new Vector2(0, -1.2f));
        lodger.alwaysSeePlayer = true;
        var left = OfferCompanion(it, All(markOpen, Register("His Own Headstone", HeroType.Ghoul, sideStory: 1, after: 2)));
        lodger.OnDie += () => All(Line(Texts.ItHadOnlyEatenThePaper), InPeace(left)).Run(it);
    }

    /// <summary>Asks which of the forgotten Mr. Tull takes along, without those whom he has already. Then runs the other event.</summary>
    static GamePlayEvent OfferCompanion(SceneObject it, GamePlayEvent then) => Do(() =>
    {
        var others = Forgotten.Where(one => PlayerManager.instancePlayer!.inventory.CountOf(Item(one.Guest)) == 0);
        AnswerItem[] answers = [.. others.Select(one => Answer(one.Words, Receive(money: 0, one.Guest), then))];
        (answers.Length == 0 ? then : Talk(Texts.CryptWithOurNameOnIt, "", Texts.UnderTheBricks, answers)).Run(it.Get<CryptEntrance>());
    });
}

/// <summary>A tomb whose keyhole asks who is there. At the right answer its doors are gone.</summary>
public sealed class CryptEntrance : Component, IInteractiveItem, IAnswerCallback
{
    internal const string finish = "Finish";

    /// <summary>The picture of the closed doors, in front of what is behind them.</summary>
    public SpriteRenderer mainSprite = null!;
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

    public void Open()
    {
        isOpen = true;
        mainSprite.Enabled = false;
        outline?.SetActive(false);
        this.MarkQuest(false);
    }
}
