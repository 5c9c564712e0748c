using LanternsBelow.GamePlayEvents;
using static LanternsBelow.StoryThings;
using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>A game of chess against a dead man in a drawer. One move can be made in each run.</summary>
public static class GameOfChess
{
    const string Moves = "ChessMoves";
    const int Position = Texts.WhiteToMove, Move = Texts.MoveThePawn;

    public static readonly Template Template = new("SmallStories/GameOfChess", it =>
    {
        it.BeUsable("chess_0", new(0.8f, 0.5f));
        var board = it.Add(new QuestChangeSprite
        {
            spriteRenderer = it.Get<SpriteRenderer>()!, sprites = [.. Enumerable.Range(0, 6).Select(i => Picture($"chess_{i}"))],
        });
        it.Add(new EnterToRoomEventTrigger { OnEnterRoom = () => board.ChangeSprite(Math.Min(Page(Moves), 5)) });

        GamePlayEvent thinks = All(Drop(findings: 8), Line(Texts.DrawerShutsToThink)), won = Drop(items: "Stopped Watch");
        it.Asks(Serial(Moves, Turn(0, thinks), Turn(1, thinks), Turn(2, thinks), Turn(3, thinks), Turn(4, won),
            All(Line(Texts.PiecesAreInTheirBox), ChangeStats("Mind+5"), it.Finish())));
    });

    static DialogEvent Turn(int number, GamePlayEvent then) =>
        Talk(Texts.GameOfChess, "", Position + number, Answer(Move + number, TurnPage(Moves), then).Ends(), Answer(Texts.NotNow));
}
