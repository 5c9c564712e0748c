using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>Templates and dialogs of a mother at a pump (<see cref="FranticMother"/>), and of her lost boy in a well, a few rooms away.</summary>
public static class PumpAndWell
{
    const string Boy = "Innsmouth/LostBoy", Mother = "Innsmouth/FranticMother"; // their templates' names, by which they tell each other what has happened

    public static readonly Template
        FranticMother = new(Mother, it =>
        {
            BePerson(it, "franticmother");
            FranticMother mother = new()
            {
                mainSprite = it.Get<SpriteRenderer>()!, outline = it.Get<SpriteOutline>(), sourceTemplateHash = Mother, lostBoy = Boy,
                qHelperActivateBoy = it.Add(new QuestStatusHelper { questKey = "PumpAsked" }),
                qHelper = it.Add(new QuestStatusHelper { questKey = "PumpAlone" }),
            };
            mother.qHelperActivateBoy.OnActivate = mother.ActivatBoy;
            mother.qHelper.OnActivate = mother.ActivateHideMom;

            var look = Answer(Texts.IllLook).Word(LanternsBelow.FranticMother.activateBoy); // calls FranticMother.Call with this word
            var hum = Answer(Texts.WhatDoesHeLike, Says(Texts.HummingIPumpHeHums, look));
            var first = Says(Texts.YouAreNotHim, look, hum);
            var again = Says(Texts.HeWentTowardTheOldWell, Answer(Texts.ImStillLooking));
            mother.startDialogueNoBoy = Do(() => (mother.qHelperActivateBoy.isActivate ? again : first).Run(mother));
            var found = Answer(Texts.HesOnHisWay, Register("The Boy's Left Shoe", HeroType.Detective, sideStory: 3), Later(5, Line(Texts.NobodyAtThePump)));
            mother.startDialogueBoyFound = Says(Texts.SomebodyHumsItBack, found.Word(LanternsBelow.FranticMother.finish));
            it.Add(mother);

            static DialogEvent Says(int text, params AnswerItem[] answers) => Talk(Texts.WomanAtThePump, "franticmother", text, answers);
        }),
        LostBoy = new(Boy, it =>
        {
            BePerson(it, "lostboy");
            LostBoy boy = new()
            {
                outline = it.Get<SpriteOutline>(), sourceTemplateHash = Boy, mother = Mother,
                messages = [Texts.HmHmHmmHm, Texts.ShellCallWhenItsSupper, Texts.IForgetTheThirdBar, Texts.EggsKnowItToo], farewell = Texts.RaceYou,
                qHelper = it.Add(new QuestStatusHelper { questKey = "WellEmpty" }),
                gameEvent = Talk(Texts.BoyInTheWell, "lostboy", Texts.ImNotLost, Answer(Texts.YourMotherIsHummingThat).Word(LanternsBelow.LostBoy.finish),
                    Answer(Texts.StayThere)),
            };
            boy.qHelper.OnActivate = () =>
            {
                boy.isActiveBoy = boy.isCanBeUsed = false;
                boy.TellMother();
            };
            it.Add(boy);
        }),

        /// <summary>What is heard when the hero enters the room with the well: the boy's humming, or that of eggs if the boy is not there.</summary>
        WellSong = new("Innsmouth/WellSong", it => it.EnteredOnce(Do(() =>
        {
            bool isHumming = it.GetAbove<Room>()!.roomPropsContainer.GetBelow<LostBoy>() is { isCanBeUsed: true };
            (isHumming ? All(Sound("effects/hum_boy"), Line(Texts.TheyWakeFromSteps)) : Line(Texts.SixEggsHumming)).RunAt(it);
        })));

    /// <summary>Makes the object a person whom shots and aims pass by.</summary>
    static void BePerson(SceneObject it, string person)
    {
        it.AddPerson(person);
        it.Layer = Layers.Gap;
        it.Get<RoomItem>()!.isQuestObject = true;
    }
}
