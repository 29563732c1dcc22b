using System.Numerics;

namespace Tech.Engine.Tweens;

/// <summary>The base class of tweens that interpolate Euler angles, each along the shorter arc.</summary>
internal abstract class TurningTween(Glidex tween) : TweenKind(tween)
{
    private Vector3 _start;
    private Vector3 _end;

    public sealed override void Begin()
    {
        _start = Tween.IsLocal ? Transform.LocalEuler : Transform.Euler;
        if (FindEnd(_start) is not { } end)
            return;
        _end = new Vector3(
            Glidex.clerp(_start.X, end.X, 1), Glidex.clerp(_start.Y, end.Y, 1), Glidex.clerp(_start.Z, end.Z, 1));
        ApplySpeed(Vector3.Distance(_start, _end));
    }

    public sealed override void Apply()
    {
        var angles = Between(_start, _end);
        if (Tween.IsLocal)
            Transform.LocalEuler = angles;
        else
            Transform.Euler = angles;
    }

    /// <summary>Returns the final angles, or null if there are none and the tween has been ended.</summary>
    protected abstract Vector3? FindEnd(Vector3 start);
}
