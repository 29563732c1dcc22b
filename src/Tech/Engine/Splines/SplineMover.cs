using System;
using System.Collections;
using GameEngine;

namespace Tech.Engine.Splines;

/// <summary>Moves objects along a spline. Not used at present.</summary>
public sealed class SplineMover
{
    private readonly Scope _scope;
    private readonly BezierSpline _spline;

    /// <param name="scope">The scope that owns all moves.</param>
    public SplineMover(Scope scope, BezierSpline spline)
    {
        _scope = scope;
        _spline = spline;
        spline._UseBakedData = true;
    }

    /// <summary>A routine that repeatedly moves an object along the spline.</summary>
    /// <param name="duration">The duration of one pass, in seconds.</param>
    public IEnumerator Move(SceneObject sceneObject, float duration, Settings settings) => Move(duration, settings, point =>
    {
        sceneObject.Transform.Position = point.Position;
        if (settings.LookForward)
            sceneObject.Transform.Forward = point.Tangent;
    });

    /// <summary>A routine that passes each point along the spline to an action. Without <see cref="Settings.DoLoop"/> it ends immediately.</summary>
    public IEnumerator Move(float duration, Settings settings, Action<SplineDataPoint> moving)
    {
        var isReversed = settings.IsReversed;
        while (settings.DoLoop)
        {
            yield return SingleMove(duration, isReversed, moving);
            isReversed ^= settings.ReverseAtEnd;
        }
    }

    /// <summary>A routine that makes one pass along the spline.</summary>
    public IEnumerator SingleMove(float duration, bool isReversed, Action<SplineDataPoint> moving)
    {
        var timer = _scope.NewTimerf(duration);
        timer.Tick += () => GetDataPointAtTime(isReversed ? 1 - timer.ElapsedSeconds / duration : timer.ElapsedSeconds / duration, moving);
        timer.Deleted += _ => GetDataPointAtTime(isReversed ? 0 : 1, moving);
        yield return timer;
    }

    public void GetDataPointAtTime(float time, Action<SplineDataPoint>? moving) => moving?.Invoke(_spline.GetUniformDataPoint(time));

    /// <summary>The options of a repeated move.</summary>
    public sealed class Settings
    {
        /// <summary>Whether the move repeats; if false, there is no move at all.</summary>
        public bool DoLoop;

        /// <summary>Whether successive passes alternate direction.</summary>
        public bool ReverseAtEnd;

        public bool IsReversed;

        public bool LookForward;
    }
}
