using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>The dialog at a wall of hands. The hero lowers the wall by shaking a hand, which costs mind, or by winning another fight.</summary>
public sealed class GateOfHands : Component
{
    const int MindAsked = 10;

    static readonly Vector2[] encore = [new(-3.4f, 0), new(-1.7f, 0.4f), new(0, 0.7f), new(1.7f, 0.4f), new(3.4f, 0)]; // where the enemies stand

    public static readonly Template Template = new("Nyarlathotep/GateOfHands", it =>
    {
        var last = it.Add<LastToFall>();
        var inTheirLaps = Line(Texts.TheyLieInTheirLaps);
        last.OnQuiet = _ => All(HandsWall.Lower(), Later(0.6f, inTheirLaps)).RunAt(it);
        AnswerItem shake = Answer(Texts.ShakeIt, ChangeStats($"Mind-{MindAsked}"), Line(Texts.WarmDryHand), HandsWall.Lower(), Later(1.6f, inTheirLaps));
        AnswerItem bow = Answer(Texts.TakeABow, Do(() => it.Get<GateOfHands>()!.Encore(last)));
        AnswerItem notYet = Answer(Texts.NotYetTheBow);
        it.Add(new GateOfHands
        {
            offers = Talk(Texts.WallOfHands, "", Texts.TheyHaveClappedAllEvening, shake, bow, notYet),
            offersTheBow = Talk(Texts.WallOfHands, "", Texts.TheyHaveClappedAllEvening, bow, notYet)
        });
    });

    GamePlayEvent offers = null!, offersTheBow = null!; // the second is for a hero who has too little mind left to shake hands

    public void Ask()
    {
        bool canShake = PlayerManager.instancePlayer!.playerStatsManager.mind.Value > MindAsked;
        (canShake ? offers : offersTheBow).Run(this);
    }

    /// <summary>Starts another fight, on the hero's side of the wall. It falls when that is won.</summary>
    void Encore(LastToFall last)
    {
        var room = Object.GetAbove<Room>()!;
        float wall = room.roomPropsContainer.GetBelow<HandsWall>()!.Position.Y;
        float side = MathF.Sign(PlayerManager.instancePlayer!.Position.Y - wall); // 1 above the wall, -1 below it
        GameUIMessages.DisplayVFXText(Texts.Encore, new(1, 0.95f, 0.85f), new(Position.X, wall + 2));
        SoundManager.PlayAt("effects/applause", Position);
        foreach (var place in encore) room.AddRandomEnemy(MonsterSpawnPoint.Any, new(Position.X + place.X, wall + side * (3 + place.Y)));
        ZoneManager.instance!.StartBattleMusic();
        last.Begin();
    }
}
