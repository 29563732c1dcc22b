using System;
using System.Threading;

namespace GameEngine;

/// <summary>Plays the timeline of one event instance: it advances through the parts, starts sounds and reports markers.</summary>
/// <remarks>Only the mixer's thread may use it, except where a member says otherwise.</remarks>
internal sealed class SoundPlayhead(LoadedEvent played, float[] parameters, SoundInstance? owner)
{
    /// <summary>The time in which a piece of music fades out when a newer one starts, or when it is stopped at once.</summary>
    private const float MusicFadeOutSeconds = 0.3f;

    /// <summary>The gain that fades out music while a newer piece is playing.</summary>
    private float _musicGain = 1;

    private int _part;
    private int _frameInPart;
    private int _partFrames;
    private int _nextCue;
    private int _nextMarker;
    private long _silentFrames;
    private int _fadeFrames;
    private int _remainingFadeFrames;
    private double _suppliedFrame;
    private long _timelineFrame;
    private int _jumps;
    private int _run;

    public LoadedEvent Event { get; } = played;

    /// <summary>The instance that is notified of markers and ends, or null.</summary>
    public SoundInstance? Owner { get; } = owner;

    /// <summary>The parameters, which the main thread sets. They may be outside their ranges.</summary>
    public float[] Parameters { get; } = parameters;

    /// <summary>The volume at the current distance; set by the main thread.</summary>
    public float Level { get; set; } = 1;

    /// <summary>The stereo position, from -1 (left) to 1 (right); set by the main thread.</summary>
    public float Pan { get; set; }

    /// <summary>The volume, from 0 to 1; set by the main thread.</summary>
    public float Volume { get; set; } = 1;

    /// <summary>The playback speed; set by the main thread.</summary>
    public float Pitch { get; set; } = 1;

    /// <summary>The position on the timeline in frames. Any thread may read it.</summary>
    public long Position => Volatile.Read(ref _timelineFrame);

    /// <summary>The number of starts and seeks that have been processed, which tells whether the position is current. Any thread may read it.</summary>
    public int Jumps => Volatile.Read(ref _jumps);

    /// <summary>The instance's run that the other values belong to. Any thread may read it.</summary>
    public int Run => Volatile.Read(ref _run);

    /// <summary>Whether the playhead is playing or paused. Any thread may read it.</summary>
    public bool IsRunning { get; private set; }

    public bool IsPaused { get; private set; }

    public bool IsStopping => _fadeFrames > 0;

    /// <summary>A number that rises with every start of any playhead, so that the newest one has the highest.</summary>
    public long StartNumber { get; private set; }

    /// <summary>Whether another instance of the same effect, at least as loud, has started at the same moment, so that this one is silent.</summary>
    public bool IsMasked { get; set; }

    /// <summary>Whether newer instances of the same effect have replaced this one, which is then silent.</summary>
    public bool IsReplaced { get; set; }

    /// <summary>The sound that the program has supplied for an event without parts; otherwise null.</summary>
    public PlayableSound? Supplied { get; private set; }

    /// <summary>The gain that all of the playhead's voices have in common.</summary>
    public float Gain { get; private set; }

    public void Start(SoundCore core, int run, long from, PlayableSound? supplied, long startNumber)
    {
        StartNumber = startNumber;
        Supplied = supplied;
        IsPaused = false;
        IsMasked = false;
        IsReplaced = false;
        _musicGain = 1;
        _silentFrames = 0;
        _fadeFrames = 0;
        IsRunning = true;
        Jump(core, from);
        // This comes last, because other threads use the other values as soon as they belong to the new run.
        Volatile.Write(ref _run, run);
    }

    /// <summary>Stops after a fade-out of some frames. With 0 frames, it stops immediately and reports nothing, but music still fades out audibly.</summary>
    public void Stop(SoundCore core, int frames)
    {
        if (!IsRunning)
            return;
        if (frames <= 0)
        {
            IsRunning = false;
            if (Event.Data.Bus == BusKind.Music)
                core.Voices.EndWithin(this, (int)(MusicFadeOutSeconds * BankFile.Frequency));
            else
                core.Voices.FadeOut(this);
            return;
        }

        _fadeFrames = frames;
        _remainingFadeFrames = frames;
    }

    public void Pause(bool paused) => IsPaused = paused;

    /// <summary>Seeks to a frame of the timeline, unless the playhead has ended.</summary>
    public void Jump(SoundCore core, long frame)
    {
        if (IsRunning)
            PlayFrom(core, frame);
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
        AdvanceFade(core, frames);
        PublishPosition();
    }

    /// <summary>Sets <see cref="Gain"/> to the value that it reaches at the end of the next block. Called before that block is mixed.</summary>
    /// <param name="topMusic">The start number of the newest music.</param>
    /// <param name="duck">The gain of the event's bus, which is lower during speech.</param>
    /// <param name="musicReturnSeconds">The time in which music fades in again.</param>
    /// <param name="frames">The length of the block.</param>
    public void UpdateGain(long topMusic, float duck, float musicReturnSeconds, int frames)
    {
        var gain = Volume * Level * ParameterGain() * duck;
        if (_fadeFrames > 0)
            gain *= (float)_remainingFadeFrames / _fadeFrames;
        if (Event.Data.Bus == BusKind.Music)
        {
            var seconds = (float)frames / BankFile.Frequency;
            _musicGain = topMusic > StartNumber
                ? Math.Max(0, _musicGain - seconds / MusicFadeOutSeconds)
                : Math.Min(1, _musicGain + seconds / musicReturnSeconds);
            gain *= _musicGain;
        }

        Gain = IsMasked ? 0 : gain;
    }

    /// <summary>Returns a parameter's value as a fraction of its range.</summary>
    public float NormalizedParameter(int parameter)
    {
        var range = Event.Data.Parameters[parameter];
        return range.Maximum > range.Minimum
            ? Math.Clamp((Parameters[parameter] - range.Minimum) / (range.Maximum - range.Minimum), 0, 1)
            : 1;
    }

    private void PlayFrom(SoundCore core, long frame)
    {
        core.Voices.FadeOut(this);
        _silentFrames = 0;
        if (Supplied != null)
        {
            _suppliedFrame = Math.Clamp(frame, 0, Supplied.Frames);
            if (_suppliedFrame < Supplied.Frames)
                BeginVoice(core, Supplied, 1, (int)_suppliedFrame, 0);
        }
        else if (Event.Parts.Length > 0)
        {
            (_part, _frameInPart) = Event.PartAt(frame);
            EnterPart(core);
        }

        PublishPosition();
    }

    private float ParameterGain() => Event.Data.GainParameter < 0 ? 1 : NormalizedParameter(Event.Data.GainParameter);

    /// <summary>Advances the silence after the last part, and returns the number of frames that it takes up.</summary>
    private int PassSilence(SoundCore core, int frames, int passed)
    {
        var step = (int)Math.Min(frames, _silentFrames);
        _silentFrames -= step;
        if (_silentFrames == 0)
            ReportEnd(core, passed + step);
        return step;
    }

    private void AdvanceSupplied(SoundCore core, int frames)
    {
        var left = (Supplied!.Frames - _suppliedFrame) / Pitch;
        _suppliedFrame = Math.Min(_suppliedFrame + frames * (double)Pitch, Supplied.Frames);
        if (left <= frames)
            ReportEnd(core, (int)left);
    }

    private void AdvanceParts(SoundCore core, int frames)
    {
        if (Event.Parts.Length == 0)
            ReportEnd(core, 0);
        var passed = 0;
        while (IsRunning && passed < frames)
        {
            if (_silentFrames > 0)
            {
                passed += PassSilence(core, frames - passed, passed);
                continue;
            }

            PlayCuesAndMarkers(core, passed);
            var step = Math.Min(frames - passed, NextFrameWithCueOrMarker() - _frameInPart);
            _frameInPart += step;
            passed += step;
            if (_frameInPart >= _partFrames)
                LeavePart(core, passed);
        }
    }

    /// <summary>Returns the length of the part before its sounds are chosen.</summary>
    private int InitialPartFrames() => Event.Parts[_part].FitsSounds ? 1 : Event.Parts[_part].Length;

    private int NextFrameWithCueOrMarker()
    {
        var part = Event.Parts[_part];
        var next = _partFrames;
        if (_nextCue < part.Cues.Count)
            next = Math.Min(next, part.Cues[_nextCue].At);
        if (_nextMarker < part.Markers.Count)
            next = Math.Min(next, part.Markers[_nextMarker].At);
        return Math.Max(next, _frameInPart);
    }

    /// <summary>Starts the sounds and reports the markers at the current frame.</summary>
    private void PlayCuesAndMarkers(SoundCore core, int delay)
    {
        var part = Event.Parts[_part];
        for (; _nextCue < part.Cues.Count && part.Cues[_nextCue].At <= _frameInPart; _nextCue++)
            PlayCue(core, part.Cues[_nextCue], 0, delay);
        for (; _nextMarker < part.Markers.Count && part.Markers[_nextMarker].At <= _frameInPart; _nextMarker++)
            core.Report(this, delay, part.Markers[_nextMarker].Name);
    }

    private void PlayCue(SoundCore core, BankCue cue, int from, int delay)
    {
        var chosen = ChooseSound(cue);
        var sound = chosen < 0 ? null : Event.Sound(chosen).Current;
        if (sound != null && Event.Parts[_part].FitsSounds)
            _partFrames = Math.Max(_partFrames, cue.At + sound.Frames);
        if (sound != null && (cue.Loops || from < sound.Frames))
            BeginVoice(core, sound, cue.Gain, from, delay, cue);
    }

    private void BeginVoice(SoundCore core, PlayableSound sound, float gain, int from, int delay, BankCue? cue = null)
    {
        // A replaced instance runs on only to report its markers and its end.
        if (!IsReplaced)
            core.Voices.Begin(this, sound, gain, from, delay, cue);
    }

    /// <summary>Returns the index of the sound that fits the parameters, or -1. For each parameter, the highest value that it reaches counts.</summary>
    private int ChooseSound(BankCue cue)
    {
        const float RoundingTolerance = 0.001f;
        // The choices are sorted, so each parameter narrows the range further down.
        var choices = cue.Choices;
        var first = 0;
        var end = choices.Count;
        for (var i = 0; i < cue.PickParameters.Count && end - first > 1; i++)
        {
            var index = cue.PickParameters[i];
            var range = Event.Data.Parameters[index];
            var value = Math.Clamp(Parameters[index], range.Minimum, range.Maximum) + RoundingTolerance;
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
            _frameInPart = 0;
            _partFrames = InitialPartFrames();
            _nextMarker = 0;
            _nextCue = 0;
            // Seamless loops are still playing, so they must not be started again.
            while (repeats && _nextCue < Event.Parts[_part].Cues.Count && Event.Parts[_part].Cues[_nextCue].Loops)
                _nextCue++;
            return;
        }

        core.Voices.EndLoops(this);
        var data = Event.Data;
        _silentFrames = (long)((data.RestFrom + (data.RestTo - data.RestFrom) * core.Random()) * BankFile.Frequency);
        if (_silentFrames <= 0)
            ReportEnd(core, passed);
    }

    /// <summary>Enters a part at the current frame, and starts the sounds that would already be playing there.</summary>
    private void EnterPart(SoundCore core)
    {
        var part = Event.Parts[_part];
        _partFrames = InitialPartFrames();
        _nextCue = 0;
        _nextMarker = 0;
        for (; _nextCue < part.Cues.Count && part.Cues[_nextCue].At < _frameInPart; _nextCue++)
            PlayCue(core, part.Cues[_nextCue], _frameInPart - part.Cues[_nextCue].At, 0);
        while (_nextMarker < part.Markers.Count && part.Markers[_nextMarker].At < _frameInPart)
            _nextMarker++;
    }

    private void AdvanceFade(SoundCore core, int frames)
    {
        if (_fadeFrames == 0 || !IsRunning)
            return;
        _remainingFadeFrames -= frames;
        if (_remainingFadeFrames > 0)
            return;
        core.Voices.FadeOut(this);
        ReportEnd(core, Math.Clamp(frames + _remainingFadeFrames, 0, frames));
    }

    private void ReportEnd(SoundCore core, int passed)
    {
        if (!IsRunning)
            return;
        IsRunning = false;
        core.Report(this, passed, marker: null);
    }

    private void PublishPosition() =>
        Volatile.Write(ref _timelineFrame, Supplied != null ? (long)_suppliedFrame : Event.StartOf(_part) + (long)_frameInPart);
}
