using static LanternsBelow.StoryThings;
using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>A game of chess against a dead man in a drawer. One move can be made in each run.</summary>
public static class GameOfChess
{
    const string Moves = "ChessMoves";

    public static readonly Template Template = new("SmallStories/GameOfChess", it =>
    {
        it.BeUsable("chess_0", new(0.8f, 0.5f));
        var board = it.Add(new QuestChangeSprite
        {
            spriteRenderer = it.Get<SpriteRenderer>()!, sprites = [.. Enumerable.Range(0, 6).Select(i => Picture($"chess_{i}"))],
        });
        it.Add(new EnterToRoomEventTrigger { OnEnterRoom = () => board.ChangeSprite(Math.Min(Page(Moves), 5)) });

        GamePlayEvent thinks = All(Drop(findings: 8), Line(Texts.DrawerShutsToThink)), won = Drop(items: "Stopped Watch");
        it.Asks(Serial(Moves, Turn(Texts.WhiteToMove, Texts.MoveThePawn, thinks), Turn(Texts.SomebodyHasAnswered, Texts.MoveTheKnight, thinks),
            Turn(Texts.YourKnightHasBeenTaken, Texts.MoveTheQueen, thinks), Turn(Texts.CheckThereIsANote, Texts.PutTheBishopBetween, thinks),
            Turn(Texts.BlackKingLiesDown, Texts.TakeTheWatch, won), All(Line(Texts.PiecesAreInTheirBox), ChangeStats("Mind+5"), it.Finish())));
    });

    static DialogEvent Turn(int position, int move, GamePlayEvent then) =>
        Talk(Texts.GameOfChess, "", position, Answer(move, TurnPage(Moves), then).Ends(), Answer(Texts.NotNow));
}
