namespace GameEngine;

/// <summary>Owns the mixer of the running host, and the audio device if there is one.</summary>
internal sealed class SoundModule : FrameModule
{
    /// <summary>The length of the silent placeholder for a missing clip: half a second, so that code that waits for its end continues.</summary>
    private const int PlaceholderFrames = BankFile.Frequency / 2;

    private static SoundCore? _core;
    private static SoundDriver? _driver;
    private static bool _isForScreenshots;

    public static SoundCore Core => _core ??= new SoundCore();

    /// <summary>Whether this run may open sound devices.</summary>
    public static bool HasDevice { get; private set; }

    /// <summary>The clips that are played at a position without a component.</summary>
    public static SoundPlayers Players { get; } = new();

    /// <summary>The driver of the mixer. Its first use opens the audio device.</summary>
    public static SoundDriver Driver => _driver ??= MakeDriver();

    public override void Start(EngineHost host)
    {
        Reset();
        // Screenshot runs do not play in real time, so they use no device, but they may still show audio levels.
        _isForScreenshots = host.Options.IsForScreenshots;
        HasDevice = host.Options.HasWindow && !_isForScreenshots;
        ContentPack.Register(
            static (path, bytes) => AudioClip.Open(bytes, PackPath.NameOf(path)),
            static path => AudioClip.Create(PackPath.NameOf(path), PlaceholderFrames, 1, BankFile.Frequency));
    }

    public override void ReadInput() => Microphone.Update();

    public override void LayOut()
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

    private static SoundDriver MakeDriver()
    {
        if (HasDevice)
            return new DeviceSoundDriver(Core);
        return new ClockSoundDriver(Core) { Mixes = _isForScreenshots };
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
