using System;
using GameEngine;

namespace Client.TimelineExtensions;

/// <summary>Makes the timeline jump when it enters or leaves the clip, or at any frame within it. No timeline has such a clip at present.</summary>
public sealed class TimelineSkipBehaviour : ImprovedTimelineBehaviour
{
    private int _triggerCount;

    /// <summary>Raised with the new time before a timeline jumps. Not used at present.</summary>
    public static event Action<double>? PreScrub;

    /// <summary>Raised with the new time after a timeline has jumped.</summary>
    public static event Action<double>? PostScrub;

    /// <summary>The timeline that is jumping. Listeners use it to ignore the events of other timelines.</summary>
    public static TimelineGraph? JumpingGraph { get; private set; }

    public bool SkipFromAnyFrame { get; set; }

    public int MaxTriggerCount { get; set; }

    public SkipLocation SkipTo { get; set; } = SkipLocation.End;

    public SkipLocation SkipFrom { get; set; }

    public static void Skip(SkipLocation location, Playable playable, TimelineClip clip)
    {
        var time = location == SkipLocation.End ? clip.End : clip.Start;
        var outer = JumpingGraph;
        JumpingGraph = playable.Graph;
        try
        {
            PreScrub?.Invoke(time);
            playable.GetBasePlayable().Time = time;
            PostScrub?.Invoke(time);
        }
        finally
        {
            JumpingGraph = outer;
        }
    }

    public void JumpTo(Playable playable, SkipLocation location)
    {
        if (MaxTriggerCount != 0 && _triggerCount >= MaxTriggerCount)
            return;
        _triggerCount++;
        Skip(location, playable, Clip!);
    }

    public override void GraphStarted(Playable playable) => _triggerCount = 0;

    public override void OnBehaviourPlay(Playable playable, FrameInfo info)
    {
        if (!SkipFromAnyFrame && SkipFrom == SkipLocation.Start)
            JumpTo(playable, SkipTo);
    }

    public override void ProcessFrame(Playable playable, FrameInfo info, object? playerData)
    {
        base.ProcessFrame(playable, info, playerData);
        if (SkipFromAnyFrame)
            JumpTo(playable, SkipTo);
    }

    public override void OnBehaviourEnd(Playable playable, FrameInfo info)
    {
        if (!SkipFromAnyFrame && SkipFrom == SkipLocation.End)
            JumpTo(playable, SkipTo);
    }
}
