using System;

namespace GameEngine;

/// <summary>Mixes the sounding voices through their buses into one stereo signal.</summary>
internal sealed class VoiceMixer
{
    public const int MaxFrames = 1024;

    /// <summary>The maximum number of mixed voices; the others are virtual.</summary>
    public const int MaxMixedVoices = 32;

    private const int MostVoices = 256;

    private static readonly BusKind[] Ways = [BusKind.Music, BusKind.Effects, BusKind.World, BusKind.Voice];

    private readonly Voice[] _voices = new Voice[MostVoices];
    private readonly float[] _targets = new float[MostVoices];
    private readonly float[] _ranking = new float[MostVoices];
    private readonly MixBus[] _buses = [new(MaxFrames), new(MaxFrames), new(MaxFrames), new(MaxFrames)];
    private readonly Limiter _limiter = new();
    private readonly Reverb _reverb = new();
    private readonly SoundCore _core;
    private int _count;

    // Replaced as a whole by the main thread, so the mixer needs no lock.
    private volatile SoundStream[] _streams = [];

    public VoiceMixer(SoundCore core)
    {
        _core = core;
        for (var i = 0; i < MostVoices; i++)
            _voices[i] = new Voice();
    }

    /// <summary>All voices, including those that play nothing. Any thread may look at them.</summary>
    public ReadOnlySpan<Voice> Voices => _voices;

    public MixBus this[BusKind way] => _buses[(int)way];

    public Reverb Reverb => _reverb;

    /// <summary>Whether a voice line is playing, which ducks the music.</summary>
    public bool IsSpeaking
    {
        get
        {
            for (var i = 0; i < _count; i++)
            {
                if (_voices[i].Bus == BusKind.Voice && !_voices[i].IsPaused && _voices[i].Target() > 0)
                    return !this[BusKind.Voice].IsMuted;
            }

            foreach (var stream in _streams)
            {
                if (stream.IsSpeaking)
                    return !this[BusKind.Voice].IsMuted;
            }

            return false;
        }
    }

    /// <summary>Plays a stream on the voice bus until it is closed; main thread only.</summary>
    public void Add(SoundStream stream) => _streams = [.. Array.FindAll(_streams, static playing => !playing.IsClosed), stream];

    public void Begin(SoundPlayhead head, PlayableSound sound, float gain, int from, int delay, BankCue? cue = null)
    {
        if (_count == MostVoices)
            return;
        var step = 1f;
        if (head.Event.Data.Varies)
        {
            // Vary by a little over half a semitone and one decibel, so that repeats sound natural.
            step = 1 + (_core.Random() - 0.5f) * 0.07f;
            gain *= 1 - _core.Random() * 0.2f;
        }

        _voices[_count++].Begin(head, sound, gain, step, from, delay, cue);
    }

    public void FadeOut(SoundPlayhead head) => EndWithin(head, Voice.ShortRamp);

    public void EndWithin(SoundPlayhead head, int frames)
    {
        for (var i = 0; i < _count; i++)
        {
            if (_voices[i].Head == head)
                _voices[i].EndWithin(frames);
        }
    }

    /// <summary>Lets loops play to the end of their pass.</summary>
    public void EndLoops(SoundPlayhead head)
    {
        for (var i = 0; i < _count; i++)
        {
            if (_voices[i].Head == head)
                _voices[i].Loops = false;
        }
    }

    /// <summary>Lets time pass without mixing.</summary>
    public void Skip(int frames, bool isFrozen)
    {
        for (var i = 0; i < _count; i++)
        {
            _voices[i].IsPaused = isFrozen || _voices[i].Head.IsPaused;
            _voices[i].Skip(frames);
        }

        foreach (var stream in _streams)
            stream.Skip(frames, isFrozen);
        foreach (var bus in _buses)
            bus.Settle();
        Clear();
    }

    public void Mix(Span<float> mix, int frames, bool isFrozen)
    {
        var threshold = Rank(isFrozen);
        foreach (var bus in _buses)
            bus.Clear(frames);
        for (var i = 0; i < _count; i++)
        {
            var voice = _voices[i];
            var isHeard = _targets[i] >= threshold && _targets[i] > 0;
            if (isHeard || voice.Lingers)
                voice.Mix(this[voice.Bus].Samples(frames), frames, isHeard);
            else
                voice.Skip(frames);
        }

        foreach (var stream in _streams)
            stream.Mix(this[BusKind.Voice].Samples(frames), frames, isFrozen);
        Clear();
        mix.Clear();
        foreach (var way in Ways)
            this[way].AddTo(mix, frames);
        if (!_reverb.IsIdle)
            _reverb.Process(this[BusKind.Effects].Samples(frames), this[BusKind.World].Samples(frames), mix);
        _limiter.Process(mix);
    }

    /// <summary>Returns the gain above which voices are mixed. Music and speech always are.</summary>
    private float Rank(bool isFrozen)
    {
        for (var i = 0; i < _count; i++)
        {
            var voice = _voices[i];
            voice.IsPaused = isFrozen || voice.Head.IsPaused;
            var target = voice.Target();
            _targets[i] = target > 0 && voice.Bus is BusKind.Music or BusKind.Voice ? float.MaxValue : target;
        }

        if (_count <= MaxMixedVoices)
            return 0;
        _targets.AsSpan(0, _count).CopyTo(_ranking);
        Array.Sort(_ranking, 0, _count);
        return _ranking[_count - MaxMixedVoices];
    }

    private void Clear()
    {
        for (var i = _count - 1; i >= 0; i--)
        {
            if (!_voices[i].IsOver)
                continue;
            _voices[i].Release();
            _count--;
            (_voices[i], _voices[_count]) = (_voices[_count], _voices[i]);
        }
    }
}
