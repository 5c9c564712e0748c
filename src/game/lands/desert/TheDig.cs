using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>The stone door of the excavation, and the surveyors behind it.</summary>
public static class TheDig
{
    /// <summary>A stone door without a handle, which a tent peg opens.</summary>
    public static readonly Template[] PegDoor = WaitingDoor.Make("desert/tomb", "PegDoor", () =>
    {
        var peg = Request(Texts.StoneDoor, "desert/tomb_top", Texts.NoHandleOneSmallHole, Texts.FitThePeg, "Tent Peg");
        peg.data.isDropItem = true;
        return peg;
    }).All;

    public static readonly Template
        /// <summary>Five skeletons round an instrument, who get up and fight when the hero takes it.</summary>
        PatientSurveyors = new("Desert/PatientSurveyors", it =>
        {
            it.BeUsable(DesertProps.SurveyTable);
            it.MetOnce(4.4f, Line(Texts.FiveSurveyors));
            EnemyNPC[] surveyors = [Seat(-1.05f, 1.05f), Seat(0, 1.05f), Seat(1.05f, 1.05f), Seat(-2.1f, 0.1f), Seat(2.1f, 0.1f)];
            var bones = Props.Bones.Instantiate(new(1.9f, -0.4f), parent: it);
            bones.Active = false;
            var markFought = it.MarkDone(restore: () =>
            {
                foreach (var one in surveyors) one.DisableNpc();
                bones.Active = true;
            }, "SurveyorsFought");
            var all = it.Add(new EnemySpot { enemies = surveyors, OnFallen = markFought.Run });
            var taken = it.UsedOnce(Line(Texts.EngravedATibbet), Drop(items: "Brass Theodolite"), Later(1.2f, Do(all.AttackPlayer)));
            taken.sprite = StoryThings.Picture("desert/survey_table_bare");
            taken.OnOpen = () => all.isRoused = true;

            EnemyNPC Seat(float x, float y)
            {
                var one = it.AddEnemyNPC(Skeleton.Template, new(x, y), isMirrored: x > 0, name: "Surveyor");
                one.Get<Animator>()!.SetBool("Idle", true);
                return one;
            }
        });
}
