using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>A duty board on which the hero can choose which enemies he meets from then on.</summary>
public static class Rota
{
    public static readonly Template Template = new("SmallStories/Rota", it =>
    {
        it.BeUsable("rota", new(0.9f, 0.4f));
        it.Asks(Talk(Texts.Rota, "", Texts.TonightItSays, Put(Texts.PutDownTheMedicalSchool, "Medical School"), Put(Texts.PutDownTheNightShift, "Night Shift"),
            Put(Texts.PutDownTheDrains, "Out of the Drains"), Answer(Texts.LeaveItAsItIs)), picture: "rota_changed");

        AnswerItem Put(int text, string shift)
        {
            var change = ChangeEnemies(shift);
            return Answer(text, it.MarkDone(change.Run, $"Rota, {shift}"), change, Line(Texts.SomewhereSomebodyIsLooking)).Ends();
        }
    });
}
