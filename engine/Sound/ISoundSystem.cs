using System;

namespace GameEngine;

/// <summary>Plays authored sound events: loads their banks, knows the listeners and reports what happens.</summary>
/// <remarks>Main thread only. A dead handle answers <see cref="SoundResult.ERR_INVALID_HANDLE"/>; nothing here throws.</remarks>
public interface ISoundSystem
{
    bool IsValid { get; }

    SoundResult GetMixer(out ISoundMixer mixer);

    /// <summary>Starts the sound; answers <see cref="SoundResult.OK"/> on a machine without a sound card too.</summary>
    SoundResult Initialize(int maximumChannels, SoundSystemFlags flags);

    SoundResult FlushCommands();

    /// <summary>Once a frame. Only here do states and positions change by themselves, and only here do callbacks run.</summary>
    SoundResult Update();

    SoundResult SetNumListeners(int count);

    /// <summary>Places one of the listeners 0 to 7.</summary>
    SoundResult SetListenerAttributes(int listener, in SoundAttributes attributes);

    /// <summary>Returns at once; the bank is loaded after a later <see cref="Update"/>.</summary>
    SoundResult LoadBankMemory(byte[] bytes, out ISoundBank bank);

    SoundResult FlushSampleLoading();

    SoundResult GetEventById(Guid id, out ISoundEvent description);

    SoundResult GetBusById(Guid id, out ISoundBus bus);

    /// <summary>Ends everything. All handles are dead afterwards.</summary>
    SoundResult Release();
}
