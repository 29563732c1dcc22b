using System.Numerics;

namespace Tech.Engine.Tweens;

/// <summary>Moves to "position", or to "x", "y" and "z". With "orienttopath" the object faces its direction of travel.</summary>
internal sealed class MoveTween(Glidex tween) : PositionTween(tween)
{
    private Vector3 _start;
    private Vector3 _end;

    public override void Begin()
    {
        _start = Position;
        _end = Arguments.Point("position") ?? Arguments.Axes(_start);
        if (Arguments.Flag("orienttopath", Glidex.Defaults.orientToPath))
            LookTarget = Tween.IsLocal && Transform.Parent is { } parent ? parent.PointToWorld(_end) : _end;
        ApplySpeed(Vector3.Distance(_start, _end));
    }

    public override void Apply()
    {
        Position = Between(_start, _end);
        FaceTarget();
    }
}
