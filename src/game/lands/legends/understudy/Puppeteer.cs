namespace LanternsBelow;

/// <summary>Moves the gloves above the stage. One of them holds the double on a string, follows him, and nods at each of his steps.</summary>
public sealed class Puppeteer : Component
{
    const float FollowShare = 0.22f; // the part of the double's way that the glove goes
    const float NodPace = 7, GlovePace = 5;
    const float NodHeight = 0.5f, ShoulderHeight = 1.7f; // tiles

    public SceneObject[] gloves = [];
    public SpriteRenderer thread = null!;

    Vector2[] places = [];
    UnitEnemy? player;
    bool isLoose;

    /// <param name="isLoose">whether the double has no string any more</param>
    public void Hold(UnitEnemy player, bool isLoose)
    {
        this.player = player;
        this.isLoose = isLoose;
    }

    protected override void FirstFrame() => places = [.. gloves.Select(it => it.LocalPosition)];

    protected override void LateFrame()
    {
        var held = player is { isDead: false } ? player : null;
        float aside = held == null ? 0 : held.Position.X - Position.X;
        int near = aside < 0 ? 0 : 1;
        for (int i = 0; i < gloves.Length; i++)
        {
            bool isBusy = held != null && i == near;
            float nod = 0;
            if (isBusy && held!.body!.Velocity.Length() > 0.5f) nod = NodHeight * MathF.Abs(MathF.Sin((float)(Time.Now * NodPace % (2 * MathF.PI))));
            var place = places[i] + new Vector2(isBusy ? FollowShare * aside : 0, -nod);
            gloves[i].LocalPosition = Vector2.Lerp(gloves[i].LocalPosition, place, Math.Min(1, GlovePace * Time.Delta));
        }
        thread.Enabled = held != null && !isLoose;
        if (!thread.Enabled) return;
        var from = held!.Position + new Vector2(0, ShoulderHeight);
        var way = gloves[near].Position - from;
        thread.Object.Position = from;
        thread.Object.LocalRotation = AngleHelper.Vector2EulerZ(way) - 90;
        thread.Tiled = new(2 / Sprite.PixelsPerUnit, way.Length());
    }
}
