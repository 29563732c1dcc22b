using System;

namespace GameEngine;

/// <summary>Mixes all voices through their buses into one stereo signal.</summary>
internal sealed class VoiceMixer
{
    /// <summary>The maximum number of frames in a block.</summary>
    public const int MaxFrames = 1024;

    /// <summary>The range of the random playback rate of varying sounds, which is about a semitone.</summary>
    private const float RateVariation = 0.07f;

    /// <summary>The range of the random gain of varying sounds, which is about two decibels.</summary>
    private const float GainVariation = 0.2f;

    /// <summary>The number of voices that are mixed: the loudest, and any others as loud as the last of them. Of the rest, only the time passes.</summary>
    private const int MaxMixedVoices = 32;

    private const int MaxVoices = 256;

    private readonly Voice[] _voices = new Voice[MaxVoices];
    private readonly float[] _targetGains = new float[MaxVoices];
    private readonly float[] _sortedGains = new float[MaxVoices];
    private readonly MixBus[] _buses = [new(MaxFrames), new(MaxFrames), new(MaxFrames), new(MaxFrames)];
    private readonly Limiter _limiter = new();
    private readonly SoundCore _core;
    private int _count;

    // The main thread replaces the whole array, so that the mixer needs no lock.
    private volatile SoundStream[] _streams = [];

    public VoiceMixer(SoundCore core)
    {
        _core = core;
        for (var i = 0; i < MaxVoices; i++)
            _voices[i] = new Voice();
    }

    /// <summary>All voices, including unused ones. Any thread may read them.</summary>
    public ReadOnlySpan<Voice> Voices => _voices;

    public MixBus this[BusKind busKind] => _buses[(int)busKind];

    public Reverb Reverb { get; } = new();

    /// <summary>Whether speech is playing, during which music is lowered.</summary>
    public bool IsSpeaking
    {
        get
        {
            if (this[BusKind.Voice].IsMuted)
                return false;
            for (var i = 0; i < _count; i++)
            {
                if (_voices[i].Bus == BusKind.Voice && !_voices[i].IsPaused && _voices[i].TargetGain() > 0)
                    return true;
            }

            foreach (var stream in _streams)
            {
                if (stream.IsSpeaking)
                    return true;
            }

            return false;
        }
    }

    /// <summary>Plays a stream on the voice bus until it is closed; main thread only.</summary>
    public void Add(SoundStream stream) => _streams = [.. Array.FindAll(_streams, static playing => !playing.IsOver), stream];

    /// <summary>Starts a voice, unless there are already too many.</summary>
    /// <param name="head">The playhead that it belongs to.</param>
    /// <param name="gain">The gain of the sound.</param>
    /// <param name="from">The first frame to play.</param>
    /// <param name="delay">The number of frames after which the voice starts within the next block.</param>
    /// <param name="cue">The cue that starts the sound, or null.</param>
    public void Begin(SoundPlayhead head, PlayableSound sound, float gain, int from, int delay, BankCue? cue = null)
    {
        if (_count == MaxVoices)
            return;
        var playbackRate = 1f;
        if (head.Event.Data.Varies)
        {
            // Repeats sound natural if they differ a little.
            playbackRate = 1 + (_core.Random() - 0.5f) * RateVariation;
            gain *= 1 - _core.Random() * GainVariation;
        }

        _voices[_count++].Begin(head, sound, gain, playbackRate, from, delay, cue);
    }

    /// <summary>Ends all voices of a playhead as fast as possible without a click.</summary>
    public void FadeOut(SoundPlayhead head) => EndWithin(head, Voice.ShortFadeFrames);

    /// <summary>Fades out all voices of a playhead over a number of frames.</summary>
    public void EndWithin(SoundPlayhead head, int frames)
    {
        for (var i = 0; i < _count; i++)
        {
            if (_voices[i].Head == head)
                _voices[i].EndWithin(frames);
        }
    }

    /// <summary>Lets the looping voices of a playhead end when they reach the end of their sound.</summary>
    public void EndLoops(SoundPlayhead head)
    {
        for (var i = 0; i < _count; i++)
        {
            if (_voices[i].Head == head)
                _voices[i].Loops = false;
        }
    }

    /// <summary>Advances by a block without mixing it.</summary>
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
            bus.SkipFade();
        RemoveEnded();
    }

    public void Mix(Span<float> mix, int frames, bool isFrozen)
    {
        UpdateVoices(isFrozen);
        var threshold = FindThreshold();
        foreach (var bus in _buses)
            bus.Clear(frames);
        for (var i = 0; i < _count; i++)
        {
            var voice = _voices[i];
            var isAudible = _targetGains[i] >= threshold && _targetGains[i] > 0;
            if (isAudible || voice.WasAudible)
                voice.Mix(this[voice.Bus].Samples(frames), frames, isAudible);
            else
                voice.Skip(frames);
        }

        foreach (var stream in _streams)
            stream.Mix(this[BusKind.Voice].Samples(frames), frames, isFrozen);
        RemoveEnded();
        mix.Clear();
        foreach (var bus in _buses)
            bus.AddTo(mix, frames);
        if (!Reverb.IsIdle)
            Reverb.Process(this[BusKind.Effects].Samples(frames), this[BusKind.World].Samples(frames), mix);
        _limiter.Process(mix);
    }

    /// <summary>Pauses or resumes the voices, and calculates their target gains. Music and speech get the highest, so that they are always mixed.</summary>
    private void UpdateVoices(bool isFrozen)
    {
        for (var i = 0; i < _count; i++)
        {
            var voice = _voices[i];
            voice.IsPaused = isFrozen || voice.Head.IsPaused;
            var targetGain = voice.TargetGain();
            var isAlwaysMixed = voice.Bus is BusKind.Music or BusKind.Voice;
            _targetGains[i] = isAlwaysMixed && targetGain > 0 ? float.MaxValue : targetGain;
        }
    }

    /// <summary>Returns the minimum gain at which a voice is mixed.</summary>
    private float FindThreshold()
    {
        if (_count <= MaxMixedVoices)
            return 0;
        _targetGains.AsSpan(0, _count).CopyTo(_sortedGains);
        Array.Sort(_sortedGains, 0, _count);
        return _sortedGains[_count - MaxMixedVoices];
    }

    private void RemoveEnded()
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
