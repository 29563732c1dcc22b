using System;
using System.Collections.Generic;

namespace GameEngine;

/// <summary>A timeline while it is played: lives from the director's <c>Play</c> to its end.</summary>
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

    /// <summary>Carries the time of the timeline, which is the director's.</summary>
    public Playable Root { get; }

    /// <summary>Runs a callback, logging any exception instead of propagating it.</summary>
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

        ForAll(static (playable, _, _) => playable.Behaviour.GraphStarted(playable));
    }

    /// <summary>Covers the time between two moments: clips left, clips entered, frames of clips, then of mixers, then signals.</summary>
    /// <param name="from">The end of the last evaluation, or the target of a seek.</param>
    /// <param name="to">The moment that is shown.</param>
    /// <param name="isLast">Whether nothing comes after it, so that the signals of this very moment are due.</param>
    internal void Evaluate(double from, double to, bool isLast)
    {
        var seconds = (float)(to - from);
        foreach (var track in _tracks)
            Leave(track, from, to, seconds);
        foreach (var track in _tracks)
            Enter(track, from, to, seconds);
        foreach (var track in _tracks)
            ShowClips(track, to, seconds);
        foreach (var track in _tracks)
        {
            if (IsValid && !track.Track.IsMuted)
                Process(track.Mixer, new FrameInfo(seconds), track.Target);
        }

        foreach (var track in _tracks)
            Send(track, from, isLast ? double.PositiveInfinity : to);
    }

    /// <summary>Tells all running clips that the director pauses.</summary>
    internal void Interrupt()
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

    /// <summary>Ends all running clips, and then everything.</summary>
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
        ForAll(static (playable, _, _) => playable.Behaviour.Removed(playable));
    }

    private void Leave(TrackRun track, double from, double to, float seconds)
    {
        foreach (var run in track.Clips)
        {
            if (run.IsCurrent(from, to, stepsOver: false) && !track.Track.IsMuted)
                continue;
            run.IsInterrupted = false;
            if (run.IsPlaying && IsValid)
                Pause(run, new FrameInfo(seconds));
        }
    }

    private void Enter(TrackRun track, double from, double to, float seconds)
    {
        foreach (var run in track.Clips)
        {
            // After a seek, the playhead never reached the clips further on.
            if (run.IsPlaying || track.Track.IsMuted || !IsValid || !run.IsCurrent(from, to, stepsOver: !Root.HasJumped))
                continue;
            var info = new FrameInfo(seconds, Resumed: run.IsInterrupted);
            run.IsInterrupted = false;
            run.IsPlaying = true;
            run.Playable.MoveTo(to - run.Clip.Start);
            Call(run.Playable, static (playable, info, _) => playable.Behaviour.OnBehaviourPlay(playable, info), info);
        }
    }

    private void ShowClips(TrackRun track, double to, float seconds)
    {
        track.UpdateWeights(to);
        for (var i = 0; i < track.Clips.Length; i++)
        {
            var run = track.Clips[i];
            if (!run.IsPlaying || !IsValid)
                continue;
            run.Playable.MoveTo(to - run.Clip.Start);
            var weight = i < track.Mixer.InputCount ? track.Mixer.InputWeight(i) : 1;
            Process(run.Playable, new FrameInfo(seconds, weight), track.Target);
        }
    }

    private void Send(TrackRun track, double from, double before)
    {
        if (track.Track.IsMuted)
            return;
        var markers = track.Track.Markers;
        for (var i = 0; i < markers.Count && IsValid && !Root.HasJumped; i++)
        {
            if (markers[i].Time < from || markers[i].Time >= before)
                continue;
            var reactions = track.Target as SignalReactions ?? Director.Get<SignalReactions>();
            reactions?.Receive(markers[i].Name);
        }
    }

    private void Pause(ClipRun run, FrameInfo info)
    {
        run.IsPlaying = false;
        Call(run.Playable, static (playable, info, _) => playable.Behaviour.OnBehaviourPause(playable, info), info);
    }

    private void Process(Playable playable, FrameInfo info, object? target) =>
        Call(playable, static (playable, info, target) => playable.Behaviour.ProcessFrame(playable, info, target), info, target);

    private void ForAll(Action<Playable, FrameInfo, object?> callback)
    {
        foreach (var track in _tracks)
        {
            foreach (var run in track.Clips)
                Call(run.Playable, callback);
            Call(track.Mixer, callback);
        }
    }
}
