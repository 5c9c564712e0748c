using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>Fights and hazards in the tunnels of the North End. Most of them teach an ability of the Ghoul, whose story begins here.</summary>
public static class NorthEndFights
{
    public static readonly Template
        RunningTrolley = new("NorthEnd/RunningTrolley", it => it.Add<RunningTrolley>()),

        /// <summary>Teaches the roll, which goes twice as far on grease. Enemies who leap at the hero slide past him.</summary>
        Grease = new("NorthEnd/Grease", it => NorthEndProps.Grease.With(patch => patch.Add<Grease>()).Extend(it)),

        /// <summary>
        /// Teaches the power strike: five ghouls sit at a table in a row, and the doors stay locked until they are dead. The hero can say grace, which dazes
        /// them as the fight begins.
        /// </summary>
        SecondSitting = new("NorthEnd/SecondSitting", it =>
        {
            const int Guests = 5;
            const float GraceTime = 6; // seconds for which they are dazed
            var doors = it.Add(new QuestLockDoor { isLock = true });
            EnemyNPC[] guests = [.. Enumerable.Range(-Guests / 2, Guests).Select(i => it.AddEnemyNPC(Ghoul.Template, new(2.3f * i, 1.2f), name: "Guest"))];
            var middle = guests[Guests / 2].Object;
            doors.waitsFor = middle;
            var markFought = it.MarkDone(restore: () =>
            {
                doors.isLock = false;
                foreach (var guest in guests) guest.DisableNpc();
            }, "SecondSitting");
            var fight = it.Add(new EnemySpot { enemies = guests, OnFallen = All(markFought, Do(doors.Unlock)).Run });
            var question = Talk(Texts.SecondSitting, "cousin", Texts.WaiterTheyAreCousinsOfOurs,
                Answer(Texts.ShallWeSayGraceFirst, Sound("effects/grace"), Do(() =>
                {
                    fight.AttackPlayer();
                    foreach (var guest in ZoneManager.instance!.actualRoom!.enemyList) guest.Daze(GraceTime);
                }), Line(Texts.TheyBowTheirHeads)),
                Answer(Texts.WhatWasHerName, it.Says(Texts.NameItWasTuesdays), Later(1.2f, Do(fight.AttackPlayer))));
            it.EnteredOnce(question);
            middle.Add(new RoomObjectTrigger { isReusable = true, gamePlayEvents = [question] }); // for a hero who has left before he answered
        }),

        /// <summary>Teaches the roar: skeletons come in three waves, and if the hero roars into a horn of the organ, all of them die.</summary>
        Organ = new("NorthEnd/Organ", it =>
        {
            var waves = it.Add(new Latecomers { beginsWithin = 3.6f, coming = [Wave(when: 1, angle: 20), Wave(9, 65), Wave(17, 20)] });
            waves.OnWarn = _ => SoundManager.PlayAt("effects/organ_chord", it.Position);
            waves.OnOver = () => Line(Texts.FloorLiesDown).Run();

            // four skeletons around the organ, the first at this angle
            static Latecomers.Arrival Wave(float when, float angle) =>
                new(when, Skeleton.Template, [.. Enumerable.Range(0, 4).Select(i => AngleHelper.GetPos(default, angle + 90 * i, radius: 3))]);
        }),
        OrganHorn = new("NorthEnd/OrganHorn", it => NorthEndProps.OrganHorn.With(horn => horn.Add<OrganHorn>()).Extend(it)),

        /// <summary>A heap of hats with a chest below it.</summary>
        GreatHeap = new("NorthEnd/GreatHeap", it =>
        {
            var below = it.AddChild("Below");
            below.Active = false;
            Chest.Rare.Instantiate(parent: below);
            var heap = it.AddChild("HatHeap");
            NorthEndProps.HatHeap.Breakable(8, of: "cloth").Extend(heap);
            heap.Get<RoomProperty>()!.OnDestroy += () => below.Active = true;
        }),
        Gloves = new("NorthEnd/Gloves", it =>
        {
            NorthEndProps.Gloves.Extend(it);
            it.BeSpot();
            it.UsedOnce(Sound("effects/organ_chord"), Line(Texts.GlovesHaveFoundTheKeys));
        }),

        /// <summary>Teaches to roar before an enemy does.</summary>
        ReceivingLine = new("NorthEnd/Line", it => it.Add(new ReceivingLine { gift = it.AddGift(new(0.6f, -0.4f)) }));
}

/// <summary>A horn of the organ. When the hero roars into it, all skeletons in the room die.</summary>
public sealed class OrganHorn : Component
{
    const float HearingDistance = 2; // tiles
    const float RestTime = 6; // seconds

    double readyAt;

    protected override void Frame()
    {
        bool isReady = Time.Now >= readyAt;
        Get<SpriteRenderer>()!.Colour = isReady ? Colour.White : new(0.55f, 0.55f, 0.6f);
        if (!isReady || PlayerManager.instancePlayer is not GhoulPC { currentState: GhoulRoar } hero) return;
        if (Vector2.Distance(hero.Position, Position) > HearingDistance) return;
        readyAt = Time.Now + RestTime;
        SoundManager.PlayAt("effects/organ_horn", Position);
        CameraManager.Instance?.Shake(force: 1, time: 0.6f);
        RoarRing.Template.Instantiate(Position + new Vector2(0, 1), parent: Object.GetAbove<Room>()!.Object).DestroyAfter(1.2f);
        foreach (var it in ZoneManager.instance!.actualRoom!.enemyList.ToArray())
            if (it.monsterRace == EnemyRace.Skeleton) it.Die();
    }
}
