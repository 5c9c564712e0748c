using LanternsBelow.GamePlayEvents;
using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>She pumps, he hums, and a street lies between them. The same tune, and one of them has the third bar wrong.</summary>
public static class PumpAndWell
{
    const string Boy = "Innsmouth/LostBoy", Mother = "Innsmouth/FranticMother";

    public static readonly Template
        FranticMother = new(Mother, it =>
        {
            Place(it, "franticmother");
            FranticMother mother = new()
            {
                mainSprite = it.Get<SpriteRenderer>()!, outline = it.Get<SpriteOutline>(), sourceTemplateHash = Mother, lostBoy = Boy,
                qHelperActivateBoy = it.Add(new QuestStatusHelper { questKey = "PumpAsked" }), qHelper = it.Add(new QuestStatusHelper { questKey = "PumpAlone" }),
            };
            (mother.qHelperActivateBoy.OnActivate, mother.qHelper.OnActivate) = (mother.ActivatBoy, mother.ActivateHideMom);

            var look = Answer(13402).Word(LanternsBelow.FranticMother.activateBoy);
            var first = Talk(13400, "franticmother", 13401, look, Answer(13403, Talk(13400, "franticmother", 13404, look)));
            var again = Talk(13400, "franticmother", 13405, Answer(13406));
            mother.startDialogueNoBoy = Do(() => (mother.qHelperActivateBoy.isActivate ? again : first).Run(mother));
            mother.startDialogueBoyFound = Talk(13400, "franticmother", 13407,
                Answer(13408, Register("The Boy's Left Shoe", "d3"), Later(5, Line(13409))).Word(LanternsBelow.FranticMother.finish));
            it.Add(mother);
        }),
        LostBoy = new(Boy, it =>
        {
            Place(it, "lostboy");
            LostBoy boy = new()
            {
                outline = it.Get<SpriteOutline>(), sourceTemplateHash = Boy, mother = Mother, messages = [13420, 13421, 13422, 13423], farewell = 13428,
                qHelper = it.Add(new QuestStatusHelper { questKey = "WellEmpty" }),
                gameEvent = Talk(13424, "lostboy", 13425, Answer(13426).Word(LanternsBelow.LostBoy.finish), Answer(13427)),
            };
            boy.qHelper.OnActivate = () =>
            {
                boy.isActiveBoy = boy.isCanBeUsed = false;
                boy.SheKnows();
            };
            it.Add(boy);
        }),

        /// <summary>Who comes before he has asked hears the eggs alone.</summary>
        WellSong = new("Innsmouth/WellSong", it => it.EnteredOnce(Do(() =>
        {
            bool isHumming = it.GetAbove<Room>()!.roomPropsContainer.GetBelow<LostBoy>() is { isCanBeUsed: true };
            (isHumming ? All(Sound("effects/hum_boy"), Line(13142)) : Line(13141)).Run(it.Get<EnterToRoomEventTrigger>());
        })));

    /// <summary>Shots pass these two, and so does everybody's aim.</summary>
    static void Place(SceneObject it, string person)
    {
        it.AddPerson(person);
        it.Layer = Layers.Gap;
        it.Get<RoomItem>()!.isQuestObject = true;
    }
}
