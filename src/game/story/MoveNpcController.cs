namespace LanternsBelow;

/// <summary>A scene in which a character walks along a way, and the camera follows him.</summary>
public sealed class MoveNpcController : CutScene
{
    const float MostTime = 30; // seconds after which the scene ends, even if the character is stuck
    const float DistanceApart = 1.1f; // tiles from one character to the next

    public Template npc = null!; // the character who walks
    public int followers; // how many of the same kind follow him
    public SceneObject spawnPoint = null!; // where he appears
    public SceneObject[] npcPoints = []; // the corners of his way
    public float speedMoveCamera = 3;
    public Action OnFinish = () => { };

    readonly List<MovingNPC> company = []; // the leader, then his followers
    int nextPoint; // in npcPoints
    bool isOver;

    MovingNPC leader => company[0];

    protected override void Wake() => npc.Preload();

    public void SpawnAndRunNpc()
    {
        nextPoint = 0;
        isOver = false;
        company.Clear();
        var room = ZoneManager.instance!.actualRoom!;
        for (int i = 0; i <= followers; i++)
            company.Add(npc.Instantiate<MovingNPC>(spawnPoint.Position - new Vector2(i * DistanceApart, 0), parent: room.enemiesContainer));
        Show(Lead(), then: OnFinish);
    }

    IEnumerable<Wait> Lead()
    {
        yield return Wait.Frame; // the characters are placed only in their first frame
        CameraManager.Instance?.FollowToObject(leader.Object, isUnlim: true, speedMoveCamera, callback: null, isHideUI: true);
        CheckFinishPoint();
        for (float t = 0; !isOver && t < MostTime; t += Time.Delta) yield return Wait.Frame;
    }

    /// <summary>Sends all to the next point; behind the last one, the walk is over.</summary>
    public void CheckFinishPoint()
    {
        if (nextPoint >= npcPoints.Length)
        {
            isOver = true;
            return;
        }
        var point = npcPoints[nextPoint++].Position;
        leader.MoveToPoint(point, CheckFinishPoint);
        for (int i = 1; i < company.Count; i++) company[i].MoveToPoint(point - new Vector2(i * DistanceApart * 0.8f, 0)); // closer together than at first
    }

    protected override void Ended()
    {
        foreach (var it in company)
            if (it.Exists()) it.Object.Active = false;
    }
}
