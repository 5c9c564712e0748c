using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>A man with a spade who has lost his theodolite. Once the hero has given it back, he is gone at the next visit, and his spade is left.</summary>
public sealed class Archeaologist : Component, IInteractiveItem, IAnswerCallback
{
    const string End = "End"; // the word of the answer that ends his story
    const float ExtraWait = 5, ComplaintPause = 4; // seconds

    public static readonly Template Template = new("Desert/Archaeologist", it =>
    {
        var spade = it.AddChild("Spade");
        spade.BeUsable("desert/left_spade", new(0.5f, 0.3f));
        spade.Get<RoomItem>()!.isQuestObject = false;
        spade.UsedOnce(Sound("effects/spade"), Line(Texts.HeHasFilledInTheLastHole));
        spade.Active = false;

        var man = it.AddChild("Archaeologist");
        var anim = man.AddPerson("archeaologist", isTarget: true);
        man.Get<RoomItem>()!.isQuestObject = true;
        Archeaologist digger = new() { animator = anim, spade = spade, qHelper = man.Add(new QuestStatusHelper { questKey = "Archaeologist" }) };
        digger.qHelper.OnActivate = () => digger.isDisable = true;
        man.Add(new Struck { OnStruck = _ => digger.Complain() });

        var carryOn = Answer(Texts.CarryOn);
        var testimony = Register("Field Notebook, Author Unknown", HeroType.Professor, sideStory: 1);
        var takeNotebook = Answer(Texts.MisprintSurely, Take("Brass Theodolite"), testimony).Word(End);
        var giveBack = Answer(Texts.IsThisYours, Talk(Texts.ManWithASpade, "archeaologist", Texts.MyTheodolite, takeNotebook)).With("Brass Theodolite");
        var ask = Answer(Texts.WhatAreYouDiggingFor, Talk(Texts.ManWithASpade, "archeaologist", Texts.YouAreTheFirstToAsk, giveBack, carryOn));
        digger.dialogue = Talk(Texts.ManWithASpade, "archeaologist", Texts.GoodMorning, giveBack, ask, carryOn);
        man.Add(digger);
    });

    /// <summary>Five skeletons round his theodolite, who get up and fight when the hero takes it.</summary>
    public static readonly Template PatientSurveyors = new("Desert/PatientSurveyors", it =>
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

    public Animator animator = null!;
    public float waitSpecial = 6; // seconds at least between two strokes of his spade
    public bool isDisable; // whether he has his theodolite back
    public DialogEvent dialogue = null!;
    public QuestStatusHelper qHelper = null!;

    SceneObject spade = null!; // the one that he leaves behind
    double nextComplaintAt;

    public bool isActivate => isDisable; // true: cannot be used

    protected override void SwitchedOn()
    {
        spade.Active = isDisable;
        Object.Active = !isDisable;
        if (!isDisable) StartRoutine(WaitPlaySpecial());
    }

    IEnumerator<Wait> WaitPlaySpecial()
    {
        while (true)
        {
            yield return Wait.Seconds(ShowDice.Real(waitSpecial, waitSpecial + ExtraWait));
            animator.SetTrigger("Special");
        }
    }

    void Complain()
    {
        if (Time.Now < nextComplaintAt) return;
        nextComplaintAt = Time.Now + ComplaintPause;
        Object.Says(Texts.MindThePottery).Run();
    }

    public void Use(UnitPlayer player) => PlayDialogue();
    public void PlayDialogue() => dialogue.Run(this);

    public void Call(string message)
    {
        if (message == End) Activate();
    }

    public void Activate()
    {
        isDisable = true;
        qHelper.ActivateFlag();
        this.LoseMark();
    }
}
