namespace GameEngine;

/// <summary>The mixer as the program sees it.</summary>
internal sealed class SoundMixer(SoundEngine engine) : ISoundMixer
{
    private bool _isMetering;

    public SoundOutput Output { get; private set; }

    public SoundLevel Level => _isMetering ? engine.Core.Level : default;

    private SoundResult Alive => engine.IsValid ? SoundResult.OK : SoundResult.ERR_INVALID_HANDLE;

    public SoundResult SetOutput(SoundOutput output)
    {
        Output = output;
        return Alive;
    }

    public SoundResult SetSoftwareChannels(int channels) => Alive;

    public SoundResult SetSoftwareFormat(int sampleRate, SoundSpeakerMode speakers, int rawSpeakers) => Alive;

    public SoundResult SetAdvancedSettings(SoundAdvancedSettings settings)
    {
        if (settings.RandomSeed != 0)
            engine.Core.Seed(settings.RandomSeed);
        return Alive;
    }

    public SoundResult SetMeteringEnabled(bool input, bool output)
    {
        _isMetering = output;
        return Alive;
    }

    public SoundResult MixerSuspend() => Suspend(true);

    public SoundResult MixerResume() => Suspend(false);

    public SoundResult CreateSound(string name, SoundMode mode, SoundBufferInfo info, out ISoundBuffer sound)
    {
        var isPlayable = info.Channels is >= 1 and <= 8 && info.Frequency is >= 1 and <= 384_000 && info.Length >= 0
            && info.Length % (sizeof(float) * info.Channels) == 0;
        sound = new SoundBuffer(isPlayable ? info : new SoundBufferInfo(0, 1, BankFile.Frequency), isPlayable);
        return !engine.IsValid ? SoundResult.ERR_INVALID_HANDLE : isPlayable ? SoundResult.OK : SoundResult.ERR_BAD_DATA;
    }

    private SoundResult Suspend(bool suspended)
    {
        if (engine.IsValid)
            engine.Core.IsSuspended = suspended;
        return Alive;
    }
}
