namespace LanternsBelow;

/// <summary>Ties events to a thing or a person of a room: to its use, to the hero's coming, or to what is done elsewhere.</summary>
public static partial class Tale
{
    extension(SceneObject it)
    {
        /// <summary>Marks a thing as done in the zone and in its save. Each thing that happens only once begins with this event.</summary>
        /// <param name="restore">makes the thing look done: called in a resumed zone and for copies in other rooms, but not when this event runs</param>
        /// <param name="name">under which it is saved, if not the object's</param>
        public GamePlayEvent MarkDone(Action restore, string? name = null)
        {
            var status = it.Add(new QuestStatusHelper { questKey = name ?? it.Name, OnActivate = restore });
            return Do(status.FinishAll);
        }

        /// <summary>Does something when the hero uses it, but only once in a zone, also if the same thing stands in several rooms.</summary>
        public RoomObjectTrigger UsedOnce(params GamePlayEvent[] then)
        {
            RoomObjectTrigger trigger = new();
            trigger.gamePlayEvents = [it.MarkDone(trigger.Open), Do(trigger.Open), .. then];
            return it.Add(trigger);
        }

        /// <summary>Does something once, when the hero comes near.</summary>
        public void MetOnce(float distance, params GamePlayEvent[] then)
        {
            CollisionEventTrigger trigger = new() { isOneCallEvent = true };
            trigger.gamePlayEvents = [it.MarkDone(() => trigger.isUsed = true, it.Name + ", met"), .. then];
            var near = it.AddChild("Near"); // a child, so that it is on no layer that stops shots
            near.Add(new CircleCollider { Radius = distance, IsTrigger = true, ContactLayers = Layers.Player });
            near.Add(trigger);
        }

        /// <summary>Does something when the room can be seen for the first time.</summary>
        public void EnteredOnce(params GamePlayEvent[] then)
        {
            EnterToRoomEventTrigger trigger = new() { delay = 0.8f };
            trigger.gamePlayEvents = [it.MarkDone(() => trigger.isStarted = true, it.Name + ", entered"), .. then];
            it.Add(trigger);
        }

        /// <summary>Does something the first time that it is run in this zone, and nothing afterwards.</summary>
        public GamePlayEvent FirstTime(string name, params GamePlayEvent[] then)
        {
            bool isOver = false;
            var happens = All([it.MarkDone(() => isOver = true, name), .. then]);
            return new CallEvent
            {
                parts = then,
                act = sender =>
                {
                    if (isOver) return;
                    isOver = true;
                    happens.Run(sender);
                },
            };
        }

        /// <summary>Makes a thing ask each time that it is used, until an answer <see cref="Ends"/> it, or the event <see cref="Finish"/> does.</summary>
        /// <param name="picture">the thing's picture from then on</param>
        public QuestCloseObject Asks(GamePlayEvent question, string? picture = null)
        {
            QuestCloseObject thing = new() { closeEvent = question };
            thing.OnOpen = ShowOpen;
            thing.events = [it.MarkDone(() =>
            {
                thing.SetOpentStatus();
                ShowOpen();
            })];
            return it.Add(thing);

            void ShowOpen()
            {
                if (picture != null) it.Get<SpriteRenderer>()!.Sprite = StoryThings.Picture(picture);
            }
        }

        /// <summary>Makes a thing that <see cref="Asks"/> ask no more.</summary>
        public GamePlayEvent Finish() => Do(() => it.Get<QuestCloseObject>()!.Open());

        /// <summary>Lets an enemy come out of a thing that <see cref="Asks"/>. When it is dead, the thing is done, and the other events happen.</summary>
        public GamePlayEvent Releases(Template enemy, Vector2 offset, params GamePlayEvent[] then)
        {
            var exit = it.Add(new QuestSpawnEnemy { enemy = enemy, offset = offset });
            return Do(() =>
            {
                if (it.Get<QuestCloseObject>() is not { } thing) return; // the hero has left the zone meanwhile
                thing.SetOpentStatus(); // asks no more during the fight, but is done only after it
                it.Add(new ObserverEnemyDie { enemy = exit.SpawnEnemies(), OnDie = Finished });

                void Finished()
                {
                    thing.Open();
                    foreach (var next in then) next.Run(thing);
                }
            });
        }

        /// <summary>Does something when <see cref="Switch"/> names the key, in whatever room of the zone, also if this room was not entered yet.</summary>
        public void WhenSwitched(string key, Action then)
        {
            var copy = it.Add(new QuestStatusObjectHelper { sourceTemplateHash = key, OnActivate = then });
            it.Add(new EnterToRoomEventTrigger { OnEnterRoom = CatchUp });

            void CatchUp()
            {
                bool wasSwitched = ZoneManager.instance!.objectsStatus.GetStatus(copy, isActive: false);
                if (wasSwitched) then();
            }
        }

        /// <summary>Shows a line above the thing or character, for those without a dialog.</summary>
        public GamePlayEvent Says(int text) => Do(() => GameUIMessages.DisplayUnitText(text, new(0.8f, 0.86f, 0.78f), it.Speaker));

        /// <summary>The speaker: the thing itself, or, if it only marks a place, the seller who stands there.</summary>
        SceneObject Speaker => it.GetBelow<SpriteRenderer>() != null ? it
            : it.GetAbove<Room>()?.Object.AllBelow<Seller>().Find(seller => Vector2.Distance(seller.Position, it.Position) < 2)?.Object ?? it;
    }
}
