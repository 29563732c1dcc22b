/*
 * Keeps a song clock of its own and samples the item's animation on the animator's object while
 * that clock lies within the timeline clip's range. Update advances the clock by frame deltas, and
 * OnNewTimeSet overwrites it. Both then call UpdatePlayState, which creates or destroys the player
 * at the range's edges, before EvaluateGraph samples the pose. Dispose has to be called, since the
 * static SongPlayer event otherwise keeps the instance referenced.
 */
using System;
using GameEngine;

namespace Client.Activities.Songs.Timelines.Tracks;

/// <summary>Plays the animation of one <see cref="DynamicAnimationClip"/> on a kid's avatar, and keeps its own song time.</summary>
public sealed class DynamicAnimationClipData : IDisposable
{
    private const string OutputName = "Animation";

    private ClipPlayer? _clipPlayer;
    private PlayedClip? _playedClip;
    private double _totalTime;

    public DynamicAnimationClipData(DynamicAnimationData data, TimelineClip timelineClip, Animator animator)
    {
        Data = data;
        StartTime = timelineClip.Start;
        EndTime = timelineClip.End;
        Animator = animator;
        SongPlayer.OnNewTimeSet += OnNewTimeSet;
    }

    public bool IsPlaying { get; private set; }

    /// <summary>The clip that is playing; null while nothing plays, and when the item has no clip for the tag.</summary>
    public AnimationClip? CurrentlyPlayingClip { get; private set; }

    public DynamicAnimationData Data { get; }

    public double StartTime { get; }

    public double EndTime { get; }

    public Animator Animator { get; }

    /// <summary>Not used at present.</summary>
    public double ClipStartTime => StartTime;

    public void Update(float deltaTime)
    {
        // A pause stops only this clock; OnNewTimeSet still moves it and samples the new pose.
        if (SongPlayer.IsPaused)
            return;
        _totalTime += deltaTime;
        UpdatePlayState();
        EvaluateGraph();
    }

    public void UpdatePlayState()
    {
        var wasPlaying = IsPlaying;
        // The end is exclusive: for a range of 2 to 5, time 2 plays and time 5 does not.
        IsPlaying = StartTime <= _totalTime && _totalTime < EndTime;
        if (IsPlaying && !wasPlaying)
        {
            CreateGraph();
        }
        else if (wasPlaying && !IsPlaying)
        {
            SongsLogger.Log("Dynamic Clip => Evaluate Graph At Time: " + _totalTime);
            DestroyGraph();
        }
    }

    public void CreateGraph()
    {
        // Looked up only on entering the range. If it yields null, IsPlaying stays true without a
        // player, and the next lookup waits for re-entry.
        CurrentlyPlayingClip = SongPlayer.GetAnimationClipForTag(Data.Tag);
        if (CurrentlyPlayingClip == null)
            return;
        _clipPlayer = Animator.SceneObject.Add<ClipPlayer>();
        _playedClip = _clipPlayer.Add(CurrentlyPlayingClip, OutputName);
        _playedClip.Enabled = true;
    }

    public void DestroyGraph()
    {
        _clipPlayer?.Destroy();
        _clipPlayer = null;
        _playedClip = null;
        CurrentlyPlayingClip = null;
    }

    public void OnNewTimeSet(double newTime)
    {
        _totalTime = newTime;
        UpdatePlayState();
        EvaluateGraph();
    }

    public void Dispose()
    {
        SongPlayer.OnNewTimeSet -= OnNewTimeSet;
        DestroyGraph();
    }

    private void EvaluateGraph()
    {
        // Song time becomes clip time: 7.5 with a start of 6 samples at 1.5.
        _playedClip?.Time = (float)(_totalTime - StartTime);
        _clipPlayer?.Sample();
    }
}
