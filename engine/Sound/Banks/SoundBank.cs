using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Threading.Tasks;

namespace GameEngine;

/// <summary>The engine's implementation of a sound bank. It is read on a worker thread, and its events are added in an update.</summary>
internal sealed class SoundBank : ISoundBank
{
    private readonly SoundEngine _engine;
    private Task<LoadedEvent[]>? _reading;
    private BankMix? _mix;
    private LoadedEvent[] _events = [];
    private SoundLoadingState _state = SoundLoadingState.LOADING;

    public SoundBank(SoundEngine engine, byte[] bytes)
    {
        _engine = engine;
        if (engine.IsValid)
            _reading = Task.Run(() => Read(bytes));
    }

    public bool IsValid { get; private set; } = true;

    private SoundResult Status => IsValid && _engine.IsValid ? SoundResult.OK : SoundResult.ERR_INVALID_HANDLE;

    public SoundResult GetLoadingState(out SoundLoadingState state)
    {
        state = _state;
        return Status;
    }

    /// <summary>Does nothing, because the engine decodes the beginnings of short effects after loading, and the rest when an event needs it.</summary>
    public SoundResult LoadSampleData() => Status;

    public SoundResult Unload()
    {
        if (Status != SoundResult.OK)
            return SoundResult.ERR_INVALID_HANDLE;
        IsValid = false;
        foreach (var loaded in _events)
            _engine.Remove(loaded);
        _events = [];
        return SoundResult.OK;
    }

    public SoundResult GetEventList(out IReadOnlyList<SoundEventInfo> events)
    {
        events = _events.Select(static loaded => new SoundEventInfo(
            loaded.Data.Id,
            loaded.Data.Path,
            loaded.Data.Parameters,
            loaded.Data.Parts.SelectMany(static part => part.Markers).Select(static marker => marker.Name).Distinct().ToArray())).ToArray();
        return Status;
    }

    /// <summary>Adds the bank's events to the engine, and applies its mix settings, if the worker thread has read them.</summary>
    /// <param name="blocks">Whether to wait for the worker thread.</param>
    /// <returns>Whether loading is finished.</returns>
    internal bool TryFinish(bool blocks)
    {
        if (!IsValid)
            return true;
        if (!blocks && !_reading!.IsCompleted)
            return false;
        _events = _reading!.GetAwaiter().GetResult();
        _reading = null;
        foreach (var loaded in _events)
            _engine.Add(loaded);
        if (_mix != null)
            _engine.Core.ApplyMixSettings(_mix);
        _state = SoundLoadingState.LOADED;
        return true;
    }

    private void Preload(SoundSource[] sounds)
    {
        var decoders = new VorbisDecoders();
        for (var i = 0; i < sounds.Length && IsValid; i++)
            sounds[i].Preload(decoders);
    }

    /// <summary>Reads the bank on a worker thread, and lets another one decode the beginnings of its short effects.</summary>
    /// <remarks>A corrupt bank counts as empty, because callers repeat a failed load until it succeeds.</remarks>
    private LoadedEvent[] Read(byte[] bytes)
    {
        try
        {
            var content = BankFile.Read(bytes);
            _mix = content.Mix;
            var name = content.Events.Count > 0 ? content.Events[0].Path : "without events";
            var sounds = content.Sounds.Select(sound => new SoundSource(sound, name)).ToArray();
            if (!_engine.Driver.IsStepped)
                Task.Factory.StartNew(() => Preload(sounds), TaskCreationOptions.LongRunning);
            return content.Events.Select(data => new LoadedEvent(data, sounds)).ToArray();
        }
        catch (InvalidDataException exception)
        {
            EngineLog.Error($"A sound bank of {bytes.Length} bytes cannot be read: {exception.Message}");
            return [];
        }
    }
}
