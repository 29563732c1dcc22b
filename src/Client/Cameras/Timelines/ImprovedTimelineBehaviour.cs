using System;
using System.Collections;
using EngineClient;
using GameEngine;
using Tech.Flow;

namespace Client.TimelineExtensions;

/// <summary>What a clip of the program does. It is told for certain when the timeline has passed the clip's end.</summary>
public class ImprovedTimelineBehaviour : TimelineBehaviour
{
    private Transient? _nextFrameCheck;
    private TimelineGraph? _graph;

    public TimelineClip? Clip { get; set; }

    /// <summary>For one frame, beginning with the notice of the end.</summary>
    public bool EndedThisFrame { get; private set; }

    /// <summary>A new one for each playing.</summary>
    public Guid Guid { get; private set; }

    /// <summary>Whether the jump that is being announced is one of this clip's own timeline.</summary>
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

    /// <summary>Once, a frame after the last one of the clip. Jumps backwards, pauses and stops are no end.</summary>
    public virtual void OnBehaviourEnd(Playable playable, FrameInfo info)
    {
    }

    public bool IsWithinPlayBounds(Playable playable) => playable.GetRootTime() > Clip!.Start && playable.GetRootTime() < Clip.End;

    /// <summary>Seconds since the clip's start.</summary>
    public double GetCurrentRunTime(Playable playable) => playable.GetRootTime() - Clip!.Start;

    /// <param name="check">Deleted if the clip goes on in the meantime.</param>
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
