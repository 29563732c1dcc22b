using System;
using System.Numerics;
using GameEngine;
using Tech.Flow;

namespace Tech.Engine.Motions;

/// <summary>A small action over time on a <see cref="MotionPhysical"/>: a move, a turn, a wait, or several together.</summary>
public abstract class Motion
{
    protected static float precision = 0.001f;

    protected float _accumulator;
    protected float _duration;
    protected Func<float, float>? _easeFunc;

    /// <summary>The coroutine that runs the motion, if it was started directly on a physical.</summary>
    public Coroutine? Coroutine { get; set; }

    /// <summary>The eased progress, from 0 to 1.</summary>
    public virtual float Progression
    {
        get
        {
            var progress = _accumulator / _duration;
            return _easeFunc == null ? progress : _easeFunc(progress);
        }
    }

    public static Vector3 GetVector3AtProgress(Vector3 initial, Vector3 destination, float progress) =>
        initial + (destination - initial) * progress;

    /// <param name="precision">The tolerance for the squared distance; negative for the default.</param>
    public static bool Vector3Equal(Vector3 a, Vector3 b, float precision = -1) =>
        Vector3.DistanceSquared(a, b) <= (precision < 0 ? Motion.precision : precision);

    /// <summary>Not used at present.</summary>
    /// <param name="precision">The tolerance in degrees; negative for the default.</param>
    public static bool QuaternionEqual(Quaternion a, Quaternion b, float precision = -1)
    {
        var angle = 2 * MathF.Acos(MathF.Min(1, MathF.Abs(Quaternion.Dot(a, b)))) * 180 / MathF.PI;
        return angle <= (precision < 0 ? Motion.precision : precision);
    }

    public virtual void Start(MotionPhysical physical) => _accumulator = 0;

    public virtual void Update(MotionPhysical physical) => _accumulator = MathF.Min(_accumulator + Clock.Delta, _duration);

    public virtual bool IsDone(MotionPhysical physical) => _accumulator == _duration;

    public void Stop() => Coroutine?.Delete();
}
