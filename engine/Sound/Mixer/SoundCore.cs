using System;
using System.Collections.Generic;
using System.Threading;

namespace GameEngine;

/// <summary>Where all timelines advance and all voices are mixed, block by block.</summary>
/// <remarks>
/// One thread at a time calls <see cref="Advance"/>: the sound device's, or the main thread. That thread takes no lock and
/// allocates nothing. The main thread talks to it through <see cref="Send"/> and <see cref="TryTakeReport"/> only.
/// </remarks>
internal sealed class SoundCore
{
    /// <summary>The most simultaneous instances of one effect; beyond that the oldest fades out.</summary>
    private const int MostAlike = 6;

    private const int AlikeFade = BankFile.Frequency / 20;

    /// <summary>The free report slots that are needed to advance; the mixer waits instead of losing a report.</summary>
    private const int RoomForReports = 512;

    private readonly SoundQueue<SoundCommand> _commands = new(4096);
    private readonly SoundQueue<MixerReport> _reports = new(4096);
    private readonly Queue<SoundCommand> _backlog = new();
    private SoundPlayhead[] _heads = new SoundPlayhead[1024];
    private int _count;
    private long _order;
    private long _frame;
    private uint _random = 0x9E3779B9;
    private float _duck = 1;
    private int _busy;
    private volatile bool _isSuspended;
    private volatile bool _isPaused;
    private volatile bool _isMuted;
    private float _mainGain = 1;

    public SoundCore() => Voices = new VoiceMixer(this);

    public VoiceMixer Voices { get; }

    /// <summary>The listeners; main thread only.</summary>
    public SoundListeners Listeners { get; } = new();

    public BankMix MixRules { get; private set; } = new();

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

    public void SetRules(BankMix rules)
    {
        MixRules = rules;
        Voices.Reverb.SetTail(rules.ReverbTail);
        Voices.Reverb.Level = MathF.Pow(10, rules.ReverbDecibels / 20);
    }

    public void Seed(uint seed) => _random = seed == 0 ? 1 : seed;

    /// <summary>Sends a command from the main thread without blocking. If the queue is full, it goes with the next call.</summary>
    public void Send(in SoundCommand command)
    {
        Flush();
        if (_backlog.Count > 0 || !_commands.TryAdd(command))
            _backlog.Enqueue(command);
    }

    /// <summary>Sends any commands that did not fit earlier; main thread only.</summary>
    public void Flush()
    {
        while (_backlog.TryPeek(out var waiting) && _commands.TryAdd(waiting))
            _backlog.Dequeue();
    }

    /// <summary>Takes the next report from the mixer; main thread only.</summary>
    public bool TryTakeReport(out MixerReport report) => _reports.TryTake(out report);

    /// <summary>Advances by at most <see cref="VoiceMixer.MaxFrames"/> and fills the stereo output. With an empty output, nothing is mixed.</summary>
    public void Advance(int frames, Span<float> output)
    {
        // The device may resume while the main thread is advancing in its place.
        if (Interlocked.CompareExchange(ref _busy, 1, 0) != 0)
        {
            output.Clear();
            return;
        }

        Obey();
        var isFrozen = _isSuspended || _isPaused || _reports.Free < RoomForReports;
        if (!isFrozen)
            Move(frames);
        Balance(frames);
        if (output.IsEmpty)
            Voices.Skip(frames, isFrozen);
        else
            Mix(output, frames, isFrozen);
        RemoveEnded();
        Volatile.Write(ref _busy, 0);
    }

    /// <summary>Returns a number from 0 to below 1, from a sequence that is the same in every run.</summary>
    public float Random()
    {
        _random ^= _random << 13;
        _random ^= _random >> 17;
        _random ^= _random << 5;
        return (_random >> 8) / (float)(1 << 24);
    }

    public void Report(SoundPlayhead head, int delay, string? marker, int milliseconds)
    {
        if (head.Owner != null)
            _reports.TryAdd(new MixerReport(head, head.Run, _frame + delay, marker, milliseconds));
    }

    private void Move(int frames)
    {
        for (var i = 0; i < _count; i++)
            _heads[i].Advance(this, frames);
        _frame += frames;
    }

    private void Mix(Span<float> output, int frames, bool isFrozen)
    {
        Voices.Mix(output, frames, isFrozen);
        if (_isMuted || _mainGain < 1)
            Mute(output);
        Level = Measure(output);
    }

    private void Mute(Span<float> output)
    {
        const float Step = 1f / 240;
        for (var i = 0; i + 1 < output.Length; i += 2)
        {
            _mainGain = Math.Clamp(_mainGain + (_isMuted ? -Step : Step), 0, 1);
            output[i] *= _mainGain;
            output[i + 1] *= _mainGain;
        }
    }

    private void Obey()
    {
        while (_commands.TryTake(out var command))
        {
            var head = command.Head;
            switch (command.Kind)
            {
                case SoundCommandKind.Start:
                    Start(command);
                    break;
                case SoundCommandKind.Stop:
                    head.Stop(this, (int)command.Value);
                    break;
                case SoundCommandKind.Pause:
                    head.Pause(true);
                    break;
                case SoundCommandKind.Resume:
                    head.Pause(false);
                    break;
                case SoundCommandKind.Jump:
                    head.Jump(this, command.Value);
                    break;
            }
        }
    }

    private void Start(in SoundCommand command)
    {
        var head = command.Head;
        if (!head.IsRunning)
        {
            FadeOldest(head.Event);
            if (_count == _heads.Length)
                Array.Resize(ref _heads, _count * 2);
            if (Array.IndexOf(_heads, head, 0, _count) < 0)
                _heads[_count++] = head;
        }

        head.Start(this, command.Run, command.Value, command.Supplied, ++_order);
    }

    private void FadeOldest(LoadedEvent started)
    {
        if (started.Data.Bus is not (BusKind.Effects or BusKind.World) || started.Data.Parts is not [{ Jumps.Count: 0 }, ..])
            return;
        var alike = 0;
        SoundPlayhead? oldest = null;
        for (var i = 0; i < _count; i++)
        {
            if (_heads[i].Event != started || !_heads[i].IsRunning)
                continue;
            alike++;
            if (oldest == null || _heads[i].StartNumber < oldest.StartNumber)
                oldest = _heads[i];
        }

        if (alike >= MostAlike)
            Voices.EndWithin(oldest!, AlikeFade);
    }

    /// <summary>Lets the running events act upon the buses and on each other.</summary>
    private void Balance(int frames)
    {
        var holds = BusEffects.None;
        var reverb = 0f;
        var topMusic = 0L;
        for (var i = 0; i < _count; i++)
        {
            var head = _heads[i];
            if (!head.IsRunning)
                continue;
            var data = head.Event.Data;
            holds |= data.BusEffects;
            if ((data.BusEffects & BusEffects.Reverb) != 0)
                reverb = Math.Max(reverb, head.Level);
            if (data.Bus == BusKind.Music && !head.IsStopping)
                topMusic = Math.Max(topMusic, head.StartNumber);
        }

        MuteBuses(holds);
        Voices.Reverb.Target = reverb;
        Duck((float)frames / BankFile.Frequency, (holds & BusEffects.DuckMusic) != 0);
        for (var i = 0; i < _count; i++)
            _heads[i].UpdateGain(topMusic, _duck, MixRules.MusicReturn, frames);
    }

    private void MuteBuses(BusEffects holds)
    {
        for (var way = BusKind.Music; way <= BusKind.Voice; way++)
        {
            var bus = Voices[way];
            bus.IsMuted = ((int)holds & (1 << (int)way)) != 0;
            bus.MutesAtOnce = (holds & BusEffects.MuteImmediately) != 0;
        }
    }

    private void Duck(float seconds, bool isAsked)
    {
        var low = MathF.Pow(10, -MixRules.DuckDecibels / 20);
        var way = 1 - low;
        _duck = isAsked || Voices.IsSpeaking
            ? Math.Max(low, _duck - way * seconds / MixRules.DuckDown)
            : Math.Min(1, _duck + way * seconds / MixRules.DuckUp);
    }

    private void RemoveEnded()
    {
        var kept = 0;
        for (var i = 0; i < _count; i++)
        {
            if (_heads[i].IsRunning)
                _heads[kept++] = _heads[i];
        }

        Array.Clear(_heads, kept, _count - kept);
        _count = kept;
    }

    private static SoundLevel Measure(ReadOnlySpan<float> output)
    {
        float peakLeft = 0, peakRight = 0, sumLeft = 0, sumRight = 0;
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
