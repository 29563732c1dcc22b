using System;
using System.Collections;
using EngineClient;
using GameEngine;
using Tech.Flow;

namespace Client.TimelineExtensions;

/// <summary>The base class of the game's clip behaviours. It reports reliably when the timeline has passed the end of the clip.</summary>
public class ImprovedTimelineBehaviour : TimelineBehaviour
{
    private Transient? _nextFrameCheck;
    private TimelineGraph? _graph;

    public TimelineClip? Clip { get; set; }

    /// <summary>Whether the end of the clip was reported in this frame.</summary>
    public bool EndedThisFrame { get; private set; }

    /// <summary>An id that is new for each playback.</summary>
    public Guid Guid { get; private set; }

    /// <summary>Whether the jump that is being announced happens in this clip's own timeline.</summary>
    protected bool IsOwnJump => TimelineSkipBehaviour.JumpingGraph == _graph;

    public override void Created(Playable playable)
    {
        Guid = Guid.NewGuid();
        _graph = playable.Graph;
    }

    public override void ProcessFrame(Playable playable, FrameInfo info, object? playerData)
    {
        if (BaseGame.Instance is not { } game || !game.Exists())
            return;
        _nextFrameCheck?.Delete();
        _nextFrameCheck = new Transient();
        game.StartRoutine(CheckForEnd(playable, info, _nextFrameCheck));
    }

    /// <summary>Called once, in the frame after the clip's last one. Jumps backwards, pauses and stops do not count as the end.</summary>
    public virtual void OnBehaviourEnd(Playable playable, FrameInfo info)
    {
    }

    public bool IsWithinPlayBounds(Playable playable) => playable.GetRootTime() > Clip!.Start && playable.GetRootTime() < Clip.End;

    /// <summary>Returns the time since the clip's start, in seconds.</summary>
    public double GetCurrentRunTime(Playable playable) => playable.GetRootTime() - Clip!.Start;

    /// <param name="check">A transient that is deleted if the clip continues in the meantime.</param>
    private IEnumerator CheckForEnd(Playable playable, FrameInfo info, Transient check)
    {
        var director = playable.GetDirector();
        yield return null;
        yield return new EndOfFrame();
        if (!director.Exists() || playable.Graph.IsComplete() || check.IsDeleted || playable.GetRootTime() < Clip!.End)
            yield break;
        OnBehaviourEnd(playable, info);
        check.Delete();
        EndedThisFrame = true;
        yield return null;
        yield return new EndOfFrame();
        EndedThisFrame = false;
    }
}
