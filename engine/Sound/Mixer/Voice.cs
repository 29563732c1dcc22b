using System;

namespace GameEngine;

/// <summary>A sound that is playing. If there are too many louder ones, it is virtual: its time passes, but it is not mixed.</summary>
internal sealed class Voice
{
    /// <summary>The length of the shortest fade: 5 ms, which is just long enough to avoid a click.</summary>
    public const int ShortFadeFrames = 240;

    /// <summary>The length of the fade when music is paused, which would otherwise sound cut off.</summary>
    private const int MusicPauseFadeFrames = BankFile.Frequency * 3 / 10;

    /// <summary>The factor by which the highest value of a pitch parameter speeds a sound up, and the lowest slows it down.</summary>
    private const float MaxPitchFactor = 1.5f;

    /// <summary>Converts a 16-bit sample to the range from -1 to 1.</summary>
    private const float SampleScale = 1f / short.MaxValue;

    private double _position;
    private float _playbackRate;
    private float _gain;
    private float _leftGain;
    private float _rightGain;
    private int _delayFrames;
    private int _layerParameter;
    private int _fadeFrames;
    private bool _hasBegun;

    /// <summary>The position at which the voice was paused, from which it continues; negative while it plays.</summary>
    private double _pausedPosition = -1;

    private int _pauseFadeFrames;

    public SoundPlayhead Head { get; private set; } = null!;

    public PlayableSound Sound { get; private set; } = PlayableSound.Empty;

    public bool IsOver { get; private set; } = true;

    public bool Loops { get; set; }

    public bool IsPaused { get; set; }

    /// <summary>Whether the voice was audible in the last block, so that it must be mixed once more to fade out.</summary>
    public bool WasAudible => _hasBegun && (_leftGain != 0 || _rightGain != 0);

    /// <summary>The next frame of the sound. Any thread may read it.</summary>
    public int Frame => (int)_position;

    /// <summary>Whether the samples at the current position must be decoded. Any thread may read it.</summary>
    public bool NeedsSamples { get; private set; }

    public BusKind Bus => Head.Event.Data.Bus;

    private float Speed
    {
        get
        {
            var parameter = Head.Event.Data.PitchParameter;
            return _playbackRate * Head.Pitch * (parameter < 0 ? 1 : MathF.Pow(MaxPitchFactor, Head.NormalizedParameter(parameter) * 2 - 1));
        }
    }

    public void Begin(SoundPlayhead head, PlayableSound sound, float gain, float playbackRate, int firstFrame, int delayFrames, BankCue? cue)
    {
        Head = head;
        Sound = sound;
        Loops = cue?.Loops ?? false;
        IsOver = sound.Frames == 0;
        _position = Loops ? firstFrame % Math.Max(sound.Frames, 1) : firstFrame;
        _playbackRate = playbackRate;
        _gain = gain;
        _layerParameter = cue?.LayerParameter ?? -1;
        _delayFrames = delayFrames;
        _fadeFrames = 0;
        _pausedPosition = -1;
        // A sound that starts in the middle must fade in, while one that starts at its beginning must keep its attack.
        _hasBegun = firstFrame > 0;
        _leftGain = 0;
        _rightGain = 0;
    }

    /// <summary>Releases the samples of a voice that has ended. A decoded song takes more than ten megabytes a minute.</summary>
    public void Release() => Sound = PlayableSound.Empty;

    /// <summary>Fades out over a number of frames.</summary>
    public void EndWithin(int frames)
    {
        if (_fadeFrames == 0 || frames < _fadeFrames)
            _fadeFrames = frames;
    }

    /// <summary>Returns the gain that the voice should have now.</summary>
    public float TargetGain() => IsPaused ? 0 : _gain * Head.Gain * (_layerParameter < 0 ? 1 : Head.NormalizedParameter(_layerParameter));

    /// <summary>Advances by a block without mixing it.</summary>
    public void Skip(int frames)
    {
        UpdatePausedPosition();
        _hasBegun = true;
        _leftGain = 0;
        _rightGain = 0;
        // Music and speech may become audible at any moment, so their samples must be ready. Effects are inaudible if they are far away.
        NeedsSamples = IsPaused || Bus is (BusKind.Music or BusKind.Voice);
        if (IsPaused)
        {
            // The fade-out has moved the position, perhaps to the end of the sound.
            _position = _pausedPosition;
            // The voice is silent already, so its end takes no time.
            IsOver |= _fadeFrames > 0;
            return;
        }

        var waiting = Math.Min(_delayFrames, frames);
        _delayFrames -= waiting;
        AdvancePosition((frames - waiting) * (double)Speed);
        if (_fadeFrames <= 0)
            return;
        _fadeFrames -= frames;
        IsOver |= _fadeFrames <= 0;
    }

    /// <summary>Adds the next block to the bus.</summary>
    /// <param name="bus">The interleaved samples of the bus.</param>
    /// <param name="frames">The number of frames.</param>
    /// <param name="isAudible">Whether the voice should be heard. Otherwise it fades out.</param>
    public void Mix(Span<float> bus, int frames, bool isAudible)
    {
        UpdatePausedPosition();
        NeedsSamples = true;
        var start = Math.Min(_delayFrames, frames);
        _delayFrames -= start;
        var count = frames - start;
        if (count == 0)
            return;
        var (left, right) = isAudible ? PannedGains(TargetGain()) : (0, 0);
        if (!_hasBegun)
        {
            _leftGain = left;
            _rightGain = right;
        }

        _hasBegun = true;
        if (_leftGain == 0 && _rightGain == 0 && left == 0 && right == 0)
        {
            Skip(count);
            return;
        }

        var isEnding = _fadeFrames > 0 && _fadeFrames <= count;
        var ramp = count;
        if (_fadeFrames > 0)
            (ramp, left, right) = FadeOut(ref _fadeFrames, count);
        else if (IsPaused)
            (ramp, left, right) = FadeOut(ref _pauseFadeFrames, count);

        var isComplete = Render(bus[(start * 2)..(frames * 2)], ramp, left, right);
        // After a gap, the samples fade in.
        _leftGain = isComplete ? left : 0;
        _rightGain = isComplete ? right : 0;
        IsOver |= isEnding;
    }

    /// <summary>Keeps the position at which a pause begins, because the samples that fade out are played again afterwards.</summary>
    private void UpdatePausedPosition()
    {
        if (IsPaused && _pausedPosition < 0)
        {
            _pausedPosition = _position;
            _pauseFadeFrames = Bus == BusKind.Music ? MusicPauseFadeFrames : ShortFadeFrames;
        }
        else if (!IsPaused && _pausedPosition >= 0)
        {
            _position = _pausedPosition;
            _pausedPosition = -1;
        }
    }

    /// <summary>Advances a fade-out by a block.</summary>
    /// <returns>The number of frames that fade in this block, and the gains after them.</returns>
    private (int Frames, float Left, float Right) FadeOut(ref int remainingFrames, int blockFrames)
    {
        var frames = Math.Min(remainingFrames, blockFrames);
        var remainingGain = 1 - (float)frames / remainingFrames;
        remainingFrames -= frames;
        return (frames, _leftGain * remainingGain, _rightGain * remainingGain);
    }

    private (float Left, float Right) PannedGains(float level)
    {
        // The opposite side keeps a sixth of the volume, because a sound in only one ear is unpleasant with headphones.
        const float MaxPan = 0.84f;
        var pan = Head.Pan * MaxPan;
        return pan > 0 ? (level * (1 - pan), level) : (level, level * (1 + pan));
    }

    private void AdvancePosition(double frames)
    {
        _position += frames;
        if (_position < Sound.Frames)
            return;
        if (Loops)
            _position %= Sound.Frames;
        else if (!IsPaused)
            IsOver = true;
    }

    /// <summary>Adds samples to the bus while the gain changes linearly.</summary>
    /// <param name="bus">The interleaved samples of the bus.</param>
    /// <param name="ramp">The number of frames in which the gain reaches its new value.</param>
    /// <param name="left">The new gain of the left channel.</param>
    /// <param name="right">The new gain of the right channel.</param>
    /// <returns>False if missing samples were skipped, so that the sound has a gap.</returns>
    private bool Render(Span<float> bus, int ramp, float left, float right)
    {
        var speed = Speed;
        var stepLeft = (left - _leftGain) / ramp;
        var stepRight = (right - _rightGain) / ramp;
        var at = 0;
        var total = bus.Length / 2;
        while (at < total && !IsOver)
        {
            var isInRamp = at < ramp;
            var count = isInRamp ? ramp - at : total - at;
            var gain = isInRamp ? (_leftGain + stepLeft * at, _rightGain + stepRight * at) : (left, right);
            var gainStep = isInRamp ? (stepLeft, stepRight) : (0, 0);
            var target = bus.Slice(at * 2, count * 2);
            var done = speed == 1 && _position == Math.Floor(_position)
                ? AddAtNormalSpeed(target, gain, gainStep)
                : AddInterpolated(target, gain, gainStep, speed);
            at += done;
            if (done > 0)
                continue;
            // The samples are still being decoded. The beginning of a sound is never skipped.
            if (!Sound.SkipsMissingSamples || _position == 0)
                return true;
            AdvancePosition((total - at) * (double)speed);
            return false;
        }

        return true;
    }

    /// <summary>Adds samples at their normal speed.</summary>
    /// <returns>The number of frames, which is lower at the end of the sound or of the decoded samples.</returns>
    private int AddAtNormalSpeed(Span<float> bus, (float Left, float Right) gain, (float Left, float Right) step)
    {
        var position = (int)_position;
        var span = Sound.SamplesAt(position);
        var count = Math.Min(bus.Length / 2, span.End - position);
        if (count <= 0)
            return 0;
        var data = span.Samples.Slice((position - span.Start) * Sound.Channels, count * Sound.Channels);
        var left = gain.Left * SampleScale;
        var right = gain.Right * SampleScale;
        var leftStep = step.Left * SampleScale;
        var rightStep = step.Right * SampleScale;
        bus = bus[..(count * 2)];
        if (Sound.Channels == 2)
        {
            for (var i = 0; i + 1 < bus.Length && i + 1 < data.Length; i += 2)
            {
                bus[i] += data[i] * left;
                bus[i + 1] += data[i + 1] * right;
                left += leftStep;
                right += rightStep;
            }
        }
        else
        {
            for (var i = 0; i < data.Length; i++)
            {
                var sample = (float)data[i];
                bus[i * 2] += sample * left;
                bus[i * 2 + 1] += sample * right;
                left += leftStep;
                right += rightStep;
            }
        }

        AdvancePosition(count);
        return count;
    }

    /// <summary>Adds samples at another speed, with linear interpolation.</summary>
    /// <returns>The number of frames, which is lower at the end of the sound or of the decoded samples.</returns>
    private int AddInterpolated(Span<float> bus, (float Left, float Right) gain, (float Left, float Right) step, float speed)
    {
        var span = Sound.SamplesAt((int)_position);
        var data = span.Samples;
        var channels = Sound.Channels;
        var secondChannel = channels - 1;
        // Interpolation needs both neighbouring samples.
        var limit = span.End == Sound.Frames ? Sound.Frames : span.Start + data.Length / channels - 1;
        var beginning = Loops ? Sound.SamplesAt(0).Samples : default;
        var total = bus.Length / 2;
        var done = 0;
        for (; done < total && _position < limit; done++, _position += speed)
        {
            var index = (int)_position;
            var fraction = (float)(_position - index);
            var current = data[((index - span.Start) * channels)..];
            var next = current;
            if (index + 1 < Sound.Frames)
                next = current[channels..];
            else if (Loops)
                next = beginning;
            var left = current[0] + (next[0] - current[0]) * fraction;
            var right = current[secondChannel] + (next[secondChannel] - current[secondChannel]) * fraction;
            bus[done * 2] += left * SampleScale * (gain.Left + step.Left * done);
            bus[done * 2 + 1] += right * SampleScale * (gain.Right + step.Right * done);
        }

        // The loop has moved the position, but may have left it beyond the end.
        AdvancePosition(0);
        return done;
    }
}
