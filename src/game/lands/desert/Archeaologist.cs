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
