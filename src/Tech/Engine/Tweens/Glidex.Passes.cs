using System.Collections.Generic;
using GameEngine;
using Tech.Flow;

public sealed partial class Glidex
{
    private static readonly List<TweenCollection> Collections = [];
    private static readonly Dictionary<SceneObject, TweenCollection> CollectionsByObject = [];
    private static readonly Queue<Glidex> ToComplete = new();
    private static readonly Queue<Glidex> ToEnd = new();
    private static int _pass;

    /// <summary>Advances tweens by one frame. Each frame needs two calls, because objects with a rigid body move later than all others.</summary>
    /// <param name="fixedUpdate">True to update objects with a rigid body, which move late in the frame; false for all others.</param>
    public static void UpdateAll(bool fixedUpdate)
    {
        _pass++;
        // Callbacks can start and end tweens, which changes the lists. Iterating backwards still reaches every tween that was there before.
        for (var i = Collections.Count - 1; i >= 0; i--)
        {
            if (i < Collections.Count)
                Collections[i].Step(fixedUpdate);
        }

        // Dequeue first, so that a throwing callback cannot complete the same tween twice.
        while (ToComplete.TryDequeue(out var tween))
            tween.Complete();
        while (ToEnd.TryDequeue(out var tween))
            tween.Dispose(forceCancel: false);
    }

    /// <summary>Returns an object's tween collection, creating it if necessary.</summary>
    public static TweenCollection GetTweensForSceneObject(SceneObject target)
    {
        if (CollectionsByObject.TryGetValue(target, out var existing))
            return existing;
        var collection = new TweenCollection(target);
        Collections.Add(collection);
        CollectionsByObject.Add(target, collection);
        return collection;
    }

    private static void RemoveCollection(TweenCollection collection)
    {
        if (CollectionsByObject.Remove(collection.SceneObject))
            Collections.Remove(collection);
    }

    private void Step(bool fixedUpdate)
    {
        // A callback that ends an earlier tween of the object moves this one down in the list, so this pass would step it twice.
        if (_lastPass == _pass)
            return;
        if (isPaused || _phase != Phase.Running || IsPhysical != fixedUpdate)
            return;
        _lastPass = _pass;
        if (_isReversed ? Percentage <= 0 : Percentage >= 1)
        {
            _phase = Phase.Completing;
            ToComplete.Enqueue(this);
            return;
        }

        Apply(callsUpdate: true);
        Advance();
    }

    private void Apply(bool callsUpdate)
    {
        try
        {
            _kind!.Apply();
            if (callsUpdate)
                _onUpdate?.Call(this);
        }
        catch
        {
            // It would otherwise throw in every pass and block all other tweens.
            Dispose(forceCancel: false);
            throw;
        }
    }

    private void Advance()
    {
        _runningTime += UsesRealTime ? (float)(Clock.Real - _lastRealTime) : Clock.Delta;
        _lastRealTime = Clock.Real;
        // A tween with no duration completes even while the game is paused.
        var progress = time > 0 ? _runningTime / time : 1;
        Percentage = _isReversed ? 1 - progress : progress;
    }

    /// <summary>Applies the end value, then ends the tween or starts its next run.</summary>
    private void Complete()
    {
        if (_phase == Phase.Ended)
            return;
        _phase = Phase.Waiting;
        Percentage = Percentage > 0.5f ? 1 : 0;
        // A value tween exists only for its updates, so it reports the end value, too.
        Apply(callsUpdate: type == "value");
        if (loopType == LoopType.none)
            Dispose(forceCancel: false);
        else
            Repeat();
        _onComplete?.Call(this);
    }

    private void Repeat()
    {
        _runningTime = 0;
        if (loopType == LoopType.pingPong)
        {
            _isReversed = !_isReversed;
        }
        else
        {
            Percentage = 0;
            _kind!.Apply();
        }

        _restart = new Coroutine(StartNextRun);
    }
}
