using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>Five portraits of the hero, which he can turn to the wall. Out of four an enemy steps; the fifth makes a painted door real.</summary>
public static class TheOtherYou
{
    const string Key = "OtherYou";
    const int Lives = 5;

    public static readonly DoorLooks Painted = WaitingDoor.Make("nyarlathotep/painted", "Painted", key: Key, isSaving: false);
    public static readonly Template[] Doors = Painted.All;

    public static readonly Template[] Portraits = [.. Enumerable.Range(0, Lives).Select(Portrait)];

    static Template Portrait(int life) => new("Nyarlathotep/" + NyarlathotepProps.OtherYous[life].Name, it =>
    {
        NyarlathotepProps.OtherYous[life].Extend(it);
        it.Add(new Likeness { life = life });
        it.BeUsableWithin(new(1.3f, 4), offset: new(0, -1));
        AnswerItem turn;
        if (life == Lives - 1) // the one that makes the door real
        {
            it.Add(new MiniQuestHelper { templateName = Key });
            turn = Answer(Texts.TurnItToTheWall, Sound("effects/touch_wood"), Line(Texts.ThatDoorWasPaintedAMinute), Switch(Key));
        }
        else
        {
            int complaint = life == 0 ? Texts.HowRudeIWasHappy : Texts.NowTheDogIsSad + life - 1; // the first of three texts, for the lives 1 to 3
            turn = Answer(Texts.TurnItToTheWall, Sound("effects/touch_wood"), it.Says(complaint), Later(1.1f, Do(() => StepDown(it))));
        }
        int description = Texts.YouAtFiftyInFur + life; // the first of five texts
        it.Asks(Talk(Texts.YouAsYouMightHaveBeen, "", description, turn.Ends(), Answer(Texts.LeaveItHanging)), picture: "nyarlathotep/other_you_back");
    });

    /// <summary>Makes an enemy step out of the portrait, unless there is one already. No door shuts for that fight.</summary>
    static void StepDown(SceneObject portrait)
    {
        var room = portrait.GetAbove<Room>()!;
        if (room.enemiesContainer.AllBelow<UnitEnemy>().Exists(it => !it.isDead)) return;
        var place = new Vector2(portrait.Position.X, room.Position.Y + room.conf.area.height - 1.4f); // on the floor below the portrait
        Blast.Show(Blast.Dust, place);
        Doubles.OfHero(ZoneManager.instance!.Hero).Instantiate(place, parent: room.enemiesContainer);
    }
}

/// <summary>Shows the Ghoul in the portrait when he is the hero.</summary>
public sealed class Likeness : Component
{
    public int life;

    protected override void Wake()
    {
        if (ZoneManager.instance?.Hero == HeroType.Ghoul)
            Get<SpriteRenderer>()!.Sprite = StoryThings.Picture("nyarlathotep/other_tull" + (life == 0 ? "" : life + 1));
    }
}

/// <summary>A polished floor that reflects the hero a little late.</summary>
public sealed class LateFloor : Component
{
    const int FramesLate = 26;
    const float Reflection = 0.4f;

    public static readonly Template Template = new("Nyarlathotep/LateFloor", it => it.Add<LateFloor>());

    SpriteReflection? hero;

    protected override void Wake() => Doubles.OfHero(ZoneManager.instance!.Hero).Preload(); // the enemy that steps out of the portraits in this room

    protected override void Frame()
    {
        if (hero.Exists() || PlayerManager.instancePlayer?.Get<SpriteReflection>() is not { } found) return;
        hero = found;
        hero.delay = FramesLate;
        hero.isFloorReflection = false; // this floor reflects more than the floors of its style
        hero.globalReflection = Reflection;
        hero.RoomChangeRoom(); // shows the new values
    }

    protected override void SwitchedOff()
    {
        if (hero.Exists())
        {
            hero.delay = 0;
            hero.isFloorReflection = true;
        }
        hero = null;
    }
}
