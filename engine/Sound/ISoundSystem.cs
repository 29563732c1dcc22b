using System;

namespace GameEngine;

/// <summary>Plays authored sound events: loads their banks, knows the listeners and reports what happens.</summary>
/// <remarks>Use it from the main thread only. An invalid handle returns <see cref="SoundResult.ERR_INVALID_HANDLE"/>; no method throws.</remarks>
public interface ISoundSystem
{
    bool IsValid { get; }

    SoundResult GetMixer(out ISoundMixer mixer);

    /// <summary>Initialises the system. Returns <see cref="SoundResult.OK"/> even without a sound card.</summary>
    SoundResult Initialize(int maximumChannels, SoundSystemFlags flags);

    SoundResult FlushCommands();

    /// <summary>Updates states and positions, and runs callbacks. Call it once per frame.</summary>
    SoundResult Update();

    SoundResult SetNumListeners(int count);

    /// <summary>Places one of the listeners 0 to 7.</summary>
    SoundResult SetListenerAttributes(int listener, in SoundAttributes attributes);

    /// <summary>Returns at once; the bank is loaded after a later <see cref="Update"/>.</summary>
    SoundResult LoadBankMemory(byte[] bytes, out ISoundBank bank);

    SoundResult FlushSampleLoading();

    SoundResult GetEventById(Guid id, out ISoundEvent description);

    SoundResult GetBusById(Guid id, out ISoundBus bus);

    /// <summary>Shuts the system down, invalidating all handles.</summary>
    SoundResult Release();
}
