/*
 * Turns the jump requests of condition clips into changes of the song time. SetClips must run
 * before GraphStarted, which picks out the condition clips by matching each input to the clip of
 * the same index. Each frame then queues the current requests and performs the first queued jump
 * that is due. The queue outlives the request, so a jump set for the end of a clip can still fire
 * after that clip has stopped.
 */
using System.Collections.Generic;
using GameEngine;
using Tech.General;

namespace Client.Activities.Songs.Timelines.Tracks;

/// <summary>Performs the jumps that the condition clips of a flow-control track request.</summary>
public sealed class SongFlowControlMixer : TimelineBehaviour
{
    public const string InteractionMarketName = "Interaction";

    private readonly List<(string ClipName, SongFlowControlData Data)> _conditions = [];
    private readonly List<TimelineClip> _clips = [];
    private readonly List<(double TargetTime, double TransitionTime)> _pendingTransitions = [];

    /// <summary>The start of the interaction condition clip in whole milliseconds.</summary>
    public int InteractionConditionTime { get; private set; }

    public void SetClips(IEnumerable<TimelineClip> clips) => _clips.AddRange(clips);

    public override void GraphStarted(Playable playable)
    {
        SongPlayer.OnNewTimeSet += DropPendingTransitions;
        for (var i = 0; i < playable.InputCount; i++)
        {
            if (playable.Input(i)?.Behaviour is not SongFlowControlData { IsConditionClip: true } condition)
                continue;
            // The cast drops fractions of a millisecond: a start of 12.5 s gives 12500. With
            // several such clips the last one counts.
            if (condition.MarkerName == InteractionMarketName)
                InteractionConditionTime = (int)(_clips[i].Start * 1000);
            _conditions.Add((_clips[i].DisplayName, condition));
        }

        Assert.True(InteractionConditionTime != 0, "No Interaction Condition Clip Found!");
    }

    public override void ProcessFrame(Playable playable, FrameInfo info, object? playerData)
    {
        // A clip repeats its request in every frame while it plays. The first jump that is due removes them all.
        foreach (var (clipName, condition) in _conditions)
        {
            if (condition.MoveToTarget)
                RequestTransition(clipName, condition);
        }

        foreach (var (targetTime, transitionTime) in _pendingTransitions)
        {
            if (transitionTime > SongPlayer.CurrentSongTime)
                continue;
            // Clearing the list inside its own loop works only because the method returns before
            // the enumeration takes another step.
            _pendingTransitions.Clear();
            SongPlayer.SetSongTime(targetTime);
            return;
        }
    }

    public override void Removed(Playable playable) => SongPlayer.OnNewTimeSet -= DropPendingTransitions;

    // A jump that was decided elsewhere in the song must not fire at the new time.
    private void DropPendingTransitions(double newTime) => _pendingTransitions.Clear();

    private void RequestTransition(string clipName, SongFlowControlData condition)
    {
        if (FindClip(condition.TargetNameToMoveTo) is not { } target)
        {
            SongsLogger.Log("Failed to find Target Clip: " + condition.TargetNameToMoveTo, level: SongsLogger.LoggingLevel.Error);
            return;
        }

        var transitionTime = SongPlayer.CurrentSongTime;
        if (condition.TransitionAtEndOfClip)
        {
            // For a condition clip from 10 s to 14 s and a target at 4 s, this queues (4, 14), and
            // the song jumps back in the first frame at or after 14 s. If the clip is not found,
            // the present time stays and the jump is due at once.
            if (FindClip(clipName) is { } conditionClip)
                transitionTime = conditionClip.End;
            else
                SongsLogger.Log("Failed to find Condition Clip: " + clipName, level: SongsLogger.LoggingLevel.Error);
        }

        _pendingTransitions.Add((target.Start, transitionTime));
    }

    private TimelineClip? FindClip(string displayName)
    {
        // Names are matched exactly, and of clips with the same name the first one given to
        // SetClips is taken.
        foreach (var clip in _clips)
        {
            if (clip.DisplayName == displayName)
                return clip;
        }

        return null;
    }
}
