/*
 * Keeps the state of one playing sound in memory and lets a test drive it. The program starts,
 * stops and adjusts it through the interface, while the test calls Raise or End to deliver
 * callbacks, since neither time nor the system's updates advance it. Results come from the
 * system's Record, and only Start and Stop make their state change depend on them.
 */
using System.Collections.Generic;
using System.Linq;
using GameEngine;

namespace Tests.Support;

/// <summary>A sound instance of <see cref="FakeSoundSystem"/>, which plays until the program stops it or the test ends it.</summary>
public sealed class FakeSoundInstance(FakeSoundSystem sound, FakeSoundEvent description) : ISoundInstance
{
    private SoundCallback? _callback;
    /// <summary>
    /// Zero until SetCallback is called, so Raise invokes nothing before then.
    /// </summary>
    private SoundCallbackType _mask;

    public bool IsValid { get; private set; } = true;

    public nint UserData { get; set; }

    public SoundPlaybackState State { get; set; } = SoundPlaybackState.STOPPED;

    public bool IsPaused { get; private set; }

    public int Position { get; set; }

    public SoundAttributes Attributes { get; private set; }

    /// <summary>
    /// Starts with the event's defaults and fixes the set of known names, which must be unique or
    /// ToDictionary throws.
    /// </summary>
    public Dictionary<string, float> Parameters { get; } =
        description.Info.Parameters.ToDictionary(static parameter => parameter.Name, static parameter => parameter.Default);

    /// <summary>Invokes the callback if the program subscribed to this type, and returns the callback's data.</summary>
    public SoundCallbackData Raise(SoundCallbackType type, string marker = "")
    {
        var data = new SoundCallbackData { Marker = marker };
        // The mask is a set of bits: a callback subscribed to STOPPED alone is skipped when
        // SOUND_STOPPED is raised.
        if ((_mask & type) != 0)
            _callback?.Invoke(type, this, data);
        return data;
    }

    /// <summary>Reaches the end of the sound, as a real instance does in an update.</summary>
    public void End()
    {
        // Set before the callbacks run, so that a callback which asks for the playback state
        // already sees STOPPED.
        State = SoundPlaybackState.STOPPED;
        Raise(SoundCallbackType.SOUND_STOPPED);
        Raise(SoundCallbackType.STOPPED);
    }

    public SoundResult GetDescription(out ISoundEvent answer)
    {
        answer = description;
        return sound.Record("GetDescription");
    }

    public SoundResult SetCallback(SoundCallback? callback, SoundCallbackType mask)
    {
        _callback = callback;
        _mask = mask;
        return sound.Record("SetCallback", (int)mask);
    }

    public SoundResult Start()
    {
        var result = sound.Record("Start", description.Info.Path);
        // A scripted error leaves the state as it was, so a failed start does not look like a
        // playing sound.
        if (result == SoundResult.OK)
            State = SoundPlaybackState.PLAYING;
        return result;
    }

    public SoundResult Stop(SoundStopMode mode)
    {
        var result = sound.Record("Stop", description.Info.Path, mode);
        // Any mode but IMMEDIATE leaves a playing sound in STOPPING until the test calls End. A
        // sound that is already stopped stays so, rather than going back to STOPPING. No callback
        // is raised here.
        if (result == SoundResult.OK && State != SoundPlaybackState.STOPPED)
            State = mode == SoundStopMode.IMMEDIATE ? SoundPlaybackState.STOPPED : SoundPlaybackState.STOPPING;
        return result;
    }

    public SoundResult GetPlaybackState(out SoundPlaybackState state)
    {
        state = State;
        return sound.Record("GetPlaybackState");
    }

    public SoundResult SetPaused(bool paused)
    {
        IsPaused = paused;
        return sound.Record("SetPaused", paused);
    }

    public SoundResult GetPaused(out bool paused)
    {
        paused = IsPaused;
        return sound.Record("GetPaused");
    }

    public SoundResult SetParameterByName(string name, float value)
    {
        // Recorded before the name is checked, so an unknown name still appears in Calls and uses
        // up a scripted result, but returns ERR_NOT_FOUND. A known name stores its value even if
        // the scripted result is an error.
        var result = sound.Record("SetParameterByName", name, value);
        if (!Parameters.ContainsKey(name))
            return SoundResult.ERR_NOT_FOUND;
        Parameters[name] = value;
        return result;
    }

    public SoundResult GetParameterByName(string name, out float value)
    {
        var result = sound.Record("GetParameterByName", name);
        return Parameters.TryGetValue(name, out value) ? result : SoundResult.ERR_NOT_FOUND;
    }

    public SoundResult SetTimelinePosition(int milliseconds)
    {
        Position = milliseconds;
        return sound.Record("SetTimelinePosition", milliseconds);
    }

    public SoundResult GetTimelinePosition(out int milliseconds)
    {
        milliseconds = Position;
        return sound.Record("GetTimelinePosition");
    }

    public SoundResult Set3DAttributes(in SoundAttributes attributes)
    {
        Attributes = attributes;
        return sound.Record("Set3DAttributes", attributes.Position);
    }

    public SoundResult SetProperty(SoundProperty property, float value) => sound.Record("SetProperty", property, value);

    public SoundResult Release()
    {
        // Only marks the instance as invalid. It stays in the system's Instances, with its state
        // and callback unchanged, so a test can still inspect it.
        IsValid = false;
        return sound.Record("Release", description.Info.Path);
    }
}
