namespace LanternsBelow;

/// <summary>Weather, dust, creaking boards and other small effects, which room files place.</summary>
public static class Atmosphere
{
    static readonly Colour Dust = new(0.85f, 0.78f, 0.62f, 0.5f), RainColour = new(0.85f, 0.95f, 1.15f, 0.45f);

    static readonly Template Fall = new("Effects/FallingDust", it =>
    {
        it.Add(new Particles
        {
            Burst = 14, IsLooping = false, Lifetime = (0.6f, 1.3f), Speed = (0, 0.3f), Area = new(0.8f, 0.2f), Pull = new(0, -3), Drag = 0.5f,
            Scale = (1, 2), Colour = Dust, SortingLayer = Sorting.Effects,
        });
        it.Add<ParticleKiller>();
    });

    /// <summary>Rain, wherever the camera is: as much as a wide picture holds.</summary>
    static readonly Template Rain = new("Effects/Rain", it =>
    {
        it.Add(new Particles
        {
            Sprites = [Sheet.Load("world/bits").Sprites["rain"]], Rate = 620, Lifetime = (0.25f, 0.45f), Speed = (17, 22), Direction = -90,
            Spread = 0, Area = new(36, 26), Colour = RainColour, EndColour = RainColour, SortingLayer = Sorting.Effects,
        });
        it.Add<FollowToCamera>();
    });

    static readonly Template Puff = new("Effects/Steam", it =>
    {
        it.Add(new SpriteRenderer { SortingLayer = Sorting.Effects, Colour = new(2.6f, 2.7f, 2.9f, 0.75f), Glow = 0.2f });
        it.Add(new Animator(new("world/visuals", "Steam")));
        it.Add(new AnimationEventHelper { FirstEvent = () => PlaySound(Hiss, it, volume: 0.16f) });
    });

    static AudioClip[] Hiss => field ??= AudioClip.LoadTakes("effects/steam");

    public static readonly Template
        Storm = new("Air/Storm", it =>
        {
            it.Add<Lightning>();
            it.Add(new EnvironmentSoundPlayer { soundToPlay = [AudioClip.Load("backgrounds/rain")], soundVolume = 1, type = AudioType.Environment });
            Rain.Instantiate(parent: it);
            Rain.Instantiate(parent: it).Add(new SetLayer { layer = Sorting.Floor, order = 400 }); // behind all figures
            it.AddChild("Sky", at: new(-8, -4)).Add(new MovingClouds
            {
                cloud = Sheet.Load("world/bits").Sprites["clouds"], amountTiles = new(4, 5), colour = new(1, 1, 1, 0.4f), sortingLayer = Sorting.Effects,
                moveSpeed = 0.9f, disappearGap = 0,
            });
        }),

        Steam = new("Air/Steam",
            it => it.Add(new RandomTimeTrigger { triggerTime = new(1.5f, 6), OnTriggerEvent = () => Puff.Instantiate(it.Position, parent: it) })),

        Motes = new("Air/Motes", it =>
        {
            it.Add(new Particles
            {
                Rate = 5, Lifetime = (4, 7), Speed = (0.05f, 0.2f), Area = new(16, 9), Scale = (1, 1), Colour = Dust, Glow = 0.25f,
                SortingLayer = Sorting.Effects
            });
            it.Add<FollowToCamera>();
        }),

        SnowIndoors = new("Air/SnowIndoors", it => Snow(it, rate: 26, speed: (0.25f, 0.7f), direction: -100)),
        Snowfall = new("Air/Snowfall", it => Snow(it, rate: 74, speed: (0.5f, 1.1f), direction: -105)),
        Snowstorm = new("Air/Snowstorm", it => Snow(it, rate: 240, speed: (5, 9), direction: -160)),

        FallingDust = new("Air/FallingDust", it =>
        {
            var sounds = AudioClip.LoadTakes("effects/step_grass");
            it.Add(new RandomTimeTrigger
            {
                triggerTime = new(5, 16),
                OnTriggerEvent = () =>
                {
                    Fall.Instantiate(it.Position, parent: it);
                    PlaySound(sounds, it, volume: 0.25f);
                },
            });
        }),

        LooseBoard = new("Air/LooseBoard", it =>
        {
            var sounds = AudioClip.LoadTakes("effects/step_wood");
            it.Add(new BoxCollider { Size = new(0.9f, 0.5f), IsTrigger = true });
            it.Add(new TriggerHelper { events = [() => PlaySound(sounds, it, volume: 0.8f, pitch: 0.55f)] });
        }),

        Whisper = new("Air/Whisper", it =>
        {
            var sounds = AudioClip.LoadTakes("effects/whisper");
            it.Add(new PCDistanceTrigger { targetDistance = 2.4f, OnPCEnter = () => PlaySound(sounds, it, volume: 0.6f) });
        }),

        NearChains = new("Air/NearChains", it =>
        {
            it.Add(new SpriteRenderer
            {
                Sprite = Sheet.Load("world/catacombs").Sprites["chains"], SortingLayer = Sorting.Effects, Colour = new(0.05f, 0.06f, 0.09f, 0.9f),
            });
            it.LocalScale = new(2);
            it.Add(new ParallaxEffect { offsetFactor = new(0.35f, 0.12f) }); // between the hero and the player
        }),

        LookUp = new("Air/LookUp", it =>
        {
            it.Add(new BoxCollider { Size = new(4, 2), IsTrigger = true });
            it.Add(new CameraOffsetTrigger { cameraOffset = new(0, 1.5f) });
        });

    static void Snow(SceneObject it, float rate, (float, float) speed, float direction)
    {
        it.Add(new Particles
        {
            Rate = rate, Lifetime = (3, 6), Speed = speed, Direction = direction, Spread = 14, Area = new(26, 17), Scale = (1, 2),
            Colour = new(0.86f, 0.94f, 1.1f, 0.9f), EndColour = new(0.7f, 0.85f, 1.1f, 0), Glow = 0.35f, SortingLayer = Sorting.Effects
        });
        it.Add<FollowToCamera>();
    }

    /// <summary>Adds motes that hang in the light, and turn.</summary>
    internal static void AddDust(this SceneObject light, Vector2 area, Colour colour) => light.AddChild("Dust", at: new(0, 1)).Add(new Particles
    {
        Rate = 5, Lifetime = (2.5f, 5), Speed = (0.05f, 0.2f), Direction = 90, Spread = 180, Area = area, Scale = (1, 1), Colour = colour,
        EndColour = colour with { A = 0 }, Glow = 1, SortingLayer = Sorting.Effects,
    });

    static void PlaySound(AudioClip[] sounds, SceneObject at, float volume, float pitch = 1) =>
        SoundManager.Instance?.GetFreeAudioSource()?.SetClip(sounds).SetType(AudioType.Environment).SetVolume(volume).SetPitch(pitch)
            .SetPosition(at.Position).Play();
}
