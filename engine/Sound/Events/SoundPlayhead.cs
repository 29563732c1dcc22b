using System;
using System.Threading;

namespace GameEngine;

/// <summary>The timeline of one instance: moves through the parts of its event, begins sounds and reports markers.</summary>
/// <remarks>It belongs to the mixer's thread, except where a member says otherwise.</remarks>
internal sealed class SoundPlayhead(LoadedEvent played, float[] parameters, SoundInstance? owner)
{
    private const float MusicLeaves = 0.3f;

    private int _part;
    private int _at;
    private int _length;
    private int _nextCue;
    private int _nextMarker;
    private long _rest;
    private int _fadeLength;
    private int _fadeLeft;
    private double _supplied;
    private long _position;
    private int _jumps;

    public LoadedEvent Event { get; } = played;

    /// <summary>The instance that is notified of markers and ends, or null.</summary>
    public SoundInstance? Owner { get; } = owner;

    /// <summary>As last set by the main thread, not limited to their ranges.</summary>
    public float[] Parameters { get; } = parameters;

    /// <summary>The distance attenuation; set by the main thread.</summary>
    public float Level { get; set; } = 1;

    /// <summary>Set by the main thread: -1 is left, 1 right.</summary>
    public float Pan { get; set; }

    /// <summary>Set by the main thread.</summary>
    public float Volume { get; set; } = 1;

    /// <summary>Set by the main thread.</summary>
    public float Pitch { get; set; } = 1;

    /// <summary>Readable on the main thread: frames on the timeline.</summary>
    public long Position => Volatile.Read(ref _position);

    /// <summary>The number of starts and seeks applied so far, which tells whether the position is current. Readable on the main thread.</summary>
    public int Jumps => Volatile.Read(ref _jumps);

    /// <summary>Readable on the main thread: the run that the other values belong to.</summary>
    public int Run { get; private set; }

    /// <summary>Readable on the main thread.</summary>
    public bool IsRunning { get; private set; }

    public bool IsPaused { get; private set; }

    public bool IsStopping => _fadeLength > 0;

    /// <summary>Rises with every start of any playhead.</summary>
    public long StartNumber { get; private set; }

    public PlayableSound? Supplied { get; private set; }

    /// <summary>This music's gain while a newer piece may be playing over it.</summary>
    public float MusicGain { get; private set; } = 1;

    /// <summary>What the voices of this playhead are multiplied with.</summary>
    public float Gain { get; private set; }

    public void Start(SoundCore core, int run, long from, PlayableSound? supplied, long order)
    {
        Run = run;
        StartNumber = order;
        Supplied = supplied;
        IsPaused = false;
        MusicGain = 1;
        _rest = 0;
        _fadeLength = 0;
        IsRunning = true;
        Jump(core, from);
    }

    public void Stop(SoundCore core, int frames)
    {
        if (!IsRunning)
            return;
        if (frames <= 0)
        {
            IsRunning = false;
            core.Voices.FadeOut(this);
            return;
        }

        _fadeLength = _fadeLeft = frames;
    }

    public void Pause(bool paused) => IsPaused = paused;

    public void Jump(SoundCore core, long frame)
    {
        core.Voices.FadeOut(this);
        _rest = 0;
        if (Supplied != null)
        {
            _supplied = Math.Clamp(frame, 0, Supplied.Frames);
            core.Voices.Begin(this, Supplied, 1, (int)_supplied, 0);
        }
        else if (Event.Parts.Length > 0)
        {
            (_part, _at) = Event.Find(frame);
            JoinPart(core);
        }

        Publish();
        Volatile.Write(ref _jumps, _jumps + 1);
    }

    /// <summary>Advances by a number of frames.</summary>
    public void Advance(SoundCore core, int frames)
    {
        if (IsPaused)
            return;
        if (Supplied != null)
            AdvanceSupplied(core, frames);
        else
            AdvanceParts(core, frames);
        Fade(core, frames);
        Publish();
    }

    /// <summary>Works out how loud this playhead is at the end of a block.</summary>
    public void UpdateGain(long topMusic, float duck, float musicReturn, int frames)
    {
        var gain = Volume * Level * ParameterGain();
        if (_fadeLength > 0)
            gain *= (float)_fadeLeft / _fadeLength;
        if (Event.Data.Bus == BusKind.Music)
        {
            var seconds = (float)frames / BankFile.Frequency;
            MusicGain = topMusic > StartNumber ? Math.Max(0, MusicGain - seconds / MusicLeaves) : Math.Min(1, MusicGain + seconds / musicReturn);
            gain *= MusicGain * duck;
        }

        Gain = gain;
    }

    /// <summary>Returns a parameter's value normalised to 0 to 1.</summary>
    public float NormalizedParameter(int parameter)
    {
        var range = Event.Data.Parameters[parameter];
        return range.Maximum > range.Minimum
            ? Math.Clamp((Parameters[parameter] - range.Minimum) / (range.Maximum - range.Minimum), 0, 1)
            : 1;
    }

    private float ParameterGain() => Event.Data.GainParameter < 0 ? 1 : NormalizedParameter(Event.Data.GainParameter);

    private int Rest(SoundCore core, int frames, int passed)
    {
        var step = (int)Math.Min(frames, _rest);
        _rest -= step;
        if (_rest == 0)
            End(core, passed + step);
        return step;
    }

    private void AdvanceSupplied(SoundCore core, int frames)
    {
        var left = (Supplied!.Frames - _supplied) / Pitch;
        _supplied = Math.Min(_supplied + frames * (double)Pitch, Supplied.Frames);
        if (left <= frames)
            End(core, (int)left);
    }

    private void AdvanceParts(SoundCore core, int frames)
    {
        if (Event.Parts.Length == 0)
            End(core, 0);
        var passed = 0;
        while (IsRunning && passed < frames)
        {
            if (_rest > 0)
            {
                passed += Rest(core, frames - passed, passed);
                continue;
            }

            Fire(core, passed);
            var step = Math.Min(frames - passed, NextMoment() - _at);
            _at += step;
            passed += step;
            if (_at >= _length)
                LeavePart(core, passed);
        }
    }

    /// <summary>The length of the part until its sounds are chosen.</summary>
    private int FirstLength() => Event.Parts[_part].FitsSounds ? 1 : Event.Parts[_part].Length;

    private int NextMoment()
    {
        var part = Event.Parts[_part];
        var next = _length;
        if (_nextCue < part.Cues.Count)
            next = Math.Min(next, part.Cues[_nextCue].At);
        if (_nextMarker < part.Markers.Count)
            next = Math.Min(next, part.Markers[_nextMarker].At);
        return Math.Max(next, _at);
    }

    /// <summary>Begins the sounds and reports the markers that stand at this very frame.</summary>
    private void Fire(SoundCore core, int delay)
    {
        var part = Event.Parts[_part];
        for (; _nextCue < part.Cues.Count && part.Cues[_nextCue].At <= _at; _nextCue++)
            Sound(core, part.Cues[_nextCue], 0, delay);
        for (; _nextMarker < part.Markers.Count && part.Markers[_nextMarker].At <= _at; _nextMarker++)
        {
            var milliseconds = (int)((Event.StartOf(_part) + (long)_at) * 1000 / BankFile.Frequency);
            core.Report(this, delay, part.Markers[_nextMarker].Name, milliseconds);
        }
    }

    private void Sound(SoundCore core, BankCue cue, int from, int delay)
    {
        var chosen = Choose(cue);
        var sound = chosen < 0 ? null : Event.Sound(chosen).Current;
        if (sound != null && Event.Parts[_part].FitsSounds)
            _length = Math.Max(_length, cue.At + sound.Frames);
        if (sound != null && (cue.Loops || from < sound.Frames))
            core.Voices.Begin(this, sound, cue.Gain, from, delay, cue);
    }

    /// <summary>Narrows the sorted choices down parameter by parameter; a missing value takes the next lower one.</summary>
    private int Choose(BankCue cue)
    {
        var choices = cue.Choices;
        int first = 0, end = choices.Count;
        for (var i = 0; i < cue.PickParameters.Count && end - first > 1; i++)
        {
            var index = cue.PickParameters[i];
            var range = Event.Data.Parameters[index];
            var value = Math.Clamp(Parameters[index], range.Minimum, range.Maximum) + 0.001f;
            var taken = choices[first].Values[i];
            for (var choice = first; choice < end && choices[choice].Values[i] <= value; choice++)
                taken = choices[choice].Values[i];
            while (choices[first].Values[i] != taken)
                first++;
            var last = first;
            while (last < end && choices[last].Values[i] == taken)
                last++;
            end = last;
        }

        return first < end ? choices[first].Sound : -1;
    }

    private void LeavePart(SoundCore core, int passed)
    {
        var next = Event.NextPart(_part, Parameters);
        if (next < Event.Parts.Length)
        {
            var repeats = next == _part;
            if (!repeats)
                core.Voices.EndLoops(this);
            _part = next;
            _at = 0;
            _length = FirstLength();
            _nextMarker = 0;
            _nextCue = 0;
            // A seamless loop is still playing, so do not start it again.
            while (repeats && _nextCue < Event.Parts[_part].Cues.Count && Event.Parts[_part].Cues[_nextCue].Loops)
                _nextCue++;
            return;
        }

        core.Voices.EndLoops(this);
        var data = Event.Data;
        _rest = (long)((data.RestFrom + (data.RestTo - data.RestFrom) * core.Random()) * BankFile.Frequency);
        if (_rest <= 0)
            End(core, passed);
    }

    /// <summary>Enters a part midway, starting the sounds that would be playing at that point.</summary>
    private void JoinPart(SoundCore core)
    {
        var part = Event.Parts[_part];
        _length = FirstLength();
        _nextCue = 0;
        _nextMarker = 0;
        for (; _nextCue < part.Cues.Count && part.Cues[_nextCue].At < _at; _nextCue++)
            Sound(core, part.Cues[_nextCue], _at - part.Cues[_nextCue].At, 0);
        while (_nextMarker < part.Markers.Count && part.Markers[_nextMarker].At < _at)
            _nextMarker++;
    }

    private void Fade(SoundCore core, int frames)
    {
        if (_fadeLength == 0 || !IsRunning)
            return;
        _fadeLeft -= frames;
        if (_fadeLeft > 0)
            return;
        core.Voices.FadeOut(this);
        End(core, Math.Clamp(frames + _fadeLeft, 0, frames));
    }

    private void End(SoundCore core, int passed)
    {
        if (!IsRunning)
            return;
        IsRunning = false;
        core.Report(this, passed, null, 0);
    }

    private void Publish() =>
        Volatile.Write(ref _position, Supplied != null ? (long)_supplied : Event.StartOf(_part) + (long)_at);
}
