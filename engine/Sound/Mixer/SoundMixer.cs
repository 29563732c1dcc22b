/*
 * Carries out low-level mixer requests for a SoundEngine and answers each with a result code,
 * which is an invalid-handle error while the engine is not valid. Output, channel and format
 * requests change nothing, whereas seeding, metering and suspension take effect.
 */
namespace GameEngine;

/// <summary>The engine's implementation of the low-level mixer interface.</summary>
internal sealed class SoundMixer(SoundEngine engine) : ISoundMixer
{
    private bool _isMetering;

    /// <summary>
    /// Reads as all zeros until SetMeteringEnabled turns output metering on; its input flag has no
    /// effect.
    /// </summary>
    public SoundLevel Level => _isMetering ? engine.Core.Level : default;

    private SoundResult Status => engine.IsValid ? SoundResult.OK : SoundResult.ERR_INVALID_HANDLE;

    public SoundResult SetOutput(SoundOutput output) => Status;

    public SoundResult SetSoftwareChannels(int channels) => Status;

    public SoundResult SetSoftwareFormat(int sampleRate, SoundSpeakerMode speakers, int rawSpeakers) => Status;

    public SoundResult SetAdvancedSettings(SoundAdvancedSettings settings)
    {
        // A seed of 0 leaves the random state as it is.
        if (settings.RandomSeed != 0)
            engine.Core.Seed(settings.RandomSeed);
        return Status;
    }

    public SoundResult SetMeteringEnabled(bool input, bool output)
    {
        _isMetering = output;
        return Status;
    }

    public SoundResult MixerSuspend() => Suspend(true);

    public SoundResult MixerResume() => Suspend(false);

    public SoundResult CreateSound(string name, SoundMode mode, SoundBufferInfo info, out ISoundBuffer sound)
    {
        var isValid = IsValid(info);
        // The sound is assigned even on failure, so a caller that ignores the result still gets a
        // buffer object.
        sound = new SoundBuffer(isValid ? info : new SoundBufferInfo(0, 1, BankFile.Frequency), isValid);
        if (!engine.IsValid)
            return SoundResult.ERR_INVALID_HANDLE;
        return isValid ? SoundResult.OK : SoundResult.ERR_BAD_DATA;
    }

    /// <summary>
    /// The length is in bytes and must hold whole float frames: with 2 channels, 16 passes and 12
    /// fails. Checking the channels first keeps the remainder from dividing by zero.
    /// </summary>
    private static bool IsValid(SoundBufferInfo info) =>
        info.Channels is >= 1 and <= ClipDecoder.MaxChannels
        && info.Frequency is >= 1 and <= ClipDecoder.MaxFrequency
        && info.Length >= 0
        && info.Length % (sizeof(float) * info.Channels) == 0;

    private SoundResult Suspend(bool suspended)
    {
        if (engine.IsValid)
            engine.Core.IsSuspended = suspended;
        return Status;
    }
}
