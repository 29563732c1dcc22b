using System;
using System.Collections.Generic;
using System.Diagnostics.CodeAnalysis;
using System.Threading;

namespace GameEngine;

/// <summary>The core of the mixer, which plays the timelines of all event instances and mixes their voices in blocks.</summary>
/// <remarks>
/// <see cref="Advance"/> is called by one thread at a time: that of the audio device, or the main thread. On the device's thread, it takes no
/// locks, and allocates only when more than 1024 instances play. Meanwhile, the main thread sends commands and takes reports through queues.
/// The switches and settings that it writes directly are single values, of which the mixer reads the latest in its next block.
/// </remarks>
internal sealed class SoundCore
{
    /// <summary>The maximum number of instances of one effect that are heard at the same time. When another one starts, the oldest fades out.</summary>
    private const int MaxSimilarInstances = 6;

    /// <summary>The time within which instances of one effect count as started together: 30 ms.</summary>
    private const int SimultaneousFrames = BankFile.Frequency * 3 / 100;

    /// <summary>The length of the fade-out of an instance that is replaced by a new one.</summary>
    private const int ReplacedFadeFrames = BankFile.Frequency / 20;

    /// <summary>The number of free places in the queue of reports below which the mixer pauses, so that it loses no report.</summary>
    private const int MinFreeReports = 512;

    private readonly SoundQueue<SoundCommand> _commands = new(4096);
    private readonly SoundQueue<MixerReport> _reports = new(4096);
    private readonly Queue<SoundCommand> _backlog = new();
    private SoundPlayhead[] _playheads = new SoundPlayhead[1024];
    private int _playheadCount;
    private long _lastStartNumber;
    private long _frame;
    private uint _random = 0x9E3779B9;
    private float _musicDuckGain = 1;
    private float _effectsDuckGain = 1;
    private bool _isAdvancing;
    private volatile bool _isSuspended;
    private volatile bool _isPaused;
    private volatile bool _isMuted;
    private float _mainGain = 1;

    public SoundCore()
    {
        Voices = new VoiceMixer(this);
        ApplyMixSettings(new BankMix());
    }

    public VoiceMixer Voices { get; }

    /// <summary>The listeners. Only the main thread may use them.</summary>
    public SoundListeners Listeners { get; } = new();

    /// <summary>The settings of the buses.</summary>
    public BankMix MixSettings { get; private set; }

    public SoundLevel Level { get; private set; }

    public bool IsSuspended
    {
        get => _isSuspended;
        set => _isSuspended = value;
    }

    public bool IsPaused
    {
        get => _isPaused;
        set => _isPaused = value;
    }

    public bool IsMuted
    {
        get => _isMuted;
        set => _isMuted = value;
    }

    [MemberNotNull(nameof(MixSettings))]
    public void ApplyMixSettings(BankMix settings)
    {
        MixSettings = settings;
        Voices.Reverb.SetTail(settings.ReverbSeconds);
        Voices.Reverb.Level = GainOf(settings.ReverbDecibels);
    }

    public void Seed(uint seed) => _random = seed == 0 ? 1 : seed;

    /// <summary>Sends a command to the mixer without blocking; main thread only. If the queue is full, the command is sent later.</summary>
    public void Send(in SoundCommand command)
    {
        Flush();
        if (_backlog.Count > 0 || !_commands.TryAdd(command))
            _backlog.Enqueue(command);
    }

    /// <summary>Sends the commands that did not fit into the queue earlier; main thread only.</summary>
    public void Flush()
    {
        while (_backlog.TryPeek(out var waiting) && _commands.TryAdd(waiting))
            _backlog.Dequeue();
    }

    /// <summary>Takes the next report from the mixer; main thread only.</summary>
    public bool TryTakeReport(out MixerReport report) => _reports.TryTake(out report);

    /// <summary>Advances by a number of frames, of at most <see cref="VoiceMixer.MaxFrames"/>, and fills the output.</summary>
    /// <param name="frames">The number of frames.</param>
    /// <param name="output">Receives the interleaved stereo samples. If it is empty, nothing is mixed.</param>
    public void Advance(int frames, Span<float> output)
    {
        // A lost audio device can recover while the main thread is advancing the time in its place.
        if (Interlocked.Exchange(ref _isAdvancing, true))
        {
            output.Clear();
            return;
        }

        ExecuteCommands();
        var isFrozen = _isSuspended || _isPaused || _reports.Free < MinFreeReports;
        if (!isFrozen)
            AdvancePlayheads(frames);
        UpdateGains(frames);
        if (output.IsEmpty)
            Voices.Skip(frames, isFrozen);
        else
            Mix(output, frames, isFrozen);
        RemoveEnded();
        Volatile.Write(ref _isAdvancing, false);
    }

    /// <summary>Returns a random number from 0 to 1 (exclusive). The sequence depends only on the seed.</summary>
    public float Random()
    {
        // This is the xorshift generator by George Marsaglia.
        _random ^= _random << 13;
        _random ^= _random >> 17;
        _random ^= _random << 5;
        return (_random >> 8) / (float)(1 << 24);
    }

    public void Report(SoundPlayhead playhead, int delay, string? marker)
    {
        if (playhead.Owner != null)
            _reports.TryAdd(new MixerReport(playhead, playhead.Run, _frame + delay, marker));
    }

    private void AdvancePlayheads(int frames)
    {
        for (var i = 0; i < _playheadCount; i++)
            _playheads[i].Advance(this, frames);
        _frame += frames;
    }

    private void Mix(Span<float> output, int frames, bool isFrozen)
    {
        Voices.Mix(output, frames, isFrozen);
        if (_isMuted || _mainGain < 1)
            Mute(output);
        Level = MeasureLevel(output);
    }

    private void Mute(Span<float> output)
    {
        const float Step = 1f / Voice.ShortFadeFrames;
        for (var i = 0; i + 1 < output.Length; i += 2)
        {
            _mainGain = Math.Clamp(_mainGain + (_isMuted ? -Step : Step), 0, 1);
            output[i] *= _mainGain;
            output[i + 1] *= _mainGain;
        }
    }

    private void ExecuteCommands()
    {
        while (_commands.TryTake(out var command))
        {
            var playhead = command.Head;
            switch (command.Kind)
            {
                case SoundCommandKind.Start:
                    Start(command);
                    break;
                case SoundCommandKind.Stop:
                    playhead.Stop(this, (int)command.Value);
                    break;
                case SoundCommandKind.Pause:
                    playhead.Pause(true);
                    break;
                case SoundCommandKind.Resume:
                    playhead.Pause(false);
                    break;
                case SoundCommandKind.Jump:
                    playhead.Jump(this, command.Value);
                    break;
            }
        }
    }

    private void Start(in SoundCommand command)
    {
        var playhead = command.Head;
        if (!playhead.IsRunning)
        {
            FadeOldest(playhead.Event);
            if (_playheadCount == _playheads.Length)
                Array.Resize(ref _playheads, _playheadCount * 2);
            if (Array.IndexOf(_playheads, playhead, 0, _playheadCount) < 0)
                _playheads[_playheadCount++] = playhead;
        }

        playhead.Start(this, command.Run, command.Value, command.Supplied, ++_lastStartNumber);
        MaskSimultaneous(playhead);
    }

    /// <summary>Whether an event is an effect or a sound of the world that does not loop from its first part on.</summary>
    private static bool IsSingleEffect(LoadedEvent started) =>
        started.Data.Bus is BusKind.Effects or BusKind.World && started.Data.Parts is [{ Jumps.Count: 0 }, ..];

    /// <summary>Silences all but the loudest of an effect's instances that start together. Their waves would add up to many times the volume.</summary>
    private void MaskSimultaneous(SoundPlayhead started)
    {
        if (!IsSingleEffect(started.Event))
            return;
        for (var i = 0; i < _playheadCount; i++)
        {
            var other = _playheads[i];
            if (other == started || other.Event != started.Event || other.Position >= SimultaneousFrames)
                continue;
            if (other is not { IsRunning: true, IsPaused: false, IsStopping: false, IsMasked: false })
                continue;
            var quieter = other.Volume * other.Level < started.Volume * started.Level ? other : started;
            quieter.IsMasked = true;
            return;
        }
    }

    /// <summary>Fades out the oldest instance of an effect if there are too many.</summary>
    private void FadeOldest(LoadedEvent started)
    {
        if (!IsSingleEffect(started))
            return;
        var similar = 0;
        SoundPlayhead? oldest = null;
        for (var i = 0; i < _playheadCount; i++)
        {
            var other = _playheads[i];
            if (other.Event != started || other is not { IsRunning: true, IsReplaced: false, IsMasked: false })
                continue;
            similar++;
            if (oldest == null || other.StartNumber < oldest.StartNumber)
                oldest = other;
        }

        if (similar < MaxSimilarInstances)
            return;
        // Its playhead runs on, so that the program still hears of its end at the expected time.
        oldest!.IsReplaced = true;
        Voices.EndWithin(oldest, ReplacedFadeFrames);
    }

    /// <summary>Applies the bus effects of all playing events, and updates the gains of the playheads.</summary>
    private void UpdateGains(int frames)
    {
        var effects = BusEffects.None;
        var reverb = 0f;
        var topMusic = 0L;
        for (var i = 0; i < _playheadCount; i++)
        {
            var playhead = _playheads[i];
            if (!playhead.IsRunning)
                continue;
            var data = playhead.Event.Data;
            effects |= data.BusEffects;
            if ((data.BusEffects & BusEffects.Reverb) != 0)
                reverb = Math.Max(reverb, playhead.Level);
            if (data.Bus == BusKind.Music && !playhead.IsStopping)
                topMusic = Math.Max(topMusic, playhead.StartNumber);
        }

        MuteBuses(effects);
        Voices.Reverb.Target = reverb;
        var isSpeaking = Voices.IsSpeaking;
        var ducksMusic = isSpeaking || (effects & BusEffects.DuckMusic) != 0;
        _musicDuckGain = Duck(_musicDuckGain, ducksMusic, MixSettings.DuckDecibels, MixSettings.MusicReturnSeconds, frames);
        _effectsDuckGain = Duck(_effectsDuckGain, isSpeaking, MixSettings.EffectsDuckDecibels, MixSettings.EffectsReturnSeconds, frames);
        for (var i = 0; i < _playheadCount; i++)
            _playheads[i].UpdateGain(topMusic, DuckGainOf(_playheads[i].Event.Data.Bus), MixSettings.MusicReturnSeconds, frames);
    }

    private void MuteBuses(BusEffects effects)
    {
        for (var busKind = BusKind.Music; busKind <= BusKind.Voice; busKind++)
        {
            var bus = Voices[busKind];
            bus.IsMuted = ((int)effects & (1 << (int)busKind)) != 0;
            bus.MutesImmediately = (effects & BusEffects.MuteImmediately) != 0;
        }
    }

    private static float GainOf(float decibels) => MathF.Pow(10, decibels / 20);

    private float DuckGainOf(BusKind bus) => bus switch
    {
        BusKind.Music => _musicDuckGain,
        BusKind.Voice => 1,
        _ => _effectsDuckGain,
    };

    /// <summary>Moves the gain of a bus towards its lower value while <paramref name="isLowered"/> is true, and back to 1 afterwards.</summary>
    private float Duck(float gain, bool isLowered, float decibels, float returnSeconds, int frames)
    {
        var seconds = (float)frames / BankFile.Frequency;
        var lowGain = GainOf(-decibels);
        var range = 1 - lowGain;
        return isLowered
            ? Math.Max(lowGain, gain - range * seconds / MixSettings.DuckSeconds)
            : Math.Min(1, gain + range * seconds / returnSeconds);
    }

    private void RemoveEnded()
    {
        var kept = 0;
        for (var i = 0; i < _playheadCount; i++)
        {
            if (_playheads[i].IsRunning)
                _playheads[kept++] = _playheads[i];
        }

        Array.Clear(_playheads, kept, _playheadCount - kept);
        _playheadCount = kept;
    }

    private static SoundLevel MeasureLevel(ReadOnlySpan<float> output)
    {
        var peakLeft = 0f;
        var peakRight = 0f;
        var sumLeft = 0f;
        var sumRight = 0f;
        for (var i = 0; i + 1 < output.Length; i += 2)
        {
            peakLeft = Math.Max(peakLeft, Math.Abs(output[i]));
            peakRight = Math.Max(peakRight, Math.Abs(output[i + 1]));
            sumLeft += output[i] * output[i];
            sumRight += output[i + 1] * output[i + 1];
        }

        var frames = Math.Max(1, output.Length / 2);
        return new SoundLevel(peakLeft, peakRight, MathF.Sqrt(sumLeft / frames), MathF.Sqrt(sumRight / frames));
    }
}
