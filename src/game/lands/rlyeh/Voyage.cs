using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>Things on the ship that help the hero: a bunk to sleep in, a shopkeeper in a diving suit, and a towel that is an altar.</summary>
public static class Voyage
{
    public static readonly Template
        MadeBunk = new("Rlyeh/MadeBunk", it =>
        {
            it.BeUsable(Props.Solid("rlyeh", "made_bunk", 2.6f, 0.9f, front: 0.45f));
            var sleep = All(ChangeStats("Health+1000"),
                Do(() => PlayerManager.instancePlayer!.inventory.money -= PlayerManager.instancePlayer.inventory.money / 4),
                Sound("effects/pulse"), Line((HeroType.Professor, Texts.ISleptBeautifully), (HeroType.Ghoul, Texts.AllOfUsSlept)), Save());
            it.Asks(Talk(Texts.BunkMadeUp, "", Texts.HospitalCornersAHotBrick,
                Answer(Texts.LieDownForAMoment, Do(() => UIFade.SimpleFadeInOut(() => sleep.RunAt(it)))).Ends(),
                Answer(Texts.NotInTheseBoots)));
        }),

        /// <summary>
        /// Captain Moss, who sells things. A hero who has heard the captain's wife in <see cref="WellOfVoices"/> tells him, and gets chocolate.
        /// </summary>
        CaptainMoss = new("Sellers/CaptainMoss", it =>
        {
            RlyehProps.DivingSuit.Extend(it);
            it.Add<SpriteOutline>();
            it.Add(new Seller { goods = () => Goods.Common("Moss", "moss", Texts.CaptainMoss, greeting: Texts.GoldSinks) });
            bool hasHeardWife = false; // the hero
            it.WhenSwitched(WellOfVoices.Coal, () => hasHeardWife = true);
            bool isTold = false; // the captain
            var thank = Later(1.6f, it.Says(Texts.TwoSacksThenSheIsKeeping));
            var tell = All(it.MarkDone(restore: () => isTold = true, "MossTold"), Drop(items: "Chocolate"), thank);
            int[] smallTalk = [Texts.WipeYourFeetItsWetOut, Texts.LostIn87TradeHasPickedUp, Texts.GoldSinks, Texts.IfYouSeeMyWife];
            int next = 0;
            var near = it.AddChild("Near", new(0, -1.3f));
            near.Add(new CircleCollider { Radius = 2, IsTrigger = true });
            near.Add(new QuestTriggerHelper { timeOut = 6, OnEnter = Meet });

            void Meet()
            {
                if (hasHeardWife && !isTold)
                {
                    isTold = true;
                    tell.RunAt(near);
                    return;
                }
                it.Says(smallTalk[next % smallTalk.Length]).Run();
                next++;
            }
        }),

        /// <summary>A clean towel that works as an altar: it blesses the hero, and asks for nothing.</summary>
        AltarTowel = Altars.Kind("Altars/AltarTowel", "napkin", GlobalEffectName.OldOnesBlessing, name: Texts.CleanTowel).With(it =>
        {
            var towel = Sheet.Load("world/rlyeh").Sprites["towel_rail"];
            it.Get<SpriteRenderer>()!.Sprite = towel;
            it.Get<Altar>()!.spent = towel;
        });
}
