namespace GameEngine;

/// <summary>Owns the running host's mixer, and the audio device while it is needed.</summary>
internal sealed class SoundModule : FrameModule
{
    /// <summary>Half a second of silence, so that waits for a missing clip end.</summary>
    private const int PlaceholderFrames = BankFile.Frequency / 2;

    private static SoundCore? _core;
    private static SoundDriver? _driver;
    private static bool _isForPictures;

    public static SoundCore Core => _core ??= new SoundCore();

    /// <summary>Whether this run may open sound devices.</summary>
    public static bool HasDevice { get; private set; }

    /// <summary>The components that play clips, which need a place and an end of their own.</summary>
    public static SoundPlayers Players { get; } = new();

    /// <summary>The driver that advances the mixer. The first use opens the audio device.</summary>
    public static SoundDriver Driver => _driver ??= MakeDriver();

    public override void Start(EngineHost host)
    {
        Reset();
        // Screenshot runs do not play in real time, so they use no device, but they may still show audio levels.
        _isForPictures = host.Options.IsForScreenshots;
        HasDevice = host.Options.HasWindow && !_isForPictures;
        ContentPack.Register(
            static (path, bytes) => AudioClip.Open(bytes, PackPath.NameOf(path)),
            static path => AudioClip.Create(PackPath.NameOf(path), PlaceholderFrames, 1, BankFile.Frequency));
    }

    public override void ReadInput() => Microphone.Update();

    public override void MoveCameras()
    {
        if (_driver == null)
            return;
        _driver.CatchUp();
        Players.Update();
    }

    public override void Stop()
    {
        Reset();
        HasDevice = false;
    }

    /// <summary>Drives the mixer from the clock instead of an audio device.</summary>
    public static void UseNoDevice()
    {
        if (!HasDevice)
            return;
        HasDevice = false;
        _driver?.Dispose();
        _driver = null;
    }

    private static SoundDriver MakeDriver()
    {
        if (HasDevice)
            return new DeviceSoundDriver(Core);
        return new ClockSoundDriver(Core) { Heard = _isForPictures ? static _ => { } : null };
    }

    private static void Reset()
    {
        Players.Clear();
        Microphone.Close();
        _driver?.Dispose();
        _driver = null;
        _core = null;
    }
}
