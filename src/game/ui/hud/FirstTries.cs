namespace LanternsBelow;

/// <summary>
/// Names the keys of a hero's abilities below his feet, one after the other, until he has used each once. It waits for peace, for energy, and for the
/// thing that one of them takes.
/// </summary>
public sealed class FirstTries : Component
{
    const float BelowFeet = 0.25f, Padding = 16;

    Rect plate = null!;
    List<SpellState>? untried;

    /// <summary>What he has begun, though it may not have ended yet.</summary>
    readonly HashSet<SpellState> begun = [];

    /// <summary>The name that is shown, and its line.</summary>
    (int? Name, SceneObject? Line) shown;

    public static FirstTries? Inst { get => field.Living(); private set; }

    /// <summary>The area that it covers on the screen, if anything.</summary>
    public Bounds? Area => plate.Object.Active ? plate.Area : null;

    public static void Build(SceneObject it)
    {
        var image = it.AddImage("Plate", Panels.Piece("speech"),
            new() { AnchorMin = default, AnchorMax = default, Pivot = new(0.5f, 1), Size = new(0, 84), FitsWidth = true });
        (image.Border, image.TakesPointer) = (3, false);
        image.Object.Add(new Row { Padding = new(Padding, Padding, Padding, Padding) });
        it.Add(new FirstTries { plate = image.Rect });
    }

    protected override void Wake() => Inst = this;

    protected override void LateFrame()
    {
        if (PlayerManager.instancePlayer is not { } hero) return;
        untried ??= FindUntried(hero);
        if (hero.currentState is SpellState used && used.spellIndex == hero.input.spell) begun.Add(used);
        if (untried.Find(it => begun.Contains(it) && it.NextName == null) is { } known && untried.Remove(known))
            TutorialController.IsNew(Aside.FirstAbility + known.spellIndex);
        Show(IsTimeToTry(hero) ? untried.Find(it => it.isAvailable) : null);
        plate.Offset = Canvas.FromWorld(hero.Position - new Vector2(0, BelowFeet));
        if (untried.Count == 0) Enabled = false;
    }

    static List<SpellState> FindUntried(UnitPlayer hero)
    {
        SpellState[] all = [.. new[] { hero.spell1, hero.spell2, hero.spell3 }.Cast<SpellState>()];
        return [.. UITutorialSwitcher.ReadingOrder(hero.heroType).Select(i => Array.Find(all, it => it.spellIndex == i)!)
            .Where(it => !TutorialController.IsKnown((int)Aside.FirstAbility + it.spellIndex))];
    }

    /// <summary>Not before he has been told how to walk, nor while somebody wants something else of him.</summary>
    static bool IsTimeToTry(UnitPlayer hero) => GamePlayStateManager.IsHeroFree && !hero.isDead
        && TutorialController.enable && TutorialController.IsKnown((int)HelpPage.Walking)
        && ZoneManager.instance?.actualRoom is { isLiveMonsters: false } && UIUseHint.Inst?.Area == null
        && UIDescriptionInputPanel.instance is not { IsEmpty: false };

    void Show(SpellState? ability)
    {
        int? name = ability == null ? null : ability.NextName ?? UITutorialSwitcher.AbilitiesOf(PlayerManager.instancePlayer!.heroType)[ability.spellIndex].Name;
        plate.Object.Active = ability != null;
        if (name == shown.Name) return;
        shown.Line?.Destroy();
        shown = (name, null);
        if (ability == null) return;
        var words = UIHelpKeyInputItem.Build(plate.Object, name!.Value, InputActionType.Ability1 + ability.spellIndex);
        words.Colour = Tone.Words;
        shown.Line = words.Object.Parent;
    }
}
