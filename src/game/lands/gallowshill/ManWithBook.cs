using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>The Man with the Book, who asks the Witch to sign it after the fight at the gibbet. She never does: all answers open the way home.</summary>
public sealed class ManWithBook : Component
{
    const float PauseTime = 0.8f; // seconds until he turns another page

    public static readonly Template Template = new("GallowsHill/ManWithBook", it =>
    {
        var man = it.AddChild("Man");
        man.Add(new SpriteRenderer { SortingLayer = Sorting.Player, FlipX = true });
        man.Add<SpriteOrder>();
        man.Add(new Animator(new("creatures/nyarlathotepavatarboss")));
        man.BeUsableWithin(new(1.4f, 2), offset: new(0, 0.8f), isOnMap: false);
        man.Add(new Spirit { fadeInTime = 2 });
        man.Add<Glance>();
        man.Add<ManWithBook>();
        man.Active = false; // until the fight is over
        it.Add(new RoomQuietTrigger { delay = 3, gamePlayEvents = [Do(Appear)] });

        var goodbye = Answer(Texts.IllThinkAboutIt, Says(Texts.ByAllMeans, Answer(Texts.OnlyForAMomentThen, Do(OpenWayHome)))).Ends();
        man.Asks(Says(Texts.ThatWasVeryWellDone, Answer(Texts.WhatDoesItSay, Says(Texts.ItSaysYesInYourHand, goodbye)), goodbye));
        man.Get<QuestStatusHelper>()!.OnActivate += OpenWayHome; // in a resumed zone

        void Appear()
        {
            if (man.Get<QuestCloseObject>()!.isOpen) return; // he has had his answer before
            man.Get<Spirit>()!.Appear();
            man.Get<Glance>()!.Show();
        }

        void OpenWayHome() => it.GetAbove<Room>()!.Object.GetBelow<PortalExit>(inactiveToo: true)?.Open();

        static DialogEvent Says(int text, params AnswerItem[] answers) => Talk(Texts.ManWithABook, "manwithbook", text, answers);
    });

    double nextPageAt;

    /// <summary>Makes him turn a page when a shot goes through him.</summary>
    protected override void ContactBegan(Collider mine, Collider other)
    {
        if (Time.Now < nextPageAt || other.Object.GetAbove<Bullet>() == null) return;
        nextPageAt = Time.Now + PauseTime;
        SoundManager.PlayAt("effects/page_turn", Position);
        Get<Animator>()!.SetTrigger("Rage");
    }
}
