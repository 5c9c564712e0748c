namespace LanternsBelow;

/// <summary>Dagon, who cannot be hurt. With each broken lamp he opens his jaws wider; when the time is over, he comes out of the sea.</summary>
public sealed class Dagon : Component
{
    public const float DieTime = 3.8f; // seconds in which Dagon sinks and the submarine comes in
    const float RoarTime = 1.2f, ComeTime = 2.4f; // seconds
    const float Depth = 9; // tiles that Dagon sinks
    const float ArmsDepth = 2.5f; // tiles that his arms hang down over the shore
    const float FarScale = 0.5f; // the submarine is small as long as it is far away

    public float secondsAlive = 240; // seconds that the night lasts
    public float destroyScrystalSecondsFine = 60; // seconds that the hero gains with each broken lamp ("crystal")
    public DrawHealthBossHelper healthViewer = null!;
    public HeavyLids jaws = null!; // Dagon's head, whose pictures open the jaws and the eyes together
    public AudioClip[] scream = AudioClip.LoadTakes("effects/shoggoth_roar");
    public SceneObject submarine = null!; // appears when the night is won
    public Vector2 landing; // where the submarine stops

    float openness; // how wide the jaws stay open after a roar, from 0 to 1

    public void WakeUp() => Roar(0.2f); // when the first lamp is broken
    public void Turn() => Roar(0.4f); // when the second lamp is broken

    void Roar(float opennessAfter)
    {
        openness = opennessAfter;
        Screem(RoarTime);
    }

    public void Screem(float time)
    {
        CameraManager.Instance?.Shake(1, time);
        this.PlayEffect(SoundManager.GetRandomClip(scream));
        jaws.open = 1;
        After(time, () => jaws.open = openness);
    }

    /// <summary>Brings Dagon out of the sea when the night is lost.</summary>
    public void PlayGameOverPlayer()
    {
        Roar(1);
        Move(ComeTime, t => new(0, -1.6f * t * t)); // down the screen, towards the hero
    }

    /// <summary>Lets Dagon sink into the sea when the night is won, while the submarine comes in.</summary>
    public void Die()
    {
        healthViewer.BossDie();
        healthViewer.UpdateHp(0);
        Roar(0);
        submarine.Active = true;
        foreach (var it in Object.AllBelow<SpriteOrder>()) it.Enabled = false; // otherwise Dagon would be drawn over the reef as he moves down
        foreach (var it in Object.AllBelow<SpriteRenderer>()) it.IsMasked = true;
        var surface = Position;
        var far = submarine.LocalPosition;
        var above = Object.Parent!.AddChild("Above the water"); // a square that stands on the water: only there Dagon is drawn
        above.Add(new SpriteMask { Sprite = Sheet.Load("world/effects").Sprites["shade"], Tiled = new(2 * Depth, 2 * Depth) });
        Move(DieTime, t =>
        {
            submarine.LocalPosition = PixelHelper.SnapToPixel(Vector2.Lerp(far, landing, t));
            submarine.LocalScale = new(FarScale + (1 - FarScale) * t);
            float belowSurface = ArmsDepth * Math.Max(0, 1 - 3 * t); // the water covers the arms within a third of the time, not at once
            above.Position = surface - new Vector2(Depth, belowSurface);
            return new(0, -Depth * t * t * (3 - 2 * t));
        }, () => Object.Active = false);
    }

    /// <param name="path">returns how far Dagon is from where he was, at a part of the time from 0 to 1</param>
    void Move(float seconds, Func<float, Vector2> path, Action? then = null)
    {
        var from = Object.LocalPosition;
        StartRoutine(Wait.DuringReal(seconds, t => Object.LocalPosition = PixelHelper.SnapToPixel(from + path(t))), then);
    }
}
