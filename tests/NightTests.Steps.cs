using LanternsBelow;
using LanternsBelow.GamePlayEvents;

/// <summary>How each of the nights is won.</summary>
public sealed partial class NightTests
{
    static Damage Blow => new(DamageType.Physical, 60);

    /// <summary>Gives the hero all that can be known of the sleepers, so that his mind is not read at the beginning.</summary>
    internal static void KnowEverything()
    {
        foreach (var it in LegenderyInfoItemDatabase.Asset.Value.data) GameAchievemntsController.data.SetIntValue(it.item + "Item", 1);
    }

    /// <summary>Gives the right answer where there is one, else the first.</summary>
    internal static void Answer()
    {
        var offered = Array.FindAll(EventDialogManager.currentDialog!.answers, it => it.IsOffered(Hero.heroType, Hero.inventory));
        EventDialogManager.UseAnswer(Array.Find(offered, it => it.answerId is Texts.Marigold or Texts.FortyOne) ?? offered[0]);
    }

    /// <summary>Kills all enemies, and takes the next step of the night.</summary>
    internal static void Do(SleepersNight night)
    {
        foreach (var enemy in Room.enemyList.ToArray())
            if (Scene.All<NyarlothotepAltar>().TrueForAll(it => it.owner != enemy || it.isDie)) enemy.Die(); // Nyarlathotep's doubles have to break their altars first
        switch (night)
        {
            case DagonController: AnswerTheCall(); break;
            case CthulhuController hall: WalkInHisDream(hall); break;
            case ShubNigurrathController wood: PlayBeforeBed(wood); break;
            case BattleNyarlothotepController stage: Perform(stage); break;
            case AzhatotController bars: SilencePipers(bars); break;
        }
    }

    /// <summary>Dagon's night: first his lamps, then the wireless.</summary>
    static void AnswerTheCall()
    {
        if (Scene.All<DagonCrystal>().Find(it => !it.isDie) is { } lamp) lamp.SetDamage(Blow, default);
        else if (!IsTalking && Scene.Find<DagonRadioController>()!.useCollider.Enabled) Scene.Find<DagonRadioController>()!.Get<QuestCloseObject>()!.Use(Hero);
    }

    /// <summary>Cthulhu's night: lamps, then the sleepwalkers, his list, and the wheels.</summary>
    static void WalkInHisDream(CthulhuController hall)
    {
        foreach (var it in Scene.All<CultistNpc>())
            if (it is not Sleepwalker) it.SetDamage(Blow, default);
        foreach (var it in Scene.All<CthulhuCrystal>()) it.SetDamage(Blow, default);
        if (Array.Find(hall.wheels, it => it.isFree && !it.isDone) is { } wheel) Hero.Position = wheel.Position + new Vector2(0, 1);
        if (hall.sleepwalkers.next is { } sleepwalker)
        {
            var ahead = Vector2.Lerp(sleepwalker.Position, sleepwalker.place, Math.Min(1, 3 / Vector2.Distance(sleepwalker.Position, sleepwalker.place)));
            Hero.Position = sleepwalker.isLed && !hall.arm.Threatens(ahead) ? ahead : sleepwalker.Position;
        }
        if (hall.list.isRunning) Hero.Position = (hall.list.next ?? hall.middle.Position) - new Vector2(0, 1);
    }

    /// <summary>Shub-Niggurath's night: the hearts, her supper, and a last game.</summary>
    static void PlayBeforeBed(ShubNigurrathController wood)
    {
        foreach (var it in wood.beating.Take(1).ToArray())
            if (it.heart == null) it.SetDamage(Blow, default);
            else it.heart.SetDamage(Blow, default);
        if (wood.supper.carried != null) Hero.Position = wood.supper.lap.Position;
        else if (wood.supper.bowls.Count > 0) wood.supper.bowls[0].Get<QuestDialogObject>()!.Use(Hero);
        else if (wood.game.missing.FirstOrDefault() is { } child) Hero.Position = child.Position;
        else if (Scene.All<HeartYew>().Find(it => it.hollow != null) is { } free) free.hollow!.Get<QuestDialogObject>()!.Use(Hero);
        else if (wood.game.next is { } elsewhere) Hero.Position = elsewhere;
    }

    /// <summary>Nyarlathotep's night: the players who pretend, and the empty places.</summary>
    static void Perform(BattleNyarlothotepController stage)
    {
        stage.chorus.pretender?.SetDamage(Blow, default);
        if (stage.chorus.vacancy is { } place) Hero.Position = place;
        if (stage.mark is { } mark) Hero.Position = mark;
        Hero.NoteAttack();
        foreach (var altar in Scene.All<NyarlothotepAltar>())
        {
            if (altar.owner is UnitEnemy { isDead: false } owner && !altar.isDie) owner.Position = Room.Position + new Vector2(14, 1.5f);
            altar.SetDamage(Blow, default);
        }
    }

    static void SilencePipers(AzhatotController bars)
    {
        if ((bars.canon.next ?? bars.spawner.lastPiper) is { } piper && piper.Get<PipersTune>()!.isWaiting) piper.SetDamage(Blow, default);
    }
}
