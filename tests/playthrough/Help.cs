/// <summary>What the program says about its arguments.</summary>
static class Help
{
    /// <summary>
    /// The indentation of the closing quotes is cut from each line, so no line of text may begin
    /// further left. Words named here must match the code that compares them: Habit knows "still",
    /// "far" and "circles", and any other manner circles too, but without keeping away from the
    /// other enemies. Numbers follow the code as well: every=30 is half a second because 60 frames
    /// make one, chapter=0 means zones whose own chapter is 1, and finds without a chapter takes
    /// zones of chapters 1 and 2, as Finds does. With finds=1 the single try also lists each item.
    /// </summary>
    public const string Text = """
        playthrough hero=Witch seed=7 minutes=20
        plays the game from the title screen on and tells what happens. Minutes are those of the game. All arguments may be left out:
            hero=Witch  difficulty=Hard  language=de  seed=7
            chapter=0      begins with the first chapter after the prologue
            zone=NAME      begins the story in any zone there is
            saves=FOLDER   lets the next hero begin with what this one has reached; continue=yes goes on with the story that is saved there
            runs=5         plays five runs one after another, each with the next seed
            zones=2        ends after two zones
            minutes=10     ends after ten minutes
            story=yes      plays on through hub, chapters and the sleeper's night to the credits, wears and trades what was found, and sums it up
            story=all      plays the five stories one after another, each hero once he was found, and opens the room below the well; story=well does only the last
        How the bot plays:
            human=yes      aims and dodges as people do: the measure for danger
            immortal=yes   is never hurt
            outfit=yes     has the items that the hero would have found by that chapter
            curious=yes    tries all menus first
            gamepad=yes    plays by gamepad; touch=yes by touch screen
            manner=circles fights whomever he sees in this one manner (or still, or far), and aims well: no ordinary room may be harmless then
            trick=C        presses that key in fights as often as it does something; trick=Grenade uses that item, of which he always has another:
                           what does it save, and cost?
            monsters=NAME  meets only this list of monsters, in zones that have it
            resume=3       leaves and continues after every third room
            leave=60       leaves once a minute, also in the middle of a fight or a scene, every other time with a Keeper's Match: what was his must be there again
        What is recorded:
            pictures=FOLDER  every=30 takes one each half second, width=1280 as in a window that wide, close=yes of the nearest enemy alone, called after what he does
            sound=FILE     writes down what is heard
            drawn=yes      draws each frame and names those over 16 ms; drawn=30 draws every thirtieth, for memory

        playthrough duel=Castro room=innsmouth/slipway hero=Thief chapter=2 tries=20 health=1.2 strength=0.8 with="Clock Hand,Playbill,Playbill"
        lets heroes fight a boss in a plain arena or in his own room, with these items or what they have found by that chapter, and counts how often they win.
        With a manner, that is all that they do. duel=Rat,Rat,Ghoul is a fight with several enemies.

        playthrough night=Azathoth hero=Thief chapter=4 tries=10 knows=book lost=2 idle=yes from=300
        does the same with one of the five sleepers' nights. With knows=book the hero has found no testimony but the book, with lost=2 he has lost there twice before,
        with idle=yes he only stands there; from=300 takes pictures after so many seconds.

        playthrough crowd=Rat,Guests tries=3 seed=7
        counts how often a hero is hurt who only stands there, by one, three and six of a kind or of a zone's list, in each corner, at doors and beside things.
        crowd=kinds asks all kinds that live in some zone, crowd=lists each list as its zone sends it.

        playthrough finds=100 hero=Witch chapter=1 seed=7
        counts the items in the chests of so many zones, and how many of them ask for another way of fighting; without a chapter, in the first two after the prologue.
        finds=1 names them.

        playthrough sum=FOLDER
        reads what whole stories have told (one file for each run) and says what a fight and a chapter cost each hero.
        """;
}
