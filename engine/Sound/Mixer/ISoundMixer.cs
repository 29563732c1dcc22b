namespace GameEngine;

/// <summary>The low-level part of the sound system: the output, the level meter, and sounds that the program supplies.</summary>
public interface ISoundMixer
{
    /// <summary>The level of the last mixed block; 0 unless metering is enabled.</summary>
    SoundLevel Level { get; }

    /// <summary>Has no effect. Without an audio device, the engine mixes silently by itself.</summary>
    SoundResult SetOutput(SoundOutput output);

    /// <summary>Has no effect. The engine always mixes the 32 loudest sounds.</summary>
    SoundResult SetSoftwareChannels(int channels);

    /// <summary>Has no effect. The engine always mixes 48 kHz stereo, and the audio device converts it.</summary>
    SoundResult SetSoftwareFormat(int sampleRate, SoundSpeakerMode speakers, int rawSpeakers);

    SoundResult SetAdvancedSettings(SoundAdvancedSettings settings);

    SoundResult SetMeteringEnabled(bool input, bool output);

    /// <summary>Pauses all sounds until <see cref="MixerResume"/>.</summary>
    SoundResult MixerSuspend();

    SoundResult MixerResume();

    SoundResult CreateSound(string name, SoundMode mode, SoundBufferInfo info, out ISoundBuffer sound);
}
