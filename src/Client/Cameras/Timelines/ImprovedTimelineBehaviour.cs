using System;
using System.Collections;
using EngineClient;
using GameEngine;

namespace Client.TimelineExtensions;

/// <summary>A base class for the behaviours of timeline clips, which reports when the timeline has passed the end of the clip.</summary>
public class ImprovedTimelineBehaviour : TimelineBehaviour
{
    private static readonly EndOfFrame UntilEndOfFrame = new();

    private TimelineGraph? _graph;
    private FrameInfo _latestFrame;
    private bool _isWatched;
    private bool _hasContinued;

    public TimelineClip? Clip { get; set; }

    /// <summary>Whether the end of the clip was reported at the end of the previous frame. Not used at present.</summary>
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
        var game = BaseGame.Instance;
        if (!game.Exists())
            return;
        _latestFrame = info;
        _hasContinued = true;
        if (_isWatched)
            return;
        _isWatched = true;
        game.StartRoutine(WatchForEnd(playable));
    }

    /// <summary>Called once, in the frame after the clip's last one. Jumps backwards, pauses and stops do not count as the end.</summary>
    public virtual void OnBehaviourEnd(Playable playable, FrameInfo info)
    {
    }

    /// <summary>Not used at present.</summary>
    public bool IsWithinPlayBounds(Playable playable) => playable.GetRootTime() > Clip!.Start && playable.GetRootTime() < Clip.End;

    /// <summary>Returns the time since the clip's start, in seconds.</summary>
    public double GetCurrentRunTime(Playable playable) => playable.GetRootTime() - Clip!.Start;

    /// <summary>Waits for the first frame in which the clip does not continue, and reports the end if the clip is over.</summary>
    private IEnumerator WatchForEnd(Playable playable)
    {
        var director = playable.GetDirector();
        while (_hasContinued)
        {
            _hasContinued = false;
            yield return null;
            yield return UntilEndOfFrame;
        }

        _isWatched = false;
        if (!director.Exists() || playable.Graph.IsComplete() || playable.GetRootTime() < Clip!.End)
            yield break;
        OnBehaviourEnd(playable, _latestFrame);
        EndedThisFrame = true;
        yield return null;
        yield return UntilEndOfFrame;
        EndedThisFrame = false;
    }
}
