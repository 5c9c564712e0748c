namespace LanternsBelow.Console;

/// <summary>Console commands for the hero.</summary>
public sealed class PlayerCommands : CommandGroup
{
    protected override void AddCommands()
    {
        Quoxle.AddCommand("p_godmode", "Immortality ", _ => ToggleGodMode());
        Quoxle.AddCommand("p_die", "Die ", _ => WithHero(hero => hero.Die(), "Player dies"));
        AddDeath("p_die_acid", "acid", DamageType.Acid);
        AddDeath("p_die_mad", "madness", DamageType.Mental);
        AddDeath("p_die_electro", "electrical shock", DamageType.Electrical);
        AddDeath("p_die_fire", "fire", DamageType.Fire);
        AddDeath("p_die_ice", "ice", DamageType.Ice);
        AddDeath("p_die_poison", "poison", DamageType.Poison);
        Quoxle.AddCommand("p_normalMap", "Enable or disable normal map effect", _ =>
        {
            Config.isEnebleNormalMap = !Config.isEnebleNormalMap;
            return "Normal map " + (Config.isEnebleNormalMap ? "enable" : "disable");
        });
        Quoxle.AddCommand("unlock_all_hero", "Unlock all hero", _ =>
        {
            if (UserProfileController.profile == null) return "failed to unlock all heroes. User profile unavailable";
            UnlockAllHeros();
            return "successful";
        });
        Quoxle.AddCommand("p_add_mad", "Add 10 mind damage to hero", _ => WithHero(hero => hero.DebugAddMaddness(10), "Added 10 madness points to player"));
    }

    public static void UnlockAllHeros()
    {
        UserProfileController.profile?.globalHeroProgress?.UnlockAll();
        Game.SaveGame();
    }

    protected override void Frame()
    {
        if (!DebugProps.debug || Quoxle.isOpen || ZoneManager.instance is not { } zone) return;
        if (Input.IsPressed(Key.F10)) GameUIMessages.DisplayText("Invisibility is: " + (zone.ToggleDebugInvisibility() ? "On" : "Off"), Colour.White);
        else if (Input.IsPressed(Key.F11)) GameUIMessages.DisplayText(ToggleGodMode(), Colour.White);
        else if (Input.IsPressed(Key.F12)) PlayerManager.instancePlayer?.Die();
    }

    static string ToggleGodMode()
    {
        UnitPlayer.debugInvulnerability = !UnitPlayer.debugInvulnerability;
        return "Godmode status: " + (UnitPlayer.debugInvulnerability ? "On" : "Off");
    }

    static void AddDeath(string name, string cause, DamageType type) =>
        Quoxle.AddCommand(name, "Die of " + cause, _ => WithHero(hero => hero.DebugDie(type), "Player dies of " + cause));

    static string WithHero(Action<UnitPlayer> act, string answer)
    {
        if (PlayerManager.instancePlayer is not { } hero) return Answers.OnlyInPlay;
        act(hero);
        return answer;
    }
}
