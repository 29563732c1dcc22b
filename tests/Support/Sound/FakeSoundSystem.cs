/*
 * Simulates the sound engine in memory, acting as system, mixer and bus at once. It hands out
 * banks, events, instances and buffers that refer back to it, and their calls meet in Record,
 * which logs them and picks the result. A test adds events and scripted answers before the program
 * makes the calls they affect, then inspects Calls and Instances. Nothing advances by itself:
 * Update only raises a count, which banks use to finish loading.
 */
using System;
using System.Collections.Generic;
using System.Globalization;
using System.Linq;
using GameEngine;

namespace Tests.Support;

/// <summary>A fake sound system for tests, which records every call, returns scripted results and raises callbacks on demand.</summary>
public sealed class FakeSoundSystem : ISoundSystem, ISoundMixer, ISoundBus
{
    /// <summary>
    /// Keyed by call name, not by object: results queued for "Start" go to whichever instances
    /// start next.
    /// </summary>
    private readonly Dictionary<string, Queue<SoundResult>> _answers = [];

    /// <summary>Every call in order: its name, then the arguments that matter to tests.</summary>
    public List<string> Calls { get; } = [];

    /// <summary>The events that can be played. Every loaded bank contains all of them.</summary>
    public Dictionary<Guid, FakeSoundEvent> Events { get; } = [];

    /// <summary>All instances that have been created, oldest first.</summary>
    public List<FakeSoundInstance> Instances { get; } = [];

    /// <summary>The state in which loading banks end.</summary>
    public SoundLoadingState BankState { get; set; } = SoundLoadingState.LOADED;

    public int Updates { get; private set; }

    public bool IsValid { get; private set; } = true;

    public SoundLevel Level => default;

    /// <summary>Queues the results of the next calls with that name; later calls succeed again.</summary>
    public void Answer(string call, params SoundResult[] results)
    {
        if (!_answers.TryGetValue(call, out var answers))
        {
            answers = new Queue<SoundResult>();
            _answers.Add(call, answers);
        }

        // Adds to results still waiting under that name. After one error is queued for "Start",
        // the next Start returns it and the one after returns OK.
        foreach (var result in results)
            answers.Enqueue(result);
    }

    public FakeSoundEvent AddEvent(Guid id, string path = "", bool is3D = false, int milliseconds = 1000, params SoundParameter[] parameters)
    {
        var added = new FakeSoundEvent(this, new SoundEventInfo(id, path, parameters, []), is3D, milliseconds);
        // An existing event with this id is replaced and becomes invalid.
        Events[id] = added;
        return added;
    }

    public SoundResult GetMixer(out ISoundMixer mixer)
    {
        mixer = this;
        return Record("GetMixer");
    }

    public SoundResult Initialize(int maximumChannels, SoundSystemFlags flags)
    {
        // The same fake also serves as the second system when the program retries.
        IsValid = true;
        return Record("Initialize", maximumChannels, flags);
    }

    public SoundResult FlushCommands() => Record("FlushCommands");

    public SoundResult Update()
    {
        // Counts even when the scripted result is an error, so banks still progress.
        Updates++;
        return Record("Update");
    }

    public SoundResult SetNumListeners(int count) => Record("SetNumListeners", count);

    public SoundResult SetListenerAttributes(int listener, in SoundAttributes attributes) =>
        Record("SetListenerAttributes", listener, attributes.Position);

    public SoundResult LoadBankMemory(byte[] bytes, out ISoundBank bank)
    {
        // The bytes are not parsed, only their length is recorded. The bank is handed out even if
        // the result is an error.
        bank = new FakeSoundBank(this);
        return Record("LoadBankMemory", bytes.Length);
    }

    public SoundResult FlushSampleLoading() => Record("FlushSampleLoading");

    public SoundResult GetEventById(Guid id, out ISoundEvent description)
    {
        var result = Record("GetEventById", id);
        var found = Events.TryGetValue(id, out var known);
        // An unknown id gets a silent placeholder of length 0 that is not added to Events, so the
        // out value is never null.
        description = known ?? new FakeSoundEvent(this, new SoundEventInfo(id, "", [], []), false, 0);
        // A scripted error takes precedence; ERR_NOT_FOUND replaces only an OK.
        return result == SoundResult.OK && !found ? SoundResult.ERR_NOT_FOUND : result;
    }

    public SoundResult GetBusById(Guid id, out ISoundBus bus)
    {
        // Any id yields this same object, so the recorded id is what tells buses apart.
        bus = this;
        return Record("GetBusById", id);
    }

    public SoundResult Release()
    {
        IsValid = false;
        return Record("Release");
    }

    public SoundResult SetOutput(SoundOutput output) => Record("SetOutput", output);

    public SoundResult SetSoftwareChannels(int channels) => Record("SetSoftwareChannels", channels);

    public SoundResult SetSoftwareFormat(int sampleRate, SoundSpeakerMode speakers, int rawSpeakers) =>
        Record("SetSoftwareFormat", sampleRate, speakers, rawSpeakers);

    public SoundResult SetAdvancedSettings(SoundAdvancedSettings settings) => Record("SetAdvancedSettings", settings.MaximumCodecs, settings.ProfilePort);

    public SoundResult SetMeteringEnabled(bool input, bool output) => Record("SetMeteringEnabled", input, output);

    public SoundResult MixerSuspend() => Record("MixerSuspend");

    public SoundResult MixerResume() => Record("MixerResume");

    public SoundResult CreateSound(string name, SoundMode mode, SoundBufferInfo info, out ISoundBuffer sound)
    {
        sound = new FakeSoundBuffer(this, info);
        return Record("CreateSound", mode, info.Length, info.Channels, info.Frequency);
    }

    /// <summary>
    /// The prefix separates this call from an instance's "SetPaused", both in Calls and in the
    /// scripted answers.
    /// </summary>
    public SoundResult SetPaused(bool paused) => Record("Bus.SetPaused", paused);

    public SoundResult SetMute(bool muted) => Record("Bus.SetMute", muted);

    internal SoundResult Record(string call, params object[] arguments)
    {
        // The invariant culture keeps entries equal on every machine: a parameter "Speed" set to
        // 0.5 is logged as "SetParameterByName Speed 0.5".
        Calls.Add(string.Join(' ', arguments.Select(static argument => string.Create(CultureInfo.InvariantCulture, $"{argument}")).Prepend(call)));
        return _answers.TryGetValue(call, out var answers) && answers.TryDequeue(out var result) ? result : SoundResult.OK;
    }
}
