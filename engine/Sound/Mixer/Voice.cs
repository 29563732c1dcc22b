using System;

namespace GameEngine;

/// <summary>One playing sound, which is either mixed or, when louder ones take precedence, virtual.</summary>
internal sealed class Voice
{
    /// <summary>5 ms: too short to be heard as a fade, long enough not to click.</summary>
    public const int ShortRamp = 240;

    private double _position;
    private float _step;
    private float _gain;
    private float _left;
    private float _right;
    private int _delay;
    private int _layer;
    private int _fade;
    private bool _heard;

    public SoundPlayhead Head { get; private set; } = null!;

    public PlayableSound Sound { get; private set; } = PlayableSound.Empty;

    public bool IsOver { get; private set; } = true;

    public bool Loops { get; set; }

    public bool IsPaused { get; set; }

    /// <summary>Whether the voice must still fade out although it is no longer audible.</summary>
    public bool Lingers => _heard && (_left != 0 || _right != 0);

    /// <summary>The frame that is played next. Any thread may ask.</summary>
    public int Frame => (int)_position;

    /// <summary>Whether its samples must be at hand. Any thread may ask.</summary>
    public bool NeedsSamples { get; private set; }

    public BusKind Bus => Head.Event.Data.Bus;

    public void Begin(SoundPlayhead head, PlayableSound sound, float gain, float step, int from, int delay, BankCue? cue)
    {
        Head = head;
        Sound = sound;
        Loops = cue?.Loops ?? false;
        IsOver = sound.Frames == 0;
        _position = Loops ? from % Math.Max(sound.Frames, 1) : from;
        _step = step;
        _gain = gain;
        _layer = cue?.LayerParameter ?? -1;
        _delay = delay;
        _fade = 0;
        // A sound that starts midway needs a fade-in; one that starts at its beginning must keep its attack.
        _heard = from > 0;
        _left = _right = 0;
    }

    /// <summary>Lets the samples go once the voice is over: a decoded song holds up to ten megabytes.</summary>
    public void Release() => Sound = PlayableSound.Empty;

    /// <summary>Fades out over a number of frames.</summary>
    public void EndWithin(int frames)
    {
        if (_fade == 0 || frames < _fade)
            _fade = frames;
    }

    /// <summary>Returns the voice's target gain. The loudest voices are mixed.</summary>
    public float Target() => IsPaused ? 0 : _gain * Head.Gain * (_layer < 0 ? 1 : Head.NormalizedParameter(_layer));

    /// <summary>Passes time without a sound.</summary>
    public void Skip(int frames)
    {
        _heard = true;
        _left = _right = 0;
        // Music and speech may be turned up at once. Sounds of places that are too far away need no samples.
        NeedsSamples = IsPaused || Bus is BusKind.Music or BusKind.Voice;
        if (IsPaused)
            return;
        var waiting = Math.Min(_delay, frames);
        _delay -= waiting;
        Move((frames - waiting) * (double)Speed);
        if (_fade > 0)
            IsOver |= (_fade -= frames) <= 0;
    }

    /// <summary>Adds this block to the bus.</summary>
    public void Mix(Span<float> bus, int frames, bool isHeard)
    {
        if (IsPaused && !Lingers)
            return;
        NeedsSamples = true;
        var start = Math.Min(_delay, frames);
        _delay -= start;
        var count = frames - start;
        if (count == 0)
            return;
        var (left, right) = isHeard ? Sides(Target()) : (0, 0);
        if (!_heard)
        {
            _left = left;
            _right = right;
        }
        _heard = true;
        if (_left == 0 && _right == 0 && left == 0 && right == 0)
        {
            Skip(count);
            return;
        }

        var ramp = count;
        var ends = false;
        if (_fade > 0)
        {
            ends = _fade <= count;
            ramp = Math.Min(_fade, count);
            var rest = ends ? 0 : 1 - (float)count / _fade;
            left = _left * rest;
            right = _right * rest;
            _fade -= count;
        }
        else if (IsPaused)
        {
            ramp = Math.Min(ShortRamp, count);
        }

        var before = _position;
        var isComplete = Render(bus[(start * 2)..(frames * 2)], ramp, left, right);
        // After a gap the samples fade in.
        _left = isComplete ? left : 0;
        _right = isComplete ? right : 0;
        IsOver |= ends;
        // The samples that a pause fades out are played again on resuming.
        if (IsPaused)
            _position = before;
    }

    private float Speed
    {
        get
        {
            var parameter = Head.Event.Data.PitchParameter;
            return _step * Head.Pitch * (parameter < 0 ? 1 : MathF.Pow(1.5f, Head.NormalizedParameter(parameter) * 2 - 1));
        }
    }

    private (float Left, float Right) Sides(float level)
    {
        // The far ear keeps a sixth: a sound that is in one ear only is unpleasant with headphones.
        const float Most = 0.84f;
        var side = Head.Pan * Most;
        return side > 0 ? (level * (1 - side), level) : (level, level * (1 + side));
    }

    private void Move(double frames)
    {
        _position += frames;
        if (_position < Sound.Frames)
            return;
        if (Loops)
            _position %= Sound.Frames;
        else
            IsOver = true;
    }

    /// <returns>Whether there is no gap that was passed in silence.</returns>
    private bool Render(Span<float> bus, int ramp, float left, float right)
    {
        var speed = Speed;
        var stepLeft = (left - _left) / ramp;
        var stepRight = (right - _right) / ramp;
        var at = 0;
        var total = bus.Length / 2;
        while (at < total && !IsOver)
        {
            var rising = at < ramp;
            var count = rising ? ramp - at : total - at;
            var from = rising ? (_left + stepLeft * at, _right + stepRight * at) : (left, right);
            var piece = bus.Slice(at * 2, count * 2);
            var done = speed == 1 && _position == Math.Floor(_position)
                ? Copy(piece, from, rising ? (stepLeft, stepRight) : (0, 0))
                : Interpolate(piece, from, rising ? (stepLeft, stepRight) : (0, 0), speed);
            at += done;
            if (done > 0)
                continue;
            // The samples are still being decoded. A beginning is never skipped.
            if (!Sound.SkipsMissingSamples || _position == 0)
                return true;
            Move((total - at) * (double)speed);
            return false;
        }

        return true;
    }

    /// <summary>Adds samples without resampling, and returns the frames written, stopping at the end of the sound or of the decoded data.</summary>
    private int Copy(Span<float> bus, (float Left, float Right) gain, (float Left, float Right) step)
    {
        const float Scale = 1 / 32767f;
        var position = (int)_position;
        var piece = Sound.SamplesAt(position);
        var count = Math.Min(bus.Length / 2, piece.End - position);
        if (count <= 0)
            return 0;
        var stereo = Sound.Channels == 2;
        var data = piece.Samples.Slice((position - piece.Start) * Sound.Channels, count * Sound.Channels);
        var left = gain.Left * Scale;
        var right = gain.Right * Scale;
        var leftStep = step.Left * Scale;
        var rightStep = step.Right * Scale;
        bus = bus[..(count * 2)];
        if (stereo)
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

        Move(count);
        return count;
    }

    private int Interpolate(Span<float> bus, (float Left, float Right) gain, (float Left, float Right) step, float speed)
    {
        const float Scale = 1 / 32767f;
        var piece = Sound.SamplesAt((int)_position);
        var data = piece.Samples;
        var channels = Sound.Channels;
        var other = channels - 1;
        // Interpolation needs both neighbouring samples.
        var limit = piece.End == Sound.Frames ? Sound.Frames : piece.Start + data.Length / channels - 1;
        var beginning = Loops ? Sound.SamplesAt(0).Samples : default;
        var total = bus.Length / 2;
        var done = 0;
        for (; done < total && _position < limit; done++, _position += speed)
        {
            var index = (int)_position;
            var share = (float)(_position - index);
            var here = data[((index - piece.Start) * channels)..];
            var next = index + 1 < Sound.Frames ? here[channels..] : Loops ? beginning : here;
            var one = here[0] + (next[0] - here[0]) * share;
            var two = here[other] + (next[other] - here[other]) * share;
            bus[done * 2] += one * Scale * (gain.Left + step.Left * done);
            bus[done * 2 + 1] += two * Scale * (gain.Right + step.Right * done);
        }

        Move(0);
        return done;
    }
}
