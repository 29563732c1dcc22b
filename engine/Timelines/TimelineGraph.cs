using System;
using System.Collections.Generic;

namespace GameEngine;

/// <summary>The run-time state of a timeline, from the start of its playback to the end.</summary>
public sealed class TimelineGraph
{
    private readonly List<TrackRun> _tracks = [];

    internal TimelineGraph(TimelineDirector director)
    {
        Director = director;
        Root = Playable.Create<TimelineBehaviour>(this);
    }

    public bool IsValid { get; private set; } = true;

    public bool IsDone => Root.IsDone;

    public TimelineDirector Director { get; }

    /// <summary>The playable that holds the time of the timeline.</summary>
    public Playable Root { get; }

    /// <summary>Whether clips may start. Callbacks can pause, stop or deactivate the director during an evaluation.</summary>
    private bool IsRunning => IsValid && Director is { IsLive: true, State: DirectorState.Playing };

    /// <summary>Runs a callback of a behaviour, and logs its exceptions.</summary>
    internal void Call(Playable playable, Action<Playable, FrameInfo, object?> callback, FrameInfo info = default, object? target = null)
    {
        try
        {
            callback(playable, info, target);
        }
        catch (Exception exception)
        {
            EngineLog.Exception(exception, Director);
        }
    }

    internal void Build(IReadOnlyList<TimelineOutput> outputs)
    {
        foreach (var output in outputs)
        {
            try
            {
                _tracks.Add(new TrackRun(this, output));
            }
            catch (Exception exception)
            {
                EngineLog.Exception(exception, output.Track);
            }
        }

        CallAll(static (playable, _, _) => playable.Behaviour.GraphStarted(playable));
    }

    /// <summary>Evaluates the time between two points: ends clips, starts clips, processes clips and then mixers, and sends signals.</summary>
    /// <param name="from">The end of the last evaluation, or the target of a seek.</param>
    /// <param name="to">The new time.</param>
    /// <param name="isLast">Whether this is the last evaluation, which also sends the signals at exactly the new time.</param>
    internal void Evaluate(double from, double to, bool isLast)
    {
        var seconds = (float)(to - from);
        foreach (var track in _tracks)
            EndClips(track, from, to, seconds);
        foreach (var track in _tracks)
            StartClips(track, from, to, seconds);
        foreach (var track in _tracks)
            ProcessClips(track, to, seconds);
        foreach (var track in _tracks)
        {
            if (IsValid)
                Process(track.Mixer, new FrameInfo(seconds), track.Target);
        }

        foreach (var track in _tracks)
            SendSignals(track, from, isLast ? double.PositiveInfinity : to);
    }

    /// <summary>Pauses all playing clips, because the director pauses or becomes inactive.</summary>
    internal void PauseClips()
    {
        foreach (var track in _tracks)
        {
            foreach (var run in track.Clips)
            {
                if (!run.IsPlaying)
                    continue;
                run.IsInterrupted = true;
                Pause(run, default);
            }
        }
    }

    /// <summary>Ends the graph: pauses all playing clips, and then calls <see cref="TimelineBehaviour.Removed"/> on all behaviours.</summary>
    internal void End()
    {
        if (!IsValid)
            return;
        foreach (var track in _tracks)
        {
            foreach (var run in track.Clips)
            {
                if (run.IsPlaying)
                    Pause(run, default);
            }
        }

        IsValid = false;
        CallAll(static (playable, _, _) => playable.Behaviour.Removed(playable));
    }

    private void EndClips(TrackRun track, double from, double to, float seconds)
    {
        foreach (var run in track.Clips)
        {
            run.HasJustEnded = false;
            if (run.IsCurrent(from, to, includesSkipped: false))
                continue;
            run.IsInterrupted = false;
            if (!run.IsPlaying || !IsValid)
                continue;
            run.HasJustEnded = true;
            Pause(run, new FrameInfo(seconds));
        }
    }

    private void StartClips(TrackRun track, double from, double to, float seconds)
    {
        foreach (var run in track.Clips)
        {
            // Clips so short that they lie between two evaluations are played too, except those that have just ended. If a callback has just set
            // another time, none are, because the playback jumps there.
            if (run.IsPlaying || !IsRunning || !run.IsCurrent(from, to, includesSkipped: !Root.HasJumped && !run.HasJustEnded))
                continue;
            var info = new FrameInfo(seconds, Resumed: run.IsInterrupted);
            run.IsInterrupted = false;
            run.IsPlaying = true;
            run.Playable.MoveTo(to - run.Clip.Start);
            Call(run.Playable, static (playable, info, _) => playable.Behaviour.OnBehaviourPlay(playable, info), info);
        }
    }

    private void ProcessClips(TrackRun track, double to, float seconds)
    {
        track.UpdateWeights(to);
        for (var i = 0; i < track.Clips.Length; i++)
        {
            var run = track.Clips[i];
            if (!run.IsPlaying || !IsValid)
                continue;
            run.Playable.MoveTo(to - run.Clip.Start);
            Process(run.Playable, new FrameInfo(seconds, track.Mixer.InputWeight(i)), track.Target);
        }
    }

    private void SendSignals(TrackRun track, double from, double end)
    {
        var markers = track.Track.Markers;
        for (var i = 0; i < markers.Count && IsValid && !Root.HasJumped; i++)
        {
            if (markers[i].Time < from || markers[i].Time >= end)
                continue;
            Director.Get<SignalReactions>()?.Receive(markers[i].Name);
        }
    }

    private void Pause(ClipRun run, FrameInfo info)
    {
        run.IsPlaying = false;
        Call(run.Playable, static (playable, info, _) => playable.Behaviour.OnBehaviourPause(playable, info), info);
    }

    private void Process(Playable playable, FrameInfo info, object? target) =>
        Call(playable, static (playable, info, target) => playable.Behaviour.ProcessFrame(playable, info, target), info, target);

    private void CallAll(Action<Playable, FrameInfo, object?> callback)
    {
        foreach (var track in _tracks)
        {
            foreach (var run in track.Clips)
                Call(run.Playable, callback);
            Call(track.Mixer, callback);
        }
    }
}
