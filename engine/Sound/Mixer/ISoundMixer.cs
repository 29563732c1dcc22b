namespace GameEngine;

/// <summary>The mixer below the events: its output, supplied sounds and the level of what is heard.</summary>
public interface ISoundMixer
{
    /// <summary>The last mixed block; silent until metering is on.</summary>
    SoundLevel Level { get; }

    SoundResult SetOutput(SoundOutput output);

    SoundResult SetSoftwareChannels(int channels);

    /// <summary>Stores the format without applying it: the engine always mixes 48 kHz stereo, and the device converts.</summary>
    SoundResult SetSoftwareFormat(int sampleRate, SoundSpeakerMode speakers, int rawSpeakers);

    SoundResult SetAdvancedSettings(SoundAdvancedSettings settings);

    SoundResult SetMeteringEnabled(bool input, bool output);

    /// <summary>No time passes and nothing ends until <see cref="MixerResume"/>.</summary>
    SoundResult MixerSuspend();

    SoundResult MixerResume();

    SoundResult CreateSound(string name, SoundMode mode, SoundBufferInfo info, out ISoundBuffer sound);
}
