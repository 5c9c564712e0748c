namespace LanternsBelow;

/// <summary>What makes a place seem inhabited: air that moves, boards that creak, somebody who whispers. A room places it where it belongs.</summary>
public static class Atmosphere
{
    static readonly Colour Dust = new(0.85f, 0.78f, 0.62f, 0.5f);

    static readonly Template Fall = new("Effects/FallingDust", it =>
    {
        it.Add(new Particles
        {
            Burst = 14, IsLooping = false, Lifetime = (0.6f, 1.3f), Speed = (0, 0.3f), Area = new(0.8f, 0.2f), Pull = new(0, -3), Drag = 0.5f, Scale = (1, 2), Colour = Dust, SortingLayer = Sorting.Effects,
        });
        it.Add<ParticleKiller>();
    });

    public static readonly Template
        Motes = new("Air/Motes", it =>
        {
            it.Add(new Particles { Rate = 5, Lifetime = (4, 7), Speed = (0.05f, 0.2f), Area = new(16, 9), Scale = (1, 1), Colour = Dust, Glow = 0.25f, SortingLayer = Sorting.Effects });
            it.Add<FollowToCamera>();
        }),

        FallingDust = new("Air/FallingDust", it =>
        {
            var sounds = AudioClip.LoadTakes("effects/step_grass");
            it.Add(new RandomTimeTrigger
            {
                triggerTime = new(5, 16),
                OnTriggerEvent = () =>
                {
                    Fall.Instantiate(it.Position, parent: it);
                    Hear(sounds, it, volume: 0.25f);
                },
            });
        }),

        LooseBoard = new("Air/LooseBoard", it =>
        {
            var sounds = AudioClip.LoadTakes("effects/step_wood");
            it.Add(new BoxCollider { Size = new(0.9f, 0.5f), IsTrigger = true });
            it.Add(new TriggerHelper { events = [() => Hear(sounds, it, volume: 0.8f, pitch: 0.55f)] });
        }),

        Whisper = new("Air/Whisper", it =>
        {
            var sounds = AudioClip.LoadTakes("effects/whisper");
            it.Add(new PCDistanceTrigger { targetDistance = 2.4f, OnPCEnter = () => Hear(sounds, it, volume: 0.6f) });
        }),

        NearChains = new("Air/NearChains", it =>
        {
            it.Add(new SpriteRenderer { Sprite = Sheet.Load("world/catacombs").Sprites["chains"], SortingLayer = Sorting.Effects, Colour = new(0.05f, 0.06f, 0.09f, 0.9f) });
            it.LocalScale = new(2);
            it.Add(new ParallaxEffect { offsetFactor = new(0.35f, 0.12f) }); // between the hero and whoever looks on
        }),

        LookUp = new("Air/LookUp", it =>
        {
            it.Add(new BoxCollider { Size = new(4, 2), IsTrigger = true });
            it.Add(new CameraOffsetTrigger { cameraOffset = new(0, 1.5f) });
        });

    static void Hear(AudioClip[] sounds, SceneObject at, float volume, float pitch = 1) =>
        SoundManager.Instance?.GetFreeAudioSource()?.SetClip(sounds).SetType(AudioType.Environment).SetVolume(volume).SetPitch(pitch).SetPosition(at.Position).Play();
}
