namespace LanternsBelow;

/// <summary>The second half of Azathoth's night: the echoes, the five pipers who play together, and the end.</summary>
public sealed partial class AzhatotController
{
    bool hasEchoBegun;
    int silent; // how many of the five pipers who play together are silent

    /// <summary>Calls echoes of the dancers of this night. Those of the second half stand still when Azathoth looks, so he looks twice.</summary>
    void PlayEcho() => Interrupt(LookUp(Texts.HeHasFoundTheBeat, hasDrum: true), () =>
    {
        azhatot.LookWithDrum();
        Tale.Later(4, Tale.Do(() => Remark(Texts.EchoYouCannotStrikeIt))).Run(this);
        echo.Begin([(ZoogFighter.Template, 4), (Ghoul.Template, 3)], () =>
        {
            azhatot.LookWithDrum(looks: 2);
            echo.Begin([(SerpentMelee.Template, 3), (Ghast.Template, 3)], EndEcho);
        });
    });

    void EndEcho()
    {
        azhatot.LookSeldom();
        RestoreMind();
        Interrupt(LookUp(Texts.DaCapoSaysTheScore), () => PlayVerse(Ghoul.Template, 2));
    }

    /// <summary>Lets the five pipers play together, among a few dancers.</summary>
    void PlayVerse(Template dancer, int count)
    {
        canon.Begin();
        for (int i = 0; i < count; i++) spawner.spawnPoints[i].SpawnEnemy(dancer);
    }

    void PlayNextVerse(int versesOver)
    {
        if (versesOver == 1) Interrupt(LookUp(Texts.ApplauseFromVeryFarAway), () => PlayVerse(Ghast.Template, 3));
        else Interrupt(LookUp(Texts.EncoreThisTimeHeBeatsTime, hasDrum: true), PlayLastVerse);
    }

    /// <summary>Lets the five pipers play for the last time, among echoes, while Azathoth looks in time with the drum.</summary>
    void PlayLastVerse()
    {
        azhatot.LookWithDrum();
        canon.Begin();
        echo.Begin([(Ghast.Template, 2), (Ghoul.Template, 2), (Ghast.Template, 2)], () => { });
    }

    /// <summary>Called when one of the five pipers is silenced, with the number of those who are silent now.</summary>
    void FallSilent(int count)
    {
        silent = count % PipersCanon.Players; // after the fifth, all play again
        if (silent == 0)
        {
            clock!.TurnBack(azhatot.piperSeconds);
            RestoreMind();
        }
        SoundManager.PlayAt("effects/reed_whistle", Position + spawner.piperPlace);
        if (count == 1) Remark(Texts.MissingBarGoesRound);
    }

    /// <summary>Shows how Azathoth opens his eyes, and what the hero says then.</summary>
    /// <param name="hasDrum">whether the drum sounds before, as it will before each of the next looks</param>
    IEnumerable<Wait> LookUp(int line, bool hasDrum = false) => All(
        Pause(1.5f), LookAt(azathotAnchor, 4), hasDrum ? BeatDrum() : [], Do(() => azhatot.Show(true)),
        Pause(1.5f), Do(() => azhatot.Show(false)), Do(Tale.Line(line).Run), LookBack(5));

    static IEnumerable<Wait> BeatDrum()
    {
        for (int i = 0; i < Azhathot.Strokes; i++)
        {
            Azhathot.Strike();
            yield return Wait.Seconds(Azhathot.Beat);
        }
    }

    void PlayerFail()
    {
        Close();
        Lose(Pause(0.5f), LookAt(azathotAnchor), Do(() => azhatot.Show(true)), Pause(3));
    }

    /// <summary>Ends the night as won. A flute then lies there, and asks the hero whether he stays.</summary>
    void PlayerWin()
    {
        Close();
        Win(All(Pause(2.5f), LookAt(azathotAnchor), Do(azhatot.healthViewer.BossDie), Do(Record), Pause(2), Do(azhatot.Sleep), Do(galaxy.AzhatotOut),
            Pause(3), LookBack(5)), () => flute.Active = true);
    }

    void Close()
    {
        spawner.Close();
        echo.Close();
    }

    protected override void ComeBack()
    {
        azhatot.Sleep();
        galaxy.AzhatotOut();
        flute.Active = true;
    }

    public void GoHome() => ShowEnd(playerWin);

    /// <summary>Ends the night with the hero staying there to play. In later nights one of his belongings lies beside the last piper.</summary>
    public void FlyAway()
    {
        var hero = PlayerManager.instancePlayer!;
        flute.Active = false;
        UIWinScreen.hasStayed = true;
        GameAchievemntsController.data.SetIntValue(PiperWhoStayed, 1 + (int)hero.heroType);
        GameAchievemntsController.SaveData();
        endCameraAnchor.Position = endCameraAnchor.Position with { X = hero.Position.X };
        SoundManager.PlayAt("effects/reed_whistle", hero.Position);
        int farewell = Texts.TellMrsKettle + (int)hero.heroType; // a text for each hero
        Show(All(Do(Tale.Line(farewell).Run), Pause(2), Do(RiseAway), Pause(1.5f), Darken()), () => ShowEnd(playerWin));

        void RiseAway() => CameraManager.Instance!.FollowToObject(endCameraAnchor, isUnlim: false, speed: 0.7f, callback: null, isHideUI: true);
    }
}
