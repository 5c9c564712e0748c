namespace LanternsBelow;

/// <summary>Lays things on the floor of a room, around a place: apart from each other, where the hero can stand, and never in a trap.</summary>
public static class ItemDroperHelper
{
    const float DistanceStep = 0.25f; // tiles from one ring to the next
    const int FirstRing = 2, LastRing = 16; // counted in such steps
    const float FreeRadius = 0.3f; // tiles around a thing in which no wall, furniture or trap may be
    const float DistanceApart = 0.35f; // tiles between two things
    const float ArmLength = 0.6f; // tiles that the hero reaches beyond the floor that can be walked on

    static readonly Layer solid = Layers.Wall | Layers.Border | Layers.Item | Layers.Gap | Layers.Veil;
    static Collider[] touched = new Collider[16];

    public static void DropItem(ItemData itemData, Room room, Vector2 from) => DropItem([ChestItemUtility.MakeItem(itemData.Id)], room, from);

    /// <summary>Lays things on rings around a place, on the nearest ring first. If there are too few good places, the others go to worse ones.</summary>
    /// <param name="isHereFree">the first one may lie at the place itself, since what held it is gone</param>
    /// <param name="dropper">the name of what drops the things, for the log</param>
    /// <param name="chest">the chest that they were in, close to which they may lie</param>
    public static void DropItem(IReadOnlyList<SceneObject> items, Room room, Vector2 from, bool isHereFree = false, string dropper = "", Chest? chest = null)
    {
        List<Vector2> taken = [.. room.pickableItemsContainer.Children.Select(it => it.Get<DroppableObject>()?.Place ?? it.Position)];
        List<Vector2> wayOfHero = [];
        int laidCount = 0;
        if (isHereFree && items.Count > 0 && IsInReach(from)) Lay(from);
        // good places are in the hero's reach, in sight, and away from other things that he would use instead of taking these
        LayAround(it => IsInReach(it) && !PlayerTriggerInteractiveObjects.IsRoomThingUsableAt(it) && !IsHiddenByBody(it));
        LayAround(IsInReach);
        LayAround(_ => true);
        if (laidCount < items.Count) Log.Warning($"No room to drop {items.Count - laidCount} items for {dropper}");
        while (laidCount < items.Count) Lay(from + (room.middle - from).Normalized() * Rng.Real(FreeRadius, 2 * DistanceApart)); // the last ones lie in a heap

        void LayAround(Predicate<Vector2> isGood)
        {
            for (int ring = FirstRing; ring <= LastRing && laidCount < items.Count; ring++)
            {
                // not above the place, nor aslant above a chest, where the player would not see them
                float[] angles = [.. AngleHelper.GetAngles8().Where(it => it != 90 && (chest == null || it is not (45 or 135)))];
                angles.Shuffle();
                foreach (float angle in angles)
                {
                    var spot = AngleHelper.GetPos(from, angle, ring * DistanceStep);
                    if (laidCount < items.Count && IsFree(spot) && isGood(spot)) Lay(spot);
                }
            }
        }

        bool IsInReach(Vector2 spot)
        {
            // only the hero's room has a map of its ways
            if (room != ZoneManager.instance?.actualRoom || PlayerManager.instancePlayer is not { } hero) return true;
            var floor = NavMapManager.Instance!.allObstaclesMap;
            // out of a chest things may lie a little beside the floor that can be walked on: the hero's arm is long enough
            if (!floor.IsOnFloor(spot) && (chest == null || Vector2.Distance(floor.Pull(spot), spot) > ArmLength)) return false;
            floor.FindWay(hero.Position, spot, wayOfHero);
            return wayOfHero.Count > 0;
        }

        bool IsHiddenByBody(Vector2 spot) =>
            room.enemiesContainer.AllBelow<UnitEnemy>().Exists(it => it.isDead && it.Position.Y < spot.Y && it.spriteRenderer.Bounds.Contains(spot));

        bool IsFree(Vector2 spot)
        {
            if (!room.IsPointWithinRoom(spot) || taken.Exists(it => Vector2.Distance(it, spot) < DistanceApart)) return false;
            int count = Physics.OverlapCircle(spot, FreeRadius, Layer.All, touched);
            foreach (var other in touched.AsSpan(0, count))
            {
                var thing = other.Object;
                if (solid.Has(thing.Layer) && thing != chest?.Object) return false;
                if (thing.GetAbove<Trap>() != null || thing.Get<DamageArea>() != null) return false;
            }
            return true;
        }

        void Lay(Vector2 spot)
        {
            var item = items[laidCount++];
            taken.Add(spot);
            room.Lay(item, spot);
            if (item.Get<DroppableObject>() is { } dropped) dropped.AnimateDrop(from, spot);
            else Log.Error($"DroppableObject is not found in {item.Name}");
        }
    }
}
