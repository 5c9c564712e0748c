using LanternsBelow;

/// <summary>The editor changes single words of a room file, and leaves the rest as it was written.</summary>
public sealed class RoomEditorTests : FreshWorld
{
    static string Read(string room) => File.ReadAllText(RoomFiles.PathOf(room));
    static string[] Sorted(IEnumerable<PlacedThing> things) => [.. things.Select(it => it.ToString()).Order(StringComparer.Ordinal)];

    [Test]
    public void AfterAThousandChangesTheFileSaysWhatTheEditorShows()
    {
        foreach (string room in RoomFiles.All)
        {
            string before = Read(room);
            RoomText text = new(before);
            var dice = new Random(7);
            List<PlacedThing> seen = [.. text.Things];
            byte[] saved = new System.Text.UTF8Encoding().GetBytes(text.Text);
            Assert.That(saved, Is.EqualTo(File.ReadAllBytes(RoomFiles.PathOf(room))), "a file that is only opened and saved does not change");
            Assert.That(RoomConfig.Load(room).roomProps.Select(it => it.pos), Is.SubsetOf(seen.Select(it => it.Place)), room);
            for (int i = 0; i < 1000; i++)
            {
                var place = new Vector2(dice.Next(200), dice.Next(200)) / 10;
                int at = seen.Count == 0 ? -1 : dice.Next(seen.Count);
                var it = at < 0 ? default : seen[at];
                bool isListed = RoomText.Lists.Contains(it.List);
                switch (dice.Next(5))
                {
                    case 0 when isListed && seen.Count > 3:
                        text.Remove(it);
                        seen.RemoveAt(at);
                        break;
                    case 1 when isListed:
                        text.Change(it, seen[at] = it with { IsMirrored = !it.IsMirrored, Turn = dice.Next(4) * 90 });
                        break;
                    case 2:
                        PlacedThing made = new(RoomText.Lists[dice.Next(2)], dice.Next(2) == 0 ? "Spawn" : "Slab", place, 0, dice.Next(3) == 0 ? 1.5f : 1);
                        text.Add(made);
                        seen.Add(made);
                        break;
                    case 3 when i % 100 == 0:
                        text.SetFloor([.. RoomFile.Floor(text["floor"]).Select(corner => corner.Y == 0 ? corner with { Y = -1 } : corner)]); // so all lie a tile higher
                        for (int n = 0; n < seen.Count; n++) seen[n] = seen[n] with { Place = seen[n].Place + new Vector2(0, 1) };
                        break;
                    default:
                        if (at < 0) break;
                        text.Move(it, place);
                        seen[at] = it with { Place = place };
                        break;
                }
            }
            Assert.That(Sorted(new RoomText(text.Text).Things), Is.EqualTo(Sorted(seen)), room);
            if (text["floorTiles"] == "") Assert.That(RoomFile.Read(room, text.Text).roomName, Is.EqualTo(RoomConfig.Load(room).roomName));
        }
        log.Clear(); // some things stand in a wall now, which is logged
    }

    [Test]
    public void AChangeTouchesOneWord()
    {
        const string Line = """  "things": ["Slab 4,5 8,9 mirrored 2,3", "Lamp 1,1"] // two""";
        PlacedThing slab = new("things", "Slab", new(4, 5)), lamp = new("things", "Lamp", new(1, 1));
        Check(it => it.Move(slab, new(4.5f, 7)), """  "things": ["Slab 4.5,7 8,9 mirrored 2,3", "Lamp 1,1"] // two""");
        Check(it => it.Remove(slab with { Place = new(8, 9) }), """  "things": ["Slab 4,5 mirrored 2,3", "Lamp 1,1"] // two""");
        Check(it => it.Remove(lamp), """  "things": ["Slab 4,5 8,9 mirrored 2,3"] // two""");
        Check(it => it.Add(lamp with { Place = new(6, 6) }), """  "things": ["Slab 4,5 8,9 mirrored 2,3", "Lamp 1,1 6,6"] // two""");
        Check(it => it.Add(slab with { Place = new(6, 6) }), """  "things": ["Slab 4,5 8,9 mirrored 2,3", "Lamp 1,1", "Slab 6,6"] // two""");

        static void Check(Action<RoomText> change, string changedLine)
        {
            string file = "{\r\n  \"name\": \"A \\\"room\\\"\", \"floor\": \"16x9\",\r\n" + Line + "\r\n}\r\n";
            RoomText room = new(file);
            change(room);
            Assert.That(room.Text, Is.EqualTo(file.Replace(Line, changedLine)));
        }
    }

    [Test]
    public void TheHeroAndThePortalGetAPlaceAndLoseItAgain()
    {
        RoomText room = new("{ \"name\": \"A\" }");
        PlacedThing hero = new("player", "player", new(4, 5.5f)), portal = new("portal", "portal", new(2, 2));
        room.Add(hero);
        room.Add(portal);
        room.Move(hero, new(3, 3));
        Assert.That(room.Things, Is.EqualTo((PlacedThing[])[hero with { Place = new(3, 3) }, portal]));

        room.Remove(portal);
        Assert.That(room.Things.Count(), Is.EqualTo(1));
        Assert.That(room["player"], Is.EqualTo("3,3"));
        Assert.That(room["portal"], Is.EqualTo(""));
    }

    [Test]
    public void TilesGetAnotherPictureOrTheirUsualOneAgain()
    {
        RoomText room = new("""{ "floor": "9x9", "floorTiles": ["crypt/a 0,0-2,2 5,5-6,6"] }""");
        room.Lay("floorTiles", "crypt/a", new(1, 1), new(3, 1));
        room.Lay("floorTiles", "crypt/b", new(7, 7), new(7, 7));
        room.Lay("floorTiles", "", new(5, 5), new(8, 8));
        Assert.That(room["floorTiles"], Is.EqualTo("""["crypt/a 0,0-2,2 1,1-3,1"]"""));
    }

    /// <summary>The corners of a floor, counter-clockwise. Its walls have the numbers of the corners where they begin.</summary>
    static readonly Vector2[] floor = [new(0, 0), new(10, 0), new(10, 7), new(0, 7)];

    static string Write(IEnumerable<Vector2>? corners) => string.Join(' ', corners!.Select(RoomText.Write));

    [Test]
    public void ACornerTakesBothItsWallsAlong() => Assert.That(Write(FloorEdit.MoveCorner(floor, 1, new(12, 2))), Is.EqualTo("0,2 12,2 12,7 0,7"));

    [Test]
    public void AWallIsDrawnOut() => Assert.That(Write(FloorEdit.MoveWall(floor, 2, new(5, 9))), Is.EqualTo("0,0 10,0 10,9 0,9"));

    [Test]
    public void ANicheIsPulledOut() => Assert.That(Write(FloorEdit.AddNotch(floor, 0, new(5, 0))), Is.EqualTo("0,0 3,0 3,-2 6,-2 6,0 10,0 10,7 0,7"));

    [Test]
    public void NoCornerCanLieOnAnother() => Assert.That(FloorEdit.MoveCorner(floor, 1, new(0, 0)), Is.Null);

    [Test]
    public void NoWallCanLieOnTheOppositeOne() => Assert.That(FloorEdit.MoveWall(floor, 0, new(5, 7)), Is.Null);

    [Test]
    public void WhatIsDrawnByTheMouseIsSavedAndPlayed()
    {
        string drawn = OwnRoom("drawn");
        string before = Read("catacombs/embalmers_gallery");
        File.WriteAllText(RoomFiles.PathOf(drawn), before);
        RoomEditor.Begin(drawn);
        for (int i = 0; i == 0 || GamePlayStateManager.Inst is not { isInitialize: true }; i++) Steps(1);
        Steps(5);
        Vector2 from = new(8, 7.6f), to = new(9, 7.6f);
        Hold(from);
        Hold(from, Key.MouseLeft);
        Hold(to, Key.MouseLeft);
        Hold(to);
        Hold(to, Key.LeftControl, Key.S); // saves
        Assert.That(Read(drawn), Is.EqualTo(before.Replace("AcidBarrel 8,7.2", "AcidBarrel 9,7.2")));

        Hold(to);
        Hold(to, Key.P); // plays
        Seconds(1);
        Assert.That(CanAct);
        Assert.That(Room.conf.roomProps.Count(it => it.pos == new Vector2(9, 7.2f)), Is.EqualTo(1));

        static void Hold(Vector2 place, params Key[] keys) => Steps(2, Hands.Holding(Camera.Main!.ToPixel(place), keys));
    }
}
