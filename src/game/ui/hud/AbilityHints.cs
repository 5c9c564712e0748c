namespace LanternsBelow;

/// <summary>Shows the key of an ability that the hero has not used yet, or of the one that removes a parasite from him, below his feet.</summary>
public sealed class AbilityHints : Component
{
    const float BelowFeet = 0.25f; // tiles
    const float Padding = 16;

    Rect plate = null!;
    List<SpellState>? untried; // abilities that the hero has not used yet; null until the player has read the first page of the help
    readonly HashSet<SpellState> begun = []; // abilities that the hero has begun to use; one that needs a further press has a NextName for it

    // What is shown
    SpellState? shownAbility;
    int? shownNextName; // the text for its next press, if it has been begun
    SceneObject? line; // the object with key and text

    public static AbilityHints? Inst { get => field.Living(); private set; }

    public Bounds? Area => plate.Object.Active ? plate.Area : null;

    public static void Build(SceneObject it)
    {
        var image = it.AddImage("Plate", Panels.Piece("speech"), new() { Anchor = default, Pivot = new(0.5f, 1), Size = new(0, 84), FitsWidth = true });
        image.Border = 3;
        image.Object.Add(new Row { Padding = new(Padding, Padding, Padding, Padding) });
        image.Object.Active = false;
        it.Add(new AbilityHints { plate = image.Rect });
    }

    protected override void Wake() => Inst = this;

    protected override void LateFrame()
    {
        if (PlayerManager.instancePlayer is not { } hero) return;
        if (untried == null)
        {
            if (!TutorialController.enable || !TutorialController.IsKnown((int)HelpPage.Walking)) return;
            untried = FindUntried(hero);
        }
        RememberTried(hero, untried);
        Show(IsTimeToTry(hero) ? FindRelief(hero) ?? FindToTry(untried) : null);
        plate.Offset = Canvas.FromWorld(hero.Position - new Vector2(0, BelowFeet));
        if (UIGameMessages.CoversArea(plate.Area)) plate.Object.Active = false; // makes way for floating words, which are soon gone
    }

    /// <summary>Removes the abilities that the hero has used, with all of their presses, and remembers that he knows them.</summary>
    void RememberTried(UnitPlayer hero, List<SpellState> untried)
    {
        if (hero.lastAbility is { } used) begun.Add(used);
        foreach (var it in begun)
        {
            if (it.NextName != null || !untried.Contains(it)) continue;
            untried.Remove(it);
            TutorialController.Remember(NumberOf(it));
            TutorialController.Remember((int)HelpPage.Abilities); // the page of the abilities need not open any more
        }
    }

    /// <summary>The next ability to try now. One that uses up an item is named during fights, where the item is not wasted; the others outside them.</summary>
    static SpellState? FindToTry(List<SpellState> untried) => untried.Find(it => it.isAvailable && it.usesUpItem == IsFight);

    /// <summary>The ability that removes a parasite; null unless the hero has one.</summary>
    static SpellState? FindRelief(UnitPlayer hero) => hero.IsParasite() ? AbilitiesOf(hero).FirstOrDefault(it => it.removesParasites) : null;

    static List<SpellState> FindUntried(UnitPlayer hero) =>
        [.. UITutorialSwitcher.ReadingOrder(hero.heroType).Select(i => AbilitiesOf(hero).First(it => it.spellIndex == i))
            .Where(it => !TutorialController.IsKnown(NumberOf(it)))];

    static IEnumerable<SpellState> AbilitiesOf(UnitPlayer hero) => new[] { hero.spell1, hero.spell2, hero.spell3 }.Cast<SpellState>();

    /// <summary>The number under which <see cref="TutorialController"/> remembers that the hero knows an ability.</summary>
    static int NumberOf(SpellState ability) => (int)Aside.FirstAbility + ability.spellIndex;

    static bool IsFight => ZoneManager.instance?.actualRoom is { isLiveMonsters: true };

    /// <summary>Whether no other hint is shown, and the hero can act.</summary>
    static bool IsTimeToTry(UnitPlayer hero) => GamePlayStateManager.IsHeroFree && !hero.isDead && TutorialController.enable
        && UIUseHint.Inst?.Area == null
        && UIDescriptionInputPanel.instance is not { IsEmpty: false };

    void Show(SpellState? ability)
    {
        plate.Object.Active = ability != null;
        if (ability == shownAbility && ability?.NextName == shownNextName) return;
        shownAbility = ability;
        shownNextName = ability?.NextName;
        line?.Destroy();
        line = null;
        if (ability == null) return;
        int name = ability.NextName ?? UITutorialSwitcher.AbilitiesOf(PlayerManager.instancePlayer!.heroType)[ability.spellIndex].Name;
        var words = UIHelpKeyInputItem.Build(plate.Object, name, InputActionType.Ability1 + ability.spellIndex);
        words.Colour = Tone.Words;
        line = words.Object.Parent;
    }
}
