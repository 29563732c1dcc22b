using System;
using GameEngine;

namespace Client.TimelineExtensions;

/// <summary>Jumps when the playhead enters its clip, leaves it, or at once.</summary>
public sealed class TimelineSkipBehaviour : ImprovedTimelineBehaviour
{
    private int _triggerCount;

    /// <summary>Raised with the new time before any track of the program jumps.</summary>
    public static event Action<double>? PreScrub;

    /// <summary>Raised with the new time once the timeline is there.</summary>
    public static event Action<double>? PostScrub;

    /// <summary>The timeline that jumps, set while <see cref="PreScrub"/> and <see cref="PostScrub"/> are raised. Other timelines ignore the events.</summary>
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
