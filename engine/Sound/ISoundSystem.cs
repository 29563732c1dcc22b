using System;

namespace GameEngine;

/// <summary>The sound system, which loads banks of sound events and plays them for the listeners.</summary>
/// <remarks>Use it from the main thread only. No method throws: an invalid handle returns <see cref="SoundResult.ERR_INVALID_HANDLE"/>.</remarks>
public interface ISoundSystem
{
    bool IsValid { get; }

    SoundResult GetMixer(out ISoundMixer mixer);

    /// <summary>Initialises the system. Returns <see cref="SoundResult.OK"/> even without a sound card.</summary>
    SoundResult Initialize(int maximumChannels, SoundSystemFlags flags);

    SoundResult FlushCommands();

    /// <summary>Updates all states and positions, and runs the callbacks. Call it once per frame.</summary>
    SoundResult Update();

    SoundResult SetNumListeners(int count);

    /// <summary>Sets the position and orientation of one of the listeners 0 to 7.</summary>
    SoundResult SetListenerAttributes(int listener, in SoundAttributes attributes);

    /// <summary>Starts to load a bank. It is ready after a later <see cref="Update"/>.</summary>
    SoundResult LoadBankMemory(byte[] bytes, out ISoundBank bank);

    SoundResult FlushSampleLoading();

    SoundResult GetEventById(Guid id, out ISoundEvent description);

    SoundResult GetBusById(Guid id, out ISoundBus bus);

    /// <summary>Shuts the system down, invalidating all handles.</summary>
    SoundResult Release();
}
