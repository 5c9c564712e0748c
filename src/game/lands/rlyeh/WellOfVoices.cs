using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>
/// A well from which voices are heard. A hero who stands still beside it on a breath of the <see cref="Pulse"/> gets a present, three in all. If he attacks
/// there, enemies come instead. In the end the ghost of a singer appears.
/// </summary>
public static class WellOfVoices
{
    public const string Coal = "Coal"; // the name of the switch that tells that the hero has heard the order for coal

    public static readonly Template
        Voices = new("Rlyeh/Voices", it =>
        {
            Props.Solid("rlyeh", "voices", 2, 1.2f, front: 0.6f).Lit(new(0, 0.7f), new(0.3f, 1.1f, 0.85f), 5).Extend(it);
            SpeakingWell well = new();
            well.markSilent = it.MarkDone(restore: () => well.isSilent = true, "WellSilent");
            well.enemies = it.Add(new Latecomers
            {
                coming = [new(when: 1, Slug.Template, new(-3, -1.6f), new(3, -1.6f)), new(1.4f, NewSlime.Template, new(-2.6f, 2), new(2.6f, 2)),
                    new(10, FlyingPolyp.Template, new Vector2(0, 2.6f)), new(10.4f, Slug.Template, new(-3, 0.6f), new(3, 0.6f))],
            });
            it.Add(well);
        }),

        /// <summary>The voice of Captain Moss's wife, who orders coal. The captain rewards the hero for telling him.</summary>
        CoalOrder = new("Rlyeh/CoalOrder", it =>
        {
            it.Add(new BoxCollider { Size = new(1.6f, 1.6f), IsTrigger = true });
            var order = Switch(Coal);
            it.MetOnce(1.6f, it.MarkDone(restore: order.Run, Coal), order, Line(Texts.TheyTalkInTheirSleep));
        }),

        /// <summary>The ghost of the singer. Once the hero has told him that he was heard, he goes.</summary>
        Baritone = new("Rlyeh/Baritone", it =>
        {
            it.AddPerson("caroller");
            it.AddChild("Light", new(0, 1)).Add(new Lamp { Colour = new(0.4f, 1.5f, 1.2f), Radius = 3, HasShadows = false });
            it.Get<RoomItem>()!.isQuestObject = true;
            it.Add<Spirit>();
            it.Add(new MiniQuestHelper { templateName = "Baritone" });
            var heard = Answer(Texts.YouWere, Drop(findings: 60), Line(Texts.TheyHaveAllStoppedTalking),
                Later(4, Line((HeroType.Ghoul, Texts.WeHaveHadHisNameForAWhile))), Do(() => it.Get<Spirit>()!.Disappear()));
            it.Asks(Talk(Texts.VoiceInTheWell, "baritone", Texts.HeHasSungEveryPart, heard.Ends(), Answer(Texts.SongHadAlreadyBegun)));
            it.Active = false;
        });
}

/// <summary>Gives the hero a present for each breath on which he is still beside the well, three in all, or sends enemies if he attacks.</summary>
public sealed class SpeakingWell : Component, ISavedThing
{
    const int Presents = 3;
    const float HearingDistance = 8; // tiles

    static readonly int[] murmurs = [Texts.DidILeaveTheGasOn, Texts.TwoLumpsNoThree, Texts.TellHerItWasNotTheFish];
    static readonly Vector2 halfRing = new(3, 2.1f); // half the width and height of the ring on the floor around the well
    static readonly Colour voice = new(0.65f, 0.95f, 0.88f);

    public GamePlayEvent markSilent = null!;
    public Latecomers enemies = null!;
    public bool isSilent; // whether the well has given all presents, or sent its enemies

    Room room = null!;
    Pulse? pulse;
    int given; // presents
    int nextMurmur;

    public string[] savedState
    {
        get => [$"{given}"];
        set
        {
            if (value is [var text] && int.TryParse(text, out int number)) given = number;
        }
    }

    protected override void FirstFrame()
    {
        room = Object.GetAbove<Room>()!;
        pulse = Pulse.Of(this);
        enemies.OnWarn = _ =>
        {
            SoundManager.PlayAt("effects/gurgle", Position);
            CameraManager.Instance?.Shake(force: 1, time: 0.2f);
        };
        enemies.OnOver = CallSinger;
        pulse?.OnBreath += Listen;
        bool isFightOn = enemies.isBegun && !enemies.isOver;
        if (isSilent && !isFightOn) CallSinger(); // the zone may have been saved before the hero talked to him
    }

    /// <summary>Called with each breath. Gives a present to a hero who stands still inside the ring, and else murmurs something.</summary>
    void Listen()
    {
        if (isSilent || PlayerManager.instancePlayer is not { isDead: false } hero) return;
        bool isInRing = ((hero.Position - Position) / halfRing).Length() <= 1.1f; // a little beside it counts, too
        if (isInRing && pulse!.isHeroStill)
        {
            GivePresent();
            return;
        }
        Say(murmurs[nextMurmur % murmurs.Length]);
        nextMurmur++;
    }

    void GivePresent()
    {
        Say(Texts.TakeItICantSpendItHere);
        SoundManager.PlayAt("effects/vanish", Position);
        Blast.Show(SpellEffects.EnemyTeleport, Position + new Vector2(0, 0.6f));
        var present = given switch
        {
            0 => ChestItemUtility.MakeItem("Chocolate"),
            1 => ChestItemUtility.MakeItem("AidKit_Small"),
            _ => ChestItemUtility.MakeMoney(40),
        };
        ItemDroperHelper.DropItem([present], room, Position + new Vector2(0, -1.4f));
        given++;
        if (given < Presents) return;
        BeSilent();
        CallSinger();
    }

    protected override void Frame()
    {
        if (isSilent || enemies.isBegun || PlayerManager.instancePlayer is not { } hero) return;
        bool isAttacking = Time.Now - hero.lastAttackTime <= 0.1f;
        if (!isAttacking || Vector2.Distance(hero.Position, Position) > HearingDistance) return;
        Say(Texts.WhoIsShouting);
        BeSilent();
        enemies.Begin();
    }

    void BeSilent()
    {
        isSilent = true;
        markSilent.Run(this);
    }

    void CallSinger()
    {
        var singer = room.Object.AllBelow<Spirit>(inactiveToo: true).Find(it => it.Get<QuestCloseObject>() is { isOpen: false });
        if (singer != null) Later(2, Do(singer.Appear)).Run(this);
    }

    void Say(int text) => GameUIMessages.DisplayUnitText(text, voice, Object);
}
