using System.Collections;
using GameEngine;
using Tech.Engine.Tweens;
using Tech.Flow;

/// <summary>Moves, rotates, scales, fades and shakes scene objects over time, or passes a changing value to a callback.</summary>
/// <remarks>
/// A tween is described by a table of arguments: see <see cref="TweenArguments"/>. The returned transient ends with the tween, and deleting it stops the
/// object where it is. A new tween replaces a running one of the same kind on the same object, unless they are identical, in which case the new one ends
/// immediately. A value tween is never replaced, and while it exists, neither are the tweens that were started after it. The same holds for a running
/// tween of the same type but another method, such as a "MoveBy" when a "MoveTo" starts.
/// </remarks>
public sealed partial class Glidex
{
    private readonly SceneObject _sceneObject;
    private readonly TweenCollection _collection;
    private readonly TweenCallback? _onStart;
    private readonly TweenCallback? _onUpdate;
    private readonly TweenCallback? _onComplete;
    private readonly Coroutine? _start;
    private TweenKind? _kind;
    private Coroutine? _restart;
    private Coroutine? _wait;
    private double _waitBegan;
    private float _runningTime;
    private double _lastRealTime;
    private int _lastPass;
    private Phase _phase;
    private bool _isReversed;

    private Glidex(SceneObject target, TweenCollection collection, TweenArguments arguments)
    {
        _sceneObject = target;
        _collection = collection;
        Arguments = arguments;
        type = arguments.Text("type") ?? "";
        method = arguments.Text("method") ?? "";
        Name = arguments.Text("name");
        time = arguments.Number("time") ?? Defaults.time;
        delay = arguments.Number("delay") ?? Defaults.delay;
        loopType = arguments.Member("looptype", Defaults.loopType, "loopType");
        easeType = arguments.Member("easetype", Defaults.easeType, "easeType");
        TweenSpace = arguments.Member("space", Defaults.space, "space");
        IsLocal = arguments.Flag("islocal", Defaults.isLocal);
        UsesRealTime = arguments.Flag("ignoretimescale", Defaults.useRealTime);
        IsPhysical = target.Get<RigidBody>() != null;
        Ease = Eases[(int)easeType];
        if (!arguments.Has("ischild"))
        {
            _onStart = TweenCallback.From(arguments, "onstart");
            _onUpdate = TweenCallback.From(arguments, "onupdate");
            _onComplete = TweenCallback.From(arguments, "oncomplete");
        }

        Animating = new GlidexTransient { Name = $"Glidex: {target} {type} {method}" };
        Animating.Deleted += _ => Dispose(forceCancel: false);
        // With "ignoretimescale", time also counts during a delay, so each run that follows one jumps ahead by it.
        _lastRealTime = Clock.Real;
        collection.Tweens.Add(this);
        _start = new Coroutine(Begin);
    }

    public string type { get; }

    public string method { get; }

    public EaseType easeType { get; }

    /// <summary>The length of one run in seconds.</summary>
    public float time { get; internal set; }

    /// <summary>The wait before each run in seconds.</summary>
    public float delay { get; private set; }

    public LoopType loopType { get; }

    public bool isRunning => _phase is Phase.Running or Phase.Completing;

    public bool isPaused { get; private set; }

    /// <summary>The transient that the launch method returns.</summary>
    public GlidexTransient Animating { get; }

    internal SceneObject Target => _sceneObject;

    internal TweenArguments Arguments { get; }

    internal bool IsLocal { get; }

    internal Space TweenSpace { get; }

    internal EasingFunction? Ease { get; }

    /// <summary>The progress from 0 to 1, or from 1 to 0 when playing backwards.</summary>
    internal float Percentage { get; private set; }

    private string? Name { get; }

    private bool UsesRealTime { get; }

    /// <summary>Whether the object has a rigid body, and so is updated in the late pass.</summary>
    private bool IsPhysical { get; }

    /// <summary>Interpolates between two values by the eased progress.</summary>
    internal float Between(float start, float end) => Percentage == 1 ? end : Ease!(start, end, Percentage);

    /// <summary>Sets the value for the next "onupdate" call.</summary>
    internal void Report(object value)
    {
        if (_onUpdate != null)
            _onUpdate.Parameter = value;
    }

    /// <summary>Logs an argument error and ends the tween.</summary>
    internal void Fail(string error)
    {
        EngineLog.Error(error);
        Dispose(forceCancel: false);
    }

    private IEnumerator Begin()
    {
        if (delay > 0)
        {
            _wait = new Coroutine(WaitForDelay);
            yield return _wait;
        }

        StartRun();
    }

    private IEnumerator StartNextRun()
    {
        if (delay > 0)
            yield return delay;
        StartRun();
    }

    private IEnumerator WaitForDelay()
    {
        _waitBegan = Clock.Game;
        yield return delay;
    }

    private void StartRun()
    {
        if (_phase == Phase.Ended)
            return;
        if (!_sceneObject.Exists())
        {
            Dispose(forceCancel: false);
            return;
        }

        try
        {
            _onStart?.Call(this);
            if (_kind == null && _phase != Phase.Ended)
                PrepareFirstRun();
            if (_phase == Phase.Ended)
                return;
            _kind!.OnRunStarted();
            _phase = Phase.Running;
        }
        catch
        {
            // A tween without values would never complete.
            Dispose(forceCancel: false);
            throw;
        }
    }

    private void PrepareFirstRun()
    {
        ReplaceOthers();
        if (_phase == Phase.Ended)
            return;
        _kind = TweenKind.For(this);
        _kind.Begin();
    }

    /// <summary>Cancels a running tween of the same kind, or ends this one if the other does exactly the same.</summary>
    private void ReplaceOthers()
    {
        foreach (var other in _collection.Tweens)
        {
            // The search ends here, so a tween that was started after a value tween is not replaced.
            if (other.type == "value")
                return;
            if (!other.isRunning || other.type != type)
                continue;
            if (other.method != method)
                return;
            if (Arguments.IsSameTween(other.Arguments))
                Dispose(forceCancel: false);
            else
                other.Dispose(forceCancel: true);
            return;
        }
    }

    private void Dispose(bool forceCancel)
    {
        if (_phase == Phase.Ended)
            return;
        _phase = Phase.Ended;
        var isObjectDestroyed = !_sceneObject.Exists();
        _collection.Tweens.Remove(this);
        if (isObjectDestroyed && _collection.Tweens.Count == 0)
            RemoveCollection(_collection);
        _wait?.Delete();
        _start?.Delete();
        _restart?.Delete();
        if ((isObjectDestroyed || forceCancel) && !Animating.IsDeleted)
            Animating.Cancel();
        else
            Animating.Delete();
    }
}
