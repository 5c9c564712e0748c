using LanternsBelow.GamePlayEvents;
using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>Whoever stands on the board comes to work. There is chalk.</summary>
public static class Rota
{
    public static readonly Template Template = new("SmallStories/Rota", it =>
    {
        it.BeUsable("rota", new(0.9f, 0.4f));
        it.Asks(Talk(11780, "", 11781, Put(11782, "Medical School"), Put(11783, "Night Shift"), Put(11784, "Out of the Drains"), Answer(11785)), picture: "rota_changed");

        AnswerItem Put(int text, string shift)
        {
            var change = Company(shift);
            return Answer(text, it.Once(change.Run, $"Rota, {shift}"), change, Line(11786)).Ends();
        }
    });
}
